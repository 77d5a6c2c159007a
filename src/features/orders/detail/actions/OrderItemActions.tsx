/*
 * Chooses the buttons for one item of an order by its status code: contact, receipt, review and
 * reorder, cancellation details or complaint. The status tests exclude one another, so one group
 * at most is drawn. The dialog with the result of a closed complaint stands outside those groups
 * and is fed by `BuyerModerationActions` through a callback.
 */
import {useTranslator} from '@/core/i18n/translator'
import {pushRoute} from '@/core/navigation/openRoute'
import {ComplaintModal} from '@/shared/complaint/ComplaintModal'
import {useComplaintDialog} from '@/shared/complaint/useComplaintDialog'
import {CancellationDetailButton} from '@/shared/order/page/CancellationDetailButton'
import {TransactionStatus} from '@/shared/order/records'
import {Button} from '@/ui/buttons/Button'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {awaitsReview, offersActions} from '../rules'
import type {Purchase} from '../transactionDetailState'
import {BuyerModerationActions} from './BuyerModerationActions'
import {ContactSellerButton} from './ContactSellerButton'
import {ReviewButton} from './ReviewButton'
import {SentOrderActions} from './SentOrderActions'

export function OrderItemActions(purchase: Purchase) {
  // The dialog with the result of closing a complaint. It is not in `BuyerModerationActions`, which
  // disappears as soon as the complaint is closed.
  const closeResult = useComplaintDialog()
  const {item} = purchase
  // Stands below the hook, because React needs the same hooks on each render, also when an item
  // gets or loses its buttons. An item that is still waiting for payment has none, whatever its
  // review code says.
  if (!offersActions(item) || item.status_code === TransactionStatus.waiting) return null

  return (
    // Removes the buttons' own margins above the first button and below the last.
    <View marginVertical={-spacings.space6}>
      {item.status_code === TransactionStatus.processing && <ContactSellerButton {...purchase} />}
      {item.status_code === TransactionStatus.sent && <SentOrderActions {...purchase} />}
      {item.status_code === TransactionStatus.done && <DoneOrderActions {...purchase} />}
      {item.status_code === TransactionStatus.cancelled && <CancellationDetailButton item={item} />}
      {item.status_code === TransactionStatus.complained && (
        <BuyerModerationActions
          {...purchase}
          onCloseAnswered={answer => closeResult.show('PostCloseComplaint', answer)}
        />
      )}
      <ComplaintModal
        {...closeResult.modal}
        onPositivePress={closeResult.hide}
        onNegativePress={closeResult.hide}
      />
    </View>
  )
}

/**
 * Reordering stays possible after the review: with review code "0" both buttons show, with "1"
 * just the reorder button.
 */
function DoneOrderActions({order, item}: Purchase) {
  const translate = useTranslator()

  return (
    <>
      {awaitsReview(item) && <ReviewButton order={order} item={item} />}
      <Button
        preset="button35"
        text={translate('button.reorder')}
        onPress={() => pushRoute('ProductDetail', {productid: item.product_id})}
      />
    </>
  )
}
