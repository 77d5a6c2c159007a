import {agreed, outcomeOf, type Answer, type ApiResponse} from '@/core/api/envelope'
import {findAnswer, sendOnce, takeAsAnswer} from '@/core/api/sendOnce'
import {isSameText} from '@/core/format/text'
import {aCustomer, sMemberId} from '@/core/member/cells'
import {currentData, type FetchSource} from '@/core/query/useFetched'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import type {PickedFile} from '@/platform/mediaPicker/contract'

import {ComplaintStatus, fetchChats, getComplaintList} from '../complaint/api'
import {noteOrderChange} from '../state'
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
  messagesInChat,
  reloadComplaintChat,
} from './liveChat'
import {uploadOf} from './reply/proofRules'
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

export type Reply = {
  content: string
  proof?: PickedFile
  /** It got no answer, and may have arrived since: the messages that its case had before, by their ids. */
  lostAfter?: string[]
}

/** A case's reply from its first sending until the server has taken it, also when its chat is left. */
export const afSentReply = memberCellFamily<string, Reply | undefined>('complaintReply', undefined)

/** Names a case's messages among the answers to other writes. */
const REPLY = 'complaintReply'

const complaintChatTask: ExclusiveTask<
  [transactionId: string, reason: string, onRefusal: OnAnswer]
> =
  ({set, reset, snapshot, hasMemberLeft}) =>
  async (transactionId, reason, onRefusal) => {
    const aReply = afSentReply(transactionId)
    const reply = snapshot(aReply)
    if (!reply) return
    const {content, proof, lostAfter} = reply
    const before = lostAfter ?? (await idsInChat(transactionId))
    if (hasMemberLeft()) return
    const image = proof && uploadOf(proof)
    const answer = await sendOnce({
      wasLost: lostAfter !== undefined,
      send: () => postComplaintChat({transactionId, reason, content, image}),
      find: () => findReply(transactionId, reply, before),
    })
    if (hasMemberLeft()) return

    const sent = agreed(answer) ? answer.data?.[0] : undefined
    if (sent) {
      takeAsAnswer(REPLY, sent.id)
      addComplaintMessage(transactionId, {...sent, resolusi_image: sent.image})
    }
    if (!sent || !isComplaintChatSettled(transactionId))
      void reloadAfterReply(transactionId, answer)

    if (agreed(answer)) reset(aReply)
    else if (outcomeOf(answer) === 'unknown') {
      set(aReply, {...reply, lostAfter: before})
      showSnackbar('Balasanmu mungkin sudah terkirim. Periksa percakapan komplainnya.')
    } else if (answer) onRefusal(answer)
    return agreed(answer)
  }

/**
 * As the chat shows them, also after a reload that has failed. Nothing while it can't be loaded at all:
 * then nobody could tell an old message from the new one.
 */
async function idsInChat(transactionId: string) {
  const messages =
    messagesInChat(transactionId) ?? (await currentData(fetchComplaintChat(transactionId)))
  return messages?.map(({id}) => id)
}

/** After a lost answer: this member's new message with these words, in the form of its answer. */
async function findReply(transactionId: string, {content, proof}: Reply, before?: string[]) {
  const chat = await postComplaintChatList({transactionId})
  if (outcomeOf(chat) === 'unknown') return undefined

  const memberCode = readCell(aCustomer)?.member_code
  const lookAlikes = chat?.data?.filter(
    message =>
      checkIsSender(message, memberCode) &&
      isSameText(message.resolusi, content) &&
      (message.resolusi_image !== '') === Boolean(proof),
  )
  const found = before && findAnswer(REPLY, lookAlikes ?? [], before)
  return found ? {status: true, data: [{...found, image: found.resolusi_image}]} : {status: false}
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

    // The list of cases settles a lost answer, and knows a case that has been closed before.
    if (outcome === 'agreed') cells.set(aIsClosed, true)
    else await checkCaseTask(cells)(transactionId)
    // The member may have gone on to the order or the list of cases.
    if (outcome === 'unknown' || readCell(aIsClosed)) noteOrderChange(cells.set)
    if (outcome !== 'unknown') return answer
    if (readCell(aIsClosed)) return {status: true}
    showSnackbar('Status moderasi belum diketahui. Silakan periksa pesananmu.')
    return undefined
  }

const closeAndTellTask: ExclusiveTask<[ComplaintClose, OnAnswer]> =
  cells => async (close, onAnswer) => {
    const answer = await complaintCloseTask(cells)(close)
    if (answer) onAnswer(answer)
    return agreed(answer)
  }

export const DoComplaintClose = () => useExclusiveTask(CLOSE_COMPLAINT, closeAndTellTask)
