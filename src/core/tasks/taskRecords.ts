import {sMemberCode} from '../member/cells'
import {cell, derived, readCell, type Readable} from '../state/cells'
import {cellFamily} from '../state/families'
import {push, updateObj} from '../state/updaters'

export enum TaskStatus {
  Running,
  Error,
  Done,
}

export type TaskOptions = {
  /**
   * `execute` does nothing while the task that this handle started is still running. The same task
   * can still be started from another screen, so writes need `useExclusiveTask`.
   */
  single?: boolean
  /** For arguments that are passwords, PINs or codes. They are left out of the `TaskRecord`. */
  secret?: boolean
  key?: string
  /** Like `single`, but across all handles with the same `key`. All of them show the same run. */
  exclusive?: boolean
  /** Adds a failed run to `errorStack`. */
  errorStack?: boolean
  /** Counts the run in the `loader` cell of this name; true means the default one. */
  loaderStack?: boolean | string
}

/** One run of a task. A handle gets its `loading`, `data` and `error` from here. */
export type TaskRecord = {
  id: number
  args: unknown[]
  status: TaskStatus
  /** The member who started the task; "" for a guest. */
  memberCode: string
  options?: TaskOptions
  startedAt: Date
  endAt?: Date
  data?: unknown
  error?: unknown
}

export type TaskErrorEntry = {key?: string; error: unknown; id: number; taskId: number}

export const ERRORS_STACK_SIZE = 100
export const DEFAULT_LOADER = '@app/loaderGlobal'

/** The runs that are under way, and the finished ones that a handle still follows. */
export const tasks = cell<TaskRecord[]>('@app/tasks', [])
export const errorStack = cell<TaskErrorEntry[]>('@app/errorStack', [])
export const loader = cellFamily<string, number>('@app/loader', 0)

/**
 * The task runs that can keep the present user waiting. While a member is signed in, these are the
 * member's own runs and those that were started as a guest, such as the sign-in. While nobody is
 * signed in, all runs count, since a member whose session was refused may sign in again.
 */
export const sPresentTasks = derived(get => {
  const present = get(sMemberCode)
  return get(tasks).filter(({memberCode}) => !memberCode || !present || memberCode === present)
})

export const taskById = (id: Readable<number>) =>
  derived(get => get(tasks).find(record => record.id === get(id)))

export const lastTaskByKey = (key: string) =>
  derived(get => get(sPresentTasks).findLast(record => record.options?.key === key))

let lastId = 0
export const uniqueId = () => ++lastId

export const pushTask = (run: Pick<TaskRecord, 'id' | 'options' | 'args'>) =>
  push<TaskRecord>({
    ...run,
    status: TaskStatus.Running,
    memberCode: readCell(sMemberCode),
    startedAt: new Date(),
  })

export const updateTaskDone = ({data, id}: Pick<TaskRecord, 'data' | 'id'>) =>
  updateObj<TaskRecord>({status: TaskStatus.Done, data, endAt: new Date()}, {id})

export const updateTaskError = ({error, id}: Pick<TaskRecord, 'error' | 'id'>) =>
  updateObj<TaskRecord>({status: TaskStatus.Error, error, endAt: new Date()}, {id})

export const pushError = (entry: Omit<TaskErrorEntry, 'id'>) =>
  push<TaskErrorEntry>({...entry, id: uniqueId()}, ERRORS_STACK_SIZE)
