import {useEffect} from 'react'

import {store} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {aOrderPushCount} from '@/features/orders/state'
import {Screen} from '@/ui/layout/Screen'

import {SellerTransactionList} from './SellerTransactionList'
import {aOrderListEdition, reloadSellerTransactions} from './sellerTransactionListState'

/** The orders that the member's store has received. A new one appears with its push. */
export function SellerTransactionScreen() {
  const edition = useCellValue(aOrderListEdition)
  useEffect(() => store.sub(aOrderPushCount, reloadSellerTransactions), [])

  return (
    <Screen edges={['bottom']}>
      <SellerTransactionList key={edition} edition={edition} />
    </Screen>
  )
}
