import {agreed, failureMessage, outcomeOf} from '@/core/api/envelope'
import {readCell} from '@/core/state/cells'
import {featureFeeOf, firstMethod} from '@/shared/payment/rules'

import type {Turn} from '../editing/rowWriter'
import type {CartProductRecord} from '../state/types'
import {applyPromocodeBuyNow, removePromocodeBuyNow} from './buyNowApi'
import {
  acceptedData,
  aFeatureFeeBuyNow,
  aIsCancelOwedBuyNow,
  aPaymentListBuyNow,
  aSelectedPromoBuyNow,
} from './buyNowState'

// All of these need the writer's turn.

export async function applyPromo(code: string, line: CartProductRecord, turn: Turn) {
  const answer = await applyPromocodeBuyNow(code, line.product_variation_id)
  if (turn.isDropped()) return undefined

  const promo = acceptedData(answer)?.[0]
  if (!promo) {
    // The server may hold it all the same, in place of the one on screen and for nobody knows how much.
    if (outcomeOf(answer) !== 'refused') await endPromo(line, turn)
    return {status: false, message: failureMessage(answer, '')}
  }
  turn.set(aSelectedPromoBuyNow, promo)
  turn.set(aFeatureFeeBuyNow, featureFeeOf(promo))
  turn.reset(aIsCancelOwedBuyNow)
  return {status: true}
}

export async function removePromo(line: CartProductRecord, turn: Turn) {
  const answer = await removePromocodeBuyNow(line.product_variation_id)
  if (turn.isDropped()) return undefined

  if (outcomeOf(answer) === 'refused') return {status: false, message: answer?.message}
  if (!agreed(answer)) {
    // It is asked again before paying, so the member has what was wanted.
    giveUpPromo(turn)
    return {status: true}
  }

  const fees = answer.data
  turn.reset(aSelectedPromoBuyNow)
  turn.reset(aIsCancelOwedBuyNow)
  if (fees) turn.set(aFeatureFeeBuyNow, featureFeeOf(fees))
  return {status: true}
}

/** For a change that ends the promo, whatever the server answers. */
export function endPromo(line: CartProductRecord, turn: Turn) {
  giveUpPromo(turn)
  return removePromo(line, turn)
}

/** A discount stays on screen only while the server is sure to grant it. So does the promo's fee. */
function giveUpPromo({set, reset}: Turn) {
  const first = firstMethod(readCell(aPaymentListBuyNow))
  if (first && readCell(aSelectedPromoBuyNow)) set(aFeatureFeeBuyNow, featureFeeOf(first))
  reset(aSelectedPromoBuyNow)
  set(aIsCancelOwedBuyNow, true)
}
