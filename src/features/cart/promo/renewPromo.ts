import {agreed, failureMessage, GENERAL_FAILURE, outcomeOf, type Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'

import type {AppliedPromo} from './types'

export const promoEnding = ({voucher_code}: AppliedPromo) =>
  `Promo ${voucher_code} telah dilepas. Silakan pakai lagi sebelum membayar.`

type Renewal = {
  ask: (code: string) => Promise<Answer<AppliedPromo[]>>
  /** Only asks the server to. */
  cancel: () => Promise<unknown>
  /** Takes the promo off, here and on the server. */
  end: () => Promise<unknown>
}

/**
 * A payment is charged with the promo that the server holds by then, and another device takes it off by
 * only opening the same cart. So it is asked for once more just before. Gives a refusal when the discount
 * on screen is not sure to be granted. Needs the writer's turn.
 */
export async function renewPromo(promo: AppliedPromo | null, {ask, cancel, end}: Renewal) {
  if (!promo?.voucher_code) return undefined

  const session = readCell(sToken)
  let answer = await ask(promo.voucher_code)
  // Perhaps because the server still holds it. What that means for the payment, only a new one tells.
  if (outcomeOf(answer) === 'refused') {
    await cancel()
    answer = await ask(promo.voucher_code)
  }
  // Whoever has signed in meanwhile has not asked for this payment.
  if (readCell(sToken) !== session) return refusal(GENERAL_FAILURE)
  if (outcomeOf(answer) === 'unknown') return refusal(failureMessage(answer))
  if (agreed(answer) && answer.data?.[0]?.voucher_money === promo.voucher_money) return undefined

  await end()
  return refusal(promoEnding(promo))
}

const refusal = (message: string) => ({status: false, message})
