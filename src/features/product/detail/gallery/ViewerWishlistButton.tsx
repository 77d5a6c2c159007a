/*
 * Draws a button that adds the product to the wishlist or removes it, depending on the state
 * passed in. That state and both actions belong to the caller, so they outlast this button.
 */
import {StyleSheet} from 'react-native'

import {sIsMember} from '@/core/member/cells'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {Button} from '@/ui/buttons/Button'
import {colors} from '@/ui/theme/colors'
import {radius} from '@/ui/theme/metrics'

import type {Wishlisted} from '../useWishlisted'

/** The wishlist button of the picture viewer. Unlike `WishlistHeart`, it removes without asking. */
export function ViewerWishlistButton({wishlisted}: {wishlisted: Wishlisted}) {
  const {isWishlisted, isBusy, add, remove} = wishlisted

  // Membership is read at the moment of the press, so no subscription is needed. Guests get a
  // message and nothing is changed.
  function toggle() {
    if (isBusy) return
    if (!readCell(sIsMember)) showSnackbar('Silakan login terlebih dahulu.')
    else if (isWishlisted) remove()
    else add()
  }

  return (
    <Button
      preset="button48primaryBorder"
      text={isWishlisted ? 'Hapus dari wihslist' : 'Tambahkan ke wishlist'}
      loading={isBusy}
      onPress={toggle}
      style={styles.button}
    />
  )
}

const styles = StyleSheet.create({
  button: {borderRadius: radius.round10, backgroundColor: colors.backgroundColorBottomLikeSection},
})
