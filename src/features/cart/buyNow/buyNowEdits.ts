import {failureMessage, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {readCell, writeCell} from '@/core/state/cells'
import {buyNowCheckoutBody} from '@/shared/payment/checkoutRequest'
import {featureFeeOf, findMethod, firstMethod} from '@/shared/payment/rules'
import type {ChosenMethod} from '@/shared/payment/types'

import {withEdit, type RowEdit, type Turn} from '../editing/rowWriter'
import type {CartProductRecord} from '../state/types'
import {
  applyPromocodeBuyNow,
  fetchListBuyNowPaymentLists,
  postBuyNowUpdate,
  removePromocodeBuyNow,
} from './buyNowApi'
import {
  aCartProductBuyNow,
  acceptedData,
  aFeatureFeeBuyNow,
  aPaymentListBuyNow,
  aPaymentListStatus,
  aSelectedPaymentBuyNow,
  aSelectedPromoBuyNow,
  buyNowWriter,
  holdOrder,
  orderOf,
} from './buyNowState'

const QUANTITY_DELAY_MS = 1000
const UPDATE_FAILED = 'Gagal mengganti quantity atau catatan.'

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
  if (earlier && earlier.payment_method_id !== method.payment_method_id) void removeBuyNowPromo()
}

export function loadBuyNowMethods() {
  writeCell(aPaymentListStatus, 'loading')
  return askInTurn(fetchListPayment)
}

/** A quantity that still waits goes first, or it would remove the new promo again. */
export async function applyBuyNowPromo(code: string) {
  await buyNowWriter.flush()
  return askInTurn((line, turn) => applyPromo(code, line, turn))
}

export const removeBuyNowPromo = () => askInTurn(removePromo)

/** Asks about the line as the earlier requests have left it. */
async function askInTurn(ask: (line: CartProductRecord, turn: Turn) => Promise<Answer>) {
  let answer: Answer
  await buyNowWriter.inTurn(async turn => {
    const line = readCell(aCartProductBuyNow)
    if (line) answer = await ask(line, turn)
    return true
  })
  return answer
}

async function updateBuyNow(edit: RowEdit, turn: Turn) {
  const saved = readCell(aCartProductBuyNow)
  if (!saved) return false
  const wanted = withEdit(saved, edit)
  const qty = Math.max(wanted.product_qty, 1)
  if (qty === saved.product_qty && wanted.notes === saved.notes) return true

  const answer = await postBuyNowUpdate(saved.product_variation_id, qty, wanted.notes)
  if (turn.isDropped()) return false
  const order = orderOf(answer)
  if (!order) {
    showSnackbar(failureMessage(answer, UPDATE_FAILED))
    return false
  }

  holdOrder(turn.set, order)
  // Only now: after a refusal they would price a quantity that the order does not have.
  if (order.line.product_qty !== saved.product_qty) {
    await Promise.all([fetchListPayment(order.line, turn), removePromo(order.line, turn)])
  }
  return true
}

async function fetchListPayment(line: CartProductRecord, {set, isDropped}: Turn) {
  const entry = {id: line.product_variation_id, qty: line.product_qty, note: line.notes}
  const body = buyNowCheckoutBody(entry, line.product_category_name)
  const answer = await fetchListBuyNowPaymentLists(body)
  if (isDropped()) return undefined

  const categories = acceptedData(answer) ?? []
  const hasFailed = categories.length === 0
  set(aPaymentListBuyNow, categories)
  set(aPaymentListStatus, hasFailed ? 'failed' : 'ready')
  // Without a new list, the choice would keep the fee and the code of another quantity.
  set(aSelectedPaymentBuyNow, chosen =>
    chosen && !hasFailed ? (findMethod(categories, chosen.payment_method_id) ?? chosen) : null,
  )
  const first = firstMethod(categories)
  if (first) set(aFeatureFeeBuyNow, featureFeeOf(first))
  return answer
}

async function applyPromo(code: string, line: CartProductRecord, {set, isDropped}: Turn) {
  const answer = await applyPromocodeBuyNow(code, line.product_variation_id)
  const promo = acceptedData(answer)?.[0]
  if (!promo || isDropped()) return {status: false, message: answer?.message}

  set(aSelectedPromoBuyNow, promo)
  set(aFeatureFeeBuyNow, featureFeeOf(promo))
  return {status: true}
}

async function removePromo(line: CartProductRecord, {set, isDropped}: Turn) {
  const answer = await removePromocodeBuyNow(line.product_variation_id)
  const fees = acceptedData(answer)
  if (!(fees || answer?.status) || isDropped()) return {status: false, message: answer?.message}

  set(aSelectedPromoBuyNow, null)
  if (fees) set(aFeatureFeeBuyNow, featureFeeOf(fees))
  return {status: true}
}
