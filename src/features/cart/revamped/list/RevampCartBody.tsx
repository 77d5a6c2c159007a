/*
 * Draws the cart as one flat list of entries, in which headers, reasons, stores and lines are
 * siblings told apart by their kind. A banner above the list can scroll to the unavailable part.
 * Rows report the dialog they want, and this component holds and draws it outside the list, so
 * that scrolling can't unmount it.
 */
import {FlashList, type FlashListRef} from '@shopify/flash-list'
import {useRef, useState} from 'react'
import {StyleSheet} from 'react-native'

import {openRoute} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {PullToRefresh} from '@/ui/list/PullToRefresh'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {CartItemRevamp} from '../line/CartItemRevamp'
import {LineDialogs, type LineDialog} from '../line/LineDialogs'
import type {CartEntry} from '../rules'
import {sCartEntries} from '../state'
import {CartStoreHeader} from './CartStoreHeader'
import {AvailableHeader, UnavailableHeader, UnavailableReason} from './sectionHeaders'
import {UnavailableBanner} from './UnavailableBanner'

type Props = {isRefreshing: boolean; onRefresh: () => void}

/**
 * Switches off FlashList's own attempt to hold the visible content in place when entries change.
 * Being a constant, it also stays the same object across renders.
 */
const KEEP_NO_POSITION = {disabled: true}

export function RevampCartBody({isRefreshing, onRefresh}: Props) {
  const entries = useCellValue(sCartEntries)
  const list = useRef<FlashListRef<CartEntry>>(null)
  // The row can't keep the open dialog: the keyboard may push the row out of the list.
  const [dialog, setDialog] = useState<LineDialog | null>(null)

  // The index is looked up at each press, because it moves as entries above the header come and
  // go: with five entries before it, the header is at index 5.
  function scrollToUnavailable() {
    const index = entries.findIndex(entry => entry.kind === 'unavailableHeader')
    void list.current?.scrollToIndex({index, animated: true})
  }

  // Keys identify entries across updates, while the item type lets FlashList reuse a row only for
  // an entry of the same kind, so a store header isn't recycled into a product line. The state
  // setter is passed down directly as onOpen.
  return (
    <View flex>
      <UnavailableBanner onScrollToDisabledProduct={scrollToUnavailable} />
      <FlashList
        ref={list}
        data={entries}
        keyExtractor={entry => entry.key}
        getItemType={entry => entry.kind}
        renderItem={({item}) => drawEntry(item, setDialog)}
        ListEmptyComponent={EmptyCart}
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
        maintainVisibleContentPosition={KEEP_NO_POSITION}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
      {dialog && <LineDialogs dialog={dialog} onClose={() => setDialog(null)} />}
    </View>
  )
}

/**
 * Each kind of entry has its own case and there is no default, so a new kind must be added here to
 * be drawn.
 */
function drawEntry(entry: CartEntry, onOpen: (dialog: LineDialog) => void) {
  switch (entry.kind) {
    case 'availableHeader':
      return <AvailableHeader />
    case 'unavailableHeader':
      return <UnavailableHeader />
    case 'reason':
      return <UnavailableReason title={entry.title} />
    case 'store':
      return <CartStoreHeader store={entry.store} isUnavailable={entry.isUnavailable} />
    case 'line':
      return (
        <CartItemRevamp line={entry.line} isUnavailable={entry.isUnavailable} onOpen={onOpen} />
      )
  }
}

/**
 * FlashList shows this when there are no entries at all. A cart holding only unavailable products
 * still has entries and so doesn't count as empty.
 */
function EmptyCart() {
  return (
    <View marginTop={spacings.space24}>
      <Empty
        picture="illustrationCartEmpty"
        title="Yah keranjang kamu kosong"
        text="yuk isi dulu keranjang kamu"
      >
        <Button
          preset="button40activesuccess"
          text="Kembali ke Home"
          onPress={() => openRoute('Marketplace')}
          style={styles.home}
        />
      </Empty>
    </View>
  )
}

const styles = StyleSheet.create({
  content: {paddingBottom: spacings.space16},
  home: {minWidth: spacings.space200, marginTop: spacings.space12},
})
