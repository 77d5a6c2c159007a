import {readRow} from '@/features/chat/inboxState'
import {pushSubjectOf, type PushSubject} from '@/features/notifications/pushKinds'
import {linkingService} from '@/navigation/links/linkingService'
import {escapeLinkSegment} from '@/navigation/links/linkSegments'
import type {PushMessage} from '@/platform/push/contract'

type PushData = NonNullable<PushMessage['data']>

const OPENERS: Record<PushSubject, ((data: PushData, title: string) => void) | null> = {
  post: openFromHub,
  follower: openFromHub,
  order({receiver_type, transaction_code}) {
    const isSale = receiver_type === 'store'
    openLink(isSale ? 'update_transaction_store' : 'update_transaction', [transaction_code])
  },
  chat({receiver_type, receiver_id, sender_id, chat_id = '', body = ''}) {
    const side = receiver_type === 'member' ? 'member' : 'store'
    const storeThenMember = side === 'member' ? [sender_id, receiver_id] : [receiver_id, sender_id]
    void readRow(chat_id, side)
    openLink('chatdetail', [...storeThenMember, side, body])
  },
  complaint({t_d_id}, title) {
    const complaintCode = /#\s*([^\s#]+)/.exec(title)?.[1]
    openLink('moderation', [t_d_id, complaintCode, '1'])
  },
  event: null,
}

/**
 * Opens the screen that a tapped notification is about. For an event (listed in the inbox's "Event"
 * tab), the app opens without going to a screen.
 */
export function handleTappedMessage({notification, data}: PushMessage) {
  const subject = pushSubjectOf(data?.type)
  if (data && subject) OPENERS[subject]?.(data, notification?.title ?? '')
}

function openFromHub({type = '', clickable_id}: PushData) {
  openLink(type, [clickable_id])
}

/** The first segment is the id of what the link opens. */
function openLink(type: string, segments: (string | undefined)[]) {
  // Some segments are texts by other members, so all are escaped.
  const path = segments.map(segment => escapeLinkSegment(segment ?? '')).join('/')
  linkingService({type, extraData: segments[0] ? path : null})
}
