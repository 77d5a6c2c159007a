import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {lacksNotes} from '@/shared/payment/rules'

import {aCartProductBuyNow} from './buyNowState'

/** Choosing a method and paying both wait for the note, where the seller needs one. */
export function afterNotes(action: () => void) {
  if (lacksNotes(readCell(aCartProductBuyNow) ?? {})) {
    showSnackbar('Silakan masukkan catatan terlebih dahulu')
  } else action()
}
