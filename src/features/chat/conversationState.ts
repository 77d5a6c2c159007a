import {derived, memberCell, readCell, writeCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'

import type {ChatMessage, ChatSide, Conversation} from './api'
import {aLastChat, type PushedChat} from './inboxState'

/**
 * A message that was sent from this device or arrived by push. It shows until a loaded page
 * contains it.
 */
export type LiveMessage = {
  /** Made by the app, since `message.id` can be empty or repeat. */
  key: string
  state: 'sending' | 'sent' | 'failed' | 'pushed'
  message: ChatMessage
  /** The answer was lost, so the message may have arrived. */
  isUnanswered?: boolean
  /**
   * The newest message of the chat before `message` was sent or arrived. Null if the chat was empty,
   * undefined if the app doesn't know.
   */
  follows?: ChatMessage | null
}

export const isUnsent = ({state}: LiveMessage) => state === 'sending' || state === 'failed'

/** The text in the message field, which all conversations share. */
export const aTextChat = memberCell('textChat', '')

/** Messages that were sent from this device or came by push, oldest first. */
export const afLiveMessages = memberCellFamily<Conversation, LiveMessage[]>('liveMessages', [])

/** The conversations of `afLiveMessages`, since a cell family can't be listed. */
const aLiveConversations = memberCell<Conversation[]>('liveConversations', [])

/**
 * A conversation that has a screen on the stack, and the newest message that this screen has
 * loaded.
 */
export type OpenConversation = {conversation: Conversation; newest: LiveMessage['follows']}
export const aOpenConversations = memberCell<OpenConversation[]>('openConversations', [])

/**
 * Whether the message field or a closed chat holds a text that has not reached the server. An open
 * chat asks before a reload by itself: its loaded messages show which texts have arrived.
 */
export const sHasUnsentWords = derived(get => {
  const openOnes = get(aOpenConversations).map(({conversation}) => afLiveMessages(conversation))
  const closedOnes = get(aLiveConversations)
    .map(afLiveMessages)
    .filter(one => !openOnes.includes(one))
  return get(aTextChat).trim() !== '' || closedOnes.some(one => get(one).some(isUnsent))
})

export const counterpartOf = ({type, receiverid, memberid}: Conversation) =>
  type === 'member' ? receiverid : memberid

/** The side has to match too: two store owners who buy from each other have two conversations. */
const findOpen = (side: ChatSide, counterpartId: string) =>
  readCell(aOpenConversations).findLast(
    ({conversation}) => conversation.type === side && counterpartOf(conversation) === counterpartId,
  )

const asOpen = (conversation: Conversation) =>
  findOpen(conversation.type, counterpartOf(conversation))

export const isOpen = (conversation: Conversation) => asOpen(conversation) !== undefined

let liveCount = 0

export function addLiveMessage(
  conversation: Conversation,
  message: ChatMessage,
  state: LiveMessage['state'],
) {
  const follows = asOpen(conversation)?.newest
  const live: LiveMessage = {key: `live-${++liveCount}`, state, message, follows}
  writeCell(afLiveMessages(conversation), earlier => [...earlier, live])
  writeCell(aLiveConversations, all => (all.includes(conversation) ? all : [...all, conversation]))
  return live
}

/** Passes a pushed message on to the inbox and to its open conversation. */
export function sMessageFromNotif(pushed: PushedChat) {
  writeCell(aLastChat, pushed)

  const {id, chat, chat_created, sender_id, receiver_type} = pushed
  const open = findOpen(receiver_type, sender_id)
  const type = receiver_type === 'member' ? 'store' : 'member'
  if (open) addLiveMessage(open.conversation, {id, chat, chat_created, type}, 'pushed')
}
