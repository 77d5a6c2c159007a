import {
  agreed,
  GENERAL_FAILURE,
  outcomeOf,
  type Answer,
  type ApiResponse,
} from '@/core/api/envelope'
import {aCustomer, sMemberId} from '@/core/member/cells'
import {queryClient} from '@/core/query/queryClient'
import type {FetchSource} from '@/core/query/useFetched'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {ComplaintStatus, fetchChats, getComplaintList} from '../complaint/api'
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
  complaintChatKey,
  isComplaintChatSettled,
  reloadComplaintChat,
} from './liveChat'
import {checkIsSender, newestFirst} from './rules'

/** Is the case of this order item known to be closed? Nothing opens it again. */
export const afIsCaseClosed = memberCellFamily<string, boolean>('isCaseClosed', false)

/** Only the lists of cases tell how one stands. What was open lately is on their first page. */
export const checkCaseTask: Task<[transactionId: string, isSeller?: boolean]> =
  ({set, snapshot}) =>
  async (transactionId, isSeller = false) => {
    const memberId = snapshot(sMemberId)
    if (!memberId || snapshot(afIsCaseClosed(transactionId))) return
    const cases = await (isSeller ? fetchChats({page: 1}) : getComplaintList({page: 1, memberId}))
    const found = cases?.data?.find(row => row.transaction_detail_id === transactionId)
    if (found?.status_code === ComplaintStatus.finished) set(afIsCaseClosed(transactionId), true)
  }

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

type Reply = Parameters<typeof postComplaintChat>[0]

/** How often the loaded chat has just these words from this member; nothing while none is loaded. */
function timesWritten({transactionId, content, image}: Reply) {
  const chat = queryClient.getQueryData<Answer<ComplaintMessage[]>>(complaintChatKey(transactionId))
  const memberCode = readCell(aCustomer)?.member_code
  return chat?.data?.filter(
    message =>
      checkIsSender(message, memberCode) &&
      message.resolusi === content &&
      (message.resolusi_image !== '') === Boolean(image),
  ).length
}

const complaintChatTask: ExclusiveTask<[Reply, onRefusal: OnAnswer]> =
  ({hasMemberLeft}) =>
  async (reply, onRefusal) => {
    const {transactionId} = reply
    const timesBefore = timesWritten(reply) ?? Infinity
    const answer = await postComplaintChat(reply)
    if (hasMemberLeft()) return

    if (outcomeOf(answer) === 'unknown') {
      await reloadComplaintChat(transactionId)
      const hasArrived = (timesWritten(reply) ?? 0) > timesBefore
      if (!hasArrived) showSnackbar(GENERAL_FAILURE)
      return hasArrived
    }

    const sent = agreed(answer) ? answer.data?.[0] : undefined
    if (sent) addComplaintMessage(transactionId, {...sent, resolusi_image: sent.image})
    if (!sent || !isComplaintChatSettled(transactionId))
      void reloadAfterReply(transactionId, answer)
    if (answer && !agreed(answer)) onRefusal(answer)
    return agreed(answer)
  }

/** What was sent has left the field, so the member is told of it when no chat can show it. */
async function reloadAfterReply(transactionId: string, answer: Answer) {
  const isShown = await reloadComplaintChat(transactionId)
  if (!isShown && agreed(answer)) showSnackbar('Balasan sudah terkirim.')
}

/** One message of a case at a time. */
export const DoComplaintChat = (transactionId: string) =>
  useExclusiveTask(`complaintChat/${transactionId}`, complaintChatTask)

export const complaintReadTask: Task<[messageId: string], Answer> = () => id =>
  postComplaintRead({id, type: 'member'})

const complaintInviteAdminTask: ExclusiveTask<[transactionId: string, OnAnswer]> =
  ({hasMemberLeft}) =>
  async (transactionId, onAnswer) => {
    const answer = await postComplaintInviteAdmin({transactionId})
    if (hasMemberLeft()) return
    const isUnknown = outcomeOf(answer) === 'unknown'
    if (answer && !isUnknown) onAnswer(answer)
    else showSnackbar('Undangan belum dapat dipastikan. Periksa percakapan ini.')

    // The chat has a line about the invitation.
    if (isUnknown || agreed(answer)) await reloadComplaintChat(transactionId)
    return agreed(answer)
  }

export const DoComplaintInviteAdmin = () =>
  useExclusiveTask('inviteAdmin', complaintInviteAdminTask)

/** `id` is the case's, or that of one of its messages. */
export type ComplaintClose = {id: string; transactionId: string}

/** Closing pays the seller: every task that runs `complaintCloseTask` takes this key. */
export const CLOSE_COMPLAINT = 'closeComplaint'

/** Gives the server's answer to show. When the outcome stays unknown, it says so itself. */
export const complaintCloseTask: Task<[ComplaintClose], Answer> =
  cells =>
  async ({id, transactionId}) => {
    const aIsClosed = afIsCaseClosed(transactionId)
    const answer = await postComplaintClose({id, type: 'member'})
    if (cells.hasMemberLeft()) return undefined
    const outcome = outcomeOf(answer)
    if (outcome !== 'refused') cells.set(aRefetchTransaction, true)

    // The list of cases settles a lost answer, and knows a case that has been closed before.
    if (outcome === 'agreed') cells.set(aIsClosed, true)
    else await checkCaseTask(cells)(transactionId)
    if (outcome !== 'unknown') return answer
    if (readCell(aIsClosed)) return {status: true}
    showSnackbar('Status moderasi belum diketahui. Silakan periksa pesananmu.')
    return undefined
  }

const closeAndTellTask: ExclusiveTask<[ComplaintClose, OnAnswer]> =
  cells => async (close, onAnswer) => {
    const answer = await complaintCloseTask(cells)(close)
    // After a lost answer, the chat's last line may tell whether the case was closed.
    if (agreed(answer) || !answer) void reloadComplaintChat(close.transactionId)
    if (answer) onAnswer(answer)
    return agreed(answer)
  }

export const DoComplaintClose = () => useExclusiveTask(CLOSE_COMPLAINT, closeAndTellTask)
