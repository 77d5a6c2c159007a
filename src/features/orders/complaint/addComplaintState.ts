import {agreed, GENERAL_FAILURE, outcomeOf, type Answer} from '@/core/api/envelope'
import {currentData} from '@/core/query/useFetched'
import {showSnackbar} from '@/core/snackbar'
import {memberCellFamily} from '@/core/state/families'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {itemIn, noteUnanswered, orderNow, reloadOrder} from '@/shared/order/orderReads'
import {TransactionStatus} from '@/shared/order/records'

import {beginCaseTask} from '../complaintChat/state'
import type {dataDetail} from '../detail/transactionDetailApi'
import {buyerOrder, itemTaskKey, type Purchase} from '../detail/transactionDetailState'
import {noteOrderChange} from '../state'
import {postComplaint} from './api'

const OUTCOME_UNKNOWN = 'Status komplain belum diketahui. Silakan periksa pesananmu.'

/**
 * After a success, the first row of `data` is the new complaint case, unless the server left it
 * out.
 */
export type ComplaintAnswer = Answer<{code: string}[]>

/**
 * Keeps the text of a complaint from the first attempt to send it until the server accepts it, even
 * while the form is closed.
 */
type SentComplaint = {
  reason: string
  /**
   * The text of the first request that got no answer. The server may have opened a complaint case
   * with this text.
   */
  unanswered?: string
}
export const afSentComplaint = memberCellFamily<string, SentComplaint | undefined>(
  'sentComplaint',
  undefined,
)

/** When the outcome is unknown, the task tells the buyer itself and does not call `onAnswer`. */
export const addComplaintTask: ExclusiveTask<
  [Purchase, reason: string, onAnswer: (complaintAnswer: ComplaintAnswer) => void]
> = cells => async (purchase, reason, onAnswer) => {
  const {set, reset, snapshot, hasMemberLeft} = cells
  const source = buyerOrder(purchase.order.id_pesanan)
  const transactionId = purchase.item.transaction_detail_id
  const aSent = afSentComplaint(transactionId)
  const unanswered = snapshot(aSent)?.unanswered
  set(aSent, {reason, unanswered})

  // An earlier request, whose answer was lost, may have opened the case.
  const before = itemIn(await orderNow(source), transactionId)
  if (hasMemberLeft()) return
  if (!before) return showSnackbar(GENERAL_FAILURE)
  if (isComplained(before)) {
    begin(caseOf(before), unanswered)
    return true
  }

  const answer = await postComplaint({transactionId, reason})
  if (hasMemberLeft()) return
  if (outcomeOf(answer) === 'refused') {
    onAnswer(answer)
    // The item's status may have changed, which would explain the refusal.
    return reloadOrder(source)
  }

  const complaintAnswer =
    agreed(answer) && answer.data?.[0] ? answer : ((await fetchNewCase()) ?? answer)
  noteOrderChange(set)
  if (!agreed(complaintAnswer)) {
    set(aSent, {reason, unanswered: unanswered ?? reason})
    noteUnanswered(source)
    return showSnackbar(OUTCOME_UNKNOWN)
  }
  begin(complaintAnswer, agreed(answer) ? reason : (unanswered ?? reason))
  // Until the order has loaded again, its page still has the button that completes the item and
  // pays the store. Waiting here keeps that button blocked.
  await reloadOrder(source)
  return true

  /**
   * Finds the new complaint case in the order, for when the server's answer was lost or lacked it.
   */
  async function fetchNewCase() {
    await reloadOrder(source)
    const after = itemIn(await currentData(source), transactionId)
    return after && isComplained(after) ? caseOf(after) : undefined
  }

  /**
   * Opens the new case. `stored` is the text that the server has. What the buyer has added since
   * goes into the reply field of the case's chat.
   */
  function begin(complaintAnswer: ComplaintAnswer, stored = '') {
    reset(aSent)
    beginCaseTask(cells)(transactionId, wordsAfter(stored, reason))
    onAnswer(complaintAnswer)
  }
}

/**
 * Call it when the buyer opens the chat of an open complaint. If the server's answer to the
 * complaint was lost, the complaint's form still holds the text. This empties the form. What the
 * buyer has added to the text since goes into the reply field of the chat.
 */
export const followUnansweredComplaintTask: Task<[transactionId: string]> =
  cells => transactionId => {
    const aSent = afSentComplaint(transactionId)
    const sent = cells.snapshot(aSent)
    if (!sent?.unanswered) return
    cells.reset(aSent)
    beginCaseTask(cells)(transactionId, wordsAfter(sent.unanswered, sent.reason))
  }

function wordsAfter(words: string, all: string) {
  const [start, text] = [words.trim(), all.trim()]
  return text.startsWith(start) ? text.slice(start.length).trim() : text
}

const isComplained = (item: dataDetail) => item.status_code === TransactionStatus.complained

const caseOf = (item: dataDetail): ComplaintAnswer => ({
  status: true,
  data: [{code: item.moderasi_code_transaction}],
})

/**
 * Has the same key as the task that completes the item, so that only one of them runs at a time.
 */
export const DoAddComplaint = (item: dataDetail) =>
  useExclusiveTask(itemTaskKey(item), addComplaintTask)
