import {failureMessage, isVerdict, type Answer} from '@/core/api/envelope'
import type {TaskHandle} from '@/core/tasks/useTask'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {colors} from '@/ui/theme/colors'

/** Takes the form's place until the store's profile has loaded, and when it fails to load. */
export function MissingStore({load}: {load: TaskHandle<[], Answer>}) {
  if (!load.success) return <Spinner color={colors.primaryPurple} />

  const isRefused = isVerdict(load.data) && !load.data.status
  return (
    <LoadFailure text={isRefused ? failureMessage(load.data) : undefined} onRetry={load.execute} />
  )
}
