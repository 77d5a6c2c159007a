import {
  agreed,
  GENERAL_FAILURE,
  outcomeOf,
  type Answer,
  type ApiResponse,
} from '@/core/api/envelope'
import type {FetchSource} from '@/core/query/useFetched'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import type {Task} from '@/core/tasks/runTask'
import {tellOutcome} from '@/core/tasks/tellOutcome'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {aRefetchTransaction} from '../state'
import {
  getComplaint,
  postComplaintChat,
  postComplaintChatList,
  postComplaintClose,
  postComplaintInviteAdmin,
  postComplaintRead,
  type ComplaintDetailRecord,
  type ComplaintMessage,
} from './api'
import {
  addComplaintMessage,
  aOpenComplaintItemId,
  complaintChatKey,
  isComplaintChatSettled,
  reloadComplaintChat,
} from './liveChat'
import {newestFirst, withoutParagraph} from './rules'

/** Has this member closed the case of this order item? Nothing opens it again. */
export const afHasClosedComplaint = memberCellFamily<string, boolean>('hasClosedComplaint', false)

/** A case's messages, newest first. A refusal counts as no answer, and so leaves those we have. */
export const fetchComplaintChat = (transactionId: string): FetchSource<ComplaintMessage[]> => ({
  key: complaintChatKey(transactionId),
  async fetch() {
    const answer = await postComplaintChatList({transactionId})
    return agreed(answer) && answer.data ? {...answer, data: newestFirst(answer.data)} : undefined
  },
})

export const fetchComplaintDetail = (
  transactionId: string,
): FetchSource<ComplaintDetailRecord> => ({
  key: ['complaintDetail', transactionId],
  async fetch() {
    const answer = await getComplaint({transactionId})
    return answer && {...answer, data: answer.data?.[0]}
  },
})

type OnAnswer = (answer: ApiResponse) => void

/** The chat shows an answer in a dialog. For one who has left it meanwhile, a snackbar says it. */
function tell(transactionId: string, answer: ApiResponse, onAnswer: OnAnswer) {
  if (readCell(aOpenComplaintItemId) === transactionId) onAnswer(answer)
  else tellOutcome({...answer, message: withoutParagraph(answer.message)})
}

type Reply = Parameters<typeof postComplaintChat>[0]

const complaintChatTask: ExclusiveTask<[Reply, onRefusal: OnAnswer]> =
  ({hasMemberLeft}) =>
  async (reply, onRefusal) => {
    const answer = await postComplaintChat(reply)
    if (hasMemberLeft()) return
    const {transactionId} = reply
    const sent = agreed(answer) ? answer.data?.[0] : undefined
    if (sent) addComplaintMessage(transactionId, {...sent, resolusi_image: sent.image})
    // A message whose answer was lost may have arrived all the same.
    if (!sent || !isComplaintChatSettled(transactionId)) void reloadComplaintChat(transactionId)

    if (agreed(answer)) return true
    if (answer?.message) tell(transactionId, answer, onRefusal)
    else showSnackbar(GENERAL_FAILURE)
  }

/** One message of a case at a time. */
export const DoComplaintChat = (transactionId: string) =>
  useExclusiveTask(`complaintChat/${transactionId}`, complaintChatTask)

export const complaintReadTask: Task<[messageId: string], Answer> = () => id =>
  postComplaintRead({id, type: 'member'})

const complaintInviteAdminTask: ExclusiveTask<[transactionId: string, OnAnswer]> =
  () => async (transactionId, onAnswer) => {
    const answer = await postComplaintInviteAdmin({transactionId})
    if (agreed(answer)) void reloadComplaintChat(transactionId)
    if (answer) tell(transactionId, answer, onAnswer)
    else showSnackbar(GENERAL_FAILURE)
    return agreed(answer)
  }

export const DoComplaintInviteAdmin = () =>
  useExclusiveTask('inviteAdmin', complaintInviteAdminTask)

/** `id` is the case's, or that of one of its messages. */
export type ComplaintClose = {id: string; transactionId: string}

/** Closing pays the seller: every task that runs `complaintCloseTask` takes this key. */
export const CLOSE_COMPLAINT = 'closeComplaint'

/** Gives the server's answer to show. When the outcome is unknown, it says so itself. */
export const complaintCloseTask: Task<[ComplaintClose], Answer> =
  ({set, hasMemberLeft}) =>
  async ({id, transactionId}) => {
    const answer = await postComplaintClose({id, type: 'member'})
    if (hasMemberLeft()) return undefined

    const outcome = outcomeOf(answer)
    if (outcome === 'agreed') set(afHasClosedComplaint(transactionId), true)
    if (outcome !== 'refused') set(aRefetchTransaction, true)
    if (outcome !== 'unknown') return answer
    showSnackbar('Status moderasi belum diketahui. Silakan periksa pesananmu.')
    return undefined
  }

const closeAndTellTask: ExclusiveTask<[ComplaintClose, OnAnswer]> =
  cells => async (close, onAnswer) => {
    const answer = await complaintCloseTask(cells)(close)
    // After a lost answer, the chat's last line tells whether the case was closed.
    if (agreed(answer) || !answer) void reloadComplaintChat(close.transactionId)
    if (answer) tell(close.transactionId, answer, onAnswer)
    return agreed(answer)
  }

export const DoComplaintClose = () => useExclusiveTask(CLOSE_COMPLAINT, closeAndTellTask)
