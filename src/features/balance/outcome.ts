import {dashboardTask} from '@/core/member/tasks'
import {reloadReads} from '@/core/query/queryClient'
import {showSnackbar} from '@/core/snackbar'
import {runTask} from '@/core/tasks/runTask'
import {UNKNOWN_NOTICE_MS} from '@/shared/payment/road/payTask'

import {COIN_HISTORY} from './coin-wallet/coinWalletState'
import {STORE_HISTORY} from './store-balance/storeBalanceHistoryState'

export const OUTCOME_UNKNOWN =
  'Status permintaanmu belum diketahui. Silakan cek Riwayat Saldo sebelum mencoba lagi.'

/** After money has moved, or may have: the wallet summary and both histories. */
export const reloadBalances = () =>
  Promise.all([runTask(dashboardTask), reloadReads(COIN_HISTORY), reloadReads(STORE_HISTORY)])

/** For a request whose reply was lost. It may have been carried out, so it is never sent again. */
export const tellUnknownOutcome = () => showSnackbar(OUTCOME_UNKNOWN, UNKNOWN_NOTICE_MS)
