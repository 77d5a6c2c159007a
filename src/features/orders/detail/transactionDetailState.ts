import {agreed, failureMessage, outcomeOf, type Answer, type ApiResponse} from '@/core/api/envelope'
import {currentData} from '@/core/query/useFetched'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {memberCell, readCell, resetCell} from '@/core/state/cells'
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

export type Purchase = {order: detailTransaction; item: dataDetail}

/**
 * How the buyer's view of an order is loaded, for `useFetched` and `useOrder`. `orderId` is its
 * `id_pesanan`.
 */
export const buyerOrder = (orderId: string) =>
  orderSource('buyer', orderId, async () => {
    const answer = await fetchTransactionDetail(orderId)
    const order = answer?.data?.[0]
    if (order) {
      noticePayment(order)
      noticeReviews(order)
    }
    return answer
  })

function noticePayment(order: detailTransaction) {
  if (order.status_code === TransactionStatus.waiting) return
  void trackPayment(order)
  if (isListedAsWaiting(order.id_pesanan)) void refetchTransactions()
}

/** Tells the buyer if a review whose answer was lost has arrived: they may be correcting it. */
function noticeReviews({data_detail}: detailTransaction) {
  for (const item of data_detail) {
    const aIsUnanswered = afIsReviewUnanswered(item.transaction_detail_id)
    if (awaitsReview(item) || !readCell(aIsUnanswered)) continue
    resetCell(aIsUnanswered)
    showSnackbar('Ulasanmu yang sebelumnya sudah terkirim.', SNACKBAR_LONG_MS)
  }
}

type Change = Pick<StatusChange, 'status' | 'statusreason'>

const changeStatusTransactionTask: ExclusiveTask<[Purchase, Change]> =
  cells =>
  async ({order, item}, change) => {
    const answer = await changeTransactionStatus({detailId: item.transaction_detail_id, ...change})
    if (cells.hasMemberLeft()) return

    // Everything loads again after a refusal too: the item's status may have changed already.
    void refetchTransactions()
    void reloadWalletAndReviews(cells)()
    const source = buyerOrder(order.id_pesanan)
    await reloadOrder(source)
    if (change.status === TransactionStatus.done) refreshCounters(cells)
    return concludeChange(answer, source, item, now => now.status_code === change.status)
  }

/**
 * Call it after a request about an item, such as a cancellation or a review. Returns whether the
 * request has worked, and if not, tells the buyer why.
 */
async function concludeChange(
  answer: Answer,
  source: OrderSource<detailTransaction>,
  {transaction_detail_id: itemId}: dataDetail,
  hasChanged: (item: dataDetail) => boolean,
) {
  if (agreed(answer)) return true
  // Even after a refusal or a lost answer, the change may have been made.
  const item = itemIn(await currentData(source), itemId)
  if (item && hasChanged(item)) return true
  const isUnknown = outcomeOf(answer) === 'unknown'
  if (isUnknown) noteUnanswered(source)
  showSnackbar(isUnknown ? OUTCOME_UNKNOWN : failureMessage(answer), SNACKBAR_LONG_MS)
  return false
}

/**
 * Whether an action is still possible. `now` is the item as last loaded, `shown` is the item whose
 * button was pressed.
 */
type Condition = (now: dataDetail, shown: dataDetail) => boolean

const hasStatus =
  (status: string): Condition =>
  now =>
    now.status_code === status

/** Whether the item still has the complaint that was on screen, and not a newer one. */
const hasThisCase: Condition = (now, shown) =>
  now.status_code === TransactionStatus.complained &&
  now.moderasi_id_transaction === shown.moderasi_id_transaction

/**
 * Runs `task` only if the item's newest state still passes `isDue`. Choose a condition that `task`
 * makes false, so that a second press does nothing.
 */
const whileDue =
  <Rest extends unknown[]>(
    isDue: Condition,
    task: ExclusiveTask<[Purchase, ...Rest]>,
  ): ExclusiveTask<[Purchase, ...Rest]> =>
  cells =>
  async (purchase, ...rest) => {
    const {order, item} = purchase
    const source = buyerOrder(order.id_pesanan)
    // Without this check, a second press after a lost answer could repeat the task.
    const isDueNow = await checkStillDue(source, item.transaction_detail_id, now =>
      isDue(now, item),
    )
    if (isDueNow && !cells.hasMemberLeft()) return task(cells)(purchase, ...rest)
  }

/**
 * The tasks with this key change the item one at a time. Closing its complaint has a key of its
 * own, `CLOSE_COMPLAINT`, which the complaint's chat uses too.
 */
export const itemTaskKey = (item: dataDetail) => `orderItem/${item.transaction_detail_id}`

const completeItemTask: ExclusiveTask<[Purchase]> = cells => purchase =>
  changeStatusTransactionTask(cells)(purchase, {status: TransactionStatus.done})

export const DoConfirmReceipt = (item: dataDetail) =>
  useExclusiveTask(itemTaskKey(item), whileDue(hasStatus(TransactionStatus.sent), completeItemTask))

/** The `id_pesanan` of the order in which the buyer has just tried to cancel an item. */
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

/** Closes an item's complaint and completes the item, which pays the store. */
const closeModerationTask: ExclusiveTask<[Purchase, onAnswer: (answer: ApiResponse) => void]> =
  cells => async (purchase, onAnswer) => {
    const {order, item} = purchase
    const {outcome, answer, isClosed} = await complaintCloseTask(cells)({
      id: item.moderasi_id_transaction,
      transactionId: item.transaction_detail_id,
      name: item.moderasi_code_transaction,
    })
    if (answer) onAnswer(answer)
    // Somebody else may have closed the complaint, which can change the item's status.
    if (outcome !== 'agreed') await reloadOrder(buyerOrder(order.id_pesanan))
    if (isClosed) return whileDue(hasThisCase, completeItemTask)(cells)(purchase)
  }

export const DoCloseModeration = () =>
  useExclusiveTask(CLOSE_COMPLAINT, whileDue(hasThisCase, closeModerationTask))

/** The points of the last rewarded review, until the member has seen them. */
export const aPointReward = memberCell<number | null>('pointReward', null)

/** The buyer's review of each item, by the item's id, until the server has accepted it. */
export const afReviewDraft = memberCellFamily<string, Review>('reviewDraft', {
  description: '',
  rating: 5,
})

/** By the item's id: whether the last try to send its review got no answer. */
const afIsReviewUnanswered = memberCellFamily('isReviewUnanswered', false)

const addReviewTask: ExclusiveTask<[Purchase, Review]> =
  cells =>
  async ({order, item}, review) => {
    if (!order.id_transaksi) return showSnackbar(failureMessage(undefined))
    const aIsUnanswered = afIsReviewUnanswered(item.transaction_detail_id)
    cells.reset(aIsUnanswered)
    const answer = await addReviewProduct(order.id_transaksi, item.product_id, review)
    if (cells.hasMemberLeft()) return
    const source = buyerOrder(order.id_pesanan)
    if (outcomeOf(answer) === 'refused') {
      showSnackbar(failureMessage(answer))
      // The item may have been reviewed on another device.
      return reloadOrder(source)
    }

    void reloadWalletAndReviews(cells)()
    await reloadOrder(source)
    const points = answer?.data?.point_value ?? 0
    if (points > 0) cells.set(aPointReward, points)
    const hasArrived = await concludeChange(answer, source, item, now => !awaitsReview(now))
    cells.set(aIsUnanswered, !hasArrived)
    if (hasArrived) cells.reset(afReviewDraft(item.transaction_detail_id))
    return hasArrived
  }

export const DoAddReview = (item: dataDetail) =>
  useExclusiveTask(itemTaskKey(item), whileDue(awaitsReview, addReviewTask))
