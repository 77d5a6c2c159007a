/*
 * Turns server values into what the dashboard shows or sends.
 */
import type {ReportMonth} from '@/core/format/dates'

const STAR_COUNT = 5

/**
 * Rounds first and then limits the result to 0 to 5: 4.6 gives 5, 4.4 gives 4, 5.7 gives 5, and a
 * missing rating gives 0.
 */
export const fullStarsOf = (rating = 0) => Math.min(STAR_COUNT, Math.max(0, Math.round(rating)))

/**
 * Joins the parts as they stand, without padding: "2024" and "03" give "2024-03".
 */
export const monthFilterOf = ({year, month}: ReportMonth) => `${year}-${month}`
