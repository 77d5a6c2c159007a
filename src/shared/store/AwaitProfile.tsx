import {useMountEffect} from '@/core/hooks/useMountEffect'
import {DoGetProfileToken} from '@/core/member/tasks'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'

/** Shown in place of a page while the member's profile is missing, and loads the profile again. */
export function AwaitProfile() {
  const profile = DoGetProfileToken()
  useMountEffect(() => profile.execute())

  // `success` only means that the request has ended. With a profile, the page would show instead.
  return profile.success ? <LoadFailure onRetry={() => profile.execute()} /> : <Spinner />
}
