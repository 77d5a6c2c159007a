import {aMemberDashboardProfileTimelineByToken, aProfileData, sMemberId} from '@/core/member/cells'
import type {HubMemberProfile} from '@/core/member/types'
import {readCell, type Setter} from '@/core/state/cells'
import {withChange} from '@/core/state/newest'
import {afMemberDashboardProfileTimeline} from '@/shared/hub/memberProfileState'

/** Writes what the server has accepted into each loaded record of the member, to show at once. */
export function changeOwnRecords(set: Setter, saved: Partial<HubMemberProfile>) {
  set(aMemberDashboardProfileTimelineByToken, held => held && withChange(held, saved))
  set(aProfileData, held => held && withChange(held, saved))
  set(afMemberDashboardProfileTimeline(readCell(sMemberId)), held =>
    held?.member_id ? withChange(held, saved) : held,
  )
}
