import type {TextProps} from '@/ui/Text'

import {LINE_HEIGHT} from '../metrics'

/** A browser reports no lines, and adds an ellipsis to those that it cuts: heights do both jobs. */
export const lineProps = (limit?: number, onLines?: (count: number) => void): TextProps => ({
  style: limit ? {maxHeight: limit * LINE_HEIGHT, overflow: 'hidden'} : undefined,
  onLayout:
    onLines && (event => onLines(Math.round(event.nativeEvent.layout.height / LINE_HEIGHT))),
})
