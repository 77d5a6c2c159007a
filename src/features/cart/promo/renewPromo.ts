import {agreed, GENERAL_FAILURE, outcomeOf, type Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import {memberCell, readCell, writeCell} from '@/core/state/cells'
import {push} from '@/core/state/updaters'

import type {AppliedPromo} from './types'

export const promoEnding = ({voucher_code}: AppliedPromo) =>
  `Promo ${voucher_code} telah dilepas. Silakan pakai lagi sebelum membayar.`

/**
 * Codes whose renewal has failed. A server that doesn't grant a code while it is in use would else take it
 * off before each payment, so whoever applies it again pays with it as it is.
 */
const aNotRenewable = memberCell<string[]>('promosNotRenewable', [])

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
  const code = promo?.voucher_code
  if (!code || readCell(aNotRenewable).includes(code)) return undefined

  const session = readCell(sToken)
  let answer = await ask(code)
  // Perhaps because the server still holds it. What that means for the payment, only a new one tells.
  if (outcomeOf(answer) === 'refused') {
    await cancel()
    answer = await ask(code)
  }
  // Whoever has signed in meanwhile has not asked for this payment.
  if (readCell(sToken) !== session) return refusal(GENERAL_FAILURE)
  if (agreed(answer) && answer.data?.[0]?.voucher_money === promo.voucher_money) return undefined

  if (!agreed(answer)) writeCell(aNotRenewable, push(code))
  await end()
  return refusal(promoEnding(promo))
}

const refusal = (message: string) => ({status: false, message})
