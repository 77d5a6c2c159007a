/*
 * Lists the order's items, each followed by a divider, and closes with the totals, to which it
 * adds the service fee as a row of its own.
 */
import {Fragment} from 'react'

import {useTranslator} from '@/core/i18n/translator'
import {Divider, OrderSection} from '@/shared/order/page/OrderSection'
import {OrderTotals} from '@/shared/order/page/OrderTotals'

import type {detailTransaction} from '../transactionDetailApi'
import {OrderItemRow} from './OrderItemRow'

export function OrderSummary({order}: {order: detailTransaction}) {
  const translate = useTranslator()

  // Keys are the items' own ids, so a dialog or countdown stays with its item when a reload
  // changes the list.
  return (
    <OrderSection title={translate('label.order_summary')}>
      {order.data_detail.map(item => (
        <Fragment key={item.transaction_detail_id}>
          <OrderItemRow order={order} item={item} />
          <Divider />
        </Fragment>
      ))}
      <OrderTotals order={order} ownFee={{title: 'Fitur Layanan', text: order.layanan_fee_text}} />
    </OrderSection>
  )
}
