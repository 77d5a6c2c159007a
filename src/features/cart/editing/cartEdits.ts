import {failureMessage, GENERAL_FAILURE, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'

import {endPromo, endPromoInTurn, sAppliedPromo} from '../promo/state'
import {aCartLists} from '../state/cells'
import type {CartDesign, ChangeKind} from '../state/designs'
import {receiveCart} from '../state/receiveCart'
import {linesOf} from '../state/rules'
import type {CartProductRecord, CartReply} from '../state/types'
import {ALL_ROWS, cartWriter, storeRowId} from './cartWriter'
import type {RowEdit, Turn} from './rowWriter'

/** 0 is an emptied field: it is held back, and counts as 1 if it has to be sent. */
export const setQuantity = (design: CartDesign, lineId: string, qty: number) =>
  changeLine(design, lineId, {qty}, qty > 0 ? design.delaysMs.quantity : Infinity)

/** For a stepper: what is above the stock is not taken. */
export function changeQuantity(design: CartDesign, line: CartProductRecord, qty: number) {
  if (qty > line.product_stock) showSnackbar('Stok tidak tersedia')
  else setQuantity(design, line.id, qty)
}

export const setNote = (design: CartDesign, lineId: string, note: string) =>
  changeLine(design, lineId, {note}, design.delaysMs.note)

export function tickLine(design: CartDesign, lineId: string, checked: boolean) {
  // A "Pilih semua" that still waits would undo this later tick.
  cartWriter.sendNow(ALL_ROWS)
  changeLine(design, lineId, {checked}, design.delaysMs.tick)
  dropAppliedPromo()
}

/** Takes the store's `store_i`. */
export function tickStore(design: CartDesign, storeId: string, checked: boolean) {
  cartWriter.sendNow(ALL_ROWS)
  tickMany(design, storeRowId(storeId), 'tick', checked, () =>
    design.api.checkStore(storeId, checked),
  )
}

export const tickAll = (design: CartDesign, checked: boolean) =>
  tickMany(design, ALL_ROWS, 'tickAll', checked, () => design.api.checkAll(checked))

function tickMany(
  design: CartDesign,
  rowId: string,
  kind: ChangeKind,
  checked: boolean,
  request: () => Promise<Answer<CartReply>>,
) {
  const send = async (_edit: RowEdit, turn: Turn) => settle(design, turn, [kind], await request())
  cartWriter.change(rowId, {checked}, {delayMs: design.delaysMs[kind], send})
  dropAppliedPromo()
}

function changeLine(design: CartDesign, id: string, newEdit: RowEdit, delayMs: number) {
  async function send(edit: RowEdit, turn: Turn) {
    // Read only now, so that it holds what the requests before this one have saved.
    const saved = linesOf(readCell(aCartLists)).find(line => line.id === id)
    if (!saved) return true

    const answer = await design.api.updateItemCart({
      id,
      qty: Math.max(edit.qty ?? saved.product_qty, 1),
      note: edit.note ?? saved.notes,
      checked: edit.checked,
    })
    return settle(design, turn, kindsOf(edit), answer)
  }

  cartWriter.change(id, newEdit, {delayMs, send})
}

function kindsOf({qty, note}: RowEdit) {
  const kinds: ChangeKind[] = []
  if (qty !== undefined) kinds.push('quantity')
  if (note !== undefined) kinds.push('note')
  return kinds
}

async function settle(
  design: CartDesign,
  turn: Turn,
  kinds: ChangeKind[],
  answer: Answer<CartReply>,
) {
  if (turn.isDropped()) return false
  if (!receiveCart(turn.set, design, 'update', answer)) {
    showSnackbar(failureMessage(answer, failureText(design, kinds)))
    return false
  }
  if (kinds.some(kind => design.cancelsPromoAfter.includes(kind))) await endPromo(turn)
  return true
}

function failureText({failureTexts}: CartDesign, kinds: ChangeKind[]) {
  if (kinds.includes('note')) return failureTexts.note
  return kinds.includes('quantity') ? failureTexts.quantity : GENERAL_FAILURE
}

/** A promo holds only for the lines that were ticked when it was applied. */
function dropAppliedPromo() {
  void endPromoInTurn(() => readCell(sAppliedPromo) !== null)
}
