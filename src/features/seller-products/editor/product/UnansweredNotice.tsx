import {pushRoute} from '@/core/navigation/openRoute'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

/**
 * A product that is added twice sells each of its codes twice. The list opens on top of the form,
 * so that looking costs the seller nothing of the draft.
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
