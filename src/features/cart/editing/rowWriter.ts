import {sIsMember} from '@/core/member/cells'
import {derived, memberCell, readCell, watchCell, writeCell} from '@/core/state/cells'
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

/** Some work, from when it begins to wait for the work before it until it has ended. */
type Running = {ending: Promise<boolean>; change?: RowChange}

/**
 * The one way to change the rows of a cart. An edit shows at once, because screens lay `sChanges`
 * over the server's records; it is taken off when its answer has come, which also puts a refused
 * one back. Every answer holds the whole cart, so requests go out one after the other.
 */
export function createRowWriter(key: string) {
  const aWaiting = memberCell<Waiting[]>(`${key}/waiting`, [])
  const aTurns = memberCell<Running[]>(`${key}/turns`, [])

  /** What waits or is on its way, in the order in which the server gets it. */
  const sChanges = derived(get => [
    ...get(aTurns).flatMap(({change}) => change ?? []),
    ...get(aWaiting).map(({change}) => change),
  ])
  const sIsBusy = derived(get => get(aWaiting).length + get(aTurns).length > 0)
  let discardCount = 0

  /** Runs the work when all that was started before it has ended. `change` is what it sends, if anything. */
  function inTurn(work: (turn: Turn) => Promise<boolean>, change?: RowChange) {
    // What begins for a guest could not end for the member who comes back.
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

  /** The same for a question. Gives its answer, or nothing when its turn has not come. */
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

  /** Ends the wait of the row's change, if it has one. Without a session it has to wait on. */
  function sendNow(rowId: string) {
    const waiting = readCell(sIsMember) && takeWaiting(rowId)
    if (!waiting) return
    const {change, send} = waiting
    void inTurn(turn => send(change.edit, turn), change)
  }

  const sendAll = () => readCell(aWaiting).forEach(({change}) => sendNow(change.rowId))

  // The timers of a member who comes back may have run out meanwhile.
  watchCell(sIsMember, sendAll)

  /** Joins the row's waiting change, so that one request carries the newest of everything. */
  function change(rowId: string, edit: RowEdit, {delayMs, send}: Sending) {
    const earlier = takeWaiting(rowId)?.change
    const joined = {rowId, edit: {...earlier?.edit, ...edit}}
    const isTimed = delayMs > 0 && delayMs < Infinity
    const timer = isTimed ? setTimeout(sendNow, delayMs, rowId) : undefined

    writeCell(aWaiting, all => [...all, {change: joined, send, timer}])
    if (delayMs === 0) sendNow(rowId)
  }

  /** Sends all that waits, and waits once for every answer. False when one was refused. */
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

  /** Forgets what was not sent. What is on its way finds its turn dropped, and holds nobody up. */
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

/** The line as the member sees it. It is the very record while none of the changes is for it. */
export const withChanges = (line: CartProductRecord, changes: RowChange[], rowIds = [line.id]) =>
  changes.reduce(
    (shown, one) => (rowIds.includes(one.rowId) ? withEdit(shown, one.edit) : shown),
    line,
  )
