import {derived, memberCell, readCell, writeCell} from '@/core/state/cells'
import {runTask, type TaskStore} from '@/core/tasks/runTask'

import type {CartProductRecord} from '../state/types'

export type RowEdit = {qty?: number; note?: string; checked?: boolean}

export type Turn = TaskStore & {
  /** The writer was discarded, or the member has left: the answer is for nobody. */
  isDropped: () => boolean
}

type Sending = {
  /** `Infinity` holds the change until the row's next one, or until `flush`. */
  delayMs: number
  /** Sends the edit, writes the answer and tells of a refusal. True when it was accepted. */
  send: (edit: RowEdit, turn: Turn) => Promise<boolean>
}

/** An edit that is on screen, and that the server has not answered yet. */
export type RowChange = {rowId: string; edit: RowEdit}

type Waiting = {change: RowChange; send: Sending['send']; timer?: ReturnType<typeof setTimeout>}

/**
 * The one way to change the rows of a cart. An edit shows at once, because screens lay `aChanges`
 * over the server's records; it is taken off when its answer has come, which also puts a refused
 * one back. Every answer holds the whole cart, so requests go out one after the other.
 */
export function createRowWriter(key: string) {
  const aChanges = memberCell<RowChange[]>(`${key}/changes`, [])
  const aWaiting = memberCell<Waiting[]>(`${key}/waiting`, [])
  const aTurns = memberCell<Promise<boolean>[]>(`${key}/turns`, [])
  let discardCount = 0

  /** Runs the work when all that was started before it has ended. */
  function inTurn(work: (turn: Turn) => Promise<boolean>) {
    const earlier = readCell(aTurns).at(-1)
    const discardsAtStart = discardCount

    const turn: Promise<boolean> = runTask(store => async () => {
      const isDropped = () => store.hasMemberLeft() || discardCount !== discardsAtStart
      await earlier?.catch(() => false)
      try {
        return !isDropped() && (await work({...store, isDropped}))
      } finally {
        store.set(aTurns, turns => turns.filter(other => other !== turn))
      }
    })
    writeCell(aTurns, turns => [...turns, turn])
    return turn
  }

  function takeWaiting(rowId: string) {
    const waiting = readCell(aWaiting).find(one => one.change.rowId === rowId)
    clearTimeout(waiting?.timer)
    writeCell(aWaiting, all => all.filter(one => one !== waiting))
    return waiting
  }

  /** Ends the wait of the row's change, if it has one. */
  function sendNow(rowId: string) {
    const waiting = takeWaiting(rowId)
    if (!waiting) return
    void inTurn(async turn => {
      try {
        return await waiting.send(waiting.change.edit, turn)
      } finally {
        turn.set(aChanges, all => all.filter(one => one !== waiting.change))
      }
    })
  }

  /** Joins the row's waiting change, so that one request carries the newest of everything. */
  function change(rowId: string, edit: RowEdit, {delayMs, send}: Sending) {
    const earlier = takeWaiting(rowId)?.change
    const joined = {rowId, edit: {...earlier?.edit, ...edit}}
    const isTimed = delayMs > 0 && delayMs < Infinity
    const timer = isTimed ? setTimeout(sendNow, delayMs, rowId) : undefined

    writeCell(aChanges, all => [...all.filter(one => one !== earlier), joined])
    writeCell(aWaiting, all => [...all, {change: joined, send, timer}])
    if (delayMs === 0) sendNow(rowId)
  }

  const sIsBusy = derived(get => get(aWaiting).length + get(aTurns).length > 0)

  /** Sends all that waits, and waits for every answer. False when one was refused. */
  async function flush() {
    let wereAllAccepted = true
    while (readCell(sIsBusy)) {
      readCell(aWaiting).forEach(waiting => sendNow(waiting.change.rowId))
      const results = await Promise.all(readCell(aTurns))
      wereAllAccepted &&= results.every(Boolean)
    }
    return wereAllAccepted
  }

  /** Forgets what was not sent. What is on its way finds its turn dropped, and holds nobody up. */
  function discard() {
    discardCount += 1
    readCell(aWaiting).forEach(waiting => takeWaiting(waiting.change.rowId))
    writeCell(aChanges, [])
    writeCell(aTurns, [])
  }

  return {aChanges, sIsBusy, change, sendNow, inTurn, flush, discard}
}

export const withEdit = (line: CartProductRecord, edit: RowEdit): CartProductRecord => ({
  ...line,
  product_qty: edit.qty ?? line.product_qty,
  notes: edit.note ?? line.notes,
  checked: edit.checked === undefined ? line.checked : String(+edit.checked),
})

/** The line as the member sees it. It is the very record while none of the changes is for it. */
export const withChanges = (line: CartProductRecord, changes: RowChange[], rowIds = [line.id]) =>
  changes.reduce(
    (shown, one) => (rowIds.includes(one.rowId) ? withEdit(shown, one.edit) : shown),
    line,
  )
