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
  type ComplaintDetailRecord,
  type ComplaintMessage,
} from './api'
import {complaintChatKey, reloadComplaintChat} from './liveChat'
import {afReply, dropOldReply} from './reply/replyState'
import {newestFirst} from './rules'

/** Identifies a complaint by its order item (`transactionId`) and its own code (`name`). */
export type NamedCase = {transactionId: string; name: string}

/**
 * Only the list of complaints tells whether one is closed. The first page is enough, since it has
 * all complaints that were open lately.
 */
export async function checkCaseClosed({transactionId, name}: NamedCase, isSeller = false) {
  const memberId = readCell(sMemberId)
  if (!memberId) return false
  const cases = await (isSeller ? fetchChats({page: 1}) : getComplaintList({page: 1, memberId}))
  const ofItem = cases?.data?.filter(row => row.transaction_detail_id === transactionId) ?? []
  const code = bareCode(name)
  // For a seller, `name` may be the item's code instead of the complaint's.
  const found = isSeller ? ofItem : ofItem.filter(row => code && bareCode(row.code) === code)
  return found.length > 0 && found.every(row => row.status_code === ComplaintStatus.finished)
}

/** The server writes a complaint's code sometimes with and sometimes without its "#". */
const bareCode = (code: string) => code.replace(/^#/, '')

/**
 * Call it when the buyer has sent a new complaint. The reply field of its chat then starts with
 * `words`.
 */
export const beginCaseTask: Task<[transactionId: string, words: string]> =
  ({set}) =>
  (transactionId, words) => {
    set(afReply(transactionId), {content: words})
    // The cache may still hold an earlier complaint about the same item.
    void queryClient.resetQueries({queryKey: fetchComplaintChat(transactionId).key})
    void queryClient.resetQueries({queryKey: fetchComplaintDetail(transactionId).key})
  }

/** The messages of a complaint's chat, newest first. */
export const fetchComplaintChat = (transactionId: string): FetchSource<ComplaintMessage[]> => ({
  key: complaintChatKey(transactionId),
  async fetch() {
    const answer = await postComplaintChatList({transactionId})
    // A refusal counts as a failed load, which keeps the messages on screen.
    if (!agreed(answer) || !answer.data) return undefined
    dropOldReply(transactionId, answer.data)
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

const complaintInviteAdminTask: ExclusiveTask<[transactionId: string, OnAnswer]> =
  ({hasMemberLeft}) =>
  async (transactionId, onAnswer) => {
    const answer = await postComplaintInviteAdmin({transactionId})
    if (hasMemberLeft()) return
    const isUnknown = outcomeOf(answer) === 'unknown'
    if (answer && !isUnknown) onAnswer(answer)
    else showSnackbar('Admin mungkin sudah diundang. Periksa percakapan ini.')

    // The reloaded chat shows whether an admin was invited, even if the answer was lost.
    if (isUnknown || agreed(answer)) await reloadComplaintChat(transactionId)
    return agreed(answer)
  }

export const DoComplaintInviteAdmin = () =>
  useExclusiveTask('inviteAdmin', complaintInviteAdminTask)

/** `id` can be the complaint's own or that of a message in its chat. */
export type ComplaintClose = NamedCase & {id: string}

/**
 * Every task that closes a complaint uses this key: closing pays the seller, so two must never
 * overlap.
 */
export const CLOSE_COMPLAINT = 'closeComplaint'

type Closing = {
  /**
   * The outcome of this request. Even after a refusal, the complaint may be closed: see `isClosed`.
   */
  outcome: ReturnType<typeof outcomeOf>
  /**
   * For the caller to show. Undefined if the member has signed out, or was already told that the
   * outcome is unknown.
   */
  answer: Answer
  isClosed: boolean
}

export const complaintCloseTask: Task<[ComplaintClose], Closing> =
  ({set, hasMemberLeft}) =>
  async ({id, ...named}) => {
    const answer = await postComplaintClose({id, type: 'member'})
    const outcome = outcomeOf(answer)
    if (hasMemberLeft()) return {outcome, answer: undefined, isClosed: false}

    // After a lost answer or a refusal, the list of complaints tells whether this one is closed.
    const isClosed = outcome === 'agreed' || (await checkCaseClosed(named))
    // Reloads the other screens about this order: the member may already be on one of them.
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
