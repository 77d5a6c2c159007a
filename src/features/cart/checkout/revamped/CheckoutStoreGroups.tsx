/*
 * Lists the goods being checked out, grouped by store, straight from the cart cell. `isTicked`
 * filters twice: first to choose the stores, then to choose the rows within each. A row puts the
 * note and the quantity beneath the shared `OrderGoods`.
 */
import {StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {StoreAvatar} from '@/shared/store/StoreAvatar'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {OrderGoods} from '../../components/OrderCard'
import {aCartLists} from '../../state/cells'
import {isTicked} from '../../state/rules'
import type {CartProductRecord} from '../../state/types'

export function CheckoutStoreGroups() {
  // Drops a store without a ticked product, whose name would otherwise stand above nothing. Of two
  // stores with 2 and 0 ticked products, just the first gets a group.
  const stores = useCellValue(aCartLists).filter(store => store.products.some(isTicked))

  return stores.map(store => (
    <View key={store.store_id} separatorlightGrey style={styles.group}>
      <View row alignItems="center" gap={spacings.space8}>
        <StoreAvatar photo={store.store_photo} picture={images.iconStore} />
        <Text wrap type="fs14fw600White">
          {store.store_name}
        </Text>
      </View>
      {store.products.filter(isTicked).map(line => (
        <CheckoutProductRow key={line.id} line={line} />
      ))}
    </View>
  ))
}

function CheckoutProductRow({line}: {line: CartProductRecord}) {
  // An empty note gives null here. With `&&` the empty string itself would be left as a child of
  // `View`, outside a `Text`.
  return (
    <View gap={spacings.space4}>
      <OrderGoods line={line} />
      {line.notes ? <Text type="fs14fw500White">{line.notes}</Text> : null}
      <View row justifyContent="space-between">
        <Text type="fs14fw500DarkGrey">Kuantitas</Text>
        <Text type="fs14fw600White">{`${line.product_qty_text}x`}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  group: {gap: spacings.space10, paddingBottom: spacings.space12, marginBottom: spacings.space4},
})
