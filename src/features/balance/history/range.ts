import {dateNow, toDate, type DateInput} from '@/core/format/dates'

const DEFAULT_DAYS_BACK = 7

/** Local calendar days as the server takes them, "YYYY-MM-DD". Such texts sort as the days do. */
export type BalanceRange = {startdate: string; enddate: string}

export const dayOf = (date: DateInput) => toDate(date, 'YYYY-MM-DD')

/** The range with which each visit of a history begins. */
export const lastWeek = (): BalanceRange => ({
  startdate: dayOf(dateNow().subtract(DEFAULT_DAYS_BACK, 'day')),
  enddate: dayOf(dateNow()),
})

export const rangeText = ({startdate, enddate}: BalanceRange) =>
  `${toDate(startdate)} - ${toDate(enddate)}`
