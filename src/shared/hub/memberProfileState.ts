import {agreed, failureMessage, outcomeOf, SHORT_FAILURE, type Answer} from '@/core/api/envelope'
import {sMemberId} from '@/core/member/cells'
import type {HubMemberProfile} from '@/core/member/types'
import {reloadReads} from '@/core/query/queryClient'
import {showSnackbar} from '@/core/snackbar'
import {readCell, type Setter} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {nextMoment, withAnswer, withChange} from '@/core/state/newest'
import type {Task, TaskStore} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {useTask} from '@/core/tasks/useTask'

import {getMemberProfile, postFollowTimeline, postRemoveFollowers} from './memberProfileApi'
import {afRelation, changeRelation, expectRelations, relationOf, type Relation} from './relations'

/**
 * Hub profiles by member id. If the user follows somebody whose profile isn't loaded yet, only a
 * follower counter is stored.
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

    // Without a `member_username`, the profile was never loaded. Its counters then contain only
    // follows made on this phone, so the answer replaces them.
    set(afMemberDashboardProfileTimeline(memberId), held =>
      withAnswer(held?.member_username ? held : null, profile, askedAt),
    )
    learnRelation(memberId, relationOf(profile.member_follow, profile.member_we_followed))
    return answer
  }

/**
 * Follows or unfollows a member. The server can only toggle, so the app must know the current state
 * first.
 */
export const postFollowTimelineTask: ExclusiveTask<[memberId: string]> =
  context => async memberId => {
    const shown = readCell(afRelation(memberId))
    if (shown.isUnanswered) await getMemberProfileTask(context)(memberId)
    const known = readCell(afRelation(memberId))
    if (known.isUnanswered) return showSnackbar(SHORT_FAILURE)
    // The server already has what the member asked for. A request would only toggle it back.
    if (Boolean(known.isFollowed) !== Boolean(shown.isFollowed)) return true

    const answer = await postFollowTimeline({memberId})
    const isFollowed = answer?.data ? answer.data.status === 'Following' : !known.isFollowed
    if (!(await settleFollow(context, answer, memberId, {isFollowed}))) return
    void reloadReads(followingListId(context.snapshot(sMemberId)))
    return true
  }

export const postRemoveFollowersTask: ExclusiveTask<[memberId: string]> =
  context => async memberId =>
    settleFollow(context, await postRemoveFollowers({memberId}), memberId, {followsViewer: false})

/** Applies the result of a follow request, and returns whether the change was made. */
async function settleFollow(
  context: TaskStore,
  answer: Answer,
  memberId: string,
  change: Relation,
) {
  const {set, snapshot, hasMemberLeft} = context
  if (hasMemberLeft()) return false
  const viewerId = snapshot(sMemberId)

  if (agreed(answer)) {
    changeRelation(set, memberId, change)
    if ('isFollowed' in change) countFollow(set, viewerId, memberId, change.isFollowed ? 1 : -1)
    else countFollow(set, memberId, viewerId, -1)
    return true
  }
  if (outcomeOf(answer) === 'unknown') {
    // The answer was lost, so the server is asked for the current state.
    changeRelation(set, memberId, {isUnanswered: true})
    await getMemberProfileTask(context)(memberId)
    const now = readCell(afRelation(memberId))
    if (!now.isUnanswered && matchesRelation(change, now)) {
      void getMemberProfileTask(context)(viewerId)
      return true
    }
  }
  showSnackbar(failureMessage(answer, SHORT_FAILURE))
  return false
}

export const DoGetMemberProfile = () => useTask(getMemberProfileTask)

/** One request at a time: the server can only toggle a follow, so a second would undo the first. */
export const DoPostFollowTimeline = (memberId: string) =>
  useExclusiveTask(`follow/${memberId}`, postFollowTimelineTask)

export const DoPostRemoveFollowers = (memberId: string) =>
  useExclusiveTask(`removeFollower/${memberId}`, postRemoveFollowersTask)

const matchesRelation = (change: Relation, now: Relation) =>
  (Object.keys(change) as (keyof Relation)[]).every(name => now[name] === change[name])

function countFollow(set: Setter, followerId: string, followedId: string, step: 1 | -1) {
  const stepped = (counter?: string) => String(Math.max(0, (Number(counter) || 0) + step))

  set(afMemberDashboardProfileTimeline(followerId), held =>
    withChange(held ?? {}, {member_following: stepped(held?.member_following)}),
  )
  set(afMemberDashboardProfileTimeline(followedId), held =>
    withChange(held ?? {}, {member_followed: stepped(held?.member_followed)}),
  )
}
