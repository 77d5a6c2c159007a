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
  /**
   * Set when the server's answer to this reply was lost, so that nobody knows whether the reply
   * arrived.
   */
  unanswered?: {
    content: string
    /**
     * The ids of the messages that the chat had before this reply was sent, so none of them can be
     * the reply. If the chat had not loaded by then, its next load fills this in: then nobody can
     * tell which of those messages is the reply, and only a newer one is taken for it.
     */
    before?: string[]
    /**
     * True if an earlier reply also got no answer and differs from this one only in punctuation or
     * emoji. A message in the chat is then taken for this reply only if it has exactly the same
     * text.
     */
    hasTwin?: boolean
  }
}

/**
 * The earlier try to send this reply, if its answer was lost. Undefined if the member has changed
 * the text since, even by one character: that makes it a new reply, which was never sent.
 */
const unansweredOf = ({content, unanswered}: Reply) =>
  unanswered && isSameText(unanswered.content, content) ? unanswered : undefined

/**
 * The reply to each complaint, from the first try to send it until the server has accepted it. It
 * is kept when the chat closes.
 */
export const afSentReply = memberCellFamily<string, Reply | undefined>('complaintReply', undefined)

/** Keeps replies apart from other kinds of records in `claimRecord` and `markAsClaimed`. */
const REPLY = 'complaintReply'

const replyTaskKey = (transactionId: string) => `complaintChat/${transactionId}`

const complaintChatTask: ExclusiveTask<
  [transactionId: string, reason: string, onRefusal: (answer: ApiResponse) => void]
> =
  ({set, reset, snapshot, hasMemberLeft}) =>
  async (transactionId, reason, onRefusal) => {
    const aReply = afSentReply(transactionId)
    const reply = snapshot(aReply)
    if (!reply) return
    const {content, proof, unanswered: last} = reply
    const unanswered = unansweredOf(reply)
    const attempt: Reply = {
      ...reply,
      unanswered: {
        content,
        // A reply can be sent while the chat is still loading. In that case `before` is undefined.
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

/**
 * After a lost answer, looks for the reply among the complaint's messages. If it is there, returns
 * what the lost answer would have been. Returns a refusal if it is not there, and undefined if
 * nobody can tell.
 */
async function claimReply(transactionId: string, reply: Reply) {
  const before = reply.unanswered?.before
  const chat = await postComplaintChatList({transactionId})
  if (!isVerdict(chat)) return undefined

  const lookAlikes = lookAlikesOf(reply, chat.data ?? [])
  // The chat had not loaded when the reply was sent, so any of these messages may be older than the
  // reply. None proves that it has arrived. The member sees them in the chat, and decides whether
  // to send the reply again.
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
 * Called each time the messages of a complaint have loaded. If a reply got no answer but is among
 * these messages, it has arrived, and the reply field is emptied. While a reply is being sent, this
 * does nothing, since its task checks the messages itself.
 */
export function dropArrivedReply(transactionId: string, messages: ComplaintMessage[]) {
  const aReply = afSentReply(transactionId)
  const reply = readCell(aReply)
  const unanswered = reply && unansweredOf(reply)
  if (!unanswered || readCell(sIsAnyRunning(replyTaskKey(transactionId)))) return
  // The chat has loaded for the first time since the reply was sent, so nobody can tell whether one
  // of these messages is that reply. Their ids are kept, and only a message that comes later is
  // taken for it.
  const before = messages.map(({id}) => id)
  if (!unanswered.before) writeCell(aReply, {...reply, unanswered: {...unanswered, before}})
  else if (claimRecord(REPLY, lookAlikesOf(reply, messages), unanswered.before)) resetCell(aReply)
}

/**
 * Loads the chat again after a reply, whatever its outcome. If the reply was sent but the chat
 * can't load, a snackbar says so: the field is already empty, and the chat may not show the reply.
 */
async function reloadAfterReply(transactionId: string, answer: Answer) {
  const isShown = await reloadComplaintChat(transactionId)
  if (!isShown && agreed(answer)) showSnackbar('Balasan sudah terkirim.')
}

export const DoComplaintChat = (transactionId: string) =>
  useExclusiveTask(replyTaskKey(transactionId), complaintChatTask)
