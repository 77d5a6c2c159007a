import {openRoute} from '@/core/navigation/openRoute'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

type Props = {visible: boolean; onRequestClose: () => void}

/**
 * Shown only in the component gallery (`src/gallery/`). On a product's page, a filled heart is
 * enough.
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
