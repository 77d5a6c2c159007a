import {toDateUnformatted} from '@/core/format/dates'
import {lettersAndDigits, cleanText, isSameText} from '@/core/format/text'
import {withDayLines, type DayItem} from '@/shared/chat/dayLines'

import type {ChatMessage} from '../api'
import {isUnsent, type LiveMessage} from '../conversationState'

/** A message in the list. Only a `LiveMessage` has a `state`. */
export type MessageItem = Pick<LiveMessage, 'key' | 'message' | 'isUnanswered'> & {
  state?: LiveMessage['state']
}
export type TimelineItem = MessageItem | DayItem

/** How far the phone's clock may be ahead of the server's when message times are compared. */
const CLOCK_SLACK_MS = 2 * 60_000

/**
 * The loaded messages, newest first and each only once. New messages shift the server's pages,
 * which then overlap.
 */
export function loadedMessages(rows: readonly ChatMessage[]) {
  return [...new Map(rows.map(row => [keyOf(row), row])).values()].sort(newerFirst)
}

/** The messages of a conversation, newest first, and a line with the date for each day. */
export function generateItem(
  loaded: readonly ChatMessage[],
  lives: readonly LiveMessage[],
): TimelineItem[] {
  const rowOf = matchRows(loaded, lives)
  const items: MessageItem[] = loaded.map(itemOf)

  // The live messages (sent from this device, or pushed) keep their own order. They aren't sorted
  // by time, since the phone's clock and the server's may differ.
  let place = 0
  for (const live of [...lives].reverse()) {
    const row = rowOf.get(live)
    if (row) {
      const index = items.findIndex(item => item.message === row)
      // The loaded copy takes over the key, so that React keeps the message's bubble instead of
      // mounting a new one.
      items[index] = {key: live.key, message: row}
      place = Math.max(place, index + 1)
    } else items.splice(place++, 0, live)
  }
  return withDayLines(items, item => item.message.chat_created)
}

/**
 * Whether there is a newer message than `lastMessage`, which was the newest when the conversation
 * was opened.
 */
export const hasGoneOnSince = ([newest]: TimelineItem[], lastMessage: string | undefined) =>
  newest !== undefined && 'message' in newest && newest.message.chat !== lastMessage

/** The messages that stay while the conversation is closed. */
export function messagesToKeep(lives: readonly LiveMessage[], loaded: readonly ChatMessage[] = []) {
  const rowOf = matchRows(loaded, lives)
  const unsent = lives.filter(live => isUnsent(live) && !rowOf.has(live))
  // Without the sent messages of the same text, a failed one could look sent.
  return lives.filter(live => unsent.some(({message}) => saysTheSame(message, live.message)))
}

/** Whether the messages that were loaded from the server include `live`. */
export const hasRow = (
  live: LiveMessage,
  lives: readonly LiveMessage[],
  loaded: readonly ChatMessage[],
) => matchRows(loaded, lives).has(live)

/**
 * In this order, `matchRows` pairs messages with their copies from the server. An unsent message
 * may have no copy, so it comes last.
 */
const SUREST_FIRST: LiveMessage['state'][][] = [['pushed'], ['sent'], ['sending', 'failed']]

/** Pairs live messages with their loaded copies, each copy only once. */
function matchRows(loaded: readonly ChatMessage[], lives: readonly LiveMessage[]) {
  const rowOf = new Map<LiveMessage, ChatMessage>()
  const free = [...loaded]
  for (const states of SUREST_FIRST) {
    const equallySure = states.flatMap(state => lives.filter(one => one.state === state))
    // Compares exact texts first. Comparing only letters and digits comes last, since "1,5 jt" then
    // equals "15 jt".
    for (const isRowOf of [isVerbatim, isSameWithoutEmoji, standsFor]) {
      for (const live of equallySure.filter(one => !rowOf.has(one))) {
        const index = free.findLastIndex(row => isRowOf(row, live))
        const [row] = index < 0 ? [] : free.splice(index, 1)
        if (row) rowOf.set(live, row)
      }
    }
  }
  return rowOf
}

const isVerbatim = (row: ChatMessage, live: LiveMessage) =>
  standsFor(row, live) && isSameText(row.chat, live.message.chat)

const isSameWithoutEmoji = (row: ChatMessage, live: LiveMessage) =>
  standsFor(row, live) && isSameText(withoutEmoji(row.chat), withoutEmoji(live.message.chat))

/** Question marks are removed too, since the server may store them in place of an emoji. */
const withoutEmoji = (text: string) => cleanText(text).replaceAll('?', '')

function standsFor(row: ChatMessage, live: LiveMessage) {
  const {message, state, follows} = live
  if (!saysTheSame(row, message)) return false
  // A message can be loaded before its push arrives. Both have the same time from the server.
  if (state === 'pushed' && row.chat_created === message.chat_created) return true
  // `follows` may be missing if the chat had not loaded yet.
  if (follows === undefined)
    return !isUnsent(live) && timeOf(row) >= timeOf(message) - CLOCK_SLACK_MS
  return follows === null || newerFirst(row, follows) < 0
}

const saysTheSame = (one: ChatMessage, other: ChatMessage) =>
  one.type === other.type && wordsOf(one) === wordsOf(other)

const keyOf = ({id, type, chat_created, chat}: ChatMessage) =>
  `${id || chat}-${type}-${chat_created}`

const newerFirst = (one: ChatMessage, other: ChatMessage) =>
  timeOf(other) - timeOf(one) || Number(other.id) - Number(one.id) || 0

/**
 * All messages are sorted again after each loaded page, so the parsed time of a message is kept.
 */
const timeOf = oncePerMessage(({chat_created}) => toDateUnformatted(chat_created).valueOf() || 0)

const wordsOf = oncePerMessage(({chat}) => lettersAndDigits(chat))

/** Returns the same item for the same message, so that its row is not drawn again. */
const itemOf = oncePerMessage((message): MessageItem => ({key: keyOf(message), message}))

function oncePerMessage<Result>(compute: (message: ChatMessage) => Result) {
  const results = new WeakMap<ChatMessage, Result>()
  return (message: ChatMessage) => {
    const result = results.get(message) ?? compute(message)
    results.set(message, result)
    return result
  }
}
