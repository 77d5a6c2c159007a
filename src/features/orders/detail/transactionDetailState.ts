import {agreed, failureMessage, outcomeOf, type Answer, type ApiResponse} from '@/core/api/envelope'
import {currentData} from '@/core/query/useFetched'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {memberCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {refreshCounters} from '@/shared/notifications/counters'
import {
  checkStillDue,
  itemIn,
  noteUnanswered,
  orderSource,
  reloadOrder,
  type OrderSource,
} from '@/shared/order/orderReads'
import {TransactionStatus} from '@/shared/order/records'

import {CLOSE_COMPLAINT, complaintCloseTask} from '../complaintChat/state'
import {isListedAsWaiting, refetchTransactions} from '../history/transactionListState'
import {reloadWalletAndReviews} from './reloadWalletAndReviews'
import {trackPayment} from './trackPayment'
import {awaitsReview} from './rules'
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
  void trackPayment(order)
  if (isListedAsWaiting(order.id_pesanan)) void refetchTransactions()
}

type Change = Pick<StatusChange, 'status' | 'statusreason'>

const changeStatusTransactionTask: ExclusiveTask<[Purchase, Change]> =
  cells =>
  async ({order, item}, change) => {
    const answer = await changeTransactionStatus({detailId: item.transaction_detail_id, ...change})
    if (cells.hasMemberLeft()) return

    // Also after a no: the item may have moved on by itself.
    void refetchTransactions()
    void reloadWalletAndReviews(cells)()
    const source = buyerOrder(order.id_pesanan)
    await reloadOrder(source)
    if (change.status === TransactionStatus.done) refreshCounters(cells)
    return concludeChange(answer, source, item, now => now.status_code === change.status)
  }

/**
 * Without a yes, the order itself says whether the change is there. A no may only mean that it was there
 * before, as for an item that was completed with its case.
 */
async function concludeChange(
  answer: Answer,
  source: OrderSource<detailTransaction>,
  {transaction_detail_id: itemId}: dataDetail,
  hasChanged: (item: dataDetail) => boolean,
) {
  if (agreed(answer)) return true
  const item = itemIn(await currentData(source), itemId)
  if (item && hasChanged(item)) return true
  const isUnknown = outcomeOf(answer) === 'unknown'
  if (isUnknown) noteUnanswered(source)
  showSnackbar(isUnknown ? OUTCOME_UNKNOWN : failureMessage(answer), SNACKBAR_LONG_MS)
  return false
}

/**
 * Is an action still to be done? It looks at what the action changes, since after a lost answer only that
 * keeps a second press from doing it twice. `now` is the server's item, `shown` the page's.
 */
type Condition = (now: dataDetail, shown: dataDetail) => boolean

const hasStatus =
  (status: string): Condition =>
  now =>
    now.status_code === status

/** Goods that were sent anew may have brought another case since. */
const hasThisCase: Condition = (now, shown) =>
  now.status_code === TransactionStatus.complained &&
  now.moderasi_id_transaction === shown.moderasi_id_transaction

/** An action that a button offers for an item. It begins only while it is due. */
const whileDue =
  <Rest extends unknown[]>(
    isDue: Condition,
    task: ExclusiveTask<[Purchase, ...Rest]>,
  ): ExclusiveTask<[Purchase, ...Rest]> =>
  cells =>
  async (purchase, ...rest) => {
    const {order, item} = purchase
    const source = buyerOrder(order.id_pesanan)
    const isDueNow = await checkStillDue(source, item.transaction_detail_id, now =>
      isDue(now, item),
    )
    if (isDueNow && !cells.hasMemberLeft()) return task(cells)(purchase, ...rest)
  }

/**
 * What changes one item runs under this key, one at a time. Only the closing of its case, which completes
 * the item, runs under `CLOSE_COMPLAINT`.
 */
export const itemTaskKey = (item: dataDetail) => `orderItem/${item.transaction_detail_id}`

const completeItemTask: ExclusiveTask<[Purchase]> = cells => purchase =>
  changeStatusTransactionTask(cells)(purchase, {status: TransactionStatus.done})

export const DoConfirmReceipt = (item: dataDetail) =>
  useExclusiveTask(itemTaskKey(item), whileDue(hasStatus(TransactionStatus.sent), completeItemTask))

/** The number of the order in which the buyer has just cancelled an item. */
export const aTransactionNeedRefresh = memberCell<string | null>('transactionNeedRefresh', null)

const cancelItemTask: ExclusiveTask<[Purchase]> = cells => purchase => {
  cells.set(aTransactionNeedRefresh, purchase.order.id_pesanan)
  return changeStatusTransactionTask(cells)(purchase, {
    status: TransactionStatus.cancelled,
    statusreason: 'Dibatalkan oleh pembeli',
  })
}

export const DoCancelItem = (item: dataDetail) =>
  useExclusiveTask(
    itemTaskKey(item),
    whileDue(hasStatus(TransactionStatus.processing), cancelItemTask),
  )

/**
 * Completing the item pays the store, so it follows only a case that is closed. That may have happened
 * earlier, in its chat or on another device: then the completion is all that is missing.
 */
const closeModerationTask: ExclusiveTask<[Purchase, onAnswer: (answer: ApiResponse) => void]> =
  cells => async (purchase, onAnswer) => {
    const {order, item} = purchase
    const {outcome, answer, isClosed} = await complaintCloseTask(cells)({
      id: item.moderasi_id_transaction,
      transactionId: item.transaction_detail_id,
      name: item.moderasi_code_transaction,
    })
    if (answer) onAnswer(answer)
    // Whoever has closed it may have settled the item too, or the store has sent it anew.
    if (outcome !== 'agreed') await reloadOrder(buyerOrder(order.id_pesanan))
    if (isClosed) return whileDue(hasThisCase, completeItemTask)(cells)(purchase)
  }

export const DoCloseModeration = () =>
  useExclusiveTask(CLOSE_COMPLAINT, whileDue(hasThisCase, closeModerationTask))

/** The points of the last rewarded review, until the member has seen them. */
export const aPointReward = memberCell<number | null>('pointReward', null)

/** The review that is being written of an item, by its id. It stays until the server has taken it. */
export const afReviewDraft = memberCellFamily<string, Review>('reviewDraft', {
  description: '',
  rating: 5,
})

const addReviewTask: ExclusiveTask<[Purchase, Review]> =
  cells =>
  async ({order, item}, review) => {
    if (!order.id_transaksi) return showSnackbar(failureMessage(undefined))
    const answer = await addReviewProduct(order.id_transaksi, item.product_id, review)
    if (cells.hasMemberLeft()) return
    const source = buyerOrder(order.id_pesanan)
    if (outcomeOf(answer) === 'refused') {
      showSnackbar(failureMessage(answer))
      // It may have been reviewed on another device.
      return reloadOrder(source)
    }

    void reloadWalletAndReviews(cells)()
    await reloadOrder(source)
    const points = answer?.data?.point_value ?? 0
    if (points > 0) cells.set(aPointReward, points)
    const hasArrived = await concludeChange(answer, source, item, now => !awaitsReview(now))
    if (hasArrived) cells.reset(afReviewDraft(item.transaction_detail_id))
    return hasArrived
  }

export const DoAddReview = (item: dataDetail) =>
  useExclusiveTask(itemTaskKey(item), whileDue(awaitsReview, addReviewTask))
