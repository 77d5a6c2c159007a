import {agreed, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {memberCell} from '@/core/state/cells'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {aRefetchTransaction} from '../state'
import {postComplaint} from './api'

const OUTCOME_UNKNOWN = 'Status komplain belum diketahui. Silakan periksa pesananmu.'

export const aComplaintReason = memberCell('complaintReason', {reason: ''})

/** The server's yes, whose first row is the new case. Nothing for a refusal. */
export type Filing = Answer<{code: string}[]>

/** `onAnswer` is not called when no answer came: the task then says so itself. */
export const addComplaintTask: ExclusiveTask<
  [transactionId: string, reason: string, onAnswer: (filing: Filing) => void]
> =
  ({set, hasMemberLeft}) =>
  async (transactionId, reason, onAnswer) => {
    const answer = await postComplaint({transactionId, reason})
    if (hasMemberLeft()) return

    const filing = agreed(answer) && answer.data ? answer : undefined
    // Without an answer the case may have been opened all the same, and the order will show it.
    if (filing || !answer) set(aRefetchTransaction, true)
    if (answer) onAnswer(filing)
    else showSnackbar(OUTCOME_UNKNOWN)
    return Boolean(filing)
  }

export const DoAddComplaint = (transactionId: string) =>
  useExclusiveTask(`addComplaint/${transactionId}`, addComplaintTask)
