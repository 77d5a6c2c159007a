import {useEffect, useState} from 'react'

import {derived, type Readable} from '../state/cells'
import {useCellValue} from '../state/useCell'
import type {Task} from './runTask'
import {TaskStatus, type TaskOptions} from './taskRecords'
import {createTaskRunner} from './taskRunner'

/** What a task hook, `DoSomething()`, returns to a screen. */
export type TaskHandle<Args extends unknown[] = [], Result = void> = {
  /** Runs the task. Resolves when it has ended, never rejects. */
  execute: (...args: Args) => Promise<void>
  loading: boolean
  /**
   * The run ended without an exception. The server may still have refused: call `agreed(data)` to
   * find out.
   */
  success: boolean
  error: unknown
  /** The result of the latest run. Undefined until that run has ended. */
  data: Result | undefined
  /** The id of the latest run; 0 if this component has not run the task yet. */
  taskId: number
}

type Options<Result> = TaskOptions & {
  /** If set, the handle's `data` is the value of this cell, not the result of the run. */
  dataSelector?: Readable<Result>
}

const sNothing = derived(() => undefined)

/** Only the task and the options of the first render count. */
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
