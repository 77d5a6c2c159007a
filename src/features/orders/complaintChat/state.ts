import {agreed, outcomeOf, type Answer, type ApiResponse} from '@/core/api/envelope'
import {sMemberId} from '@/core/member/cells'
import {queryClient} from '@/core/query/queryClient'
import type {FetchSource} from '@/core/query/useFetched'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'

import {ComplaintStatus, fetchChats, getComplaintList} from '../complaint/api'
import {noteOrderChange} from '../state'
import {
  getComplaint,
  postComplaintChatList,
  postComplaintClose,
  postComplaintInviteAdmin,
  postComplaintRead,
  type ComplaintDetailRecord,
  type ComplaintMessage,
} from './api'
import {complaintChatKey, reloadComplaintChat} from './liveChat'
import {afSentReply, dropArrivedReply} from './reply/replyState'
import {newestFirst} from './rules'

/**
 * All calls go by the item, which can have several cases, one after the other. To the buyer the name is the
 * case's own code. A store that comes from its order has only the order line's.
 */
export type NamedCase = {transactionId: string; name: string}

/** Only the lists of cases tell how one stands. What was open lately is on their first page. */
export async function isListedAsClosed({transactionId, name}: NamedCase, isSeller = false) {
  const memberId = readCell(sMemberId)
  if (!memberId) return false
  const cases = await (isSeller ? fetchChats({page: 1}) : getComplaintList({page: 1, memberId}))
  const ofItem = cases?.data?.filter(row => row.transaction_detail_id === transactionId) ?? []
  const code = bareCode(name)
  const found = isSeller ? ofItem : ofItem.filter(row => code && bareCode(row.code) === code)
  // One at most is open.
  return found.length > 0 && found.every(row => row.status_code === ComplaintStatus.finished)
}

/** The server writes a code with or without its "#". */
const bareCode = (code: string) => code.replace(/^#/, '')

/** A new case has nothing of an earlier one about the same item. `words` are for its field. */
export const beginCaseTask: Task<[transactionId: string, words: string]> =
  ({set}) =>
  (transactionId, words) => {
    set(afSentReply(transactionId), words ? {content: words} : undefined)
    void queryClient.resetQueries({queryKey: fetchComplaintChat(transactionId).key})
    void queryClient.resetQueries({queryKey: fetchComplaintDetail(transactionId).key})
  }

/** A case's messages, newest first. A refusal counts as no answer, and so leaves those we have. */
export const fetchComplaintChat = (transactionId: string): FetchSource<ComplaintMessage[]> => ({
  key: complaintChatKey(transactionId),
  async fetch() {
    const answer = await postComplaintChatList({transactionId})
    if (!agreed(answer) || !answer.data) return undefined
    dropArrivedReply(transactionId, answer.data)
    return {...answer, data: newestFirst(answer.data)}
  },
})

export const fetchComplaintDetail = (
  transactionId: string,
): FetchSource<ComplaintDetailRecord> => ({
  key: ['complaintDetail', transactionId],
  failsOnRefusal: true,
  async fetch() {
    const answer = await getComplaint({transactionId})
    return answer && {...answer, data: answer.data?.[0]}
  },
})

type OnAnswer = (answer: ApiResponse) => void

export const complaintReadTask: Task<[messageId: string], Answer> = () => id =>
  postComplaintRead({id, type: 'member'})

const complaintInviteAdminTask: ExclusiveTask<[transactionId: string, OnAnswer]> =
  ({hasMemberLeft}) =>
  async (transactionId, onAnswer) => {
    const answer = await postComplaintInviteAdmin({transactionId})
    if (hasMemberLeft()) return
    const isUnknown = outcomeOf(answer) === 'unknown'
    if (answer && !isUnknown) onAnswer(answer)
    else showSnackbar('Admin mungkin sudah diundang. Periksa percakapan ini.')

    // The chat has a line about the invitation.
    if (isUnknown || agreed(answer)) await reloadComplaintChat(transactionId)
    return agreed(answer)
  }

export const DoComplaintInviteAdmin = () =>
  useExclusiveTask('inviteAdmin', complaintInviteAdminTask)

/** `id` is the case's, or that of one of its messages. */
export type ComplaintClose = NamedCase & {id: string}

/** Closing pays the seller: every task that runs `complaintCloseTask` takes this key. */
export const CLOSE_COMPLAINT = 'closeComplaint'

type Closing = {
  /** Of the request itself. After any other than "agreed" the case may have been closed by somebody else. */
  outcome: ReturnType<typeof outcomeOf>
  /** To show. When it stays unknown whether the case is closed, the task says so itself. */
  answer: Answer
  isClosed: boolean
}

export const complaintCloseTask: Task<[ComplaintClose], Closing> =
  ({set, hasMemberLeft}) =>
  async ({id, ...named}) => {
    const answer = await postComplaintClose({id, type: 'member'})
    const outcome = outcomeOf(answer)
    if (hasMemberLeft()) return {outcome, answer: undefined, isClosed: false}

    // The list of cases settles a lost answer, and knows a case that has been closed before.
    const isClosed = outcome === 'agreed' || (await isListedAsClosed(named))
    // The member may have gone on to the order or the list of cases.
    if (outcome === 'unknown' || isClosed) noteOrderChange(set)
    if (outcome !== 'unknown') return {outcome, answer, isClosed}
    if (isClosed) return {outcome, answer: {status: true}, isClosed}
    showSnackbar('Status moderasi belum diketahui. Silakan periksa pesananmu.')
    return {outcome, answer: undefined, isClosed}
  }

const closeAndTellTask: ExclusiveTask<[ComplaintClose, OnAnswer]> =
  cells => async (close, onAnswer) => {
    const {answer, isClosed} = await complaintCloseTask(cells)(close)
    if (answer) onAnswer(answer)
    return isClosed
  }

export const DoComplaintClose = () => useExclusiveTask(CLOSE_COMPLAINT, closeAndTellTask)
