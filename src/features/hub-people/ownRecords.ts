import {agreed, outcomeOf, type Answer} from '@/core/api/envelope'
import {aMemberDashboardProfileTimelineByToken, aProfileData, sMemberId} from '@/core/member/cells'
import type {HubMemberProfile} from '@/core/member/types'
import {readCell, type Setter} from '@/core/state/cells'
import {withChange} from '@/core/state/newest'
import type {TaskStore} from '@/core/tasks/runTask'
import {afMemberDashboardProfileTimeline} from '@/shared/hub/memberProfileState'
import {getMemberProfileByTokenTask} from '@/shared/hub/ownProfile'

/**
 * Whether the server has saved a change. After a lost answer, `shows` looks for the change in the
 * reloaded profile.
 */
export async function checkStored(
  context: TaskStore,
  answer: Answer,
  shows: (profile: HubMemberProfile) => boolean,
) {
  if (outcomeOf(answer) !== 'unknown') return agreed(answer)
  await getMemberProfileByTokenTask(context)()
  const profile = readCell(aMemberDashboardProfileTimelineByToken)
  return profile !== null && shows(profile)
}

/**
 * Writes saved fields into all loaded copies of the signed-in member's profile, so that they show
 * without a reload.
 */
export function changeOwnRecords(set: Setter, saved: Partial<HubMemberProfile>) {
  set(aMemberDashboardProfileTimelineByToken, held => held && withChange(held, saved))
  set(aProfileData, held => held && withChange(held, saved))
  set(afMemberDashboardProfileTimeline(readCell(sMemberId)), held =>
    held?.member_id ? withChange(held, saved) : held,
  )
}
