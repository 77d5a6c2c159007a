import {
  defaultOf,
  setterForCurrentMember,
  takeSnapshot,
  watchMember,
  type Cell,
  type Getter,
  type Setter,
} from '../state/cells'

/** What a task is given to read and write cells. */
export type TaskStore = {
  /**
   * Writes a cell at once. Member cells are left alone once the member who started the task has
   * left.
   */
  set: Setter
  /**
   * Sets a cell to its initial value. Unlike `set` with a plain value, it also reaches the cells of
   * a member whose session was refused and who may come back.
   */
  reset: <T>(target: Cell<T>) => void
  /** Reads a cell as it stood when the task was started. */
  snapshot: Getter
  /**
   * True once the member or guest who started the task has left. Then the task must not show
   * anything, since somebody else may be using the app.
   */
  hasMemberLeft: () => boolean
}

/**
 * A task is a function that does one piece of work, mostly a server call whose answer it writes
 * into cells (the app's state). It runs to its end even if its screen is closed.
 */
export type Task<Args extends unknown[] = [], Result = void> = (
  store: TaskStore,
) => (...args: Args) => Result | Promise<Result>

/**
 * Runs a task and returns its result. For code outside the screens; screens use the task's hook.
 */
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
