import {CORE_UPLOADS} from '@/core/environment'
import {sIsSignedIn} from '@/core/member/cells'
import {readCell, writeCell} from '@/core/state/cells'
import {inc} from '@/core/state/updaters'
import {runTask} from '@/core/tasks/runTask'
import {sMessageFromNotif} from '@/features/chat/conversationState'
import {aRefetchEvent, unreadReadOneTask} from '@/features/chat/inboxState'
import {sComplaintMessageFromNotif} from '@/features/orders/complaintChat/liveChat'
import {aOrderPushCount, aRefetchTransaction} from '@/features/orders/state'
import type {PushMessage} from '@/platform/push/contract'
import {fetchCounter} from '@/shared/notifications/counters'
import {isHubKind} from '@/features/notifications/hubKinds'
import {
  aReloadListNotifMarket,
  aReloadListNotifRaZur,
  aReloadListUpdate,
} from '@/features/notifications/reloadRequests'

import {showNotification} from './localNotifications'

type PushData = NonNullable<PushMessage['data']>

const EVENT_REFETCH_DELAY_MS = 500
const ATTACHMENT_NOTICE = 'Pesan gambar atau video baru.'

/** A message that came while the app was in front: badges and lists catch up with it. */
export function handleMessageInFront({notification, data}: PushMessage) {
  // The phone may still be heard under the name of a member who left it without a connection.
  if (!readCell(sIsSignedIn)) return
  void runTask(fetchCounter)
  if (!data) return
  const {title = '', body = ''} = notification ?? {}

  if (isHubKind(data.type)) {
    showNotification(title, body, data.extraData)
    writeCell(aReloadListNotifRaZur, true)
  } else if (data.type === 'update_transaction') {
    showNotification(title, body, data.extraData)
    noteOrderChange()
  } else if (data.type === 'event') {
    void markEventUnread(data)
    setTimeout(() => writeCell(aRefetchEvent, true), EVENT_REFETCH_DELAY_MS)
  } else if (data.type === 'chat') {
    fileChatMessage(body, data)
  } else if (data.type === 'moderation') {
    fileComplaintMessage(body, data)
  } else {
    writeCell(aReloadListUpdate, true)
  }
}

export async function handleMessageInBackground({data}: PushMessage) {
  if (data?.type === 'event') await markEventUnread(data)
  // The member comes back to the screen that was left, which would still show the old order.
  else if (data?.type === 'update_transaction') noteOrderChange()
}

function noteOrderChange() {
  writeCell(aRefetchTransaction, true)
  writeCell(aOrderPushCount, inc)
  writeCell(aReloadListNotifMarket, true)
}

const markEventUnread = ({event_id = ''}: PushData) =>
  runTask(unreadReadOneTask, event_id, 'event-market')

function fileChatMessage(body: string, data: PushData) {
  sMessageFromNotif({
    id: data.chat_id ?? '',
    chat: body,
    chat_created: data.message_created ?? '',
    sender_id: data.sender_id ?? '',
    receiver_type: data.receiver_type === 'member' ? 'member' : 'store',
  })
}

function fileComplaintMessage(body: string, data: PushData) {
  const message = {
    resolusi: body === ATTACHMENT_NOTICE ? '' : body,
    type: data.receiver_type ?? '',
    resolusi_created: data.message_created ?? '',
    resolusi_image: data.url ? `${CORE_UPLOADS}/moderation/${data.url}` : '',
  }
  sComplaintMessageFromNotif(message, data.t_d_id)
}
