import type {FetchSource} from '@/core/query/useFetched'

import {fetchBankList, type BankRecord} from './api'

/**
 * The banks that money can be paid out to. The forms for a withdrawal and for a new store's payout
 * account offer them.
 */
export const bankListSource: FetchSource<BankRecord[]> = {
  key: ['bankList'],
  fetch: fetchBankList,
  failsOnRefusal: true,
}
