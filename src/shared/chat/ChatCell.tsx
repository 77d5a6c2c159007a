import {createContext, memo, use, type ComponentProps, type ReactElement} from 'react'
import {StyleSheet, View} from 'react-native'

import {spacings} from '@/ui/theme/metrics'

export type RenderItem<Item = unknown> = (item: Item) => ReactElement | null

export const RenderItemContext = createContext<RenderItem>(() => null)

type Props = {item: unknown} & Pick<
  ComponentProps<typeof View>,
  'style' | 'onLayout' | 'onFocusCapture'
>

function Cell({item, style, onLayout, onFocusCapture}: Props) {
  const renderItem = use(RenderItemContext)

  return (
    <View onLayout={onLayout} onFocusCapture={onFocusCapture} style={[style, styles.cell]}>
      {renderItem(item)}
    </View>
  )
}

/** A row of a `ChatList`. React Native's own cells would all be redrawn with each new message. */
export const ChatCell = memo(Cell, (before, now) => before.item === now.item)

const styles = StyleSheet.create({
  cell: {
    // Overrides "column-reverse", which an inverted list sets for its rows.
    flexDirection: 'column',
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space4,
  },
})
