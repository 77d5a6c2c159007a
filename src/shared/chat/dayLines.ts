import {toDate} from '@/core/format/dates'

/** `date` and `id` are both "YYYY-MM-DD". */
export type DayItem = {type: 'day'; date: string; id: string}

/**
 * Takes messages newest first, and puts each day's item after its messages. The days only go
 * forward: a message with an earlier or an unreadable time counts to the day of the one before it.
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

/** The server's own form needs no parsing, which counts in a chat of hundreds of messages. */
const dayOf = (created = '') =>
  /^\d{4}-\d\d-\d\d [\d:]+$/.test(created) ? created.slice(0, 10) : toDate(created, 'YYYY-MM-DD')
