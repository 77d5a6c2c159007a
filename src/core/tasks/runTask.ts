import {reportError} from '../reportError'
import {
  defaultOf,
  setterForCurrentMember,
  takeSnapshot,
  watchMember,
  type Cell,
  type Getter,
  type Setter,
} from '../state/cells'

/** What a task uses to read and write cells. */
export type TaskStore = {
  /** After the server has ended the session, member cells ignore plain values, not functions. */
  set: Setter
  /** Sets a cell to its initial value, even after the server has ended the session. */
  reset: <T>(target: Cell<T>) => void
  /** Reads the value that a cell had when the task was started. */
  snapshot: Getter
  /**
   * True once the task's session has ended. Show nothing then, since somebody else may be using the
   * app.
   */
  hasMemberLeft: () => boolean
}

/** One piece of work, mostly a server call. It runs to its end even if its screen closes. */
export type Task<Args extends unknown[] = [], Result = void> = (
  store: TaskStore,
) => (...args: Args) => Result | Promise<Result>

/** For code that doesn't show the task's progress. Components that show it use the task's hook. */
export async function runTask<Args extends unknown[], Result>(
  task: Task<Args, Result>,
  ...args: Args
): Promise<Result> {
  const {snapshot, release} = takeSnapshot()
  const set = setterForCurrentMember()
  const reset: TaskStore['reset'] = target => set(target, () => defaultOf(target))
  try {
    return await task({set, snapshot, reset, hasMemberLeft: watchMember()})(...args)
  } catch (error) {
    // Reported here, since most callers don't look at errors.
    reportError(error, 'A task')
    throw error
  } finally {
    release()
  }
}
