/*
 * Carries a message from one side of a conversation to the other, and answers for stores whose
 * owner nobody plays. The answer of `letStoreAnswer` goes back through `deliver`, so it is counted
 * and pushed like a message from a person. It doesn't schedule another answer, which ends the
 * exchange.
 */
import {isRealPerson, memberWithId} from '../account/state.ts'
import {serverTime} from '../frame/formats.ts'
import {pushTo} from '../notifications/notify.ts'
import {otherThan} from '../orders/parties.ts'
import {storeOf} from '../seller-store/ownership.ts'
import type {State} from '../state.ts'
import {addMessage} from './conversations.ts'
import {memberIdOn, type Conversation, type Message, type Parties} from './model.ts'

/** Adds a message with the present time, and sends its receiver a push message. */
export function deliver(state: State, parties: Parties, message: Omit<Message, 'id' | 'created'>) {
  // Taken once, so that the stored message and the push message carry the same time.
  const created = serverTime()
  const conversation = addMessage(state, parties, {...message, created})
  const author = memberWithId(state, memberIdOn(message.side, parties))
  const receiverSide = otherThan(message.side)
  const receiverId = memberIdOn(receiverSide, parties)

  pushTo(state, receiverId, {
    title: (message.side === 'store' && storeOf(state, author)?.name) || author.name,
    body: message.text,
    data: {
      type: 'chat',
      chat_id: conversation.id,
      sender_id: author.id,
      receiver_id: receiverId,
      receiver_type: receiverSide,
      message_created: created,
      body: message.text,
    },
  })
  return conversation
}

/**
 * Answers a buyer's latest message after a moment, if the store is open and nobody has signed in as
 * its owner.
 */
export function letStoreAnswer(state: State, conversation: Conversation) {
  // The conditions are checked when the answer is due, not when it is scheduled. By then the owner
  // may have signed in, the store may have closed, or an earlier callback may have answered
  // already.
  state.otherSide.later(() => {
    const owner = memberWithId(state, conversation.ownerId)
    const last = conversation.messages.at(-1)
    if (isRealPerson(owner) || !storeOf(state, owner)?.isOpen || last?.side !== 'member') return

    // A store that answers has read everything so far. `deliver` then raises the buyer's count,
    // not this one.
    conversation.unread.store = 0
    deliver(state, conversation, {side: 'store', text: answerTo(last)})
  })
}

function answerTo({text, productId, orderItemId}: Message) {
  // The order of the checks matters: an attached order wins over the text, and thanks win over a
  // question. "Makasih, kapan buka?" gets the reply to thanks.
  if (orderItemId) return 'Pesanannya kami cek dulu ya kak, mohon ditunggu.'
  if (/terima kasih|makasih/i.test(text)) return 'Sama-sama kak, ditunggu order berikutnya!'
  if (productId || text.includes('?')) return 'Ready kak, silakan langsung diorder ya.'
  return 'Baik kak, ada lagi yang bisa kami bantu?'
}
