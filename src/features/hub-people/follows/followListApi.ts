import {apiClient} from '@/core/api/clients'
import {RAZUR_FOLLOWER_LIST, RAZUR_FOLLOWING_LIST} from '@/core/api/endpoints'
import {sendPaged} from '@/core/api/send'
import {each, id, optionalText, record, type Shaped} from '@/core/api/shape'

const PAGE_SIZE = 14

/** In both lists, the followers and the followed members, `follower_…` is the listed member. */
const followListItemShape = record({
  follower_id: id,
  ...each(optionalText, 'follower_name', 'follower_photo', 'follower_category'),
  // Whether the viewer follows the listed member, and whether they follow the viewer.
  ...each(optionalText, 'status', 'status_followed'),
})
export type FollowListItem = Shaped<typeof followListItemShape>

export type FollowListQuery = {memberid: string; search: string}

const listAt =
  (path: string) =>
  ({page, memberid, search}: FollowListQuery & {page: number}) =>
    sendPaged(apiClient, {
      path,
      query: {page, limit: PAGE_SIZE, memberid, search},
      rows: followListItemShape,
    })

export const getFollowerList = listAt(RAZUR_FOLLOWER_LIST)
export const getFollowingList = listAt(RAZUR_FOLLOWING_LIST)
