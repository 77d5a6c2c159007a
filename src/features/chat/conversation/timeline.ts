import {toDateUnformatted} from '@/core/format/dates'
import {bareWords, isSameText} from '@/core/format/text'
import {withDayLines, type DayItem} from '@/shared/chat/dayLines'

import type {ChatMessage} from '../api'
import type {LiveMessage} from '../conversationState'

/** Without a `state` it is from a loaded page. */
export type MessageItem = Pick<LiveMessage, 'key' | 'message' | 'isUnanswered'> & {
  state?: LiveMessage['state']
}
export type TimelineItem = MessageItem | DayItem

/** How far the phone's clock is trusted to agree with the server's. */
const CLOCK_SLACK_MS = 2 * 60_000

/**
 * The messages of the loaded pages, newest first and once each. Pages are counted from the newest
 * message, so each new one makes the next page repeat a row, or even bring newer ones.
 */
export function loadedMessages(rows: readonly ChatMessage[]) {
  return [...new Map(rows.map(row => [keyOf(row), row])).values()].sort(newerFirst)
}

/**
 * The list of a conversation, newest first: `loadedMessages`, the live ones that they lack, and the
 * day lines. Live messages keep the order in which they came, since their times are from two clocks.
 */
export function generateItem(
  loaded: readonly ChatMessage[],
  lives: readonly LiveMessage[],
): TimelineItem[] {
  const rowOf = matchRows(loaded, lives)
  const items: MessageItem[] = loaded.map(itemOf)

  let place = 0
  for (const live of [...lives].reverse()) {
    const row = rowOf.get(live)
    if (row) {
      const index = items.findIndex(item => item.message === row)
      // Under the live one's key its bubble is not built anew.
      items[index] = {key: live.key, message: row}
      place = Math.max(place, index + 1)
    } else items.splice(place++, 0, live)
  }
  return withDayLines(items, item => item.message.chat_created)
}

/** Has the conversation gone on since its opener saw it? */
export const hasGoneOnSince = ([newest]: TimelineItem[], lastMessage: string | undefined) =>
  newest !== undefined && 'message' in newest && newest.message.chat !== lastMessage

/**
 * What waits for the next visit: the messages that have not reached the server. Delivered ones of
 * the same text stay with them, or a failed message would take their row and pass for sent.
 */
export function leftOver(lives: readonly LiveMessage[], loaded: readonly ChatMessage[] = []) {
  const rowOf = matchRows(loaded, lives)
  const unsent = lives.filter(live => isUnsent(live.state) && !rowOf.has(live))
  return lives.filter(live => unsent.some(({message}) => saysTheSame(message, live.message)))
}

const isUnsent = (state: LiveMessage['state']) => state === 'sending' || state === 'failed'

/** Whether a loaded row stands for this live message, and for no other. */
export const hasRow = (
  live: LiveMessage,
  lives: readonly LiveMessage[],
  loaded: readonly ChatMessage[],
) => matchRows(loaded, lives).has(live)

/** Equally sure ones together. What has no answer may have arrived, but it is the last to get a row. */
const SUREST_FIRST: LiveMessage['state'][][] = [['pushed'], ['sent'], ['sending', 'failed']]

/** Each row stands for one live message at most: the same text twice is two messages. */
function matchRows(loaded: readonly ChatMessage[], lives: readonly LiveMessage[]) {
  const rowOf = new Map<LiveMessage, ChatMessage>()
  const free = [...loaded]
  for (const states of SUREST_FIRST) {
    const equallySure = states.flatMap(state => lives.filter(one => one.state === state))
    // "1,5 jt" looks like "15 jt", so a row is first for the one that says just that.
    for (const isRowOf of [isVerbatim, standsFor]) {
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

function standsFor(row: ChatMessage, {message, state, follows}: LiveMessage) {
  if (!saysTheSame(row, message)) return false
  // A page can overtake a push, whose time is the server's own.
  if (state === 'pushed' && row.chat_created === message.chat_created) return true
  // Only what is known to be stored can be told by its time: an older message may say the same.
  if (follows === undefined)
    return !isUnsent(state) && timeOf(row) >= timeOf(message) - CLOCK_SLACK_MS
  return follows === null || newerFirst(row, follows) < 0
}

const saysTheSame = (one: ChatMessage, other: ChatMessage) =>
  one.type === other.type && wordsOf(one) === wordsOf(other)

const keyOf = ({id, type, chat_created, chat}: ChatMessage) =>
  `${id || chat}-${type}-${chat_created}`

const newerFirst = (one: ChatMessage, other: ChatMessage) =>
  timeOf(other) - timeOf(one) || Number(other.id) - Number(one.id) || 0

/** Every further page sorts all messages again, so each time is read only once. */
const timeOf = oncePerMessage(({chat_created}) => toDateUnformatted(chat_created).valueOf() || 0)

const wordsOf = oncePerMessage(({chat}) => bareWords(chat))

/** The same item for the same message, whose row is then not drawn again. */
const itemOf = oncePerMessage((message): MessageItem => ({key: keyOf(message), message}))

function oncePerMessage<Result>(compute: (message: ChatMessage) => Result) {
  const results = new WeakMap<ChatMessage, Result>()
  return (message: ChatMessage) => {
    const result = results.get(message) ?? compute(message)
    results.set(message, result)
    return result
  }
}
