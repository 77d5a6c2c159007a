import {useMountEffect} from '@/core/hooks/useMountEffect'
import {DoGetProfileToken} from '@/core/member/tasks'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'

/**
 * Shown in place of a page that needs the profile. Loads it again, since the load at the app's
 * start may have failed.
 */
export function AwaitProfile() {
  const profile = DoGetProfileToken()
  useMountEffect(() => profile.execute())

  return profile.success ? <LoadFailure onRetry={() => profile.execute()} /> : <Spinner />
}
