/*
 * Draws a chat as an inverted list, with the newest message at the bottom and at scroll offset 0.
 * The renderer bypasses `FlatList` and reaches each `ChatCell` through a context, so a new message
 * does not redraw the rows already there. Scrolling updates `isReadingBack`, which shows a button
 * that leads back to the newest message. The owner can make the same jump through the ref.
 */
import {useImperativeHandle, useRef, useState, type ReactElement, type Ref} from 'react'
import {FlatList, StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {PullToRefresh} from '@/ui/list/PullToRefresh'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ChatCell, RenderItemContext, type RenderItem} from './ChatCell'

export type ChatListHandle = {showNewest: () => void}

type Props<Item> = {
  /** Newest first. */
  items: readonly Item[]
  /**
   * Has to be unique and stay the same for an item, because it becomes the row's key.
   */
  keyOf: (item: Item) => string
  /**
   * Keep this function's identity stable. A new one changes the context value, which redraws every
   * mounted row in spite of `memo`.
   */
  renderItem: RenderItem<Item>
  /** Drawn above the oldest item. */
  start?: ReactElement | null
  /** Called when the reader gets near the oldest item. */
  onOlderNeeded?: () => void
  refreshing: boolean
  onRefresh: () => void
  ref?: Ref<ChatListHandle>
}

/** A reader who has scrolled up less than this is taken to each new message. */
const NEAR_NEWEST = 50
/**
 * At offset 30, a new message scrolls into view. At offset 200, the rows being read stay where
 * they are while it is added below them.
 */
const HOLD_POSITION = {minIndexForVisible: 0, autoscrollToTopThreshold: NEAR_NEWEST}

export function ChatList<Item>({
  items,
  keyOf,
  renderItem,
  start,
  onOlderNeeded,
  refreshing,
  onRefresh,
  ref,
}: Props<Item>) {
  const list = useRef<FlatList<Item>>(null)
  // React skips an update to the same value, so frequent scroll events redraw the list only when
  // the offset crosses the limit.
  const [isReadingBack, setIsReadingBack] = useState(false)
  // In an inverted list, offset 0 is the newest end. Before the list is mounted, the call does
  // nothing.
  const scrollToNewest = (animated: boolean) => list.current?.scrollToOffset({offset: 0, animated})

  // The owner's jump is immediate, while the button's is animated.
  useImperativeHandle(ref, () => ({showNewest: () => scrollToNewest(false)}))

  return (
    <View flex>
      <RenderItemContext value={renderItem as RenderItem}>
        <FlatList
          inverted
          ref={list}
          testID="chatListTI"
          data={items}
          keyExtractor={keyOf}
          CellRendererComponent={ChatCell}
          // `ChatCell` draws the item instead.
          renderItem={() => null}
          strictMode
          initialNumToRender={16}
          maxToRenderPerBatch={5}
          windowSize={5}
          // On Android, clipping disturbs `maintainVisibleContentPosition` and the selection of a
          // text.
          removeClippedSubviews={false}
          ListFooterComponent={start ?? undefined}
          onEndReached={onOlderNeeded}
          onEndReachedThreshold={0.5}
          maintainVisibleContentPosition={HOLD_POSITION}
          onScroll={event => setIsReadingBack(event.nativeEvent.contentOffset.y > NEAR_NEWEST)}
          scrollEventThrottle={32}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          refreshControl={<PullToRefresh inverted refreshing={refreshing} onRefresh={onRefresh} />}
        />
      </RenderItemContext>
      {isReadingBack && <ScrollToLatestButton onPress={() => scrollToNewest(true)} />}
    </View>
  )
}

/**
 * Shown only above the limit, so not at an offset of exactly 50. It is placed absolutely, beside
 * the list and not inside it, so it stays put while the messages scroll.
 */
function ScrollToLatestButton({onPress}: {onPress: () => void}) {
  return (
    <PressArea aria-label="Ke pesan terbaru" hitSlop={8} onPress={onPress} style={styles.toLatest}>
      <Icon name="iconArrowDownCircle" size={spacings.space30} />
    </PressArea>
  )
}

const styles = StyleSheet.create({
  content: {paddingVertical: spacings.space6},
  toLatest: {
    position: 'absolute',
    right: spacings.space16,
    bottom: spacings.space12,
    padding: spacings.space3,
    borderRadius: radius.round18,
    backgroundColor: colors.backgroundCard,
  },
})
