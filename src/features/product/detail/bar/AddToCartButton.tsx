/*
 * Passes a press through `asMember` to `DoAddToCart`, with `notice.tell` as the callback. The
 * dialog belongs to the same `notice`, so it must be rendered beside the button, or the member
 * would not see what came of the press.
 */
import {elimatePoint} from '@/core/format/money'
import {openRoute} from '@/core/navigation/openRoute'
import {DoAddToCart} from '@/features/cart/state/addToCart'

import {useCartNotice} from '../../useCartNotice'
import type {ProductDetailRecord} from '../productDetailApi'
import {useAsMember} from '../useAsMember'
import {SquareButton} from './SquareButton'

const TOO_MANY_STORES =
  'Produk anda telah melebihi 10 toko. Silahkan selesaikan transaksi anda terlebih dahulu. Terima kasih.'

/** Adds the product's minimum order to the cart, and then offers to open the cart. */
export function AddToCartButton({product}: {product: ProductDetailRecord}) {
  const notice = useCartNotice({
    tooManyStores: TOO_MANY_STORES,
    onOpenCart: () => openRoute('Cart'),
  })
  const asMember = useAsMember()
  const addition = DoAddToCart(product.variation_id)

  // The quantity is sent as a text. A `min_order_text` that gives no number becomes '0', since `||
  // 0` replaces NaN.
  const add = () =>
    addition.execute(
      {
        id: product.variation_id,
        qty: String(Number(elimatePoint(product.min_order_text)) || 0),
        storeId: product.store_id,
        dataDetail: product,
      },
      notice.tell,
    )

  return (
    <>
      <SquareButton
        isFilled
        label="Tambah ke keranjang"
        icon="iconAddToCart"
        isBusy={addition.loading}
        onPress={() => asMember(add)}
      />
      {notice.dialog}
    </>
  )
}
