/*
 * Loads one order by the id in the route and lays out its payment, summary and timeline. A push
 * about orders reloads it. The header's Back button depends on a shared cell that marks an order
 * as changed, in which case the list of orders is replaced instead of merely uncovered.
 */
import {useLayoutEffect} from 'react'

import {toDate} from '@/core/format/dates'
import {afterMove, goBack, pushRoute} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {readCell, resetCell} from '@/core/state/cells'
import {HelpCenterFab} from '@/shared/help/HelpCenterFab'
import {OrderPage} from '@/shared/order/page/OrderPage'
import {OrderTimeline} from '@/shared/order/page/OrderTimeline'
import {useOrder} from '@/shared/order/page/useOrder'
import type {statusTransaction} from '@/shared/order/records'
import {Screen} from '@/ui/layout/Screen'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {spacings} from '@/ui/theme/metrics'

import {useOnOrderPush} from '../useOnOrdersChanged'
import {PointRewardModal} from './actions/PointRewardModal'
import {PaymentInfoCard} from './PaymentInfoCard'
import {OrderSummary} from './summary/OrderSummary'
import {aTransactionNeedRefresh, buyerOrder} from './transactionDetailState'

/** One order as its buyer sees it. */
export function TransactionDetailScreen({route, navigation}: ScreenProps<'TrasactionDetail'>) {
  const orderId = route.params?.id_pesanan ?? ''
  const order = useOrder(buyerOrder(orderId))
  useOnOrderPush(order.reload)

  // A layout effect sets the button before the screen is painted, so the default one doesn't
  // flash. It runs again for another order because `leave` compares with `orderId`.
  useLayoutEffect(() => {
    /** After the buyer has cancelled an item here, Back opens the list of orders anew. */
    function leave() {
      // The mark counts only for the order on this page. It is cleared before moving, so a later
      // Back from the same order is an ordinary one.
      if (readCell(aTransactionNeedRefresh) !== orderId) return goBack()
      resetCell(aTransactionNeedRefresh)
      // The outdated list of orders closes too, if it is below this page.
      const below = navigation.getState().routes.at(-2)
      // With the list directly below, two pages close; otherwise just this one. `below` is
      // undefined if this is the only page, hence the `?.`.
      navigation.pop(below?.name === 'Trasaction' ? 2 : 1)
      afterMove(() => pushRoute('Trasaction'))
    }
    navigation.setOptions({headerLeft: () => <HeaderBackButton onPress={leave} />})
  }, [navigation, orderId])

  // The key gives another order a fresh `OrderPage`, without state left from the previous one.
  return (
    <Screen edges={['bottom']}>
      <OrderPage key={orderId} order={order}>
        {loaded => (
          <>
            <PaymentInfoCard order={loaded} />
            <OrderSummary order={loaded} />
            <OrderTimeline entries={order.timeline} momentOf={momentOf} />
          </>
        )}
      </OrderPage>
      <PointRewardModal />
      <HelpCenterFab customBottom={spacings.space72} />
    </Screen>
  )
}

/**
 * Only the date is formatted; the time is appended as the order's record has it.
 */
const momentOf = ({date, time}: statusTransaction) => `${toDate(date)} ${time}`
