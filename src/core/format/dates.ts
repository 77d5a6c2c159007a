import dayjs, {type Dayjs} from 'dayjs'
import 'dayjs/locale/id'
import utc from 'dayjs/plugin/utc'

dayjs.extend(utc)
// Month and weekday names are always Indonesian, like most of the app's texts.
dayjs.locale('id')

/** The server's times are WIB (UTC+7), and the app shows WIB on every phone. */
const WIB_HOURS = 7

/** The server's usual format for a time, always in WIB: "2025-01-31 14:05:09". */
const SERVER_TIME = /^\d{4}-\d\d?-\d\d?([ T][\d:.]+)?$/

export type DateInput = string | number | Date | Dayjs | null | undefined

/** A day in WIB, such as "2025-01-31". Days can be compared and sorted as texts. */
export type Day = string

export type ReportMonth = {title: string; year: number; month: string}
export type TimeLeft = {days: number; hours: number; minutes: number; seconds: number}

/** For calculating with a date. To show a date, use `toDate`. */
export function toDateUnformatted(date: DateInput) {
  // dayjs takes undefined for the current time, and null for an invalid one.
  const moment = dayjs.utc(date ?? null)
  const isServerTime = typeof date === 'string' && SERVER_TIME.test(date)
  return isServerTime ? moment.subtract(WIB_HOURS, 'hour') : moment
}

export const dateNow = () => dayjs.utc()

/**
 * The date, shifted by 7 hours so that its day and hour are those of WIB. Compare it only with
 * other shifted dates.
 */
export const wibClock = (date: DateInput) => toDateUnformatted(date).add(WIB_HOURS, 'hour')

/** The date written with a dayjs pattern, in WIB; "" without a readable date. */
export function toDate(date: DateInput, pattern = 'DD-MM-YYYY') {
  const clock = wibClock(date)
  return clock.isValid() ? clock.format(pattern) : ''
}

export const dayOf = (date: DateInput): Day => toDate(date, 'YYYY-MM-DD')

export const today = () => dayOf(dateNow())

/** Reads a WIB time that the server has sent as "31-01-2025 14:05:09". Null for any other text. */
export function dateStringToDate(text: string | null | undefined) {
  const match = text?.trim().match(/^(\d\d?)-(\d\d?)-(\d{4}) (\d\d?):(\d\d?):(\d\d?)$/)
  if (!match) return null

  const [day, month = 1, year = 0, hour = 0, minute, second] = match.slice(1).map(Number)
  return new Date(Date.UTC(year, month - 1, day, hour - WIB_HOURS, minute, second))
}

/** Whole days since the date. NaN without a readable date, so that every comparison fails. */
export const dateDiffDay = (date: DateInput) => dateNow().diff(toDateUnformatted(date), 'day')

/** Whole seconds since the date, negative for a date ahead; 0 without a readable date. */
export const dateDiffSeconds = (date: DateInput) =>
  dateNow().diff(toDateUnformatted(date), 'second') || 0

/** Seconds left until the end time, negative once it has passed; 0 without a readable time. */
export const generateSeconds = (endTime: DateInput) =>
  Math.floor(toDateUnformatted(endTime).diff(dateNow()) / 1000) || 0

/** The parts of a countdown. All are 0 once the time is up. */
export function getTimeLeft(totalSeconds: number): TimeLeft {
  const left = Math.max(0, Math.floor(totalSeconds) || 0)
  return {
    days: Math.floor(left / 86_400),
    hours: Math.floor(left / 3600) % 24,
    minutes: Math.floor(left / 60) % 60,
    seconds: left % 60,
  }
}

/** The current month and the eleven before it, newest first, with English codes ("OCT-2025"). */
export function generateDataMothReport(): ReportMonth[] {
  const thisMonth = wibClock(dateNow()).locale('en').startOf('month')

  return Array.from({length: 12}, (_, monthsBack) => {
    const month = thisMonth.subtract(monthsBack, 'month')
    return {
      title: month.format('MMM-YYYY').toUpperCase(),
      year: month.year(),
      month: month.format('MM'),
    }
  })
}

/** The current time in seconds, despite the name. */
export const getCurrentMsEpoc = () => Math.round(Date.now() / 1000)
