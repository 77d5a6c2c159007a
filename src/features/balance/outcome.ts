import {dashboardTask} from '@/core/member/tasks'
import {reloadReads} from '@/core/query/queryClient'
import {showSnackbar} from '@/core/snackbar'
import {runTask} from '@/core/tasks/runTask'
import {UNKNOWN_NOTICE_MS} from '@/shared/payment/road/payTask'

import {COIN_HISTORY} from './coin-wallet/coinWalletState'
import {STORE_HISTORY} from './store-balance/storeBalanceHistoryState'

export const CHECK_BALANCES = 'Silakan cek Riwayat Saldo sebelum mencoba lagi.'
export const OUTCOME_UNKNOWN = `Status permintaanmu belum diketahui. ${CHECK_BALANCES}`

/** Call it after money has moved or may have moved. */
export const reloadBalances = () =>
  Promise.all([runTask(dashboardTask), reloadReads(COIN_HISTORY), reloadReads(STORE_HISTORY)])

/** Tells the member that a request may have been carried out. `reason` is the server's message. */
export const tellUnknownOutcome = (reason?: string) =>
  showSnackbar(reason ? `${reason}\n${CHECK_BALANCES}` : OUTCOME_UNKNOWN, UNKNOWN_NOTICE_MS)
