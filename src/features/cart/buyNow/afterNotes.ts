import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {lacksNotes} from '@/shared/payment/rules'

import {aCartProductBuyNow} from './buyNowState'

/**
 * Runs the action, unless the product needs a note to the seller that is still missing: then the
 * member is told. Choosing a payment method and paying both need that note.
 */
export function afterNotes(action: () => void) {
  if (lacksNotes(readCell(aCartProductBuyNow) ?? {})) {
    showSnackbar('Silakan masukkan catatan terlebih dahulu')
  } else action()
}
