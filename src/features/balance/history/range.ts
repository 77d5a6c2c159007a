import {dateNow, dayOf, toDate, today, type Day} from '@/core/format/dates'

const DEFAULT_DAYS_BACK = 7

export type BalanceRange = {startdate: Day; enddate: Day}

/** The range with which each visit of a history begins. */
export const lastWeek = (): BalanceRange => ({
  startdate: dayOf(dateNow().subtract(DEFAULT_DAYS_BACK, 'day')),
  enddate: today(),
})

export const rangeText = ({startdate, enddate}: BalanceRange) =>
  `${toDate(startdate)} - ${toDate(enddate)}`
