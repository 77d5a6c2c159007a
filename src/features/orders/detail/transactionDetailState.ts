import {agreed, failureMessage, outcomeOf, type ApiResponse} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {memberCell} from '@/core/state/cells'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {refreshCounters} from '@/shared/notifications/counters'
import {orderSource, reloadOrder} from '@/shared/order/orderReads'
import {TransactionStatus} from '@/shared/order/records'

import {CLOSE_COMPLAINT, complaintCloseTask} from '../complaintChat/state'
import {isListedAsWaiting, reloadTransactions} from '../history/transactionListState'
import {refreshDashboard} from './refreshDashboard'
import {reportPayment} from './paymentReport'
import {
  addReviewProduct,
  changeTransactionStatus,
  fetchTransactionDetail,
  type dataDetail,
  type detailTransaction,
  type Review,
  type StatusChange,
} from './transactionDetailApi'

const OUTCOME_UNKNOWN = 'Perubahan belum dapat dipastikan. Periksa kembali status pesananmu.'

/** An item with the order that it belongs to: what every action works on. */
export type Purchase = {order: detailTransaction; item: dataDetail}

/** The buyer's order of this number, for `useFetched` and `useOrder`. */
export const buyerOrder = (orderId: string) =>
  orderSource('buyer', orderId, async () => {
    const answer = await fetchTransactionDetail(orderId)
    const order = answer?.data?.[0]
    if (order) noticePayment(order)
    return answer
  })

/** An order is paid outside the app, so its page may be the first to hear of it. */
function noticePayment(order: detailTransaction) {
  if (order.status_code === TransactionStatus.waiting) return
  void reportPayment(order)
  if (isListedAsWaiting(order.id_pesanan)) void reloadTransactions()
}

const changeStatusTransactionTask: ExclusiveTask<[orderId: string, StatusChange]> =
  cells => async (orderId, change) => {
    const answer = await changeTransactionStatus(change)
    if (cells.hasMemberLeft()) return
    if (outcomeOf(answer) === 'unknown') showSnackbar(OUTCOME_UNKNOWN)
    else if (!agreed(answer)) showSnackbar(failureMessage(answer))

    // Also after a no: the item may have moved on by itself.
    void reloadTransactions()
    void refreshDashboard(cells)()
    await reloadOrder(buyerOrder(orderId))
    if (change.status === TransactionStatus.done) refreshCounters(cells)
    return agreed(answer)
  }

/** All that changes one item runs under this key, one at a time. */
const itemTaskKey = (item: dataDetail) => `orderItem/${item.transaction_detail_id}`

export const DoChangeStatusTransaction = (item: dataDetail) =>
  useExclusiveTask(itemTaskKey(item), changeStatusTransactionTask)

/** The number of the order in which the buyer has just cancelled an item. */
export const aTransactionNeedRefresh = memberCell<string | null>('transactionNeedRefresh', null)

const cancelItemTask: ExclusiveTask<[Purchase]> =
  cells =>
  ({order, item}) => {
    cells.set(aTransactionNeedRefresh, order.id_pesanan)
    return changeStatusTransactionTask(cells)(order.id_pesanan, {
      detailId: item.transaction_detail_id,
      status: TransactionStatus.cancelled,
      statusreason: 'Dibatalkan oleh pembeli',
    })
  }

export const DoCancelItem = (item: dataDetail) =>
  useExclusiveTask(itemTaskKey(item), cancelItemTask)

/** Completing the item pays the store, so it follows only a close that the server has accepted. */
const closeModerationTask: ExclusiveTask<[Purchase, onAnswer: (answer: ApiResponse) => void]> =
  cells =>
  async ({order, item}, onAnswer) => {
    const detailId = item.transaction_detail_id
    const close = {id: item.moderasi_id_transaction, transactionId: detailId}
    const answer = await complaintCloseTask(cells)(close)
    if (answer) onAnswer(answer)
    if (!agreed(answer)) return reloadOrder(buyerOrder(order.id_pesanan))

    const completion = {detailId, status: TransactionStatus.done}
    return changeStatusTransactionTask(cells)(order.id_pesanan, completion)
  }

export const DoCloseModeration = () => useExclusiveTask(CLOSE_COMPLAINT, closeModerationTask)

/** The points of the last rewarded review, until the member has seen them. */
export const aPointReward = memberCell<number | null>('pointReward', null)

const addReviewTask: ExclusiveTask<[Purchase, Review]> =
  cells =>
  async ({order, item}, review) => {
    if (!order.id_transaksi) return showSnackbar(failureMessage(undefined))
    const answer = await addReviewProduct(order.id_transaksi, item.product_id, review)
    if (cells.hasMemberLeft()) return
    if (outcomeOf(answer) === 'refused') return showSnackbar(failureMessage(answer))

    void refreshDashboard(cells)()
    // Without a clear yes, the order itself says whether the review has arrived.
    await reloadOrder(buyerOrder(order.id_pesanan))
    if (!answer?.data) return showSnackbar(OUTCOME_UNKNOWN)
    if (answer.data.point_value > 0) cells.set(aPointReward, answer.data.point_value)
    return true
  }

export const DoAddReview = (item: dataDetail) => useExclusiveTask(itemTaskKey(item), addReviewTask)
