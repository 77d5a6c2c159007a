import {agreed, isVerdict, outcomeOf, type Answer, type ApiResponse} from '@/core/api/envelope'
import {claimRecord, sendOnce, markAsClaimed} from '@/core/api/sendOnce'
import {lettersAndDigits, isSameText} from '@/core/format/text'
import {aCustomer} from '@/core/member/cells'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell, resetCell, writeCell} from '@/core/state/cells'
import {memberCellFamily} from '@/core/state/families'
import {sIsAnyRunning} from '@/core/tasks/runs'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import type {PickedFile} from '@/platform/mediaPicker/contract'

import {postComplaintChat, postComplaintChatList, type ComplaintMessage} from '../api'
import {
  addComplaintMessage,
  isComplaintChatSettled,
  messagesInChat,
  reloadComplaintChat,
} from '../liveChat'
import {checkIsSender} from '../rules'
import {uploadOf} from './proofRules'

export type Reply = {
  content: string
  proof?: PickedFile
  /** The id of the complaint's first message, which tells it from later ones about the item. */
  openingId?: string
  /** Set when the server's answer to this reply was lost: the reply may have arrived. */
  unanswered?: {
    content: string
    /**
     * The ids of the messages that were loaded before the reply was sent: none of them can be the
     * reply. Undefined if the chat hadn't loaded.
     */
    before?: string[]
    /** Whether an earlier unanswered reply was almost the same, such as "ok" before "ok!". */
    hasTwin?: boolean
  }
}

/** The earlier try to send this reply, unless it was answered or the text has changed since. */
const unansweredOf = ({content, unanswered}: Reply) =>
  unanswered && isSameText(unanswered.content, content) ? unanswered : undefined

/** The reply that is being written in each complaint's chat, until the server accepts it. */
export const afReply = memberCellFamily<string, Reply>('complaintReply', {content: ''})

/** Tells replies from posts and comments in `claimRecord`, since their ids can be equal. */
const REPLY = 'complaintReply'

const replyTaskKey = (transactionId: string) => `complaintChat/${transactionId}`

const complaintChatTask: ExclusiveTask<
  [transactionId: string, reason: string, onRefusal: (answer: ApiResponse) => void]
> =
  ({set, reset, snapshot, hasMemberLeft}) =>
  async (transactionId, reason, onRefusal) => {
    const aReply = afReply(transactionId)
    const reply = snapshot(aReply)
    const {content, proof, unanswered: last} = reply
    const unanswered = unansweredOf(reply)
    const attempt: Reply = {
      ...reply,
      unanswered: {
        content,
        before: unanswered?.before ?? messagesInChat(transactionId)?.map(({id}) => id),
        hasTwin: unanswered
          ? unanswered.hasTwin
          : last && lettersAndDigits(last.content) === lettersAndDigits(content),
      },
    }
    const image = proof && uploadOf(proof)
    const answer = await sendOnce({
      isUnanswered: unanswered !== undefined,
      send: () => postComplaintChat({transactionId, reason, content, image}),
      find: () => claimReply(transactionId, attempt),
    })
    if (hasMemberLeft()) return

    const sent = agreed(answer) ? answer.data?.[0] : undefined
    if (sent) {
      markAsClaimed(REPLY, sent.id)
      addComplaintMessage(transactionId, {...sent, resolusi_image: sent.image})
    }
    if (!sent || !isComplaintChatSettled(transactionId))
      void reloadAfterReply(transactionId, answer)

    if (agreed(answer)) reset(aReply)
    else if (outcomeOf(answer) === 'unknown') {
      set(aReply, attempt)
      showSnackbar(
        'Balasanmu mungkin sudah terkirim. Periksa percakapan komplainnya.',
        SNACKBAR_LONG_MS,
      )
    } else if (answer) onRefusal(answer)
    return agreed(answer)
  }

/** Looks in the chat for a reply whose answer was lost. */
async function claimReply(transactionId: string, reply: Reply) {
  const before = reply.unanswered?.before
  const chat = await postComplaintChatList({transactionId})
  if (!isVerdict(chat)) return undefined

  const lookAlikes = lookAlikesOf(reply, chat.data ?? [])
  // Without `before` (the ids of the older messages), a look-alike may be an old message. Then the
  // member decides whether to send the reply again.
  if (!before && lookAlikes.length > 0) return undefined
  const found = claimRecord(REPLY, lookAlikes, before)
  return found ? {status: true, data: [{...found, image: found.resolusi_image}]} : {status: false}
}

function lookAlikesOf({content, proof, unanswered}: Reply, messages: ComplaintMessage[]) {
  const memberCode = readCell(aCustomer)?.member_code
  const saysIt = (words: string) =>
    unanswered?.hasTwin
      ? isSameText(words, content)
      : lettersAndDigits(words) === lettersAndDigits(content)
  return messages.filter(
    message =>
      checkIsSender(message, memberCode) &&
      saysIt(message.resolusi) &&
      (message.resolusi_image !== '') === Boolean(proof),
  )
}

/**
 * Empties the reply field if the newly loaded messages contain the reply whose answer was lost, or
 * if the reply was written in an earlier complaint about the same item.
 */
export function dropOldReply(transactionId: string, messages: ComplaintMessage[]) {
  const aReply = afReply(transactionId)
  const reply = readCell(aReply)
  if (readCell(sIsAnyRunning(replyTaskKey(transactionId)))) return
  const isOfThisCase = messages.some(({id}) => id === reply.openingId)
  if (reply.openingId && messages.length > 0 && !isOfThisCase) return resetCell(aReply)
  const unanswered = unansweredOf(reply)
  if (!unanswered) return
  const before = messages.map(({id}) => id)
  // All messages of the chat's first load count as older than the reply.
  if (!unanswered.before) writeCell(aReply, {...reply, unanswered: {...unanswered, before}})
  else if (claimRecord(REPLY, lookAlikesOf(reply, messages), unanswered.before)) resetCell(aReply)
}

async function reloadAfterReply(transactionId: string, answer: Answer) {
  const isShown = await reloadComplaintChat(transactionId)
  // After a failed reload, the chat may lack the new reply.
  if (!isShown && agreed(answer)) showSnackbar('Balasan sudah terkirim.')
}

export const DoComplaintChat = (transactionId: string) =>
  useExclusiveTask(replyTaskKey(transactionId), complaintChatTask)
