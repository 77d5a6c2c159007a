import {reloadReads} from '@/core/query/queryClient'
import {reloadFetched, type FetchSource} from '@/core/query/useFetched'
import {memberCell} from '@/core/state/cells'

import {
  getStoreDashboard,
  getStoreDashboardTransaction,
  type storeDashboardDetail,
  type storeDashboardTransactionDetail,
} from './storeDashboardApi'

const FIGURES = 'storeDashboardTransaction'

/** The one read of the store's record, for the dashboards and for the store's withdrawal. */
export const storeDashboardSource: FetchSource<storeDashboardDetail> = {
  key: ['storeDashboard'],
  fetch: getStoreDashboard,
}

/** Each month lies under its own key, so it never shows as another's or as all time. */
export const storeFiguresSource = (
  filterdate = '',
): FetchSource<storeDashboardTransactionDetail> => ({
  key: [FIGURES, filterdate],
  fetch: () => getStoreDashboardTransaction(filterdate),
})

/** After a write that changed the store's name, photo, link or balance. */
export const reloadStoreDashboard = () => reloadFetched(storeDashboardSource)

/** After a write that changed the store's orders or stock. Only an open dashboard asks again. */
export const reloadStoreFigures = () => reloadReads(FIGURES)

/** The statistics sheet shows its months in place of its figures. Its title follows this. */
export const aShowSelectDateModalStatistic = memberCell('showSelectDateModalStatistic', false)
