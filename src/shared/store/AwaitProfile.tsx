import {useMountEffect} from '@/core/hooks/useMountEffect'
import {DoGetProfileToken} from '@/core/member/tasks'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'

/**
 * Stands in for a page until the profile says whether the member has a store. It asks by itself,
 * since the request of the app's start may have failed long ago.
 */
export function AwaitProfile() {
  const profile = DoGetProfileToken()
  useMountEffect(() => profile.execute())

  return profile.success ? <LoadFailure onRetry={() => profile.execute()} /> : <Spinner />
}
