import {atom} from 'jotai'

import {readCell, store, writeCell, type Readable} from '../state/cells'
import {decAbs, inc} from '../state/updaters'
import {runTask, type Task} from './runTask'
import {
  DEFAULT_LOADER,
  errorStack,
  lastTaskByKey,
  loader,
  pushError,
  pushTask,
  taskById,
  tasks,
  TaskStatus,
  uniqueId,
  updateTaskDone,
  updateTaskError,
  type TaskOptions,
  type TaskRecord,
} from './taskRecords'

/** For each mounted component that uses a task: the `TaskRecord` that it shows. */
const followedRecords = new Set<Readable<TaskRecord | undefined>>()

/**
 * Deletes the finished tasks that no mounted component shows, so that their arguments and answers
 * don't stay in memory.
 */
function dropUnfollowedRecords() {
  const followed = new Set([...followedRecords].map(record => readCell(record)))
  const records = readCell(tasks)
  const kept = records.filter(record => isRunning(record) || followed.has(record))
  if (kept.length < records.length) writeCell(tasks, kept)
}

export const isRunning = (record?: TaskRecord) => record?.status === TaskStatus.Running

export function createTaskRunner<Args extends unknown[], Result>(
  task: Task<Args, Result>,
  options?: TaskOptions,
) {
  const {key, exclusive, single, secret, loaderStack} = options ?? {}
  if (exclusive && !key) throw new Error('Exclusive tasks must have a key!')

  const taskId = atom(0)
  const record = exclusive && key ? lastTaskByKey(key) : taskById(taskId)
  const busyCount = loaderStack ? loader(loaderStack === true ? DEFAULT_LOADER : loaderStack) : null

  async function execute(...args: Args): Promise<void> {
    if ((exclusive || single) && isRunning(readCell(record))) return

    const id = uniqueId()
    if (busyCount) writeCell(busyCount, inc)
    writeCell(tasks, pushTask({id, options, args: secret ? [] : args}))
    store.set(taskId, id)
    try {
      const data = await runTask(task, ...args)
      writeCell(tasks, updateTaskDone({data, id}))
    } catch (error) {
      writeCell(tasks, updateTaskError({error, id}))
      if (options?.errorStack) writeCell(errorStack, pushError({key, error, taskId: id}))
    }
    if (busyCount) writeCell(busyCount, decAbs)
    dropUnfollowedRecords()
  }

  /**
   * Keeps the result of the latest call from being deleted, until the returned function is called.
   */
  function follow() {
    followedRecords.add(record)
    return () => {
      followedRecords.delete(record)
      dropUnfollowedRecords()
    }
  }

  return {taskId, record, execute, follow}
}
