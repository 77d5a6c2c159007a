import {useNavigation} from '@react-navigation/native'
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
  const navigation = useNavigation()
  const [notice, setNotice] = useState<string>()
  const close = () => setNotice(undefined)

  function tell(answer: Answer) {
    const message = agreed(answer)
      ? 'Berhasil ditambahkan ke Keranjang!'
      : failureMessage(answer, 'Gagal menambahkan produk ke keranjang.')
    const isAboutStores = message.toLowerCase().includes('melebihi')
    const text = isAboutStores ? tooManyStores : message

    // Who has left the screen meanwhile hears of it too, but gets no dialog over another one.
    const opensDialog = (agreed(answer) || isAboutStores) && navigation.isFocused()
    if (opensDialog) setNotice(text)
    else showSnackbar(text)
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
