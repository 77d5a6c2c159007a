import {agreed, outcomeOf, type Answer} from '@/core/api/envelope'
import {toDateUnformatted} from '@/core/format/dates'

import {parseMarkup} from '../mentions/markup'

type Sending<Data> = {
  /** The answer to an earlier try was lost, and nobody knows what became of it. */
  wasLost: boolean
  send: () => Promise<Answer<Data>>
  /** Asks the server for it: a yes when it is there, a no when it is not, else nothing. */
  find: () => Promise<Answer<Data>>
}

/**
 * For what must not stand in the hub twice. After a lost answer, and before each further try, the
 * server says whether it has it already, which is as good as its yes.
 */
export async function sendOnce<Data>({wasLost, send, find}: Sending<Data>): Promise<Answer<Data>> {
  const earlier = wasLost ? await find() : {status: false}
  if (outcomeOf(earlier) !== 'refused') return earlier

  const answer = await send()
  if (outcomeOf(answer) !== 'unknown') return answer
  const found = await find()
  return agreed(found) ? found : undefined
}

/** A phone's clock may be that far from the server's. */
const CLOCK_ROOM_MINUTES = 10

/** A text as it was sent, and not one with the same words from long before. */
export const isWhatWasSent = (
  stored: {description: string; created: string},
  description: string,
  sentAt: number,
) =>
  wordsIn(stored.description) === wordsIn(description) &&
  toDateUnformatted(stored.created).diff(sentAt, 'minute') > -CLOCK_ROOM_MINUTES

const wordsIn = (markup: string) => parseMarkup(markup).plainText.trim()
