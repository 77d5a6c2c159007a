import type {ReportMonth} from '@/core/format/dates'

const STAR_COUNT = 5

/** An empty name stays empty: only a missing one is made up for. */
export const storeNameOf = (store?: {member_store_name?: string}) =>
  store?.member_store_name ?? 'My Store'

export const fullStarsOf = (rating = 0) => Math.min(STAR_COUNT, Math.max(0, Math.round(rating)))

export const monthFilterOf = ({year, month}: ReportMonth) => `${year}-${month}`
