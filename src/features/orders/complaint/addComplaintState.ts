import {agreed, outcomeOf, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {aRefetchTransaction} from '../state'
import {postComplaint} from './api'

const OUTCOME_UNKNOWN = 'Status komplain belum diketahui. Silakan periksa pesananmu.'

/** The server's yes, whose first row is the new case. Nothing for a refusal. */
export type Filing = Answer<{code: string}[]>

/** `onAnswer` is not called when the outcome is unknown: the task then says so itself. */
export const addComplaintTask: ExclusiveTask<
  [transactionId: string, reason: string, onAnswer: (filing: Filing) => void]
> =
  ({set, hasMemberLeft}) =>
  async (transactionId, reason, onAnswer) => {
    const answer = await postComplaint({transactionId, reason})
    if (hasMemberLeft()) return

    const filing = agreed(answer) && answer.data ? answer : undefined
    // The case may then have been opened all the same, and the order will show it.
    const isUnknown = outcomeOf(answer) === 'unknown'
    if (filing || isUnknown) set(aRefetchTransaction, true)
    if (isUnknown) showSnackbar(OUTCOME_UNKNOWN)
    else onAnswer(filing)
    return Boolean(filing)
  }

export const DoAddComplaint = (transactionId: string) =>
  useExclusiveTask(`addComplaint/${transactionId}`, addComplaintTask)
