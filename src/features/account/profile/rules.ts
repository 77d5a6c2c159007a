import {CORE_MARKET} from '@/core/environment'
import type {HubMemberProfile} from '@/core/member/types'

type Held = Partial<HubMemberProfile> | null

export const isCompleteRecord = (member: Held) =>
  Boolean(member?.member_username && member.member_created)

/** False when the ids are empty: two unknown members are not the same one. */
export const isOwnProfile = (memberId: string, viewerId: string) =>
  memberId !== '' && memberId === viewerId

export const ownsStore = (member: Held) => member?.store_status === 'Punya toko'

/**
 * The link to share, before it is shortened. Its `type` and `value` tell the app to open the
 * member's profile.
 */
export function profileLink(memberId: string, username?: string) {
  const id = encodeURIComponent(memberId)
  const name = username ? encodeURIComponent(username) : id
  return `${CORE_MARKET}/store/${name}?type=dashboard_buyer&value=${id}`
}

/** Adds the unit, unless the server has already sent one, as in "18 menit". */
export const withUnit = (figure: string | undefined, unit: string) =>
  figure && !/\d$/.test(figure) ? figure : `${figure || 0}${unit}`
