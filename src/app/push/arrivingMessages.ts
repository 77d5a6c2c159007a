import {CORE_UPLOADS} from '@/core/environment'
import {sIsSignedIn} from '@/core/member/cells'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {sMessageFromNotif} from '@/features/chat/conversationState'
import {refetchInbox, unreadReadOneTask} from '@/features/chat/inboxState'
import {sComplaintMessageFromNotif} from '@/features/orders/complaintChat/liveChat'
import {noteOrderChange} from '@/features/orders/state'
import type {PushMessage} from '@/platform/push/contract'
import {fetchCounter} from '@/shared/notifications/counters'
import {pushSubjectOf, type PushSubject} from '@/features/notifications/pushKinds'
import {refetchNotices} from '@/features/notifications/refetchNotices'

import {showNotification} from './localNotifications'

type PushData = NonNullable<PushMessage['data']>
type Arrival = {title: string; body: string; data: PushData}

const EVENT_REFETCH_DELAY_MS = 500
const ATTACHMENT_NOTICE = 'Pesan gambar atau video baru.'

/**
 * What a push message does while the app is in front. The phone shows no notification then, so some
 * kinds call `showNotification`.
 */
const IN_FRONT: Record<PushSubject, (message: Arrival) => void> = {
  post: tellHubNews,
  follower: tellHubNews,
  order(message) {
    showNotification(message)
    noteOrderChange()
    refetchNotices('buyer', 'seller')
  },
  event({data}) {
    void markEventUnread(data)
    setTimeout(() => void refetchInbox('event'), EVENT_REFETCH_DELAY_MS)
  },
  chat: fileChatMessage,
  complaint: fileComplaintMessage,
}

/**
 * What a message changes while the app is in the background. The phone itself shows the message.
 */
const IN_BACKGROUND: Record<PushSubject, ((data: PushData) => unknown) | null> = {
  post: null,
  follower: null,
  // Reloads open screens about orders.
  order: () => noteOrderChange(),
  event: markEventUnread,
  chat: null,
  complaint: null,
}

/** Updates the badges, lists and chats that the message concerns. */
export function handleMessageInFront({notification, data}: PushMessage) {
  // After a log-out without a connection, the member's messages still reach this phone. Nobody else
  // may see them.
  if (!readCell(sIsSignedIn)) return
  void runTask(fetchCounter)
  if (!data) return

  const subject = pushSubjectOf(data.type)
  if (subject) IN_FRONT[subject]({title: '', body: '', ...notification, data})
  else refetchNotices('announcements')
}

export async function handleMessageInBackground({data}: PushMessage) {
  const subject = pushSubjectOf(data?.type)
  if (data && subject) await IN_BACKGROUND[subject]?.(data)
}

function tellHubNews(message: Arrival) {
  showNotification(message)
  refetchNotices('hub')
}

function markEventUnread({event_id = ''}: PushData) {
  return runTask(unreadReadOneTask, event_id, 'event-market')
}

function fileChatMessage({body, data}: Arrival) {
  sMessageFromNotif({
    id: data.chat_id ?? '',
    chat: body,
    chat_created: data.message_created ?? '',
    sender_id: data.sender_id ?? '',
    receiver_type: data.receiver_type === 'member' ? 'member' : 'store',
  })
}

function fileComplaintMessage({body, data}: Arrival) {
  const message = {
    resolusi: body === ATTACHMENT_NOTICE ? '' : body,
    type: data.receiver_type ?? '',
    resolusi_created: data.message_created ?? '',
    resolusi_image: data.url ? `${CORE_UPLOADS}/moderation/${data.url}` : '',
  }
  sComplaintMessageFromNotif(message, data.t_d_id)
}
