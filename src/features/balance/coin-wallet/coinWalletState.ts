import type {FetchSource} from '@/core/query/useFetched'
import type {PagedListSource} from '@/core/query/usePagedList'
import {cellField, derived, memberCell} from '@/core/state/cells'
import type {ChosenMethod, PaymentCategory, PaymentConfirmationRecord} from '@/shared/payment/types'

import {
  fetchBalance,
  fetchPaymnetMethods,
  type BalanceFilter,
  type BalanceHistoryRow,
} from './coinWalletApi'
import {topUpFee} from './rules'

export const COIN_HISTORY = 'fetchListBalance'

/** The selected tab of the history, sent as `sorter`. It stays selected when the screen closes. */
export const aSelectedStatusBalance = memberCell('SelectedStatusBalance', 'all')

export const fetchListBalance = (filter: BalanceFilter): PagedListSource<BalanceHistoryRow> => ({
  key: [COIN_HISTORY, filter],
  fetchPage: page => fetchBalance({...filter, page}),
})

type TopUpDraft = {
  /** In whole rupiah; 0 for none. */
  amount: number
  method: ChosenMethod | null
}
export const aTopUpDraft = memberCell<TopUpDraft>('topUpDraft', {amount: 0, method: null})
export const aSelectedDenom = cellField(aTopUpDraft, 'amount')
export const aSelectedPaymentTopUp = cellField(aTopUpDraft, 'method')
/** The top-up that the result screen shows. It is emptied when that screen closes. */
export const aPaymentConfirmationToUp = memberCell<PaymentConfirmationRecord | null>(
  'paymentConfirmationToUp',
  null,
)

export const aAdminFeeTopUp = derived(get => {
  const method = get(aSelectedPaymentTopUp)
  return method ? topUpFee(method, get(aSelectedDenom)) : 0
})

export const fetchPaymentMethodTopUp = (denom: number): FetchSource<PaymentCategory[]> => ({
  key: ['paymentListTopUp', denom],
  fetch: () => fetchPaymnetMethods(denom),
})
