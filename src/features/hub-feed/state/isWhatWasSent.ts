import {toDateUnformatted} from '@/core/format/dates'

import {parseMarkup} from '../mentions/markup'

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
