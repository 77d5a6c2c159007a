import {agreed, failureMessage, isVerdict, outcomeOf} from '@/core/api/envelope'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell, writeCell} from '@/core/state/cells'
import {buyNowCheckoutBody} from '@/shared/payment/checkoutRequest'
import {findMethod} from '@/shared/payment/rules'
import type {ChosenMethod, PaymentCategory} from '@/shared/payment/types'

import {withEdit, type RowEdit, type Turn} from '../editing/rowWriter'
import type {CartProductRecord} from '../state/types'
import {fetchListBuyNowPaymentLists, postBuyNowUpdate} from './buyNowApi'
import {buyNowPromo, followFee} from './buyNowPromo'
import {
  aCartProductBuyNow,
  acceptedData,
  aHasAskedForMethods,
  aIsCancelOwedBuyNow,
  aPaymentListBuyNow,
  aSelectedPaymentBuyNow,
  aSelectedPromoBuyNow,
  sendForOrder,
  askInTurn,
  aUnansweredEdit,
  aWasPaymentTried,
  buyNowWriter,
  closeBuyNow,
  holdOrder,
  orderOf,
  type BuyNowOrder,
} from './buyNowState'

const QUANTITY_DELAY_MS = 1000
const UPDATE_FAILED = 'Gagal mengganti quantity atau catatan.'
const PRICE_CHANGED = 'Harga produk telah berubah. Silakan periksa kembali pesananmu.'

/** 0 stands for a field that was emptied: it waits for the next number. */
export function setBuyNowQuantity(qty: number) {
  const line = readCell(aCartProductBuyNow)
  if (!line) return
  const delayMs = qty === 0 ? Infinity : qty === line.product_qty ? 0 : QUANTITY_DELAY_MS
  buyNowWriter.change(line.id, {qty}, {delayMs, send: updateBuyNow})
}

/** True when the server has the note. */
export async function saveBuyNowNote(note: string) {
  const line = readCell(aCartProductBuyNow)
  if (!line) return false
  buyNowWriter.change(line.id, {note}, {delayMs: 0, send: updateBuyNow})
  return buyNowWriter.flush()
}

/** A promo may hang on the method, so it does not outlive a change of method. */
export function chooseBuyNowMethod(method: ChosenMethod) {
  const earlier = readCell(aSelectedPaymentBuyNow)
  writeCell(aSelectedPaymentBuyNow, method)
  if (earlier && earlier.payment_method_id !== method.payment_method_id)
    void askInTurn(buyNowPromo.end)
}

export const loadBuyNowMethods = () => askInTurn(fetchListPayment)

/** Just before a payment, which goes on after a yes only. */
export const prepareToPay = () =>
  askInTurn(async (turn, line) => {
    if (readCell(aWasPaymentTried)) await reloadMethods(turn, line)
    const renewal = await buyNowPromo.renew(turn)
    // Nothing is paid for a checkout that was left before the payment could go out.
    if (turn.isDropped()) return undefined
    if (renewal.status) {
      turn.set(aWasPaymentTried, true)
      demandResend(turn, line)
    }
    return renewal
  })

/** For who comes back from paying on the web. What was paid for there can't be bought once more. */
export async function catchUpBuyNow() {
  const answer = await askInTurn((turn, line) => {
    demandResend(turn, line)
    return reloadMethods(turn, line)
  })
  if (isVerdict(answer) && !answer.status) closeBuyNow()
}

/** Another device's order may have taken its place. The next "Bayar" first sends the line as it is shown. */
const demandResend = ({set}: Turn, {notes}: CartProductRecord) =>
  set(aUnansweredEdit, {note: notes})

/** A failure leaves the method that was chosen. */
async function reloadMethods(turn: Turn, line: CartProductRecord) {
  const answer = await askForMethods(line)
  const categories = acceptedData(answer)
  if (categories?.length && !turn.isDropped()) holdMethods(categories, turn)
  return answer
}

/** A quantity that still waits goes first, or it would remove the new promo again. */
export async function applyBuyNowPromo(code: string) {
  await syncBuyNow()
  return askInTurn(turn => buyNowPromo.apply(code, turn))
}

export const removeBuyNowPromo = () => askInTurn(buyNowPromo.remove)

/** After a lost answer the server's order may differ from the one on screen. True when it can go on. */
export function syncBuyNow() {
  if (readCell(aUnansweredEdit)) void buyNowWriter.inTurn(resendLine)
  if (readCell(aIsCancelOwedBuyNow)) void askInTurn(buyNowPromo.repeatFailedCancel)
  return buyNowWriter.flush()
}

async function resendLine(turn: Turn) {
  const line = readCell(aCartProductBuyNow)
  const edit = readCell(aUnansweredEdit)
  if (!line || !edit) return true

  const answer = await sendForOrder(() =>
    postBuyNowUpdate(line.product_variation_id, line.product_qty, line.notes),
  )
  if (turn.isDropped()) return false
  const order = orderOf(answer)
  if (order) return followOrder(order, line, turn)
  // A server may refuse to store what it already has.
  const isNoteKept = agreed(answer) || (edit.note === line.notes && outcomeOf(answer) === 'refused')
  // The signature keeps another quantity from being paid, but nothing guards the note.
  if (edit.note !== undefined && !isNoteKept) {
    showSnackbar(failureMessage(answer))
    return false
  }
  return true
}

async function updateBuyNow(edit: RowEdit, turn: Turn) {
  const saved = readCell(aCartProductBuyNow)
  if (!saved) return false
  const wanted = withEdit(saved, edit)
  const qty = Math.max(wanted.product_qty, 1)
  if (qty === saved.product_qty && wanted.notes === saved.notes) return true

  const answer = await sendForOrder(() =>
    postBuyNowUpdate(saved.product_variation_id, qty, wanted.notes),
  )
  if (turn.isDropped()) return false
  const order = orderOf(answer)
  if (!order) {
    if (outcomeOf(answer) !== 'refused')
      turn.set(aUnansweredEdit, unanswered => ({...unanswered, ...edit}))
    showSnackbar(failureMessage(answer, UPDATE_FAILED))
    return false
  }

  await followOrder(order, saved, turn)
  return true
}

/**
 * Another price, as for another quantity, needs new ways to pay, and ends the promo. False when
 * the price itself has changed, which the member has not seen yet.
 */
async function followOrder(order: BuyNowOrder, earlier: CartProductRecord, turn: Turn) {
  const {line} = order
  holdOrder(turn.set, order)
  turn.reset(aUnansweredEdit)
  if (Number(line.transaction_subtotal) === Number(earlier.transaction_subtotal)) return true

  const hasNewPrice = line.product_qty === earlier.product_qty
  if (hasNewPrice) showSnackbar(PRICE_CHANGED, SNACKBAR_LONG_MS)
  await Promise.all([fetchListPayment(turn, line), buyNowPromo.end(turn)])
  return !hasNewPrice
}

function askForMethods(line: CartProductRecord) {
  const entry = {id: line.product_variation_id, qty: line.product_qty, note: line.notes}
  return fetchListBuyNowPaymentLists(buyNowCheckoutBody(entry, line.product_category_name))
}

async function fetchListPayment(turn: Turn, line: CartProductRecord) {
  turn.set(aHasAskedForMethods, true)
  const answer = await askForMethods(line)
  if (turn.isDropped()) return undefined
  holdMethods(acceptedData(answer) ?? [], turn)
  return answer
}

function holdMethods(categories: PaymentCategory[], turn: Turn) {
  const {set} = turn
  const hasFailed = categories.length === 0
  set(aPaymentListBuyNow, categories)
  // Without a new list, the choice would keep the fee and the code of another quantity.
  set(aSelectedPaymentBuyNow, chosen =>
    chosen && !hasFailed ? (findMethod(categories, chosen.payment_method_id) ?? chosen) : null,
  )
  set(aWasPaymentTried, false)
  followFee(readCell(aSelectedPromoBuyNow), turn)
}
