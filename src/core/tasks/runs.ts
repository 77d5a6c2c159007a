import {derived, readCell, watchCell} from '../state/cells'
import {sPresentTasks} from './taskRecords'
import {isRunning} from './taskRunner'

const isUnder = (key: string, name = '') => `${name}/`.startsWith(`${key}/`)

/** Whether a task runs under one of these keys, or under a longer one: "save" also means "save/7". */
export const sIsAnyRunning = (...keys: string[]) =>
  derived(get =>
    get(sPresentTasks).some(
      run => isRunning(run) && keys.some(key => isUnder(key, run.options?.key)),
    ),
  )

/**
 * Ends once no task runs under these keys. Whoever loads a record to edit it waits for this first: a
 * save that is still on its way would be undone by the next one, which sends what was loaded.
 */
export function runsHaveEnded(...keys: string[]) {
  const sIsBusy = sIsAnyRunning(...keys)
  return new Promise<void>(resolve => {
    if (!readCell(sIsBusy)) return resolve()
    const stop = watchCell(sIsBusy, () => {
      if (readCell(sIsBusy)) return
      stop()
      resolve()
    })
  })
}
