import type {FetchSource} from '@/core/query/useFetched'

import {fetchBankList, type BankRecord} from './api'

/** The banks that money can be paid out to. */
export const bankListSource: FetchSource<BankRecord[]> = {
  key: ['bankList'],
  fetch: fetchBankList,
  failsOnRefusal: true,
}
