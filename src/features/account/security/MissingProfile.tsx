import type {TaskHandle} from '@/core/tasks/useTask'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'

/**
 * Takes the place of the PIN form until the profile has loaded and says whether the member has a
 * PIN.
 */
export function MissingProfile({load}: {load: TaskHandle}) {
  const hasEnded = load.taskId !== 0 && !load.loading
  return hasEnded ? <LoadFailure onRetry={load.execute} /> : <Spinner />
}
