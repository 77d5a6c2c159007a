import {pushRoute} from '@/core/navigation/openRoute'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

/**
 * Shown after a new product was sent but no answer came: it may have been saved. If the seller
 * added it again, each of its codes would be sold twice. The product list opens above the form, so
 * the seller can look there without losing the draft.
 */
export function UnansweredNotice({visible, onClose}: {visible: boolean; onClose: () => void}) {
  function showProducts() {
    onClose()
    pushRoute('Product')
  }

  return (
    <ModalConfirmation
      visible={visible}
      headerText="Produk mungkin sudah tersimpan"
      textDesc="Periksa daftar produkmu sebelum mencoba lagi, agar produk tidak tersimpan dua kali. Isianmu tetap ada di sini."
      negativeText="Lihat Produk"
      negativePress={showProducts}
      positiveText="Tutup"
      positivePress={onClose}
      onRequestClose={onClose}
    />
  )
}
