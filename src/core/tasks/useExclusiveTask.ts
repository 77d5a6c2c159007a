import {NavigationContext} from '@react-navigation/native'
import {atom} from 'jotai'
import {use, useEffect, useState} from 'react'

import {GENERAL_FAILURE} from '../api/envelope'
import {showSnackbar} from '../snackbar'
import {derived, readCell, store} from '../state/cells'
import {useCellValue} from '../state/useCell'
import type {Task} from './runTask'
import {createTaskRunner, isRunning} from './taskRunner'

/**
 * Deals with its own outcome (messages, cells, the next screen), since the screen that started it
 * may be gone by then. It returns true when the write went through.
 */
export type ExclusiveTask<Args extends unknown[] = []> = Task<Args, boolean | void>

export type ExclusiveHandle<Args extends unknown[] = []> = {
  /** Does nothing while `loading`. True when this very call went through; never rejects. */
  execute: (...args: Args) => Promise<boolean>
  /** A run under this key is under way, whichever screen started it. */
  loading: boolean
}

type Options = {
  /**
   * A success leads to another screen. The handle that started the run then stays `loading` until
   * its own screen is in front again, so that no press gets in while the next one opens.
   */
  leavesScreen?: boolean
}

/**
 * The guard for a write that must not go out twice, above all one that moves money or goods. Tasks
 * with the same key run one at a time in the whole app, and no record keeps their arguments.
 */
export function useExclusiveTask<Args extends unknown[]>(
  key: string,
  task: ExclusiveTask<Args>,
  options?: Options,
): ExclusiveHandle<Args> {
  const [guard, setGuard] = useState(() => createGuard(key, task, options))
  // A list hands its rows other items, so a key that is made of an item's id changes.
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
      // What its screen would say now is for nobody else.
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
