import {toDate} from '@/core/format/dates'

/** `date` and `id` are both "YYYY-MM-DD". */
export type DayItem = {type: 'day'; date: string; id: string}

/**
 * Adds an item for each day. The messages are newest first, so the item of a day follows all
 * messages of that day. If a message has an unreadable time, or a day that is earlier than that of
 * an older message, it joins the older message's day.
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
 * A date in the server's usual form needs no parsing, which saves time in a chat of hundreds of
 * messages.
 */
const dayOf = (created = '') =>
  /^\d{4}-\d\d-\d\d [\d:]+$/.test(created) ? created.slice(0, 10) : toDate(created, 'YYYY-MM-DD')
