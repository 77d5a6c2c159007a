/*
 * Defines the days that a balance history covers, with their default and their text.
 */
import {dayOf, toDate, toDateUnformatted, today, type Day} from '@/core/format/dates'

/**
 * Counted back from the end day: an end of 2025-03-08 starts at 2025-03-01.
 */
const DEFAULT_DAYS_BACK = 7

export type BalanceRange = {startdate: Day; enddate: Day}

/** The range that a history shows when it opens. */
export const lastWeek = (enddate = today()): BalanceRange => ({
  startdate: dayOf(toDateUnformatted(enddate).subtract(DEFAULT_DAYS_BACK, 'day')),
  enddate,
})

export const rangeText = ({startdate, enddate}: BalanceRange) =>
  `${toDate(startdate)} - ${toDate(enddate)}`
