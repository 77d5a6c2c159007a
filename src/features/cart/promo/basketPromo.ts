import {agreed, failureMessage, isVerdict, outcomeOf, type Answer} from '@/core/api/envelope'
import {aSnackbar, showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {memberCell, readCell, writeCell, type Cell} from '@/core/state/cells'
import {push} from '@/core/state/updaters'

import type {Turn} from '../editing/rowWriter'
import type {AppliedPromo} from './types'

type Basket<Cancelled> = {
  aPromo: Cell<AppliedPromo | null>
  /**
   * True when cancelling a promo may have failed, so that the server may still hold it.
   * `repeatFailedCancel` then cancels it again.
   */
  aIsCancelOwed: Cell<boolean>
  ask: (code: string) => Promise<Answer<AppliedPromo[]>>
  cancel: () => Promise<Answer<Cancelled>>
  /**
   * Updates the service fee from `source`: the applied promo or, after a promo was cancelled, the
   * server's answer to that.
   */
  followFee?: (source: AppliedPromo | Cancelled | null | undefined, turn: Turn) => void
}

/**
 * Codes whose discount or fee had changed when `renew` checked them before a payment. The check
 * stopped that payment. If the member applies such a code again, `renew` skips the check, which
 * might otherwise stop every payment.
 */
const aNotRenewable = memberCell<string[]>('promosNotRenewable', [])

const isRenewable = ({voucher_code}: AppliedPromo) =>
  voucher_code !== '' && !readCell(aNotRenewable).includes(voucher_code)

const endingOf = ({voucher_code}: AppliedPromo) =>
  `Promo ${voucher_code} telah dilepas dan totalmu berubah. Jika masih berlaku, kamu bisa memakainya lagi.`

/**
 * Tells the member that the promo has ended and the total has changed. If another message is still
 * showing, it may contain the reason, so it stays above the new text.
 */
function tellEnded(promo: AppliedPromo | null) {
  if (!promo?.voucher_code) return
  const earlier = readCell(aSnackbar)?.text
  const news = endingOf(promo)
  showSnackbar(earlier ? `${earlier}\n${news}` : news, SNACKBAR_LONG_MS)
}

const refusal = (message?: string) => ({status: false, message})

const grantedBy = (answer: Answer<AppliedPromo[]>) =>
  agreed(answer) ? answer.data?.[0] : undefined

/**
 * Applies, renews and removes the promo of the cart or of the buy-now order. A discount stays on
 * screen only while the server is sure to grant it. The promo depends on what is ordered. So all
 * functions need a `Turn`, which makes sure that the server has received all earlier changes.
 */
export function createPromo<Cancelled>(basket: Basket<Cancelled>) {
  const {aPromo, aIsCancelOwed, ask, cancel, followFee} = basket

  /** Everything in a promo that changes the total. */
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
      // After a lost or unclear answer, the server may have replaced the old promo by the new one,
      // whose discount is unknown. So the old promo is removed. With a `reason`, a replacement is
      // unlikely, and the old promo stays if `renew` will check it before the payment.
      const earlier = readCell(aPromo)
      const staysApplied = answer?.reason && earlier && isRenewable(earlier)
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

    // Without a clear answer the promo is removed from the screen all the same.
    // `repeatFailedCancel` sends the cancel again before the payment.
    const isCancelled = agreed(answer)
    hold(null, turn, isCancelled ? answer.data : null)
    turn.set(aIsCancelOwed, !isCancelled)
    return {status: true}
  }

  /**
   * Removes the promo without telling the member, even if the server refuses to cancel it. For a
   * promo that was used on the web, for example.
   */
  function drop(turn: Turn) {
    hold(null, turn)
    turn.set(aIsCancelOwed, true)
    return remove(turn)
  }

  /**
   * Removes the promo and tells the member. Call it after a change to the order that makes the
   * promo invalid.
   */
  function end(turn: Turn) {
    tellEnded(readCell(aPromo))
    return drop(turn)
  }

  /**
   * If an earlier request to cancel a promo may have failed, sends it again. Call it before a
   * checkout or a payment, which may go on even if this fails too: the member then pays the shown
   * total or less.
   */
  const repeatFailedCancel = async (turn: Turn) => readCell(aIsCancelOwed) && drop(turn)

  /**
   * Applies the promo again just before a payment, since the server may have lost it: another
   * device removes it by merely opening the cart. The payment may go on only if `status` is true,
   * because the discount on screen is then certain.
   */
  async function renew(turn: Turn): Promise<{status: boolean; message?: string}> {
    const promo = readCell(aPromo)
    if (!promo || !isRenewable(promo)) return {status: true}
    const code = promo.voucher_code

    const askAnew = async () => {
      const answer = await ask(code)
      // If the member has left the checkout meanwhile, the answer is dropped. Without an answer,
      // the payment is not sent.
      return turn.isDropped() ? undefined : answer
    }

    let answer = await askAnew()
    // The server may refuse a code only because it is already applied. So the promo is cancelled
    // and requested once more, and the second answer decides.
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
