import type {TextProps} from '@/ui/Text'

import {LINE_HEIGHT} from '../metrics'

/** A browser doesn't tell how many lines a text has. The text's height shows the number. */
export const lineProps = (limit?: number, onLines?: (count: number) => void): TextProps => ({
  // `numberOfLines` would add an ellipsis.
  style: limit ? {maxHeight: limit * LINE_HEIGHT, overflow: 'hidden'} : undefined,
  onLayout:
    onLines && (event => onLines(Math.round(event.nativeEvent.layout.height / LINE_HEIGHT))),
})
