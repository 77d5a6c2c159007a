import type {ScreenProps} from '@/core/navigation/routes'
import {useFetched} from '@/core/query/useFetched'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'

import {buyerOrder} from '../detail/transactionDetailState'
import {ComplaintForm} from './ComplaintForm'

/** Here the buyer complains about one item that the store has delivered. */
export function ComplaintScreen({route}: ScreenProps<'Complaint'>) {
  const {id_pesanan, transaction_detail_id} = route.params
  // The order's page has loaded the order already, unless the browser has reloaded the app since.
  const order = useFetched({...buyerOrder(id_pesanan), freshForMs: Infinity})
  const item = order.data?.data_detail.find(
    each => each.transaction_detail_id === transaction_detail_id,
  )

  return (
    <Screen edges={['bottom']}>
      {order.data && item ? (
        <ComplaintForm key={transaction_detail_id} order={order.data} item={item} />
      ) : order.isFetching ? (
        <Spinner />
      ) : (
        <LoadFailure onRetry={order.reload} />
      )}
    </Screen>
  )
}
