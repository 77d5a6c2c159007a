/*
 * Draws the controls of one legacy cart line: a quantity stepper, a delete button and a wishlist
 * heart. A new quantity goes to `changeQuantity` under `LEGACY_CART`, and the stepper shows what
 * `line` carries, as no quantity is kept here. Deleting is left to the parent through `onDelete`.
 * The heart runs `wishTask` and fills in once that reports success.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {agreed} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {addToWishlistTask} from '@/features/product/wishlist/wishlistState'
import {Pressable} from '@/ui/buttons/Pressable'
import {Spinner} from '@/ui/feedback/Spinner'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {QuantityStepper} from '../components/QuantityStepper'
import {changeQuantity} from '../editing/cartEdits'
import {LEGACY_CART} from '../state/designs'
import type {CartProductRecord} from '../state/types'

const MOST_TYPED = 1000

/**
 * Keeps a typed quantity between 1 and `MOST_TYPED`: 0 becomes 1, and 2500 becomes 1000. Stock
 * isn't considered here, as the stepper gets that separately.
 */
const fitTyped = (typed: number) => Math.min(Math.max(typed, 1), MOST_TYPED)

export function QtySection({line, onDelete}: {line: CartProductRecord; onDelete: () => void}) {
  const change = (qty: number) => changeQuantity(LEGACY_CART, line, qty)

  return (
    <View row alignItems="center">
      <View flex>
        <QuantityStepper
          isAlwaysLive
          quantity={line.product_qty}
          stock={line.product_stock}
          fitTyped={fitTyped}
          onChange={change}
        />
      </View>
      <Pressable aria-label="Hapus produk" onPress={onDelete} style={styles.action}>
        <Icon name="iconDelete" size={spacings.space22} />
      </Pressable>
      <WishlistHeart line={line} />
    </View>
  )
}

const wishTask: ExclusiveTask<[variationId: string]> = store => async id => {
  const isAdded = agreed(await addToWishlistTask(store)({id, qty: '1'}))
  // If the member has left during the request, no snackbar appears and the result is undefined,
  // which `add` treats like a failure.
  if (store.hasMemberLeft()) return
  showSnackbar(isAdded ? 'Berhasil menambahkan ke wishlist' : 'Gagal menambahkan ke wishlist')
  return isAdded
}

/** Adds the product to the wishlist, and leaves it in the cart. */
function WishlistHeart({line}: {line: CartProductRecord}) {
  // The key contains the line's id, so that lines don't share one task.
  const wish = useExclusiveTask(`wishCartLine/${line.id}`, wishTask)
  const [wasAdded, setWasAdded] = useState(false)
  // Nothing here updates `line.wishlist_status`, so `wasAdded` keeps the heart filled after a
  // success.
  const isWished = wasAdded || line.wishlist_status === 1

  async function add() {
    if (await wish.execute(String(line.product_variation_id))) setWasAdded(true)
  }

  return (
    <Pressable
      aria-label={isWished ? 'Sudah di wishlist' : 'Tambah ke wishlist'}
      disabled={isWished}
      onPress={add}
      style={styles.action}
    >
      {wish.loading ? (
        <Spinner inline />
      ) : (
        <Icon name={isWished ? 'iconHeartFill' : 'iconHeart'} size={spacings.space22} />
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  action: {
    width: spacings.space40,
    height: spacings.space40,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
})
