import {fontType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'

/** At both sides of everything in a post. */
export const POST_INSET = spacings.space16

/** Of a post's and a comment's text. It is fixed, so that a height tells the number of lines. */
export const LINE_HEIGHT = Math.round(fontType.fs16fw400White.fontSize * 1.35)
