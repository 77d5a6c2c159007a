import {sIsMember} from '@/core/member/cells'
import {derived, memberCell, readCell, watchCell, writeCell} from '@/core/state/cells'
import {runTask, type TaskStore} from '@/core/tasks/runTask'

import type {CartProductRecord} from '../state/types'

export type RowEdit = {qty?: number; note?: string; checked?: boolean}

/**
 * The time in which one piece of work has the cart to itself. During a turn, don't await `flush` or
 * `inTurn`: the work would wait for itself.
 */
export type Turn = TaskStore & {
  /** If true, ignore the server's answer: the member has logged out, or `discard` was called. */
  isDropped: () => boolean
}

type Sending = {
  /**
   * How long to wait for further changes to the same row. With `Infinity`, the change waits for
   * `flush`, or for a change with a shorter delay.
   */
  delayMs: number
  /** Sends the change, and shows the result or the refusal. Resolves to true after a success. */
  send: (edit: RowEdit, turn: Turn) => Promise<boolean>
}

/** A change that the screen already shows, but that the server has not answered yet. */
export type RowChange = {rowId: string; edit: RowEdit}

type Waiting = {change: RowChange; send: Sending['send']; timer?: ReturnType<typeof setTimeout>}

/** A piece of work passed to `inTurn`, running or waiting for the earlier ones to end. */
type Running = {ending: Promise<boolean>; change?: RowChange}

/** Sends the changes to a cart one by one. Otherwise, a late answer could show an older cart. */
export function createRowWriter(key: string) {
  const aWaiting = memberCell<Waiting[]>(`${key}/waiting`, [])
  const aTurns = memberCell<Running[]>(`${key}/turns`, [])

  /** The changes that wait or have no answer yet, in the order in which the server gets them. */
  const sChanges = derived(get => [
    ...get(aTurns).flatMap(({change}) => change ?? []),
    ...get(aWaiting).map(({change}) => change),
  ])
  const sIsBusy = derived(get => get(aWaiting).length + get(aTurns).length > 0)
  let discardCount = 0

  /** Runs `work` after all earlier work. Resolves to false if it has failed or could not run. */
  function inTurn(work: (turn: Turn) => Promise<boolean>, change?: RowChange) {
    if (!readCell(sIsMember)) return Promise.resolve(false)
    const earlier = readCell(aTurns).at(-1)?.ending
    const discardsAtStart = discardCount

    const ending: Promise<boolean> = runTask(store => async () => {
      const isDropped = () => store.hasMemberLeft() || discardCount !== discardsAtStart
      await earlier?.catch(() => false)
      try {
        return !isDropped() && (await work({...store, isDropped}))
      } finally {
        store.set(aTurns, turns => turns.filter(turn => turn.ending !== ending))
      }
    })
    writeCell(aTurns, turns => [...turns, {ending, change}])
    return ending
  }

  /**
   * Like `inTurn`, but resolves to the result of `ask`. Undefined if `ask` never ran, because the
   * session ended or `discard` was called.
   */
  async function askInTurn<Reply>(ask: (turn: Turn) => Promise<Reply>) {
    let answer: Reply | undefined
    await inTurn(async turn => {
      answer = await ask(turn)
      return true
    })
    return answer
  }

  function takeWaiting(rowId: string) {
    const waiting = readCell(aWaiting).find(one => one.change.rowId === rowId)
    clearTimeout(waiting?.timer)
    writeCell(aWaiting, all => all.filter(one => one !== waiting))
    return waiting
  }

  /** Sends the row's waiting change, or leaves it waiting if nobody is signed in. */
  function sendNow(rowId: string) {
    const waiting = readCell(sIsMember) && takeWaiting(rowId)
    if (!waiting) return
    const {change, send} = waiting
    void inTurn(turn => send(change.edit, turn), change)
  }

  const sendAll = () => readCell(aWaiting).forEach(({change}) => sendNow(change.rowId))

  // Sends the changes that still waited when the server ended the session, once the member signs in
  // again.
  watchCell(sIsMember, sendAll)

  /**
   * Adds the edit to the row's waiting change, so that one request sends the newest value of each
   * field.
   */
  function change(rowId: string, edit: RowEdit, {delayMs, send}: Sending) {
    const earlier = takeWaiting(rowId)?.change
    const joined = {rowId, edit: {...earlier?.edit, ...edit}}
    const isTimed = delayMs > 0 && delayMs < Infinity
    const timer = isTimed ? setTimeout(sendNow, delayMs, rowId) : undefined

    writeCell(aWaiting, all => [...all, {change: joined, send, timer}])
    if (delayMs === 0) sendNow(rowId)
  }

  /**
   * Sends all waiting changes, and waits until all work has ended. Returns false if any of it
   * failed.
   */
  async function flush() {
    const ended = new Set<Running>()
    let wereAllAccepted = true
    for (;;) {
      sendAll()
      const turns = readCell(aTurns).filter(turn => !ended.has(turn))
      if (turns.length === 0) return wereAllAccepted
      const results = await Promise.all(turns.map(turn => turn.ending))
      wereAllAccepted &&= results.every(Boolean)
      turns.forEach(turn => ended.add(turn))
    }
  }

  /**
   * Drops all unsent changes. For work that is already running, `Turn.isDropped` becomes true, so
   * that its answer is ignored.
   */
  function discard() {
    discardCount += 1
    readCell(aWaiting).forEach(({timer}) => clearTimeout(timer))
    writeCell(aWaiting, [])
    writeCell(aTurns, [])
  }

  return {sChanges, sIsBusy, change, sendNow, inTurn, askInTurn, flush, discard}
}

export const withEdit = (line: CartProductRecord, edit: RowEdit): CartProductRecord => ({
  ...line,
  product_qty: edit.qty ?? line.product_qty,
  notes: edit.note ?? line.notes,
  checked: edit.checked === undefined ? line.checked : String(+edit.checked),
})

/** Returns a copy with the line's changes, or `line` itself when it has none. */
export const withChanges = (line: CartProductRecord, changes: RowChange[], rowIds = [line.id]) =>
  changes.reduce(
    (shown, one) => (rowIds.includes(one.rowId) ? withEdit(shown, one.edit) : shown),
    line,
  )
