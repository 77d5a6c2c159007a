import type {FetchSource} from '@/core/query/useFetched'

import {fetchBankList, type BankRecord} from './api'

/** For the member's withdrawal, and for the payout account of a new store. */
export const bankListSource: FetchSource<BankRecord[]> = {
  key: ['bankList'],
  fetch: fetchBankList,
  failsOnRefusal: true,
}
