import {useState} from 'react'

import {failureMessage} from '@/core/api/envelope'
import {elimatePoint} from '@/core/format/money'
import {openRoute} from '@/core/navigation/openRoute'
import {showSnackbar} from '@/core/snackbar'
import {useTaskResult} from '@/core/tasks/useTaskResult'
import {DoAddToCart} from '@/features/cart/state/addToCart'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

import type {ProductDetailRecord} from '../productDetailApi'
import {useAsMember} from '../useAsMember'
import {SquareButton} from './SquareButton'

const ADDED = 'Berhasil ditambahkan ke Keranjang!'
const TOO_MANY_STORES =
  'Produk anda telah melebihi 10 toko. Silahkan selesaikan transaksi anda terlebih dahulu. Terima kasih.'

/** Adds the product's minimum order to the cart, and offers the way there. */
export function AddToCartButton({product}: {product: ProductDetailRecord}) {
  const [notice, setNotice] = useState<string>()
  const asMember = useAsMember()
  const addition = DoAddToCart()

  useTaskResult(addition, answer => {
    const message = failureMessage(answer, 'Gagal menambahkan produk ke keranjang.')
    if (answer?.status) setNotice(ADDED)
    else if (message.toLowerCase().includes('melebihi')) setNotice(TOO_MANY_STORES)
    else showSnackbar(message)
  })

  const add = () =>
    addition.execute({
      id: product.variation_id,
      qty: String(Number(elimatePoint(product.min_order_text)) || 0),
      storeId: product.store_id,
      dataDetail: product,
    })
  const close = () => setNotice(undefined)

  function openCart() {
    close()
    openRoute('Cart')
  }

  return (
    <>
      <SquareButton
        isFilled
        label="Tambah ke keranjang"
        icon="iconAddToCart"
        isBusy={addition.loading}
        onPress={() => asMember(add)}
      />
      {notice !== undefined && (
        <ModalConfirmation
          visible
          image={images.iconMarketplaceOn}
          headerText={notice}
          negativeText="Lihat Keranjang"
          negativePress={openCart}
          positiveText="Tutup"
          positivePress={close}
          onRequestClose={close}
        />
      )}
    </>
  )
}
