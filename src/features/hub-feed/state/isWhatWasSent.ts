import {toDateUnformatted} from '@/core/format/dates'

import {wordsOf} from '../mentions/markup'

/** A phone's clock may be that far from the server's. */
const CLOCK_ROOM_MINUTES = 10

type Stored = {description: string; created: string}

/** A text as it was sent, and not one with the same words from long before. */
export const isWhatWasSent = (stored: Stored, description: string, sentAt: number) =>
  isSameText(stored.description, description) &&
  toDateUnformatted(stored.created).diff(sentAt, 'minute') > -CLOCK_ROOM_MINUTES

/** To the letter, mentions and line breaks included. */
export const isSameText = (stored: string, sent: string) => lettersOf(stored) === lettersOf(sent)

// A browser's form sends a line break as two characters.
const lettersOf = (markup: string) => wordsOf(markup.replaceAll('\r\n', '\n')).description
