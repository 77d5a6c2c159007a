import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {lacksNotes} from '@/shared/payment/rules'

import {aCartProductBuyNow} from './buyNowState'

/**
 * Runs the action only if a required note is there; otherwise tells the member. Both choosing a
 * payment method and paying need the note.
 */
export function afterNotes(action: () => void) {
  if (lacksNotes(readCell(aCartProductBuyNow) ?? {})) {
    showSnackbar('Silakan masukkan catatan terlebih dahulu')
  } else action()
}
