import {toDate} from '@/core/format/dates'

/** `date` and `id` are both "YYYY-MM-DD". */
export type DayItem = {type: 'day'; date: string; id: string}

/** Adds an item for each day, which the chat draws as a line above that day's messages. */
export function withDayLines<Message>(
  /** Newest first, like the result. */
  messages: readonly Message[],
  createdOf: (message: Message) => string | undefined,
) {
  const items: (Message | DayItem)[] = []
  let lastDate = ''
  for (const message of [...messages].reverse()) {
    const date = dayOf(createdOf(message))
    // Not `!==`: even if messages are out of order, no day may appear twice.
    if (date > lastDate) {
      items.push({type: 'day', date, id: date})
      lastDate = date
    }
    items.push(message)
  }
  return items.reverse()
}

/**
 * Cutting the date out of the text is much faster than parsing it, in a chat of hundreds of
 * messages.
 */
const dayOf = (created = '') =>
  /^\d{4}-\d\d-\d\d [\d:]+$/.test(created) ? created.slice(0, 10) : toDate(created, 'YYYY-MM-DD')
