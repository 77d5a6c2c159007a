import {useMountEffect} from '@/core/hooks/useMountEffect'
import {DoGetProfileToken} from '@/core/member/tasks'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'

/** Shown in place of a page while the member's profile is missing, and loads the profile again. */
export function AwaitProfile() {
  const profile = DoGetProfileToken()
  useMountEffect(() => profile.execute())

  // `success` means only that the request has ended. Since this component is still shown, no
  // profile has come.
  return profile.success ? <LoadFailure onRetry={() => profile.execute()} /> : <Spinner />
}
