import {fontType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'

/** The space to the left and right of a post's content. */
export const POST_INSET = spacings.space16

/**
 * The line height of posts and comments. It is fixed, so that the browser version can tell the
 * number of lines from a text's height.
 */
export const LINE_HEIGHT = Math.round(fontType.fs16fw400White.fontSize * 1.35)
