import {hashKey} from '@tanstack/react-query'

import {agreed, asList, isVerdict, outcomeOf, type Answer} from '@/core/api/envelope'
import {sendOnce} from '@/core/api/sendOnce'
import {dateNow, toDate} from '@/core/format/dates'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {updateObj} from '@/core/state/updaters'
import type {Task, TaskStore} from '@/core/tasks/runTask'
import {afterNextPaint, waitAtMost} from '@/core/timing'
import {createQueues} from '@/platform/common/queue'

import {addNewChat, fetchChatDetails, type Conversation} from '../api'
import type {Attachments} from '../attachments'
import {
  addLiveMessage,
  afLiveMessages,
  aTextChat,
  isOpen,
  type LiveMessage,
} from '../conversationState'
import {refetchInbox} from '../inboxState'
import {hasRow, loadedMessages, messagesToKeep} from './timeline'

/** Shows the composed message in the list at once, and sends it. */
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

    // The message appears first. On a slow phone, building the request would delay it.
    await new Promise<void>(afterNextPaint)
    await deliverInTurn(store, conversation, live)
  }

/** Sends a failed message again, unless the server has it after all. */
export const retryChat: Task<[Conversation, key: string]> = store => async (conversation, key) => {
  const aLives = afLiveMessages(conversation)
  const live = store.snapshot(aLives).find(one => one.key === key)
  if (live?.state !== 'failed') return

  store.set(aLives, updateObj<LiveMessage>({state: 'sending'}, {key}))
  await deliverInTurn(store, conversation, live)
}

/** A message that gets no answer delays the next ones by no more than this. */
const PATIENCE_MS = 5000

/**
 * One queue for each conversation, since the server saves messages in the order in which they
 * arrive.
 */
const queueOf = createQueues()

async function deliverInTurn(store: TaskStore, conversation: Conversation, live: LiveMessage) {
  // Begins before the message's turn, so that several quick messages wait for it only once.
  const lookUp = live.follows === undefined && findFollowed(store, conversation, live.key)
  let delivery: Promise<void> | undefined
  await queueOf(hashKey([conversation]))(async () => {
    await lookUp
    delivery = deliver(store, conversation, live)
    await waitAtMost(PATIENCE_MS, delivery)
  })
  await delivery
}

async function deliver(
  store: TaskStore,
  conversation: Conversation,
  {key, message, isUnanswered = false}: LiveMessage,
) {
  const answer = store.hasMemberLeft()
    ? {status: false, isUncertain: isUnanswered}
    : await sendOnce({
        isUnanswered,
        send: () => addNewChat(conversation, message),
        find: () => checkArrived(conversation, key),
      })
  settle(store, conversation, key, answer)
}

/** A message waits no longer than this for `findFollowed`. */
const LOOK_LIMIT_MS = 2000

/**
 * For a message that is sent before its chat has loaded. Without `follows`, nobody could tell after
 * a lost answer whether the message has arrived.
 */
async function findFollowed({set}: TaskStore, conversation: Conversation, key: string) {
  const newest = asList(await fetchChatDetails(conversation, 1, LOOK_LIMIT_MS))
  if (!agreed(newest)) return
  const follows = loadedMessages(newest.data ?? [])[0] ?? null
  set(afLiveMessages(conversation), updateObj<LiveMessage>({follows}, {key}))
}

/** Asks the server whether it has the message. Undefined if the server can't be reached. */
async function checkArrived(conversation: Conversation, key: string): Promise<Answer> {
  const newest = await fetchChatDetails(conversation, 1)
  const lives = readCell(afLiveMessages(conversation))
  const live = lives.find(one => one.key === key)
  if (!live || !isVerdict(newest)) return undefined
  return {status: hasRow(live, lives, newest.data ?? [])}
}

/** Marks the message as sent or failed. */
function settle(
  {set, hasMemberLeft}: TaskStore,
  conversation: Conversation,
  key: string,
  answer: Answer,
) {
  const aLives = afLiveMessages(conversation)
  const isSent = agreed(answer)
  const isUnanswered = outcomeOf(answer) === 'unknown'
  // Runs even when the session has ended, or the message would still be "sending" after the next
  // sign-in.
  set(aLives, updateObj<LiveMessage>({state: isSent ? 'sent' : 'failed', isUnanswered}, {key}))
  if (hasMemberLeft()) return

  if (isSent) void refetchInbox(conversation.type)
  if (isOpen(conversation)) return

  // The local copy can go: the conversation loads the sent message when it opens again.
  if (isSent) set(aLives, lives => messagesToKeep(lives))
  else showSnackbar(isUnanswered ? MAYBE_SENT : FAILED, SNACKBAR_LONG_MS)
}

const FAILED = 'Pesanmu gagal terkirim. Buka percakapannya untuk mencoba lagi.'
const MAYBE_SENT = 'Pesanmu mungkin sudah terkirim. Buka percakapannya untuk memeriksa.'
