/*
 * Asks whether to delete products from the cart. The caller owns the visibility: "Kembali" and a
 * close request both end in `onClose`, and `isDeleting` shows the confirm button as loading.
 */
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

type Props = {visible: boolean; isDeleting?: boolean; onConfirm: () => void; onClose: () => void}

export function DeleteConfirmation({visible, isDeleting, onConfirm, onClose}: Props) {
  return (
    <ModalConfirmation
      isReverse
      visible={visible}
      image={images.iconWarn}
      headerText="Apakah anda yakin ingin hapus produk dari keranjang?"
      positiveText="Yakin"
      positiveLoading={isDeleting}
      positivePress={onConfirm}
      negativeText="Kembali"
      negativePress={onClose}
      onRequestClose={onClose}
    />
  )
}
