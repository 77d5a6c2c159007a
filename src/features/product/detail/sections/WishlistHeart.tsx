/*
 * Draws a product's heart button and the dialog that guards removal. A press on an empty heart
 * goes through the member check and adds; a press on a filled one just opens the dialog, and the
 * member check waits for the confirmation. The heart follows `isWishlisted`, which changes when a
 * task's result arrives, not on the press.
 */
import {useState} from 'react'

import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

import type {ProductDetailRecord} from '../productDetailApi'
import {isOnWishlist} from '../rules'
import {useAsMember} from '../useAsMember'
import {useWishlisted} from '../useWishlisted'
import {ActionIcon} from './ActionIcon'

/** Adds the product to the wishlist at once, and asks before removing it. */
export function WishlistHeart({product}: {product: ProductDetailRecord}) {
  const {isWishlisted, isBusy, add, remove} = useWishlisted(
    product.variation_id,
    isOnWishlist(product),
  )
  const asMember = useAsMember()
  const [isAsking, setAsking] = useState(false)
  const close = () => setAsking(false)

  // Closes the dialog first, so that it isn't left open when a guest is sent to sign in.
  function confirmRemoval() {
    close()
    asMember(remove)
  }

  return (
    <>
      <ActionIcon
        icon={isWishlisted ? 'iconHeartFill' : 'iconHeart'}
        aria-label={isWishlisted ? 'Hapus dari Wishlist' : 'Simpan ke Wishlist'}
        isBusy={isBusy}
        onPress={() => (isWishlisted ? setAsking(true) : asMember(add))}
      />
      <ModalConfirmation
        isReverse
        visible={isAsking}
        onRequestClose={close}
        image={images.iconWarn}
        headerText="Yakin untuk menghapus item ini dari Wishlist?"
        positiveText="Ya, Hapus"
        positivePress={confirmRemoval}
        negativeText="Batal"
        negativePress={close}
      />
    </>
  )
}
