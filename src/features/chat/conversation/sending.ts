import {agreed, outcomeOf} from '@/core/api/envelope'
import {dateNow, toDate} from '@/core/format/dates'
import {showSnackbar} from '@/core/snackbar'
import {readCell, type Setter} from '@/core/state/cells'
import {updateObj} from '@/core/state/updaters'
import type {Task} from '@/core/tasks/runTask'
import {afterNextPaint} from '@/core/timing'

import {addNewChat, fetchChatDetails, type Conversation} from '../api'
import type {Attachments} from '../attachments'
import {
  addLiveMessage,
  afLiveMessages,
  aTextChat,
  isOpen,
  type LiveMessage,
} from '../conversationState'
import {reloadInbox} from '../inboxState'
import {hasRow, leftOver} from './timeline'

/** Moves what is composed into the list, and posts it. */
export const postNewChat: Task<[Conversation, Attachments]> =
  store =>
  async (conversation, {order, product}) => {
    const chat = store.snapshot(aTextChat)
    if (chat === '') return

    const echo = {
      id: '',
      chat,
      type: conversation.type,
      chat_created: toDate(dateNow(), 'YYYY-MM-DD HH:mm:ss'),
      transaction_detail: order,
      product_detail: product,
    }
    const live = addLiveMessage(conversation, echo, 'sending')
    store.reset(aTextChat)

    // The bubble comes first: building the request would hold it up on a slow phone.
    await new Promise<void>(afterNextPaint)
    if (store.hasMemberLeft()) return
    await postEcho(store)(conversation, live)
  }

/** Posts a failed message again, as it was, unless it has arrived after all. */
export const retryChat: Task<[Conversation, key: string]> = store => async (conversation, key) => {
  const aLives = afLiveMessages(conversation)
  const live = store.snapshot(aLives).find(one => one.key === key)
  if (live?.state !== 'failed') return

  store.set(aLives, updateObj<LiveMessage>({state: 'sending'}, {key}))
  const hasArrived = await isDelivered(conversation, key)
  if (store.hasMemberLeft()) return
  if (hasArrived === false) await postEcho(store)(conversation, live)
  else settle(store.set, conversation, key, hasArrived === true)
}

const postEcho: Task<[Conversation, LiveMessage]> =
  ({set, hasMemberLeft}) =>
  async (conversation, {key, message}) => {
    const answer = await addNewChat(conversation, message)
    const isLost = outcomeOf(answer) === 'unknown'
    const isSent = isLost ? await isDelivered(conversation, key) : agreed(answer)
    if (!hasMemberLeft()) settle(set, conversation, key, isSent === true)
  }

/** Whether the conversation has the message. Nothing when nobody can tell. */
async function isDelivered(conversation: Conversation, key: string) {
  const newest = await fetchChatDetails(conversation, 1)
  const lives = readCell(afLiveMessages(conversation))
  const live = lives.find(one => one.key === key)
  return newest && live && hasRow(live, lives, newest.data ?? [])
}

function settle(set: Setter, conversation: Conversation, key: string, isSent: boolean) {
  const aLives = afLiveMessages(conversation)
  set(aLives, updateObj<LiveMessage>({state: isSent ? 'sent' : 'failed'}, {key}))
  if (isSent) void reloadInbox(conversation.type)
  if (isOpen(conversation)) return

  // The member has left meanwhile, and the next visit loads its pages afresh.
  if (isSent) set(aLives, lives => leftOver(lives))
  else showSnackbar('Pesanmu gagal terkirim. Buka percakapannya untuk mencoba lagi.')
}
