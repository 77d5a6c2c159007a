/*
 * Fetches one page of follow recommendations and describes the shape of its rows. The row type is
 * derived from that shape, so a field is added in one place for both.
 */
import {apiClient} from '@/core/api/clients'
import {RAZUR_FOLLOWING_RECOMMENDATION} from '@/core/api/endpoints'
import {sendPaged} from '@/core/api/send'
import {each, id, list, optionalText, record, type Shaped} from '@/core/api/shape'
import {gamePreferenceShape} from '@/core/member/types'

const PAGE_SIZE = 10

/**
 * The texts are optional, so whoever shows a row must cope with a missing name, photo or category.
 */
const recommendationShape = record({
  member_id: id,
  ...each(optionalText, 'member_name', 'member_username', 'member_photo', 'member_category'),
  member_fav_games: list(gamePreferenceShape),
  /** Whether the viewer follows this member: "Following" or "Not Following". */
  status: optionalText,
})
export type FollowRecommendation = Shaped<typeof recommendationShape>

export const getFollowRecommendation = ({page, memberid}: {page: number; memberid: string}) =>
  sendPaged(apiClient, {
    path: RAZUR_FOLLOWING_RECOMMENDATION,
    query: {page, limit: PAGE_SIZE, memberid},
    rows: recommendationShape,
  })
