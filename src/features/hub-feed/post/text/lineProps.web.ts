import type {TextProps} from '@/ui/Text'

import {LINE_HEIGHT} from '../metrics'

/**
 * A browser doesn't report lines, and would end a cut text with an ellipsis. So here the height
 * cuts the text, and tells the number of lines.
 */
export const lineProps = (limit?: number, onLines?: (count: number) => void): TextProps => ({
  style: limit ? {maxHeight: limit * LINE_HEIGHT, overflow: 'hidden'} : undefined,
  onLayout:
    onLines && (event => onLines(Math.round(event.nativeEvent.layout.height / LINE_HEIGHT))),
})
