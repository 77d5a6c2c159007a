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
   * `execute` does nothing while this handle's run lasts. That doesn't stop the same task on
   * another screen, so writes need `useExclusiveTask`.
   */
  single?: boolean
  /** The arguments are passwords, PINs or codes: the run's record keeps none of them. */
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
 * The runs that can block whoever uses the app now: their own, and those that a guest started,
 * since the sign-in is one of them. While nobody is signed in, all runs count, since a member whose
 * session was refused may come back.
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
