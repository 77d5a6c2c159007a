import {useEffect} from 'react'

import {useCellValue} from '@/core/state/useCell'

import {afMemberDashboardProfileTimeline, DoGetMemberProfile} from './memberProfileState'

/** For the screens behind a profile, which has brought the record unless a browser has reloaded. */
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
