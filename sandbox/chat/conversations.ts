/*
 * Finds conversations and adds messages to them, in the chat state that the routes, the delivery
 * code and the seed share. A buyer and an owner have one conversation together, and the one with
 * the latest message moves to the front of the list.
 */
import {otherThan} from '../orders/parties.ts'
import type {State} from '../state.ts'
import {memberIdOn, type Conversation, type Message, type Parties, type Side} from './model.ts'

export const findConversation = (state: State, {buyerId, ownerId}: Parties) =>
  state.chat.conversations.find(one => one.buyerId === buyerId && one.ownerId === ownerId)

export const conversationsOf = (state: State, memberId: string, side: Side) =>
  state.chat.conversations.filter(one => memberIdOn(side, one) === memberId)

/** Adds an unread message. The first one between two parties creates their conversation. */
export function addMessage(state: State, parties: Parties, message: Omit<Message, 'id'>) {
  const {chat} = state
  // The id comes from the length of the list, so it stays unique only as long as conversations
  // aren't removed.
  const conversation: Conversation = findConversation(state, parties) ?? {
    ...parties,
    id: String(chat.conversations.length + 1),
    messages: [],
    unread: {member: 0, store: 0},
  }
  // One counter numbers the messages of all conversations.
  conversation.messages.push({...message, id: String(++chat.lastMessageId)})
  conversation.unread[otherThan(message.side)] += 1
  // Filtering first keeps an existing conversation from appearing twice. The object stays the
  // same, so code that holds on to it sees later messages too.
  chat.conversations = [conversation, ...chat.conversations.filter(one => one !== conversation)]
  return conversation
}

export function chatCounters(state: State, memberId: string) {
  // A member can be the buyer in some conversations and the store in others, so each side is
  // counted apart.
  const unread = (side: Side) =>
    conversationsOf(state, memberId, side).reduce((sum, one) => sum + one.unread[side], 0)

  return {
    counter_buyer_message: unread('member'),
    counter_seller_message: unread('store'),
    counter_event_market: state.chat.events.filter(event => event.unreadBy.has(memberId)).length,
  }
}
