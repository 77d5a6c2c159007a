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
 * Resolves once no task runs under these keys. Wait for it before loading a record into a form: the
 * load could overtake a save that is still running, and the next save would send the old values
 * again.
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
