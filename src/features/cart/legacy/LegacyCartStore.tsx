/*
 * Draws one store with its products and passes `isStoreClosed` on to each of them. The header of
 * an open store is a checkbox for the whole store; a closed one shows only its name and a remark.
 */
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {tickStore} from '../editing/cartEdits'
import {LEGACY_CART} from '../state/designs'
import {isStoreTicked} from '../state/rules'
import type {CartStoreRecord} from '../state/types'
import {CartCheckbox} from './CartCheckbox'
import {LegacyCartItem} from './LegacyCartItem'
import {Separator} from './Separator'

type Props = {store: CartStoreRecord; isStoreClosed?: boolean}

/**
 * Ticks go by `store_i`, from which `cartWithChanges` also builds the store's row id, not by the
 * `store_id` that serves as list key.
 */
export function LegacyCartStore({store, isStoreClosed}: Props) {
  return (
    <View gap={spacings.space12}>
      {isStoreClosed ? (
        <Text type="fs16fw800White">
          {store.store_name}
          <Text type="fs14fw400Black50"> (Toko Tutup)</Text>
        </Text>
      ) : (
        <CartCheckbox
          title={store.store_name}
          value={isStoreTicked(store)}
          onChange={checked => tickStore(LEGACY_CART, store.store_i, checked)}
        />
      )}
      {store.products.map(line => (
        <LegacyCartItem key={line.id} line={line} isStoreClosed={isStoreClosed} />
      ))}
      <Separator />
    </View>
  )
}
