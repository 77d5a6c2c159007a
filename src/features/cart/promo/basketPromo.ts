import {agreed, failureMessage, isVerdict, outcomeOf, type Answer} from '@/core/api/envelope'
import {aSnackbar, showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {memberCell, readCell, writeCell, type Cell} from '@/core/state/cells'
import {push} from '@/core/state/updaters'

import type {Turn} from '../editing/rowWriter'
import type {AppliedPromo} from './types'

type Basket<Cancelled> = {
  aPromo: Cell<AppliedPromo | null>
  /** The server may still hold a promo that the screen no longer shows. */
  aIsCancelOwed: Cell<boolean>
  ask: (code: string) => Promise<Answer<AppliedPromo[]>>
  cancel: () => Promise<Answer<Cancelled>>
  /** Is given the promo that is shown now, or what came with the yes to its cancel. */
  followFee?: (source: AppliedPromo | Cancelled | null | undefined, turn: Turn) => void
}

/**
 * Codes that the server has not granted anew. It would do so before each payment, so whoever applies such
 * a code again pays with it as it is.
 */
const aNotRenewable = memberCell<string[]>('promosNotRenewable', [])

const endingOf = ({voucher_code}: AppliedPromo) =>
  `Promo ${voucher_code} telah dilepas dan totalmu berubah. Jika masih berlaku, kamu bisa memakainya lagi.`

/** The member pays more from now on. What has led to it may have been said a moment ago, and stays. */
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
 * The promo of the cart, or of what is bought at once. A discount stays on screen only while the server is
 * sure to grant it. All of this needs the writer's turn, since it depends on the changes before it.
 */
export function createPromo<Cancelled>(basket: Basket<Cancelled>) {
  const {aPromo, aIsCancelOwed, ask, cancel, followFee} = basket

  /** All that the total takes from it. */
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
      // The server may hold the new promo all the same, in place of the one on screen and for nobody knows how
      // much. After a `reason` that is unlikely: an applied promo stays, and `renew` asks for it before paying.
      const staysApplied = answer?.reason && readCell(aPromo)?.voucher_code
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

    // Without an answer it is asked again before paying, so the member has what was wanted.
    const isCancelled = agreed(answer)
    hold(null, turn, isCancelled ? answer.data : null)
    turn.set(aIsCancelOwed, !isCancelled)
    return {status: true}
  }

  /** Takes it off without a word, whatever the server answers, as when it was used on the web. */
  function drop(turn: Turn) {
    hold(null, turn)
    turn.set(aIsCancelOwed, true)
    return remove(turn)
  }

  /** For a change that ends the promo. */
  function end(turn: Turn) {
    tellEnded(readCell(aPromo))
    return drop(turn)
  }

  /** Once more before paying. If it fails again, the member pays at most what is shown. */
  const repeatFailedCancel = async (turn: Turn) => readCell(aIsCancelOwed) && drop(turn)

  /**
   * A payment is charged with the promo that the server holds by then, and another device takes it off by
   * only opening the same cart. So it is asked for once more just before. The payment goes on after a yes only.
   */
  async function renew(turn: Turn): Promise<{status: boolean; message?: string}> {
    const promo = readCell(aPromo)
    const code = promo?.voucher_code
    if (!code || readCell(aNotRenewable).includes(code)) return {status: true}

    const askAnew = async () => {
      const answer = await ask(code)
      // Whoever has left the checkout asks for this payment no more.
      return turn.isDropped() ? undefined : answer
    }

    let answer = await askAnew()
    // Perhaps because the server still holds it. What that means for the payment, only a new one tells.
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
