import {useState} from 'react'

import {agreed, failureMessage, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

type Screen = {
  /** Each screen has its own wording of the ten-store rule. */
  tooManyStores: string
  onOpenCart: () => void
}

/** `tell` says how an addition to the cart has ended. The caller draws `dialog`. */
export function useCartNotice({tooManyStores, onOpenCart}: Screen) {
  const [notice, setNotice] = useState<string>()
  const close = () => setNotice(undefined)

  function tell(answer: Answer) {
    const message = failureMessage(answer, 'Gagal menambahkan produk ke keranjang.')
    if (agreed(answer)) setNotice('Berhasil ditambahkan ke Keranjang!')
    else if (message.toLowerCase().includes('melebihi')) setNotice(tooManyStores)
    else showSnackbar(message)
  }

  function openCart() {
    close()
    onOpenCart()
  }

  const dialog = notice !== undefined && (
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
  )

  return {tell, dialog}
}
