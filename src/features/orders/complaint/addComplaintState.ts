import {agreed, GENERAL_FAILURE, outcomeOf, type Answer} from '@/core/api/envelope'
import {currentData} from '@/core/query/useFetched'
import {showSnackbar} from '@/core/snackbar'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {itemIn, reloadOrder} from '@/shared/order/orderReads'
import {TransactionStatus} from '@/shared/order/records'

import type {dataDetail} from '../detail/transactionDetailApi'
import {buyerOrder, type Purchase} from '../detail/transactionDetailState'
import {aRefetchTransaction} from '../state'
import {postComplaint} from './api'

const OUTCOME_UNKNOWN = 'Status komplain belum diketahui. Silakan periksa pesananmu.'

/** The server's yes, whose first row is the new case unless it could not be read. Nothing for a no. */
export type Filing = Answer<{code: string}[]>

/** `onAnswer` is not called when the outcome is unknown: the task then says so itself. */
export const addComplaintTask: ExclusiveTask<
  [Purchase, reason: string, onAnswer: (filing: Filing) => void]
> =
  ({set, hasMemberLeft}) =>
  async ({order, item}, reason, onAnswer) => {
    const source = buyerOrder(order.id_pesanan)
    const transactionId = item.transaction_detail_id
    const itemNow = async () => itemIn(await currentData(source), transactionId)

    function follow(filing: Filing) {
      onAnswer(filing)
      return agreed(filing)
    }

    // An earlier request, whose answer was lost, may have opened the case.
    const before = await itemNow()
    if (hasMemberLeft()) return
    if (!before) return showSnackbar(GENERAL_FAILURE)
    if (isComplained(before)) return follow(caseOf(before))

    const answer = await postComplaint({transactionId, reason})
    if (hasMemberLeft()) return
    if (outcomeOf(answer) === 'refused') return follow(undefined)
    set(aRefetchTransaction, true)
    if (answer?.data?.[0]) return follow(answer)

    // The answer was lost or names no case, and the order knows of it.
    await reloadOrder(source)
    const after = await itemNow()
    if (after && isComplained(after)) return follow(caseOf(after))
    if (agreed(answer)) return follow(answer)
    showSnackbar(OUTCOME_UNKNOWN)
  }

const isComplained = (item: dataDetail) => item.status_code === TransactionStatus.complained

const caseOf = (item: dataDetail): Filing => ({
  status: true,
  data: [{code: item.moderasi_code_transaction}],
})

export const DoAddComplaint = (transactionId: string) =>
  useExclusiveTask(`addComplaint/${transactionId}`, addComplaintTask)
