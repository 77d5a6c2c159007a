import {useMountEffect} from '@/core/hooks/useMountEffect'
import {DoGetProfileToken} from '@/core/member/tasks'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'

/**
 * Shown in place of a page that needs the member's profile. Loads the profile again, since the load
 * at the app's start may have failed.
 */
export function AwaitProfile() {
  const profile = DoGetProfileToken()
  useMountEffect(() => profile.execute())

  // `success` only means that the request has ended. If it had brought a profile, the page
  // would have replaced this component.
  return profile.success ? <LoadFailure onRetry={() => profile.execute()} /> : <Spinner />
}
