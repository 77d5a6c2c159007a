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

/** A no with the server's reason, or a yes whose first row is the new case if it could be read. */
export type ComplaintAnswer = Answer<{code: string}[]>

/** A complaint from its first sending until its case is open: a form that was left begins with it. */
type SentComplaint = {
  reason: string
  /** The reason that went out first and got no answer. It may have opened the case since. */
  unanswered?: string
}
export const afSentComplaint = memberCellFamily<string, SentComplaint | undefined>(
  'sentComplaint',
  undefined,
)

/** `onAnswer` is not called when the outcome is unknown: the task then says so itself. */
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
    // The item may have moved on by itself.
    return reloadOrder(source)
  }

  const complaintAnswer =
    agreed(answer) && answer.data?.[0] ? answer : ((await findCase()) ?? answer)
  noteOrderChange(set)
  if (!agreed(complaintAnswer)) {
    set(aSent, {reason, unanswered: unanswered ?? reason})
    noteUnanswered(source)
    return showSnackbar(OUTCOME_UNKNOWN)
  }
  begin(complaintAnswer, agreed(answer) ? reason : (unanswered ?? reason))
  // Until then the order's page would still offer to complete the item.
  await reloadOrder(source)
  return true

  /** When the answer was lost or names no case, the order knows of it. */
  async function findCase() {
    await reloadOrder(source)
    const after = itemIn(await currentData(source), transactionId)
    return after && isComplained(after) ? caseOf(after) : undefined
  }

  /** The case opens, with what its reason does not say yet in the field of its chat. */
  function begin(complaintAnswer: ComplaintAnswer, stored = '') {
    reset(aSent)
    beginCaseTask(cells)(transactionId, wordsAfter(stored, reason))
    onAnswer(complaintAnswer)
  }
}

/** A complaint that got no answer has opened its case, whose chat the buyer finds in another way. */
export const followUnansweredComplaintTask: Task<[transactionId: string]> =
  cells => transactionId => {
    const aSent = afSentComplaint(transactionId)
    const sent = cells.snapshot(aSent)
    if (!sent?.unanswered) return
    cells.reset(aSent)
    beginCaseTask(cells)(transactionId, wordsAfter(sent.unanswered, sent.reason))
  }

/** What was added to words; all of it where they were changed. */
function wordsAfter(words: string, all: string) {
  const [start, text] = [words.trim(), all.trim()]
  return text.startsWith(start) ? text.slice(start.length).trim() : text
}

const isComplained = (item: dataDetail) => item.status_code === TransactionStatus.complained

const caseOf = (item: dataDetail): ComplaintAnswer => ({
  status: true,
  data: [{code: item.moderasi_code_transaction}],
})

/** Meanwhile the order's page can't complete the item, which would pay its store. */
export const DoAddComplaint = (item: dataDetail) =>
  useExclusiveTask(itemTaskKey(item), addComplaintTask)
