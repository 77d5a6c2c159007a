import type {ReactNode} from 'react'
import {Animated} from 'react-native'

import {inert} from '../browserManners'
import {ComesNextContext} from '../picture/comesNext'
import {View} from '../View'

type Props<Item> = {
  item: Item
  index: number
  renderItem: (item: Item, index: number) => ReactNode
  width: number
  /** The position in the row. In a loop, the copied slides at both ends count too. */
  page: number
  /** A copy at one end of a loop. It can't be pressed, and screen readers skip it. */
  isCopy: boolean
  comesNext: boolean
  /** How far the row has been scrolled. */
  offset: Animated.Value
  neighbourScale?: number
}

/**
 * A component of its own, so that the React Compiler reuses the content when the carousel turns.
 */
export function Slide<Item>({
  item,
  index,
  renderItem,
  width,
  page,
  isCopy,
  comesNext,
  offset,
  neighbourScale,
}: Props<Item>) {
  const content = renderItem(item, index)

  return (
    <View width={width} aria-hidden={isCopy} {...(isCopy && inert)}>
      <ComesNextContext value={comesNext}>
        {neighbourScale === undefined ? (
          content
        ) : (
          <Animated.View
            style={{
              transform: [
                {
                  scale: offset.interpolate({
                    inputRange: [(page - 1) * width, page * width, (page + 1) * width],
                    outputRange: [neighbourScale, 1, neighbourScale],
                    extrapolate: 'clamp',
                  }),
                },
              ],
            }}
          >
            {content}
          </Animated.View>
        )}
      </ComesNextContext>
    </View>
  )
}
