/*
 * Runs an action unless the current order still lacks its notes; then a snackbar asks for them.
 */
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {lacksNotes} from '@/shared/payment/rules'

import {aCartProductBuyNow} from './buyNowState'

export function afterNotes(action: () => void) {
  if (lacksNotes(readCell(aCartProductBuyNow) ?? {})) {
    showSnackbar('Silakan masukkan catatan terlebih dahulu')
  } else action()
}
