import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'

import {agreed, failureMessage, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

type Screen = {
  /** What the shopper reads when the cart would hold products of more than ten stores. */
  tooManyStores: string
  onOpenCart: () => void
}

/** `tell` shows the outcome of adding a product to the cart. The caller has to render `dialog`. */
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

    // A member who has left the screen gets a snackbar, because a dialog would cover another
    // screen.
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
