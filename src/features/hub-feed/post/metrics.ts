import {fontType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'

/** The space to the left and right of a post's content. */
export const POST_INSET = spacings.space16

/** Fixed, so that a browser can work out the number of lines from a text's height. */
export const LINE_HEIGHT = Math.round(fontType.fs16fw400White.fontSize * 1.35)
