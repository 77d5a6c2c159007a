import {apiClient} from '@/core/api/clients'
import {
  RAZUR_FOLLOW_ADD,
  RAZUR_REMOVE_FOLLOWERS,
  TIMELINE_GET_MEMBER_PROFILE,
} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {id, record} from '@/core/api/shape'
import {hubProfileShape} from '@/core/member/types'

type OfMember = {memberId: string}

export const getMemberProfile = ({memberId}: OfMember) =>
  send(apiClient, {
    path: TIMELINE_GET_MEMBER_PROFILE,
    query: {id: memberId},
    onFailure: 'serverBody',
    expects: hubProfileShape,
  })

/**
 * Follows a member, or unfollows one who is followed. `status` is the new state: "Following" or
 * "Not Following".
 */
export const postFollowTimeline = ({memberId}: OfMember) =>
  send(apiClient, {
    path: RAZUR_FOLLOW_ADD,
    form: {memberid: memberId},
    onFailure: 'outcome',
    expects: record({status: id}),
  })

export const postRemoveFollowers = ({memberId}: OfMember) =>
  send(apiClient, {
    path: RAZUR_REMOVE_FOLLOWERS,
    form: {memberid: memberId},
    onFailure: 'outcome',
  })
