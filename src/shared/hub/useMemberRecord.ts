import {useEffect} from 'react'

import {useCellValue} from '@/core/state/useCell'

import {afMemberDashboardProfileTimeline, DoGetMemberProfile} from './memberProfileState'

/** A member's profile. Loads it if the app lacks it, for example after a reload in the browser. */
export function useMemberRecord(memberId: string) {
  const member = useCellValue(afMemberDashboardProfileTimeline(memberId))
  const {execute, loading, taskId} = DoGetMemberProfile()
  const isMissing = !member?.member_id
  const isAwaited = memberId !== '' && (loading || taskId === 0)

  useEffect(() => {
    if (isMissing && memberId !== '') void execute(memberId)
  }, [execute, memberId, isMissing])

  return {
    member,
    status: !isMissing ? 'ready' : isAwaited ? 'loading' : 'failed',
    reload: () => void execute(memberId),
  } as const
}
