import {writeCell} from '@/core/state/cells'
import {readRow} from '@/features/chat/inboxState'
import {linkingService} from '@/navigation/links/linkingService'
import {escapeLinkSegment} from '@/navigation/links/linkSegments'
import type {PushMessage} from '@/platform/push/contract'
import {isHubKind} from '@/features/notifications/hubKinds'
import {aReloadListNotifRaZur} from '@/features/notifications/reloadRequests'

/** Opens the screen that a tapped notification is about. */
export function handleTappedMessage({notification, data}: PushMessage) {
  if (!data?.type) return
  const {type, receiver_type, receiver_id, sender_id} = data

  if (isHubKind(type)) {
    writeCell(aReloadListNotifRaZur, true)
    openLink(type, [data.clickable_id])
  } else if (type === 'update_transaction') {
    const kind = receiver_type === 'store' ? 'update_transaction_store' : type
    openLink(kind, [data.transaction_code])
  } else if (type === 'chat') {
    const side = receiver_type === 'member' ? 'member' : 'store'
    const storeThenMember = side === 'member' ? [sender_id, receiver_id] : [receiver_id, sender_id]
    void readRow(data.chat_id ?? '', side)
    openLink('chatdetail', [...storeThenMember, side, data.body ?? ''])
  } else if (type === 'moderation') {
    const complaintCode = notification?.title?.split('#')[1] ?? ''
    openLink('moderation', [data.t_d_id, complaintCode, '1'])
  }
}

/** Other members write some of the segments, so each is escaped. The first is always an id. */
function openLink(type: string, segments: (string | undefined)[]) {
  const path = segments.map(segment => escapeLinkSegment(segment ?? '')).join('/')
  linkingService({type, extraData: segments[0] ? path : null})
}
