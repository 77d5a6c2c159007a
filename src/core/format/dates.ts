import dayjs, {type Dayjs} from 'dayjs'
import 'dayjs/locale/id'

// Month and weekday names are Indonesian in the whole app, whatever language was chosen.
dayjs.locale('id')

/** A text without a zone, as the server writes it, is read as local time. */
export type DateInput = string | number | Date | Dayjs | null | undefined

export type ReportMonth = {title: string; year: number; month: string}
export type TimeLeft = {days: number; hours: number; minutes: number; seconds: number}

/** An absent date gives an invalid value, never the present moment. */
export const toDateUnformatted = (date: DateInput) => dayjs(date ?? null)

export const dateNow = () => dayjs()

/** The date written with a dayjs pattern; "" without a readable date. */
export function toDate(date: DateInput, pattern = 'DD-MM-YYYY') {
  const moment = toDateUnformatted(date)
  return moment.isValid() ? moment.format(pattern) : ''
}

/** Reads "31-01-2025 14:05:09" as local time; null for anything else. */
export function dateStringToDate(text: string | null | undefined) {
  const match = text?.trim().match(/^(\d\d?)-(\d\d?)-(\d{4}) (\d\d?):(\d\d?):(\d\d?)$/)
  if (!match) return null

  const [day, month = 1, year = 0, hour, minute, second] = match.slice(1).map(Number)
  return new Date(year, month - 1, day, hour, minute, second)
}

/** Whole days since the date. NaN without a readable date, so that every comparison fails. */
export const dateDiffDay = (date: DateInput) => dayjs().diff(toDateUnformatted(date), 'day')

/** Whole seconds since the date, negative for a date ahead; 0 without a readable date. */
export const dateDiffSeconds = (date: DateInput) =>
  dayjs().diff(toDateUnformatted(date), 'second') || 0

/** Seconds left until the end time, negative once it has passed; 0 without a readable time. */
export const generateSeconds = (endTime: DateInput) =>
  Math.floor(toDateUnformatted(endTime).diff(dayjs()) / 1000) || 0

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
  const thisMonth = dayjs().locale('en').startOf('month')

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
