import {agreed, failureMessage, isVerdict, outcomeOf, type Answer} from '@/core/api/envelope'
import {aSnackbar, showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {memberCell, readCell, writeCell, type Cell} from '@/core/state/cells'
import {push} from '@/core/state/updaters'

import type {Turn} from '../editing/rowWriter'
import type {AppliedPromo} from './types'

type Basket<Cancelled> = {
  aPromo: Cell<AppliedPromo | null>
  /** True when cancelling a promo may have failed. `repeatFailedCancel` tries again. */
  aIsCancelOwed: Cell<boolean>
  ask: (code: string) => Promise<Answer<AppliedPromo[]>>
  cancel: () => Promise<Answer<Cancelled>>
  /**
   * Updates the service fee from `source`: the promo just applied, or the answer to a cancellation.
   */
  followFee?: (source: AppliedPromo | Cancelled | null | undefined, turn: Turn) => void
}

/**
 * Codes that `renew` has removed once. Each removal stops the payment, so they aren't checked again:
 * a discount that keeps changing would stop every payment.
 */
const aNotRenewable = memberCell<string[]>('promosNotRenewable', [])

const isRenewable = ({voucher_code}: AppliedPromo) =>
  voucher_code !== '' && !readCell(aNotRenewable).includes(voucher_code)

const endingOf = ({voucher_code}: AppliedPromo) =>
  `Promo ${voucher_code} telah dilepas dan totalmu berubah. Jika masih berlaku, kamu bisa memakainya lagi.`

function tellEnded(promo: AppliedPromo | null) {
  if (!promo?.voucher_code) return
  // The message on screen may contain the reason, so it stays above the new one.
  const earlier = readCell(aSnackbar)?.text
  const news = endingOf(promo)
  showSnackbar(earlier ? `${earlier}\n${news}` : news, SNACKBAR_LONG_MS)
}

const refusal = (message?: string) => ({status: false, message})

const grantedBy = (answer: Answer<AppliedPromo[]>) =>
  agreed(answer) ? answer.data?.[0] : undefined

/** Returns the functions that apply, remove and renew a basket's promo. */
export function createPromo<Cancelled>(basket: Basket<Cancelled>) {
  const {aPromo, aIsCancelOwed, ask, cancel, followFee} = basket

  /** What a promo changes in the total, as a text to compare. */
  const worthOf = (promo: AppliedPromo | undefined) =>
    [promo?.voucher_money, followFee && promo?.layanan_fee].join()

  function hold(promo: AppliedPromo | null, turn: Turn, feeSource: Cancelled | null = null) {
    turn.set(aPromo, promo)
    followFee?.(promo ?? feeSource, turn)
  }

  async function apply(code: string, turn: Turn): Promise<Answer> {
    const answer = await ask(code)
    if (turn.isDropped()) return undefined

    const promo = grantedBy(answer)
    if (!promo) {
      const earlier = readCell(aPromo)
      // An answer with a `reason` is probably a refusal. The earlier promo stays only if `renew`
      // will check it, or the member could pay more than the total on screen.
      const staysApplied = answer?.reason && earlier && isRenewable(earlier)
      // After an unclear answer, the server may no longer hold the earlier promo.
      if (outcomeOf(answer) !== 'refused' && !staysApplied) await end(turn)
      return refusal(failureMessage(answer, ''))
    }
    hold(promo, turn)
    turn.set(aIsCancelOwed, false)
    return {status: true}
  }

  async function remove(turn: Turn): Promise<Answer> {
    const answer = await cancel()
    if (turn.isDropped()) return undefined
    if (isVerdict(answer) && !answer.status) return refusal(answer.message)

    // Without a clear answer, the server may still hold the promo. `repeatFailedCancel` then
    // cancels it again.
    const isCancelled = agreed(answer)
    hold(null, turn, isCancelled ? answer.data : null)
    turn.set(aIsCancelOwed, !isCancelled)
    return {status: true}
  }

  /** Removes the promo from the order even if the server refuses. Doesn't tell the member. */
  function drop(turn: Turn) {
    hold(null, turn)
    turn.set(aIsCancelOwed, true)
    return remove(turn)
  }

  function end(turn: Turn) {
    tellEnded(readCell(aPromo))
    return drop(turn)
  }

  /**
   * Call it before paying, to cancel a removed promo that the server may still hold. Pay even after
   * a failure: the promo can only lower the total.
   */
  const repeatFailedCancel = async (turn: Turn) => readCell(aIsCancelOwed) && drop(turn)

  /**
   * Applies the promo again just before a payment, since another device may have ended it. Pay only
   * if `status` is true.
   */
  async function renew(turn: Turn): Promise<{status: boolean; message?: string}> {
    const promo = readCell(aPromo)
    if (!promo || !isRenewable(promo)) return {status: true}
    const code = promo.voucher_code

    const askAnew = async () => {
      const answer = await ask(code)
      return turn.isDropped() ? undefined : answer
    }

    let answer = await askAnew()
    // The server may refuse a code that is already applied. So the promo is cancelled and requested
    // once more.
    if (isVerdict(answer) && !grantedBy(answer)) {
      await cancel()
      answer = await askAnew()
    }
    if (!isVerdict(answer)) return refusal(`Promo ${code}: ${failureMessage(answer)}`)
    if (worthOf(grantedBy(answer)) === worthOf(promo)) return {status: true}

    writeCell(aNotRenewable, push(code))
    await drop(turn)
    return refusal([failureMessage(answer, ''), endingOf(promo)].filter(Boolean).join('\n'))
  }

  return {apply, remove, drop, end, repeatFailedCancel, renew}
}
