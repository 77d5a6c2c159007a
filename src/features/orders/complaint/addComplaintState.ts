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

/** After a success, the first row of `data` is the new complaint, unless the server left it out. */
export type ComplaintAnswer = Answer<{code: string}[]>

/** A complaint's text, from the first attempt to send it until the server accepts it. */
type SentComplaint = {
  reason: string
  /**
   * The text of the first attempt that got no answer. If that attempt has opened the complaint, this
   * is its text on the server, whatever the buyer has typed since.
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

  // An earlier request, whose answer was lost, may have opened the complaint.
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
  // Without this wait, the buyer could still confirm receipt, which pays the store.
  await reloadOrder(source)
  return true

  /** Finds the new complaint in the order, if the server's answer was lost or lacked it. */
  async function fetchNewCase() {
    await reloadOrder(source)
    const after = itemIn(await currentData(source), transactionId)
    return after && isComplained(after) ? caseOf(after) : undefined
  }

  /** Opens the new complaint. `stored` is its text on the server. */
  function begin(complaintAnswer: ComplaintAnswer, stored = '') {
    reset(aSent)
    // The part of `reason` that the server doesn't have yet goes into the chat's reply field.
    beginCaseTask(cells)(transactionId, wordsAfter(stored, reason))
    onAnswer(complaintAnswer)
  }
}

/** Call it when a complaint whose answer was lost turns out to exist. */
export const followUnansweredComplaintTask: Task<[transactionId: string]> =
  cells => transactionId => {
    const aSent = afSentComplaint(transactionId)
    const sent = cells.snapshot(aSent)
    if (!sent?.unanswered) return
    cells.reset(aSent)
    // The app can't change a sent complaint. Text typed later goes into the chat's reply field.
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
 * Shares the key of the task that completes the item and pays the store, so that the two tasks
 * never run together.
 */
export const DoAddComplaint = (item: dataDetail) =>
  useExclusiveTask(itemTaskKey(item), addComplaintTask)
