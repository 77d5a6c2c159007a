import {CORE_MARKET} from '@/core/environment'
import type {HubMemberProfile} from '@/core/member/types'

type Held = Partial<HubMemberProfile> | null

export const isCompleteRecord = (member: Held) =>
  Boolean(member?.member_username && member.member_created)

/** Two missing ids are not the same member. */
export const isOwnProfile = (memberId: string, viewerId: string) =>
  memberId !== '' && memberId === viewerId

export const ownsStore = (member: Held) => member?.store_status === 'Punya toko'

/** Opened in the app, it leads to the member's profile. */
export function profileLink(memberId: string, username?: string) {
  const id = encodeURIComponent(memberId)
  const name = username ? encodeURIComponent(username) : id
  return `${CORE_MARKET}/store/${name}?type=dashboard_buyer&value=${id}`
}

/** The server sends a store's figures bare or with a unit of its own, such as "18 menit". */
export const withUnit = (figure: string | undefined, unit: string) =>
  figure && !/\d$/.test(figure) ? figure : `${figure || 0}${unit}`
