import {
  defaultOf,
  setterForCurrentMember,
  takeSnapshot,
  watchMember,
  type Cell,
  type Getter,
  type Setter,
} from '../state/cells'

/** What a task may do with the cells. */
export type TaskStore = {
  /** Writes at once. The cells of a member who has left in the meantime are not written. */
  set: Setter
  /** Ends something, so it also counts for a member whose session was refused, and who may come back. */
  reset: <T>(target: Cell<T>) => void
  /** Reads a cell as it stood when the task was started. */
  snapshot: Getter
  /** The session has changed since the start: the outcome is not for whoever is there now. */
  hasMemberLeft: () => boolean
}

export type Task<Args extends unknown[] = [], Result = void> = (
  store: TaskStore,
) => (...args: Args) => Result | Promise<Result>

/** Runs a task and gives its result. For code outside the screens; screens use the task's hook. */
export async function runTask<Args extends unknown[], Result>(
  task: Task<Args, Result>,
  ...args: Args
): Promise<Result> {
  const {snapshot, release} = takeSnapshot()
  const set = setterForCurrentMember()
  const reset: TaskStore['reset'] = target => set(target, () => defaultOf(target))
  try {
    return await task({set, snapshot, reset, hasMemberLeft: watchMember()})(...args)
  } finally {
    release()
  }
}
