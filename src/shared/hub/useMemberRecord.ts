import {useEffect} from 'react'

import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'

import {afMemberDashboardProfileTimeline, getMemberProfileTask} from './memberProfileState'

/** For the screens behind a profile, which has brought the record unless a browser has reloaded. */
export function useMemberRecord(memberId: string) {
  const member = useCellValue(afMemberDashboardProfileTimeline(memberId))
  const isMissing = memberId !== '' && !member?.member_id

  useEffect(() => {
    if (isMissing) void runTask(getMemberProfileTask, memberId)
  }, [memberId, isMissing])

  return member
}
