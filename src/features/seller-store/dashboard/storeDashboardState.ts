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

/** The store's name, photo, public link and balance. */
export const storeDashboardSource: FetchSource<storeDashboardDetail> = {
  key: ['storeDashboard'],
  fetch: getStoreDashboard,
}

/** Each month has its own key, so its figures never show for another month or for all time. */
export const storeFiguresSource = (
  filterdate = '',
): FetchSource<storeDashboardTransactionDetail> => ({
  key: [FIGURES, filterdate],
  fetch: () => getStoreDashboardTransaction(filterdate),
})

/** Call it after a write that changed the store's name, photo, link or balance. */
export const reloadStoreDashboard = () => reloadFetched(storeDashboardSource)

/** Call it after a write that changed the store's orders or stock. */
export const reloadStoreFigures = () => reloadReads(FIGURES)

/** True while the statistics sheet shows the list of months instead of the figures. */
export const aShowSelectDateModalStatistic = memberCell('showSelectDateModalStatistic', false)
