import {agreed, isVerdict, outcomeOf, type Answer, type ApiResponse} from '@/core/api/envelope'
import {claimAnswer, sendOnce, takeAsAnswer} from '@/core/api/sendOnce'
import {bareWords, isSameText} from '@/core/format/text'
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
  /** These words got no answer, and may have arrived since. */
  unanswered?: {
    content: string
    /** The ids of the messages that their case had then, or at its first load. */
    before?: string[]
    /** A reply that was lost before it differs in signs alone. So only a message that says just this is it. */
    hasTwin?: boolean
  }
}

/** With other words it is another reply, even where only a sign was changed. */
const unansweredOf = ({content, unanswered}: Reply) =>
  unanswered && isSameText(unanswered.content, content) ? unanswered : undefined

/** A case's reply from its first sending until the server has taken it, also when its chat is left. */
export const afSentReply = memberCellFamily<string, Reply | undefined>('complaintReply', undefined)

/** Names a case's messages among the answers to other writes. */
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
        // What the chat shows is known. Nobody waits for messages that load slowly.
        before: unanswered?.before ?? messagesInChat(transactionId)?.map(({id}) => id),
        hasTwin: unanswered
          ? unanswered.hasTwin
          : last && bareWords(last.content) === bareWords(content),
      },
    }
    const image = proof && uploadOf(proof)
    const answer = await sendOnce({
      isUnanswered: unanswered !== undefined,
      send: () => postComplaintChat({transactionId, reason, content, image}),
      find: () => findReply(transactionId, attempt),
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
      set(aReply, attempt)
      showSnackbar(
        'Balasanmu mungkin sudah terkirim. Periksa percakapan komplainnya.',
        SNACKBAR_LONG_MS,
      )
    } else if (answer) onRefusal(answer)
    return agreed(answer)
  }

/** After a lost answer: this member's new message with these words, in the form of its answer. */
async function findReply(transactionId: string, reply: Reply) {
  const before = reply.unanswered?.before
  const chat = await postComplaintChatList({transactionId})
  if (!isVerdict(chat)) return undefined

  const lookAlikes = lookAlikesOf(reply, chat.data ?? [])
  // It may be one of these. The chat shows them first, and then the member decides.
  if (!before && lookAlikes.length > 0) return undefined
  const found = claimAnswer(REPLY, lookAlikes, before)
  return found ? {status: true, data: [{...found, image: found.resolusi_image}]} : {status: false}
}

function lookAlikesOf({content, proof, unanswered: lost}: Reply, messages: ComplaintMessage[]) {
  const memberCode = readCell(aCustomer)?.member_code
  const saysIt = (words: string) =>
    lost?.hasTwin ? isSameText(words, content) : bareWords(words) === bareWords(content)
  return messages.filter(
    message =>
      checkIsSender(message, memberCode) &&
      saysIt(message.resolusi) &&
      (message.resolusi_image !== '') === Boolean(proof),
  )
}

/** A lost reply leaves the field once its case turns out to have it. One that is being sent looks itself. */
export function dropArrivedReply(transactionId: string, messages: ComplaintMessage[]) {
  const aReply = afSentReply(transactionId)
  const reply = readCell(aReply)
  const unanswered = reply && unansweredOf(reply)
  if (!unanswered || readCell(sIsAnyRunning(replyTaskKey(transactionId)))) return
  // Which of these is the reply, nobody can tell. But a later one can be it.
  const before = messages.map(({id}) => id)
  if (!unanswered.before) writeCell(aReply, {...reply, unanswered: {...unanswered, before}})
  else if (claimAnswer(REPLY, lookAlikesOf(reply, messages), unanswered.before)) resetCell(aReply)
}

/** What was sent has left the field, so the member is told of it when no chat can show it. */
async function reloadAfterReply(transactionId: string, answer: Answer) {
  const isShown = await reloadComplaintChat(transactionId)
  if (!isShown && agreed(answer)) showSnackbar('Balasan sudah terkirim.')
}

/** One message of a case at a time. */
export const DoComplaintChat = (transactionId: string) =>
  useExclusiveTask(replyTaskKey(transactionId), complaintChatTask)
