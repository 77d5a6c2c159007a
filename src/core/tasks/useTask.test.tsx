/*
 * Runs tasks on promises that the test settles itself, so that it decides which of two overlapping
 * runs ends first. The earlier tests start runs through a hook mounted by `renderEcho`, and look
 * at its handle and at the records in `tasks`. The later ones call `runTask` directly and change
 * cells while the task waits, or only declare cells.
 */
import {act, renderHook} from '@testing-library/react-native'

import {takeCrashes} from '@/testing/crashes'

import {
  cell,
  cellField,
  derived,
  memberCell,
  readCell,
  resetMemberCells,
  writeCell,
} from '../state/cells'
import {cellFamily} from '../state/families'
import {runTask, type Task} from './runTask'
import {DEFAULT_LOADER, errorStack, loader, tasks, type TaskOptions} from './taskRecords'
import {useTask} from './useTask'
import {useTaskResult} from './useTaskResult'

/** Resolves or rejects with the promise that it is given. */
const echoTask: Task<[Promise<string>], string> = () => answer => answer
const DoEcho = (options?: TaskOptions) => useTask(echoTask, options)

async function renderEcho(options?: TaskOptions) {
  const onDone = jest.fn()
  function useEcho() {
    const handle = DoEcho(options)
    useTaskResult(handle, onDone)
    return handle
  }
  const {result, unmount, rerender} = await renderHook(useEcho)

  async function start() {
    const {promise, resolve, reject} = Promise.withResolvers<string>()
    // The run isn't awaited, since it ends only after the answer that the caller gives later
    // through `end` or `fail`.
    await act(async () => void result.current.execute(promise))
    return {
      end: (answer: string) => act(async () => resolve(answer)),
      fail: (error: Error) => act(async () => reject(error)),
    }
  }
  return {result, start, onDone, unmount, rerender}
}

test('a handle follows its latest run, whichever ends first', async () => {
  const {result, start, onDone, rerender} = await renderEcho()
  const first = await start()
  const second = await start()

  await second.end('second')
  // `taskId` already names the second run, so this answer changes the first run's record but not
  // the handle.
  await first.end('first')
  await rerender(undefined)
  expect(result.current).toMatchObject({loading: false, success: true, data: 'second'})
  expect(onDone.mock.calls).toEqual([['second', undefined]])

  const third = await start()
  expect(result.current).toMatchObject({loading: true, success: false, data: undefined})
  // The same text as the second run's: `onDone` must fire again for a new run, even if the value
  // is equal.
  await third.end('second')
  expect(onDone).toHaveBeenCalledTimes(2)
})

test('a run that throws is recorded, reported, counted and never rejects', async () => {
  const {result, start} = await renderEcho({key: 'echo', errorStack: true, loaderStack: true})
  const error = new Error('broken')
  const run = await start()
  expect(readCell(loader(DEFAULT_LOADER))).toBe(1)

  await run.fail(error)
  expect(result.current).toMatchObject({loading: false, success: false, error})
  expect(takeCrashes()).toEqual([expect.stringContaining('broken')])
  expect(readCell(errorStack)).toMatchObject([{key: 'echo', error, taskId: result.current.taskId}])
  // The count must go down after a failure too, or the loader would stay at 1.
  expect(readCell(loader(DEFAULT_LOADER))).toBe(0)
})

test('a single task ignores a second press until the first has answered', async () => {
  const {result, start} = await renderEcho({single: true})
  const first = await start()
  await (await start()).end('ignored')
  await first.end('first')
  expect(result.current.data).toBe('first')

  await (await start()).end('again')
  expect(result.current.data).toBe('again')
})

test('the handles of an exclusive task share one run', async () => {
  const one = await renderEcho({key: 'pay', exclusive: true})
  // Both handles look up the last record under 'pay', not a run of their own, so a press on either
  // finds the other's run.
  const other = await renderEcho({key: 'pay', exclusive: true})
  const run = await one.start()
  await (await other.start()).end('ignored')
  await run.end('paid')

  expect(other.result.current.data).toBe('paid')
})

test('records keep no secrets, and go when nobody follows them', async () => {
  const {start, unmount} = await renderEcho({secret: true})
  await (await start()).end('one')
  await (await start()).end('two')
  // When the second run ended, the handle already showed its record, so the finished first one was
  // dropped.
  expect(readCell(tasks)).toMatchObject([{args: [], data: 'two'}])

  await unmount()
  expect(readCell(tasks)).toEqual([])
})

test('a snapshot shows cells, families and derived values as they stood at the start', async () => {
  const aCount = cell('test/count', 1)
  const sDouble = derived(get => get(aCount) * 2)
  const afNote = cellFamily<object, string>('test/note', 'old')

  const run = runTask(({snapshot}) => async () => {
    // `runTask` gets as far as this await before it returns, so the snapshot is taken before the
    // writes below and read after them.
    await Promise.resolve()
    return [snapshot(aCount), snapshot(sDouble), snapshot(afNote({b: 2, a: 1}))]
  })
  writeCell(aCount, 5)
  writeCell(aCount, 6)
  // This cell is first declared here, after the start, yet the snapshot must give its initial
  // value. `hashKey` sorts field names, so both spellings of the parameter name one cell.
  writeCell(afNote({a: 1, b: 2}), 'new')

  expect(await run).toEqual([1, 2, 'old'])
  expect([readCell(sDouble), readCell(afNote({b: 2, a: 1}))]).toEqual([12, 'new'])
})

test('a late answer for a member who has left stays out of the member cells', async () => {
  const aOwn = memberCell('test/own', '')
  const aOwnField = cellField(memberCell('test/record', {note: ''}), 'note')
  const aPublic = cell('test/public', '')

  const run = runTask(({set}) => async () => {
    await Promise.resolve()
    set(aOwn, 'late')
    set(aOwnField, 'late')
    set(aPublic, 'late')
  })
  // Comes while the task waits, so its setter is outdated when it writes: the member cell and the
  // field of one keep their initial values, and the public cell takes 'late'.
  resetMemberCells()
  await run

  expect([readCell(aOwn), readCell(aOwnField), readCell(aPublic)]).toEqual(['', '', 'late'])
})

test('one key cannot name both a cell and a member cell', () => {
  cell('test/plain', 0)
  memberCell('test/members', 0)
  // Whichever kind is declared first, the second must throw and name the key, since a sign-out
  // can't both empty a value and keep it.
  expect(() => memberCell('test/plain', [])).toThrow('test/plain')
  expect(() => cell('test/members', [])).toThrow('test/members')
})
