import {toDate} from '@/core/format/dates'

/** `date` and `id` are both "YYYY-MM-DD". */
export type DayItem = {type: 'day'; date: string; id: string}

/**
 * Adds an item for each day, which the chat draws as a line above that day's messages. The list is
 * newest first, so a day's item comes after its messages. A message whose time is unreadable, or
 * earlier than that of an older message, stays under the older message's day.
 */
export function withDayLines<Message>(
  messages: readonly Message[],
  createdOf: (message: Message) => string | undefined,
) {
  const items: (Message | DayItem)[] = []
  let lastDate = ''
  for (const message of [...messages].reverse()) {
    const date = dayOf(createdOf(message))
    if (date > lastDate) {
      items.push({type: 'day', date, id: date})
      lastDate = date
    }
    items.push(message)
  }
  return items.reverse()
}

/**
 * A date in the server's usual format is cut out of the text instead of parsed. That saves time in
 * a chat of hundreds of messages.
 */
const dayOf = (created = '') =>
  /^\d{4}-\d\d-\d\d [\d:]+$/.test(created) ? created.slice(0, 10) : toDate(created, 'YYYY-MM-DD')
