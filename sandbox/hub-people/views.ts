import type {Member} from '../account/member.ts'
import {categoryOf, memberFields} from '../account/profileRecord.ts'
import {addressOf, type Call} from '../frame/area.ts'
import {flag} from '../frame/formats.ts'
import {storeOf} from '../seller-store/ownership.ts'
import type {State} from '../state.ts'
import {gameRecords} from './games.ts'
import {followedIdsOf, followerIdsOf, follows, LINK_NAMES} from './state.ts'

export const followStatus = (state: State, viewer: Member, member: Member) =>
  follows(state, viewer.id, member.id) ? 'Following' : 'Not Following'

const followedStatus = (state: State, viewer: Member, member: Member) =>
  follows(state, member.id, viewer.id) ? 'Followed' : 'Not Followed'

/** A member in the search results. A member's profile begins with the same fields. */
export const memberRow = (c: Call, member: Member) => ({
  member_id: member.id,
  member_name: member.name,
  member_username: member.username,
  member_photo: addressOf(c, member.photo),
  member_category: categoryOf(member),
})

/**
 * What the viewer may see of a member. Members who view their own profile also get the fields of
 * their account, such as the e-mail address.
 */
export function hubProfile(c: Call, viewer: Member, member: Member) {
  const {state} = c.var
  const {website, isPrivate, links, gameIds} = state.hubPeople.of(member.id)
  const own = memberFields(c, member)

  return {
    ...memberRow(c, member),
    member_cover: own.member_cover,
    member_city_id: own.member_city_id,
    member_biodata: member.bio,
    member_created: member.joined,
    member_website: website,
    member_fav_games: gameRecords(gameIds),
    social_media: Object.fromEntries(LINK_NAMES.map(name => [name, links[name] ?? ''])),
    store_status: own.store_status,
    store_slug: storeOf(state, member)?.slug ?? '',
    member_follow: followStatus(state, viewer, member),
    member_we_followed: followedStatus(state, viewer, member),
    member_followed: String(followerIdsOf(state, member.id).length),
    member_following: String(followedIdsOf(state, member.id).length),
    ...(viewer === member && {...own, member_private: flag(isPrivate)}),
  }
}

/**
 * A row in the list of followers or of followed members. In both lists, the fields `follower_…`
 * describe the member in the row. `status` says whether the viewer follows that member,
 * `status_followed` whether that member follows the viewer.
 */
export const followRow = (c: Call, viewer: Member, member: Member) => ({
  id: Number(member.id),
  follower_id: member.id,
  follower_name: member.name,
  follower_photo: addressOf(c, member.photo),
  follower_category: categoryOf(member),
  status: followStatus(c.var.state, viewer, member),
  status_followed: followedStatus(c.var.state, viewer, member),
})
