import {agreed, failureMessage, isVerdict, outcomeOf, SHORT_FAILURE} from '@/core/api/envelope'
import {queryClient} from '@/core/query/queryClient'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {memberCellFamily} from '@/core/state/families'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {reloadStoreFigures} from '@/features/seller-store/dashboard/storeDashboardState'
import {checkStillDue, noteUnanswered, reloadOrder} from '@/shared/order/orderReads'
import {TransactionStatus} from '@/shared/order/records'

import {rememberDelivery} from './deliveredLines'
import {
  reloadSellerTransactions,
  restartSellerTransactions,
} from './list/sellerTransactionListState'
import {holdsItsCodes} from './rules'
import {
  addVoucher,
  changeTransactionStatus,
  type SellerOrderLineItem,
  type StatusChange,
} from './sellerTransactionApi'
import {storeOrder} from './storeOrder'

const CHANGE_UNKNOWN = `${SHORT_FAILURE} Periksa kembali status pesanan.`
const DELIVERY_UNKNOWN =
  'Pengiriman kode belum dapat dipastikan. Periksa pesanan sebelum mengirim ulang.'

/** One line of an order, with the order's id. The store sends or cancels each line separately. */
export type Sale = {orderId: string; line: SellerOrderLineItem}

const changeStatus: ExclusiveTask<[Sale, StatusChange]> =
  ({hasMemberLeft}) =>
  async ({orderId, line}, change) => {
    const answer = await changeTransactionStatus(line.transaction_detail_id, change)
    if (hasMemberLeft()) return
    const order = storeOrder(orderId)
    if (outcomeOf(answer) === 'unknown') {
      noteUnanswered(order)
      showSnackbar(CHANGE_UNKNOWN)
    } else if (!agreed(answer)) showSnackbar(failureMessage(answer, SHORT_FAILURE))

    // Reload after a refusal or a lost answer too: both may mean that the line has a new status.
    if (isVerdict(answer)) restartSellerTransactions()
    else reloadSellerTransactions()
    void reloadStoreFigures()
    await reloadOrder(order)

    // No message is needed while the order's page shows the new status.
    const isShown = queryClient.getQueryState(order.key)?.status === 'success'
    if (agreed(answer) && !isShown) showSnackbar(answer.message || 'Status pesanan berhasil diubah')
    return agreed(answer)
  }

/** Whether the order line still waits to be sent, and `meets` accepts it. */
const checkStillWaiting = ({orderId, line}: Sale, meets: (now: SellerOrderLineItem) => boolean) =>
  checkStillDue(
    storeOrder(orderId),
    line.transaction_detail_id,
    now => now.status_code === TransactionStatus.processing && meets(now),
  )

const changeStatusTransactionTask: ExclusiveTask<[Sale, StatusChange]> =
  cells => async (sale, change) => {
    // Codes may have been delivered since the page was loaded. After a cancellation, the buyer
    // would keep them without paying.
    const isDue = await checkStillWaiting(
      sale,
      now =>
        change.status === TransactionStatus.sent || holdsItsCodes(now) === holdsItsCodes(sale.line),
    )
    return isDue && !cells.hasMemberLeft() && changeStatus(cells)(sale, change)
  }

/** Codes typed for an order line, by their field's position. Kept until the server accepts them. */
export const afTypedCodes = memberCellFamily<string, Partial<Record<number, string>>>(
  'typedDeliveryCodes',
  {},
)

/** Delivers a line's codes. If the server accepts them, marks the line as sent. */
const addVoucherTask: ExclusiveTask<[Sale, codes: string[]]> = cells => async (sale, codes) => {
  const isDue = await checkStillWaiting(sale, now => !holdsItsCodes(now))
  if (!isDue || cells.hasMemberLeft()) return
  const lineId = sale.line.transaction_detail_id
  const answer = await addVoucher(lineId, codes)
  if (cells.hasMemberLeft()) return

  if (!agreed(answer)) {
    const order = storeOrder(sale.orderId)
    const isUnknown = outcomeOf(answer) === 'unknown'
    if (isUnknown) noteUnanswered(order)
    showSnackbar(
      isUnknown ? DELIVERY_UNKNOWN : failureMessage(answer, SHORT_FAILURE),
      SNACKBAR_LONG_MS,
    )
    // In spite of the failure, the server may have the codes, from this request or an earlier one.
    // The reloaded order shows it.
    return reloadOrder(order)
  }

  rememberDelivery(lineId)
  cells.reset(afTypedCodes(lineId))
  return changeStatus(cells)(sale, {status: TransactionStatus.sent})
}

/** All changes to one product of an order share this key, so they are sent one at a time. */
const lineTaskKey = (line: SellerOrderLineItem) => `storeOrderLine/${line.transaction_detail_id}`

export const DoChangeStatusTransaction = (line: SellerOrderLineItem) =>
  useExclusiveTask(lineTaskKey(line), changeStatusTransactionTask)

export const DoAddVoucher = (line: SellerOrderLineItem) =>
  useExclusiveTask(lineTaskKey(line), addVoucherTask)
