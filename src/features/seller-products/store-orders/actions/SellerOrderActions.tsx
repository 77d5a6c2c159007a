/*
 * Chooses the buttons for an order line in two stages: a rule decides whether the line offers
 * actions at all, then its status code selects the set. A line in process can be sent, cancelled
 * or discussed with the buyer, while later statuses lead to a single button or none.
 */
import {pushRoute} from '@/core/navigation/openRoute'
import {ComplaintStatus} from '@/features/orders/complaint/api'
import {CancellationDetailButton} from '@/shared/order/page/CancellationDetailButton'
import {TransactionStatus} from '@/shared/order/records'
import {Button} from '@/ui/buttons/Button'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {offersActions} from '../rules'
import type {SellerOrderLineItem} from '../sellerTransactionApi'
import type {Sale} from '../sellerTransactionDetailState'
import {CancelOrderMenu} from './CancelOrderMenu'
import {ContactBuyerButton} from './ContactBuyerButton'
import {SendOrderButton} from './SendOrderButton'

/** The buttons for what the store can do with an order line in its present status. */
export function SellerOrderActions(sale: Sale) {
  // Null both when the rule refuses and when the status has no buttons. The wrapper is then left
  // out too; drawn empty, its negative margin would pull the neighbouring parts together.
  const actions = offersActions(sale.line) ? actionsOf(sale) : null

  return (
    actions && (
      // Removes the buttons' own margins above the first and below the last one.
      <View marginVertical={-spacings.space6}>{actions}</View>
    )
  )
}

function actionsOf({orderId, line}: Sale) {
  switch (line.status_code) {
    case TransactionStatus.processing:
      return <NewOrderActions orderId={orderId} line={line} />
    case TransactionStatus.sent:
      return <ContactBuyerButton line={line} />
    case TransactionStatus.cancelled:
      return <CancellationDetailButton item={line} />
    case TransactionStatus.complained:
      return <ModerationActions line={line} />
    // A line with the status `done`, for example, ends here and gets no buttons.
    default:
      return null
  }
}

/**
 * Takes the whole sale, because sending and cancelling need the order's id as well as the line.
 * The chat button needs the line alone.
 */
function NewOrderActions(sale: Sale) {
  return (
    <>
      <SendOrderButton {...sale} />
      <View row alignItems="center" gap={spacings.space10}>
        <CancelOrderMenu {...sale} />
        <View flex>
          <ContactBuyerButton line={sale.line} />
        </View>
      </View>
    </>
  )
}

/**
 * The chat belongs to the order line, not to the whole order: an order can hold several lines, so
 * the line's own id is passed.
 */
function ModerationActions({line}: {line: SellerOrderLineItem}) {
  const openChat = () =>
    pushRoute('ComplaintChat', {
      transaction_id: line.transaction_detail_id,
      name: line.order_code,
      code: ComplaintStatus.open,
      isSeller: true,
    })

  return <Button preset="button35activewarn" text="Percakapan Moderasi" onPress={openChat} />
}
