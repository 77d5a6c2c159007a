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
  /** `execute` does nothing while an earlier call by the same component runs. */
  single?: boolean
  /** The arguments are passwords, PINs or codes, so the `TaskRecord` doesn't keep them. */
  secret?: boolean
  key?: string
  /**
   * `execute` does nothing while a task with this `key` runs, whichever screen started it. All
   * screens show that task's state.
   */
  exclusive?: boolean
  /** Adds a failed task's error to the cell `errorStack`, which no screen reads yet. */
  errorStack?: boolean
  /**
   * A name for a group of tasks. The cell `loader(name)` holds how many of them are running. True
   * means the name `DEFAULT_LOADER`.
   */
  loaderStack?: boolean | string
}

/** One call of a task, from its start to its result. */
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

/** The tasks that are running, and the finished ones whose result a screen still shows. */
export const tasks = cell<TaskRecord[]>('@app/tasks', [])
export const errorStack = cell<TaskErrorEntry[]>('@app/errorStack', [])
export const loader = cellFamily<string, number>('@app/loader', 0)

/** The present member's tasks, and those that were started as a guest. */
export const sPresentTasks = derived(get => {
  const present = get(sMemberCode)
  // Without `!present`, a member's running task would look finished after a sign-out.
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
