import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aMemberDashboardProfileTimelineByToken} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {DoGetMemberProfileByToken} from '@/shared/hub/ownProfile'

/** The member's own hub profile as we know it, asked for again when the screen opens. */
export function useOwnProfile() {
  const profile = useCellValue(aMemberDashboardProfileTimelineByToken)
  const load = DoGetMemberProfileByToken()
  useMountEffect(() => load.execute())

  return {
    profile,
    isLoading: !profile && (load.loading || load.taskId === 0),
    reload: () => void load.execute(),
  }
}
