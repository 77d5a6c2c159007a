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
 * Either a refusal with the server's reason, or a success. In a success, the first row of `data` is
 * the new complaint case, if the server sent it in a readable form.
 */
export type ComplaintAnswer = Answer<{code: string}[]>

/**
 * The text of a complaint, kept from the first try to send it until the server has accepted it. If
 * the buyer closes the form before that and opens it again, the form begins with this text.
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

  // An earlier request, whose answer was lost, may have opened the case. So the order is checked
  // before a complaint is sent.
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
    // The item's status may have changed, which would explain the refusal. So the order loads
    // again.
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
  // Until the order has loaded again, its page offers to complete the item. That button is blocked
  // while this task runs, so the task waits for the order.
  await reloadOrder(source)
  return true

  /**
   * Looks for the new complaint case in the order. Needed when the server's answer was lost or did
   * not contain the case.
   */
  async function fetchNewCase() {
    await reloadOrder(source)
    const after = itemIn(await currentData(source), transactionId)
    return after && isComplained(after) ? caseOf(after) : undefined
  }

  /**
   * Opens the new case. `stored` is the complaint's text as the server has it. If the buyer has
   * written more since it was sent, the rest goes into the reply field of the case's chat.
   */
  function begin(complaintAnswer: ComplaintAnswer, stored = '') {
    reset(aSent)
    beginCaseTask(cells)(transactionId, wordsAfter(stored, reason))
    onAnswer(complaintAnswer)
  }
}

/**
 * Call it when the buyer opens the chat of an open complaint. If the request for that complaint got
 * no answer, the open chat proves that it has arrived. So the form forgets its text, and the words
 * that the buyer added after the first try go into the chat's reply field.
 */
export const followUnansweredComplaintTask: Task<[transactionId: string]> =
  cells => transactionId => {
    const aSent = afSentComplaint(transactionId)
    const sent = cells.snapshot(aSent)
    if (!sent?.unanswered) return
    cells.reset(aSent)
    beginCaseTask(cells)(transactionId, wordsAfter(sent.unanswered, sent.reason))
  }

/**
 * Returns `all` without the `words` at its start. If `all` doesn't start with them, returns the
 * whole of `all`.
 */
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
 * Has the same key as the task that completes the item. So the buyer can't complain about an item
 * and complete it, which pays the store, at the same time.
 */
export const DoAddComplaint = (item: dataDetail) =>
  useExclusiveTask(itemTaskKey(item), addComplaintTask)
