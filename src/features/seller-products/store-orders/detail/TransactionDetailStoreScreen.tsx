/*
 * Shows the order named by the route as a summary, its lines with the totals, and a timeline.
 * `useOrder` supplies the data and a `reload`, which is also run when an order push comes in.
 * `OrderPage` hands the loaded order to the function inside it, so the parts below work with a
 * complete record and need no loading state of their own.
 */
import {Fragment} from 'react'

import {toDate} from '@/core/format/dates'
import {FixedLocale} from '@/core/i18n/translator'
import type {ScreenProps} from '@/core/navigation/routes'
import {useOnOrderPush} from '@/features/orders/useOnOrdersChanged'
import {Divider, LabelValueRow, OrderSection} from '@/shared/order/page/OrderSection'
import {OrderPage} from '@/shared/order/page/OrderPage'
import {OrderTimeline} from '@/shared/order/page/OrderTimeline'
import {OrderTotals} from '@/shared/order/page/OrderTotals'
import {useOrder} from '@/shared/order/page/useOrder'
import type {statusTransaction} from '@/shared/order/records'
import {Screen} from '@/ui/layout/Screen'

import type {SellerOrderRecord} from '../sellerTransactionApi'
import {storeOrder} from '../storeOrder'
import {SellerOrderLine} from './SellerOrderLine'

/** One order as its store sees it. */
export function TransactionDetailStoreScreen({route}: ScreenProps<'TransactionDetailStore'>) {
  const orderId = route.params?.id_pesanan ?? ''
  // The loader behind this source also forgets remembered deliveries for lines that are no longer
  // processing, so loading this page keeps that list short.
  const order = useOrder(storeOrder(orderId))
  useOnOrderPush(order.reload)

  // The key on the order's id gives another order a fresh page. Without it, state inside the
  // lines, such as an open cancellation form, could outlive a change of order.
  return (
    <Screen edges={['bottom']}>
      <FixedLocale value="id">
        <OrderPage key={orderId} order={order}>
          {loaded => (
            <>
              <SellerTransactionSummary order={loaded} />
              <SellerOrderProducts orderId={orderId} order={loaded} />
              <OrderTimeline entries={order.timeline} momentOf={momentOf} />
            </>
          )}
        </OrderPage>
      </FixedLocale>
    </Screen>
  )
}

function SellerTransactionSummary({order}: {order: SellerOrderRecord}) {
  return (
    <OrderSection>
      <LabelValueRow label="Pembeli">{order.member_name}</LabelValueRow>
      <LabelValueRow label="ID Transaksi">{order.id_pesanan}</LabelValueRow>
      <LabelValueRow label="Waktu Transaksi">{order.tanggal_pesanan}</LabelValueRow>
      <LabelValueRow label="Status">{order.status}</LabelValueRow>
    </OrderSection>
  )
}

/**
 * Lines are keyed by their own id, so the state of a line's buttons stays with that line when a
 * reload changes the list. A divider follows the last line too, and sets it apart from the totals.
 */
function SellerOrderProducts({orderId, order}: {orderId: string; order: SellerOrderRecord}) {
  return (
    <OrderSection>
      {order.data_detail.map(line => (
        <Fragment key={line.transaction_detail_id}>
          <SellerOrderLine orderId={orderId} line={line} />
          <Divider />
        </Fragment>
      ))}
      <OrderTotals order={order} ownFee={{title: 'Seller Fee', text: order.merchant_fee_text}} />
    </OrderSection>
  )
}

/**
 * Only the date is reformatted. The time is added as it came, so a time of '14:30' ends the text
 * with ', 14:30'.
 */
const momentOf = ({date, time}: statusTransaction) => `${toDate(date, 'DD MMM YYYY')}, ${time}`
