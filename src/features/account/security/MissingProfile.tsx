import {GENERAL_FAILURE} from '@/core/api/envelope'
import type {TaskHandle} from '@/core/tasks/useTask'
import {Empty} from '@/ui/feedback/Empty'
import {Spinner} from '@/ui/feedback/Spinner'

/** Stands in for the PIN form while nobody knows whether the member has a PIN. */
export function MissingProfile({load}: {load: TaskHandle}) {
  const hasEnded = load.taskId !== 0 && !load.loading
  return hasEnded ? <Empty text={GENERAL_FAILURE} onRetry={load.execute} /> : <Spinner />
}
