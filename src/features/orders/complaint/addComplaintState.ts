import {agreed, GENERAL_FAILURE, outcomeOf, type Answer} from '@/core/api/envelope'
import {currentData} from '@/core/query/useFetched'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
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

/** A complaint's text, until the server accepts it. */
type ComplaintDraft = {
  reason: string
  /**
   * The text of the first attempt that has no answer yet, or got none. If that attempt has opened
   * the complaint, this is its text on the server, whatever the buyer has typed since.
   */
  unanswered?: string
}
/** By the id of the item that the complaint is about. */
export const afComplaintDraft = memberCellFamily<string, ComplaintDraft>('complaintDraft', {
  reason: '',
})

/** When the outcome is unknown, the task tells the buyer itself and does not call `onAnswer`. */
export const addComplaintTask: ExclusiveTask<
  [Purchase, onAnswer: (complaintAnswer: ComplaintAnswer) => void]
> = cells => async (purchase, onAnswer) => {
  const {set, reset, snapshot, hasMemberLeft} = cells
  const source = buyerOrder(purchase.order.id_pesanan)
  const transactionId = purchase.item.transaction_detail_id
  const aDraft = afComplaintDraft(transactionId)
  const {reason, unanswered} = snapshot(aDraft)

  // An earlier request, whose answer was lost, may have opened the complaint.
  const before = itemIn(await orderNow(source), transactionId)
  if (hasMemberLeft()) return
  if (!before) return showSnackbar(GENERAL_FAILURE)
  if (isComplained(before)) {
    begin(caseOf(before), unanswered)
    return true
  }

  set(aDraft, {reason, unanswered: unanswered ?? reason})
  const answer = await postComplaint({transactionId, reason})
  if (hasMemberLeft()) return
  if (outcomeOf(answer) === 'refused') {
    set(aDraft, {reason, unanswered})
    onAnswer(answer)
    // The item's status may have changed, which would explain the refusal.
    return reloadOrder(source)
  }

  const complaintAnswer =
    agreed(answer) && answer.data?.[0] ? answer : ((await fetchNewCase()) ?? answer)
  noteOrderChange(set)
  if (!agreed(complaintAnswer)) {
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
    // If the buyer has opened the chat before this answer came, the draft is gone, and the reply
    // field may hold a new text.
    if (readCell(aDraft).reason) {
      reset(aDraft)
      // The part of `reason` that the server doesn't have yet goes into the chat's reply field.
      beginCaseTask(cells)(transactionId, wordsAfter(stored, reason))
    }
    onAnswer(complaintAnswer)
  }
}

/** Call it when a complaint's chat opens. The answer to sending it may be lost or still to come. */
export const followUnansweredComplaintTask: Task<[transactionId: string]> =
  cells => transactionId => {
    const aDraft = afComplaintDraft(transactionId)
    const {reason, unanswered} = cells.snapshot(aDraft)
    if (!unanswered) return
    cells.reset(aDraft)
    // The app can't change a sent complaint. Text typed later goes into the chat's reply field.
    beginCaseTask(cells)(transactionId, wordsAfter(unanswered, reason))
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
