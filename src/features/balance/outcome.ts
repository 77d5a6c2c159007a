import {dashboardTask} from '@/core/member/tasks'
import {reloadReads} from '@/core/query/queryClient'
import {showSnackbar} from '@/core/snackbar'
import {runTask} from '@/core/tasks/runTask'
import {UNKNOWN_NOTICE_MS} from '@/shared/payment/road/payTask'

import {COIN_HISTORY} from './coin-wallet/coinWalletState'
import {STORE_HISTORY} from './store-balance/storeBalanceHistoryState'

export const CHECK_BALANCES = 'Silakan cek Riwayat Saldo sebelum mencoba lagi.'
export const OUTCOME_UNKNOWN = `Status permintaanmu belum diketahui. ${CHECK_BALANCES}`

/** After money has moved, or may have: the wallet summary and both histories. */
export const reloadBalances = () =>
  Promise.all([runTask(dashboardTask), reloadReads(COIN_HISTORY), reloadReads(STORE_HISTORY)])

/**
 * For a request that may have been carried out, and so is never sent again: its reply was lost, or brought only
 * the server's `reason`.
 */
export const tellUnknownOutcome = (reason?: string) =>
  showSnackbar(reason ? `${reason}\n${CHECK_BALANCES}` : OUTCOME_UNKNOWN, UNKNOWN_NOTICE_MS)
