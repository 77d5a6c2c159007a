import {useRef} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aMemberDashboardProfileTimelineByToken} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {DoGetMemberProfileByToken} from '@/shared/hub/ownProfile'

export type OwnProfile = ReturnType<typeof useOwnProfile>

/** The member's own hub profile. The copy in memory shows while a new one is loaded. */
export function useOwnProfile() {
  const profile = useCellValue(aMemberDashboardProfileTimelineByToken)
  const load = DoGetMemberProfileByToken()
  const latestLoad = useRef<Promise<void>>(undefined)

  function reload() {
    latestLoad.current = load.execute()
  }

  useMountEffect(reload)

  return {
    profile,
    isLoading: !profile && (load.loading || load.taskId === 0),
    reload,
    /** Resolves when the latest request has ended, even if it failed. */
    whenLoaded: async () => latestLoad.current,
  }
}
