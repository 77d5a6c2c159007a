import {derived, readCell, watchCell} from '../state/cells'
import {sPresentTasks} from './taskRecords'
import {isRunning} from './taskRunner'

const isUnder = (key: string, name = '') => `${name}/`.startsWith(`${key}/`)

/** Whether a task runs under one of these keys. The key "save" also covers "save/7". */
export const sIsAnyRunning = (...keys: string[]) =>
  derived(get =>
    get(sPresentTasks).some(
      run => isRunning(run) && keys.some(key => isUnder(key, run.options?.key)),
    ),
  )

/**
 * Wait for this before loading a record into a form: a running save would make the record outdated.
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
