import {agreed, failureMessage, SHORT_FAILURE, type Answer} from '@/core/api/envelope'
import {sMemberId} from '@/core/member/cells'
import type {HubMemberProfile} from '@/core/member/types'
import {reloadReads} from '@/core/query/queryClient'
import {showSnackbar} from '@/core/snackbar'
import type {Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {nextMoment, withAnswer, withChange} from '@/core/state/newest'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'

import {getMemberProfile, postFollowTimeline, postRemoveFollowers} from './memberProfileApi'
import {changeRelation, expectRelations, relationOf} from './relations'

/**
 * The last record of each member. After a follow of a member who was never loaded it holds only a
 * counter: a record is whole when it has a `member_username`. Who follows whom is in `afRelation`.
 */
export const afMemberDashboardProfileTimeline = memberCellFamily<
  string,
  Partial<HubMemberProfile> | null
>('memberDashboardProfileTimeline', null)

export const followingListId = (memberId: string) => `fetchFollowingList-${memberId}`

export const getMemberProfileTask: Task<[memberId: string], Answer<HubMemberProfile>> =
  ({set}) =>
  async memberId => {
    const learnRelation = expectRelations()
    const askedAt = nextMoment()
    const answer = await getMemberProfile({memberId})
    const profile = answer?.data
    if (!profile) return answer

    // The counter of a record that is not whole began at nothing, so it is no news.
    set(afMemberDashboardProfileTimeline(memberId), held =>
      withAnswer(held?.member_username ? held : null, profile, askedAt),
    )
    learnRelation(memberId, relationOf(profile.member_follow, profile.member_we_followed))
    return answer
  }

export const postFollowTimelineTask: ExclusiveTask<[memberId: string]> =
  ({set, snapshot}) =>
  async memberId => {
    const answer = await postFollowTimeline({memberId})
    if (!agreed(answer) || !answer.data) return showSnackbar(failureMessage(answer, SHORT_FAILURE))

    const isFollowed = answer.data.status === 'Following'
    changeRelation(set, memberId, {isFollowed})
    countFollow(set, {followerId: snapshot(sMemberId), followedId: memberId}, isFollowed ? 1 : -1)
    void reloadReads(followingListId(snapshot(sMemberId)))
    return true
  }

export const postRemoveFollowersTask: ExclusiveTask<[memberId: string]> =
  ({set, snapshot}) =>
  async memberId => {
    const answer = await postRemoveFollowers({memberId})
    if (!agreed(answer) || !answer.data) return showSnackbar(failureMessage(answer, SHORT_FAILURE))

    changeRelation(set, memberId, {followsViewer: false})
    countFollow(set, {followerId: memberId, followedId: snapshot(sMemberId)}, -1)
    return true
  }

export const DoGetMemberProfile = () => useTask(getMemberProfileTask)

/** The server toggles, so all controls for one member share one run, and a second press waits. */
export const DoPostFollowTimeline = (memberId: string) =>
  useExclusiveTask(`follow-${memberId}`, postFollowTimelineTask)

export const DoPostRemoveFollowers = (memberId: string) =>
  useExclusiveTask(`removeFollower-${memberId}`, postRemoveFollowersTask)

type Follow = {followerId: string; followedId: string}

function countFollow(set: Setter, {followerId, followedId}: Follow, step: 1 | -1) {
  const stepped = (counter?: string) => String(Math.max(0, (Number(counter) || 0) + step))

  set(afMemberDashboardProfileTimeline(followerId), held =>
    withChange(held ?? {}, {member_following: stepped(held?.member_following)}),
  )
  set(afMemberDashboardProfileTimeline(followedId), held =>
    withChange(held ?? {}, {member_followed: stepped(held?.member_followed)}),
  )
}
