import {useMountEffect} from '@/core/hooks/useMountEffect'
import {DoGetProfileToken} from '@/core/member/tasks'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'

/**
 * Shown in place of a page until the profile tells whether the member has a store. It loads the
 * profile itself, since the load at the app's start may have failed long ago.
 */
export function AwaitProfile() {
  const profile = DoGetProfileToken()
  useMountEffect(() => profile.execute())

  return profile.success ? <LoadFailure onRetry={() => profile.execute()} /> : <Spinner />
}
