import type {Destination} from '@/core/navigation/routes'
import {htmlToText} from '@/ui/html/htmlToText'

import {hubKindOf, hubSubjectOf, type HubKind, type HubSubject} from './pushKinds'
import type {Announcement, HubNotification, MarketNotification} from './types'

export const isUnread = ({read_status}: {read_status?: unknown}) => String(read_status) !== '1'

type Link = Pick<MarketNotification, 'clickable_type' | 'clickable_id'>
type Activity = Pick<MarketNotification, 'activity_type'>

export const isStoreNotice = ({activity_type}: Activity) => activity_type.toLowerCase() === 'store'

/** The order that a market notice is about, on the seller's or the buyer's screen. */
export function marketTargetOf(notice: Link & Activity): Destination | undefined {
  if (notice.clickable_type.toLowerCase() !== 'transaction') return undefined

  const params = {id_pesanan: notice.clickable_id}
  if (isStoreNotice(notice)) return {name: 'TransactionDetailStore', params}
  if (notice.activity_type.toLowerCase() === 'general') return {name: 'TrasactionDetail', params}
}

const HUB_TARGETS: Record<HubSubject, (id: string) => Destination> = {
  post: timelineId => ({
    name: 'TimelineNavigator',
    params: {screen: 'Comment', params: {timelineId, isRequest: true}},
  }),
  follower: memberId => ({
    name: 'ProfileNavigator',
    params: {screen: 'Profile', params: {memberId, isRequest: true}},
  }),
}

/** In the older design, a press on a notice of these kinds opens nothing. */
const REVAMPED_KINDS: HubKind[] = ['razur_pending', 'razur_rejected']

/** The screen of the post or the follower that a hub notice is about. */
export function hubTargetOf(notice: Link, isRevamped: boolean): Destination | undefined {
  const kind = hubKindOf(notice)
  if (!kind || (!isRevamped && REVAMPED_KINDS.includes(kind))) return undefined
  return HUB_TARGETS[hubSubjectOf(kind)](notice.clickable_id)
}

export const hubTextOf = ({
  description_mobile: text,
  reason_delete: reason = '',
}: Pick<HubNotification, 'description_mobile' | 'reason_delete'>) =>
  text.includes(reason) ? text : text + reason

export const announcementTextOf = ({
  description_mobile,
  description,
}: Pick<Announcement, 'description_mobile' | 'description'>) =>
  htmlToText(description_mobile || description || '')
