/*
 * Puts the legacy cart screen together. `useCartLoad` chooses between the spinner, the failure and
 * the page, and the stores come from `sShownCart`, which already includes changes that are still
 * being saved. Open stores come first, and closed ones follow under their own heading. Edits are
 * sent with `LEGACY_CART` and come back through the cells, so the components here pass no results
 * to each other.
 */
import {useFocusEffect} from '@react-navigation/native'
import {ScrollView, StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Screen} from '@/ui/layout/Screen'
import {PullToRefresh} from '@/ui/list/PullToRefresh'
import {Text} from '@/ui/Text'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {CartSpinner} from '../components/CartSpinner'
import {tickAll} from '../editing/cartEdits'
import {sShownCart, sShownCheckAll} from '../editing/shownCart'
import {useCartLoad} from '../editing/useCartLoad'
import {PromoEntry} from '../promo/PromoEntry'
import {aSubTotal} from '../state/cells'
import {LEGACY_CART} from '../state/designs'
import {closedStores, onlyOpenStores} from '../state/rules'
import type {CartStoreRecord} from '../state/types'
import {CartCheckbox} from './CartCheckbox'
import {DeleteCheckedButton} from './DeleteCheckedButton'
import {LegacyCartStore} from './LegacyCartStore'
import {LegacyCartSummary} from './LegacyCartSummary'
import {leaveNoteDraft} from './noteDraft'
import {Separator} from './Separator'

/**
 * The returned function is the cleanup, so nothing runs on focus and `leaveNoteDraft` runs when
 * the screen loses it. Keep this outside the component: a new function on each render would make
 * `useFocusEffect` run the cleanup while the member is still typing.
 */
const saveNoteOnLeaving = () => leaveNoteDraft

export const LegacyCart = () => (
  <Screen edges={['bottom']}>
    <CartPage />
  </Screen>
)

function CartPage() {
  const {status, isRefreshing, reload} = useCartLoad(LEGACY_CART)
  const stores = useCellValue(sShownCart)
  useFocusEffect(saveNoteOnLeaving)

  // Also the case while the cart is being paid. A pull to refresh does not come here: the status
  // stays `ready` and only `isRefreshing` changes.
  if (status === 'loading') return <CartSpinner />
  if (status === 'failed') return <LoadFailure onRetry={reload} />

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={reload} />}
      contentContainerStyle={styles.page}
    >
      {stores.length > 0 ? (
        <FilledCart stores={stores} />
      ) : (
        <Empty
          picture="illustrationCartEmpty"
          title="Keranjang belanjamu kosong"
          text="Silahkan tambahkan barang yang akan kamu beli"
        />
      )}
    </ScrollView>
  )
}

function FilledCart({stores}: {stores: CartStoreRecord[]}) {
  const isAllTicked = useCellValue(sShownCheckAll)
  // Doubles as the sign that there is something to delete: at 0 the delete link is hidden.
  const subTotal = useCellValue(aSubTotal)
  const open = onlyOpenStores(stores)
  const closed = closedStores(stores)

  return (
    <View style={styles.column}>
      <View row alignItems="center" justifyContent="space-between">
        <CartCheckbox
          title="Pilih semua"
          value={isAllTicked}
          disabled={open.length === 0}
          onChange={checked => tickAll(LEGACY_CART, checked)}
        />
        {subTotal > 0 && <DeleteCheckedButton />}
      </View>
      <Separator />
      {open.map(store => (
        <LegacyCartStore key={store.store_id} store={store} />
      ))}
      {closed.length > 0 && (
        <Text role="heading" type="fs18fw800White">
          Tidak bisa di proses
        </Text>
      )}
      {closed.map(store => (
        <LegacyCartStore key={store.store_id} store={store} isStoreClosed />
      ))}
      <PromoEntry />
      <LegacyCartSummary />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flexGrow: 1},
  column: {gap: spacings.space12, padding: spacings.space16, paddingBottom: percentOfHeight(12)},
})
