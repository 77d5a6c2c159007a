import {agreed, failureMessage, outcomeOf} from '@/core/api/envelope'
import {readCell} from '@/core/state/cells'
import {featureFeeOf, firstMethod} from '@/shared/payment/rules'

import type {Turn} from '../editing/rowWriter'
import {renewPromo} from '../promo/renewPromo'
import {tellPromoEnded} from '../promo/state'
import type {AppliedPromo} from '../promo/types'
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
  followFee(promo, turn)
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

  turn.reset(aSelectedPromoBuyNow)
  turn.reset(aIsCancelOwedBuyNow)
  followFee(answer.data ?? {}, turn)
  return {status: true}
}

/** For a change that ends the promo, whatever the server answers. */
export function endPromo(line: CartProductRecord, turn: Turn) {
  tellPromoEnded(readCell(aSelectedPromoBuyNow))
  return dropPromo(line, turn)
}

function dropPromo(line: CartProductRecord, turn: Turn) {
  giveUpPromo(turn)
  return removePromo(line, turn)
}

/** Just before the payment, which must not go on after a refusal. */
export const renewOrderPromo = (line: CartProductRecord, turn: Turn) =>
  renewPromo(readCell(aSelectedPromoBuyNow), {
    ask: code => applyPromocodeBuyNow(code, line.product_variation_id),
    cancel: () => removePromocodeBuyNow(line.product_variation_id),
    end: () => dropPromo(line, turn),
  })

/** A discount stays on screen only while the server is sure to grant it. So does the promo's fee. */
function giveUpPromo(turn: Turn) {
  if (readCell(aSelectedPromoBuyNow)) followFee({}, turn)
  turn.reset(aSelectedPromoBuyNow)
  turn.set(aIsCancelOwedBuyNow, true)
}

/** An answer that names no service fee leaves that of the payment list in force. */
function followFee(answer: Pick<AppliedPromo, 'layanan_fee' | 'layanan_streak_fee'>, {set}: Turn) {
  const source =
    answer.layanan_fee === undefined ? firstMethod(readCell(aPaymentListBuyNow)) : answer
  if (source) set(aFeatureFeeBuyNow, featureFeeOf(source))
}
