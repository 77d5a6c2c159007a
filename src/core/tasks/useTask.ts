import {useEffect, useState} from 'react'

import {derived, type Readable} from '../state/cells'
import {useCellValue} from '../state/useCell'
import type {Task} from './runTask'
import {TaskStatus, type TaskOptions} from './taskRecords'
import {createTaskRunner} from './taskRunner'

/**
 * A handle: what a task hook, `DoSomething()`, returns to a screen. It starts runs of the task and
 * shows how the latest one stands.
 */
export type TaskHandle<Args extends unknown[] = [], Result = void> = {
  /** Starts a run. Resolves without a value when the run has ended, and never rejects. */
  execute: (...args: Args) => Promise<void>
  loading: boolean
  /** The run ended without an exception. The server may still have refused: ask `agreed(data)`. */
  success: boolean
  error: unknown
  /** The result of the latest run; absent while that run is under way. */
  data: Result | undefined
  /** The id of the latest run that this handle has started; 0 before the first. */
  taskId: number
}

type Options<Result> = TaskOptions & {
  /** Shown as the handle's `data` in place of the run's result. */
  dataSelector?: Readable<Result>
}

const sNothing = derived(() => undefined)

/** Returns a handle for a task. Only the task and the options of the first render count. */
export function useTask<Args extends unknown[], Result>(
  task: Task<Args, Result>,
  options?: Options<Result>,
): TaskHandle<Args, Result> {
  const [runner] = useState(() => createTaskRunner(task, options))
  const [dataSelector] = useState(options?.dataSelector)
  useEffect(() => runner.follow(), [runner])

  const taskId = useCellValue(runner.taskId)
  const record = useCellValue(runner.record)
  const selected = useCellValue<Result | undefined>(dataSelector ?? sNothing)

  return {
    execute: runner.execute,
    loading: record?.status === TaskStatus.Running,
    success: record?.status === TaskStatus.Done,
    error: record?.error,
    data: dataSelector ? selected : (record?.data as Result | undefined),
    taskId,
  }
}
