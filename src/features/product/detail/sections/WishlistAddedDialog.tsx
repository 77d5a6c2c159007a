import {openRoute} from '@/core/navigation/openRoute'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

type Props = {visible: boolean; onRequestClose: () => void}

/**
 * No screen for members shows this dialog, since a product's page fills the heart instead. Only the
 * developers' page of components (`src/gallery/`) contains it.
 */
export function WishlistAddedDialog({visible, onRequestClose}: Props) {
  function openWishlist() {
    onRequestClose()
    openRoute('Wishlist')
  }

  return (
    <ModalConfirmation
      isReverse
      visible={visible}
      onRequestClose={onRequestClose}
      image={images.iconHeartFill}
      headerText="Berhasil ditambahkan ke Wishlist!"
      positiveText="Lihat Wishlist"
      positivePress={openWishlist}
      negativeText="Tutup"
      negativePress={onRequestClose}
    />
  )
}
