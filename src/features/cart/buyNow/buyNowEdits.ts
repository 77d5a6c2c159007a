import {agreed, failureMessage, isVerdict, outcomeOf} from '@/core/api/envelope'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell, writeCell} from '@/core/state/cells'
import {createQueues} from '@/platform/common/queue'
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
  afWasOrderChanged,
  sendForOrder,
  inTurnWithLine,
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

/** A `qty` of 0 means that the field was emptied, so the change waits for a number. */
export function setBuyNowQuantity(qty: number) {
  const line = readCell(aCartProductBuyNow)
  if (!line) return
  const delayMs = qty === 0 ? Infinity : qty === line.product_qty ? 0 : QUANTITY_DELAY_MS
  buyNowWriter.change(line.id, {qty}, {delayMs, send: updateBuyNow})
}

/** True when the server has saved the note. */
export async function saveBuyNowNote(note: string) {
  const line = readCell(aCartProductBuyNow)
  if (!line) return false
  buyNowWriter.change(line.id, {note}, {delayMs: 0, send: updateBuyNow})
  return buyNowWriter.flush()
}

/** A promo may be valid for one payment method only, so choosing another method ends it. */
export function chooseBuyNowMethod(method: ChosenMethod) {
  const earlier = readCell(aSelectedPaymentBuyNow)
  writeCell(aSelectedPaymentBuyNow, method)
  if (earlier && earlier.payment_method_id !== method.payment_method_id)
    void inTurnWithLine(buyNowPromo.end)
}

export const loadBuyNowMethods = () => inTurnWithLine(loadMethods)

/** Call it just before a payment, and pay only if the result's `status` is true. */
export const prepareToPay = () =>
  inTurnWithLine(async (turn, line) => {
    // Before another try, the payment methods are loaded again: the server accepts a payment only
    // for its newest list.
    if (readCell(aWasPaymentTried)) await reloadMethods(turn, line)
    const renewal = await buyNowPromo.renew(turn)
    // If the member has left the checkout, undefined stops the payment.
    if (turn.isDropped()) return undefined
    if (renewal.status) {
      turn.set(aWasPaymentTried, true)
      demandResend(turn, line)
    }
    return renewal
  })

/**
 * Call it when the member comes back from the web checkout. Closes the app's checkout if the order
 * may have been paid for there.
 */
export async function catchUpBuyNow() {
  const answer = await inTurnWithLine((turn, line) => {
    demandResend(turn, line)
    return reloadMethods(turn, line)
  })
  // The server may refuse because the order was paid for on the web.
  if (isVerdict(answer) && (!answer.status || answer.reason)) closeBuyNow()
}

/** Makes `resendOrder` send the order again, since another device may have replaced it. */
const demandResend = ({set}: Turn, {notes}: CartProductRecord) =>
  set(aUnansweredEdit, unanswered => ({note: notes, ...unanswered}))

/** If the load fails, the old list and the chosen method stay. */
async function reloadMethods(turn: Turn, line: CartProductRecord) {
  const answer = await askForMethods(line)
  if (turn.isDropped()) return undefined
  const categories = acceptedData(answer)
  if (categories?.length) holdMethods(categories, turn)
  return answer
}

/** Sends a changed quantity before the promo. Otherwise that change would end the promo. */
export async function applyBuyNowPromo(code: string) {
  await syncBuyNow()
  return inTurnWithLine(turn => buyNowPromo.apply(code, turn))
}

export const removeBuyNowPromo = () => inTurnWithLine(buyNowPromo.remove)

/** Sends all changes that the server may lack. Resolves to true if the order can be paid for. */
export function syncBuyNow() {
  resendOrder()
  if (readCell(aIsCancelOwedBuyNow)) void inTurnWithLine(buyNowPromo.repeatFailedCancel)
  return buyNowWriter.flush()
}

/** Sends the order as it was last saved, if the server may hold another one. */
export function resendOrder() {
  if (readCell(aUnansweredEdit)) void buyNowWriter.inTurn(resendLine)
}

async function resendLine(turn: Turn) {
  const line = readCell(aCartProductBuyNow)
  const edit = readCell(aUnansweredEdit)
  if (!line || !edit) return true

  const answer = await updateOrder(line, turn)
  if (turn.isDropped()) return false
  const order = orderOf(answer)
  if (order) return followOrder(order, line, turn)
  // The server may refuse a note that it already has. So after a refusal, an unchanged note counts
  // as saved.
  const isNoteKept =
    edit.note === line.notes ? outcomeOf(answer) !== 'unknown' : agreed(answer) && !answer.reason
  // An unsaved note stops the payment, since it may say where to deliver.
  if (edit.note !== undefined && !isNoteKept) {
    showSnackbar(failureMessage(answer))
    return false
  }
  // An unsaved quantity does no harm: the server refuses a payment with the wrong subtotal.
  return true
}

async function updateBuyNow(edit: RowEdit, turn: Turn) {
  const saved = readCell(aCartProductBuyNow)
  if (!saved) return false
  const wanted = withEdit(saved, edit)
  const qty = Math.max(wanted.product_qty, 1)
  if (qty === saved.product_qty && wanted.notes === saved.notes) return true

  const answer = await updateOrder({...wanted, product_qty: qty}, turn)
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

const queueOf = createQueues()

/**
 * Sends the quantity and the note of `line`. Waits for earlier changes of the same product, which
 * may be for an order that was left.
 */
function updateOrder(line: CartProductRecord, {set, isDropped}: Turn) {
  const {product_variation_id: id, product_qty, notes} = line
  set(afWasOrderChanged(String(id)), true)
  return queueOf(String(id))(async () =>
    isDropped()
      ? undefined
      : sendForOrder(() => postBuyNowUpdate(id, product_qty, notes), isDropped),
  )
}

/**
 * Shows the order as the server has just sent it. Returns false after a price change, which the
 * member has to see before paying.
 */
async function followOrder(order: BuyNowOrder, earlier: CartProductRecord, turn: Turn) {
  const {line} = order
  holdOrder(turn.set, order)
  turn.reset(aUnansweredEdit)
  if (Number(line.transaction_subtotal) === Number(earlier.transaction_subtotal)) return true

  const hasNewPrice = line.product_qty === earlier.product_qty
  if (hasNewPrice) showSnackbar(PRICE_CHANGED, SNACKBAR_LONG_MS)
  await Promise.all([loadMethods(turn, line), buyNowPromo.end(turn)])
  return !hasNewPrice
}

function askForMethods(line: CartProductRecord) {
  const entry = {id: line.product_variation_id, qty: line.product_qty, note: line.notes}
  return fetchListBuyNowPaymentLists(buyNowCheckoutBody(entry, line.product_category_name))
}

async function loadMethods(turn: Turn, line: CartProductRecord) {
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
  // If the new list can't be loaded, the chosen method is dropped, because its fee was for the old
  // quantity.
  set(aSelectedPaymentBuyNow, chosen =>
    chosen && !hasFailed ? (findMethod(categories, chosen.payment_method_id) ?? chosen) : null,
  )
  set(aWasPaymentTried, false)
  followFee(readCell(aSelectedPromoBuyNow), turn)
}
