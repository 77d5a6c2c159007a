import type {TextProps} from '@/ui/Text'

/** Cuts a text after `limit` lines, without an ellipsis. `onLines` gets the number drawn. */
export const lineProps = (limit?: number, onLines?: (count: number) => void): TextProps => ({
  numberOfLines: limit,
  ellipsizeMode: 'clip',
  onTextLayout: onLines && (event => onLines(event.nativeEvent.lines.length)),
})
