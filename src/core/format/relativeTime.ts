import dayjs from 'dayjs'
import indonesian from 'dayjs/locale/id'
import relativeTime from 'dayjs/plugin/relativeTime'

import {dateNow, toDate, toDateUnformatted, wibClock, type DateInput} from './dates'

dayjs.extend(relativeTime)

/** "%s" stands for the unit's text, "%d" for the count. */
export const standardTimeWords = {
  future: 'pada %s',
  past: '%s lalu',
  s: '1 detik',
  m: '1 menit',
  mm: '%d menit',
  h: 'beberapa jam',
  hh: '%d jam',
  d: '1 hari',
  dd: '%d hari',
  M: '1 bulan',
  MM: '%d bulan',
  y: '1 tahun',
  yy: '%d tahun',
}

export type RelativeTimeWords = typeof standardTimeWords

const lastSeenWords: RelativeTimeWords = {
  ...standardTimeWords,
  future: 'Terakhir online pada %s lalu',
  past: 'Terakhir online %s lalu',
}

const eventWords: RelativeTimeWords = {...standardTimeWords, future: 'dalam %s'}

/** The distance from now in words ("5 menit lalu"); "" without a readable date. */
export function toDateFromNow(
  date: DateInput,
  isLastSeen = false,
  words = isLastSeen ? lastSeenWords : standardTimeWords,
) {
  const moment = toDateUnformatted(date)
  if (!moment.isValid()) return ''

  // Each call makes its own locale, so that its words never appear in the texts of other callers.
  return moment.locale({...indonesian, name: 'id-relative', relativeTime: words}).fromNow()
}

/**
 * The words for the age of a post or a notice. Anything older than yesterday shows its date
 * instead.
 */
export function timeFormat(created: string): RelativeTimeWords {
  const date = toDate(created, 'DD MMMM YYYY HH:mm')
  return {
    future: 'pada %s',
    past: '%s',
    s: 'baru saja',
    m: '1 menit lalu',
    mm: '%d menit lalu',
    h: '1 jam lalu',
    hh: '%d jam lalu',
    d: `kemarin ${toDate(created, 'HH:mm')}`,
    dd: date,
    M: date,
    MM: date,
    y: date,
    yy: date,
  }
}

/** A short date for an event: "09:30", "Sen" (Monday) or "dalam 8 hari" (in 8 days). */
export function eventDateFormat(date: DateInput) {
  const clock = wibClock(date)
  const now = wibClock(dateNow())
  const daysAway = Math.abs(clock.date() - now.date())

  if (!clock.isSame(now, 'month') || daysAway > 6) return toDateFromNow(date, false, eventWords)
  return clock.format(daysAway >= 2 ? 'ddd' : 'hh:mm')
}
