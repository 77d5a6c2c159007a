import {dayOf, toDate, toDateUnformatted, today, type Day} from '@/core/format/dates'

const DEFAULT_DAYS_BACK = 7

export type BalanceRange = {startdate: Day; enddate: Day}

/** The range with which each visit of a history begins. */
export const lastWeek = (enddate = today()): BalanceRange => ({
  startdate: dayOf(toDateUnformatted(enddate).subtract(DEFAULT_DAYS_BACK, 'day')),
  enddate,
})

export const rangeText = ({startdate, enddate}: BalanceRange) =>
  `${toDate(startdate)} - ${toDate(enddate)}`
