import type {Answer} from '@/core/api/envelope'
import {lettersAndDigits, isSameText} from '@/core/format/text'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'

import {cartPromo, endAppliedPromoInTurn} from '../promo/state'
import {aCartLists, aSentNotes} from '../state/cells'
import type {CartDesign, ChangeKind} from '../state/designs'
import {allCartLines, receiveCart} from '../state/receiveCart'
import {isTicked, linesOf, onlyOpenStores} from '../state/rules'
import type {CartProductRecord, CartReply, CartStoreRecord} from '../state/types'
import {ALL_ROWS, cartWriter, storeRowId} from './cartWriter'
import {settleByReading} from './rereadCart'
import {withEdit, type RowEdit, type Turn} from './rowWriter'

/** A `qty` of 0 means that the field was emptied, so the change waits for a number. */
export const setQuantity = (design: CartDesign, lineId: string, qty: number) =>
  changeLine(design, lineId, {qty}, qty > 0 ? design.delaysMs.quantity : Infinity)

export function changeQuantity(design: CartDesign, line: CartProductRecord, qty: number) {
  if (qty > line.product_stock) showSnackbar('Stok tidak tersedia')
  else setQuantity(design, line.id, qty)
}

export const setNote = (design: CartDesign, lineId: string, note: string) =>
  changeLine(design, lineId, {note}, design.delaysMs.note)

export function tickLine(design: CartDesign, lineId: string, checked: boolean) {
  // A "Pilih semua" that still waits is sent first. If sent later, it would undo this tick.
  cartWriter.sendNow(ALL_ROWS)
  changeLine(design, lineId, {checked}, design.delaysMs.tick)
  void endAppliedPromoInTurn()
}

/**
 * `storeId` is the store's `store_i`. The cart's requests identify a store by that, not by its
 * `store_id`.
 */
export function tickStore(design: CartDesign, storeId: string, checked: boolean) {
  cartWriter.sendNow(ALL_ROWS)
  tickMany(design, storeRowId(storeId), checked, {
    kind: 'tick',
    request: () => design.api.checkStore(storeId, checked),
    isMeant: store => store.store_i === storeId,
  })
}

export const tickAll = (design: CartDesign, checked: boolean) =>
  tickMany(design, ALL_ROWS, checked, {
    kind: 'tickAll',
    request: () => design.api.checkAll(checked),
    isMeant: () => true,
  })

type Ticking = {
  kind: ChangeKind
  request: () => Promise<Answer<CartReply>>
  isMeant: (store: CartStoreRecord) => boolean
}

function tickMany(
  design: CartDesign,
  rowId: string,
  checked: boolean,
  {kind, request, isMeant}: Ticking,
) {
  const isDone = () =>
    linesOf(onlyOpenStores(readCell(aCartLists)).filter(isMeant)).every(
      line => isTicked(line) === checked,
    )
  const send = async (_edit: RowEdit, turn: Turn) =>
    settle(design, turn, await request(), [kind], isDone)

  cartWriter.change(rowId, {checked}, {delayMs: design.delaysMs[kind], send})
  void endAppliedPromoInTurn()
}

function changeLine(design: CartDesign, id: string, newEdit: RowEdit, delayMs: number) {
  async function send(edit: RowEdit, turn: Turn) {
    // Read only now, because earlier requests may have changed the line.
    const savedLine = () => allCartLines().find(line => line.id === id)
    const saved = savedLine()
    if (!saved) return true

    // A quantity field that the member has left empty counts as 1.
    const wanted = withEdit(saved, {...edit, qty: Math.max(edit.qty ?? saved.product_qty, 1)})
    const {product_qty: qty, notes: note} = wanted
    const answer = await design.api.updateItemCart({id, qty, note, checked: edit.checked})
    const isDone = () => hasCome(edit, savedLine(), saved)
    const isSaved = await settle(design, turn, answer, kindsOf(edit), isDone)
    const savedNote = savedLine()?.notes
    if (isSaved) {
      turn.set(aSentNotes, notes =>
        notes.filter(({lineId, text}) => lineId !== id || text !== edit.note),
      )
    } else if (edit.note !== undefined && savedNote !== undefined) {
      // If another device had changed the note before this try, `receiveCart` has dropped the typed
      // note, although that is newer.
      const unsaved = {lineId: id, text: edit.note, replaces: [savedNote]}
      turn.set(aSentNotes, notes =>
        notes.some(({lineId}) => lineId === id) ? notes : [...notes, unsaved],
      )
    }
    return isSaved
  }

  cartWriter.change(id, newEdit, {delayMs, send})
}

function kindsOf({qty, note}: RowEdit) {
  const kinds: ChangeKind[] = []
  if (qty !== undefined) kinds.push('quantity')
  if (note !== undefined) kinds.push('note')
  return kinds
}

/** After a lost answer: whether the reloaded line has the edited values. */
function hasCome(
  {qty, note, checked}: RowEdit,
  line: CartProductRecord | undefined,
  earlier: CartProductRecord,
) {
  if (!line) return false
  const hasQuantity = qty === undefined || line.product_qty === Math.max(qty, 1)
  const hasTick = checked === undefined || isTicked(line) === checked
  return (
    hasQuantity && hasTick && (note === undefined || isNoteSaved(note, line.notes, earlier.notes))
  )
}

/** Equal letters and digits are enough: the server may change signs such as "&" or an emoji. */
function isNoteSaved(sent: string, now: string, earlier: string) {
  const words = lettersAndDigits(sent)
  return (
    isSameText(now, sent) || (now !== earlier && words !== '' && lettersAndDigits(now) === words)
  )
}

async function settle(
  design: CartDesign,
  turn: Turn,
  answer: Answer<CartReply>,
  kinds: ChangeKind[],
  isDone: () => boolean,
) {
  if (turn.isDropped()) return false
  const isAccepted =
    receiveCart(turn.set, design, 'update', answer) ||
    (await settleByReading(turn, design, answer, {isDone, failureText: textOf(design, kinds)}))
  if (!isAccepted) return false

  if (kinds.some(kind => design.cancelsPromoAfter.includes(kind))) await cartPromo.end(turn)
  return true
}

function textOf({failureTexts}: CartDesign, kinds: ChangeKind[]) {
  if (kinds.includes('note')) return failureTexts.note
  return kinds.includes('quantity') ? failureTexts.quantity : undefined
}
