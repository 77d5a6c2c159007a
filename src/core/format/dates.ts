import dayjs, {type Dayjs} from 'dayjs'
import 'dayjs/locale/id'
import utc from 'dayjs/plugin/utc'

dayjs.extend(utc)
// Month and weekday names are Indonesian in the whole app, whatever language was chosen.
dayjs.locale('id')

/**
 * The server's clock runs on WIB, seven hours ahead of UTC all year round. So do the times and the
 * days that the app shows and sends: what the phone's own zone is never matters.
 */
const WIB_HOURS = 7

/** "2025-01-31 14:05:09", as the server writes it. A text of any other form names its own zone. */
const SERVER_TIME = /^\d{4}-\d\d?-\d\d?([ T][\d:.]+)?$/

export type DateInput = string | number | Date | Dayjs | null | undefined

/** A day of WIB's calendar, "2025-01-31". Such texts sort as the days do. */
export type Day = string

export type ReportMonth = {title: string; year: number; month: string}
export type TimeLeft = {days: number; hours: number; minutes: number; seconds: number}

/** The moment itself, to measure from; `toDate` prints it. An absent date gives an invalid value. */
export function toDateUnformatted(date: DateInput) {
  const moment = dayjs.utc(date ?? null)
  const isServerTime = typeof date === 'string' && SERVER_TIME.test(date)
  return isServerTime ? moment.subtract(WIB_HOURS, 'hour') : moment
}

export const dateNow = () => dayjs.utc()

/**
 * What WIB's clock and calendar show at that moment, to count days and months from. Only its fields
 * and its own `format` are of use: as a moment it is seven hours off.
 */
export const wibClock = (date: DateInput) => toDateUnformatted(date).add(WIB_HOURS, 'hour')

/** The date written with a dayjs pattern, in WIB; "" without a readable date. */
export function toDate(date: DateInput, pattern = 'DD-MM-YYYY') {
  const clock = wibClock(date)
  return clock.isValid() ? clock.format(pattern) : ''
}

export const dayOf = (date: DateInput): Day => toDate(date, 'YYYY-MM-DD')

export const today = () => dayOf(dateNow())

/** Reads "31-01-2025 14:05:09", another form of the server's; null for anything else. */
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

/** Splits seconds for a countdown, which rests at zero once the time is up. */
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
