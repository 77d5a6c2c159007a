import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'

import {SellerTransactionList} from './SellerTransactionList'
import {aOrderListEdition} from './sellerTransactionListState'

/**
 * The orders that the member's store has received. A new one appears when its push message arrives.
 */
export function SellerTransactionScreen() {
  const edition = useCellValue(aOrderListEdition)

  return (
    <Screen edges={['bottom']}>
      <SellerTransactionList key={edition} edition={edition} />
    </Screen>
  )
}
