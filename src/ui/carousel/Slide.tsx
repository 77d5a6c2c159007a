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
  /** Its place in the row, which a copy of the last slide may open. */
  page: number
  /** It only stands at an end of a loop, for the eye. */
  isCopy: boolean
  comesNext: boolean
  /** How far the row has been scrolled. */
  offset: Animated.Value
  neighbourScale?: number
}

/** One slide of a carousel. A turn changes what is around its content, and so never draws that anew. */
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
