import {agreed, GENERAL_FAILURE, outcomeOf, type Answer} from '@/core/api/envelope'
import {currentData} from '@/core/query/useFetched'
import {showSnackbar} from '@/core/snackbar'
import {memberCellFamily} from '@/core/state/families'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {itemIn, noteLostAnswer, orderNow, reloadOrder} from '@/shared/order/orderReads'
import {TransactionStatus} from '@/shared/order/records'

import type {dataDetail} from '../detail/transactionDetailApi'
import {buyerOrder, itemTaskKey, type Purchase} from '../detail/transactionDetailState'
import {noteOrderChange} from '../state'
import {postComplaint} from './api'

const OUTCOME_UNKNOWN = 'Status komplain belum diketahui. Silakan periksa pesananmu.'

/** A no with the server's reason, or a yes whose first row is the new case if it could be read. */
export type Filing = Answer<{code: string}[]>

/** The reason that was last sent for an item. A form that was left begins with it, if it is still due. */
export const afSentReason = memberCellFamily<string, string>('complaintReason', '')

/** `onAnswer` is not called when the outcome is unknown: the task then says so itself. */
export const addComplaintTask: ExclusiveTask<
  [Purchase, reason: string, onAnswer: (filing: Filing) => void]
> =
  ({set, hasMemberLeft}) =>
  async ({order, item}, reason, onAnswer) => {
    const source = buyerOrder(order.id_pesanan)
    const transactionId = item.transaction_detail_id
    set(afSentReason(transactionId), reason)

    // An earlier request, whose answer was lost, may have opened the case.
    const before = itemIn(await orderNow(source), transactionId)
    if (hasMemberLeft()) return
    if (!before) return showSnackbar(GENERAL_FAILURE)
    if (isComplained(before)) {
      onAnswer(caseOf(before))
      return true
    }

    const answer = await postComplaint({transactionId, reason})
    if (hasMemberLeft()) return
    if (outcomeOf(answer) === 'refused') {
      onAnswer(answer)
      // The item may have moved on by itself.
      return reloadOrder(source)
    }

    const filing = agreed(answer) && answer.data?.[0] ? answer : ((await findCase()) ?? answer)
    noteOrderChange(set)
    if (!agreed(filing)) {
      noteLostAnswer(source)
      return showSnackbar(OUTCOME_UNKNOWN)
    }
    onAnswer(filing)
    // Until then the order's page would still offer to complete the item.
    await reloadOrder(source)
    return true

    /** When the answer was lost or names no case, the order knows of it. */
    async function findCase() {
      await reloadOrder(source)
      const after = itemIn(await currentData(source), transactionId)
      return after && isComplained(after) ? caseOf(after) : undefined
    }
  }

const isComplained = (item: dataDetail) => item.status_code === TransactionStatus.complained

const caseOf = (item: dataDetail): Filing => ({
  status: true,
  data: [{code: item.moderasi_code_transaction}],
})

/** Meanwhile the order's page can't complete the item, which would pay its store. */
export const DoAddComplaint = (item: dataDetail) =>
  useExclusiveTask(itemTaskKey(item), addComplaintTask)
