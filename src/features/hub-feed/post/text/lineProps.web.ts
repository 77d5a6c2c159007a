import type {TextProps} from '@/ui/Text'

import {LINE_HEIGHT} from '../metrics'

/**
 * A browser doesn't tell how many lines a text has, and would end a cut text with an ellipsis. So
 * here a maximum height cuts the text, and its number of lines is worked out from its height.
 */
export const lineProps = (limit?: number, onLines?: (count: number) => void): TextProps => ({
  style: limit ? {maxHeight: limit * LINE_HEIGHT, overflow: 'hidden'} : undefined,
  onLayout:
    onLines && (event => onLines(Math.round(event.nativeEvent.layout.height / LINE_HEIGHT))),
})
