import {NavigationContext} from '@react-navigation/native'
import {atom} from 'jotai'
import {use, useEffect, useState} from 'react'

import {GENERAL_FAILURE} from '../api/envelope'
import {showSnackbar} from '../snackbar'
import {derived, readCell, store} from '../state/cells'
import {useCellValue} from '../state/useCell'
import type {Task} from './runTask'
import {createTaskRunner, isRunning} from './taskRunner'

/** Only the result `true` counts as a success. */
export type ExclusiveTask<Args extends unknown[] = []> = Task<Args, boolean | void>

export type ExclusiveHandle<Args extends unknown[] = []> = {
  /**
   * Does nothing while `loading`. Resolves to true when the server has accepted what this call
   * sent. Never rejects.
   */
  execute: (...args: Args) => Promise<boolean>
  /** True while a task with this key runs, whichever screen started it. */
  loading: boolean
}

type Options = {
  /**
   * For a success that opens another screen: the button stays `loading`, so that nobody presses
   * twice.
   */
  leavesScreen?: boolean
}

/**
 * For requests that must not be sent twice, such as payments. Only one task per key runs at a time.
 */
export function useExclusiveTask<Args extends unknown[]>(
  key: string,
  task: ExclusiveTask<Args>,
  options?: Options,
): ExclusiveHandle<Args> {
  const [guard, setGuard] = useState(() => createGuard(key, task, options))
  // When a list reuses a row for another item, the key changes. That item needs a guard of its own.
  if (guard.key !== key) setGuard(createGuard(key, task, options))
  const navigation = use(NavigationContext)
  useEffect(() => navigation?.addListener('focus', guard.reopen), [navigation, guard])

  return {execute: guard.execute, loading: useCellValue(guard.sIsBusy)}
}

function createGuard<Args extends unknown[]>(
  key: string,
  task: ExclusiveTask<Args>,
  {leavesScreen = false}: Options = {},
) {
  const isLeaving = atom(false)

  const countedTask: Task<[Args, onSuccess: () => void]> = cells => async (args, onSuccess) => {
    try {
      // After a sign-out, the screen is not told of the success: somebody else could see its
      // message.
      if (!(await task(cells)(...args)) || cells.hasMemberLeft()) return
      store.set(isLeaving, leavesScreen)
      onSuccess()
    } catch (error) {
      if (!cells.hasMemberLeft()) showSnackbar(GENERAL_FAILURE)
      throw error
    }
  }
  const runner = createTaskRunner(countedTask, {
    key,
    exclusive: true,
    secret: true,
    errorStack: true,
  })

  const sIsBusy = derived(get => isRunning(get(runner.record)) || get(isLeaving))

  async function execute(...args: Args) {
    let wentThrough = false
    if (!readCell(sIsBusy)) await runner.execute(args, () => (wentThrough = true))
    return wentThrough
  }

  return {key, execute, sIsBusy, reopen: () => store.set(isLeaving, false)}
}
