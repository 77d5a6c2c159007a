import {pushRoute} from '@/core/navigation/openRoute'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

/** Shown when no answer came for a new product, which may have been saved. */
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
