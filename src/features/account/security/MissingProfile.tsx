import type {TaskHandle} from '@/core/tasks/useTask'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'

/** Shown instead of the PIN form while the app doesn't know whether the member has a PIN. */
export function MissingProfile({load}: {load: TaskHandle}) {
  const hasEnded = load.taskId !== 0 && !load.loading
  return hasEnded ? <LoadFailure onRetry={load.execute} /> : <Spinner />
}
