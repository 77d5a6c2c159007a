/*
 * Acts for the store and the admin in a complaint's chat when no person does. Both reactions are
 * queued on `state.otherSide` and look at the complaint again when they run, since it may have
 * been closed in the meantime. Each writes a notice to the inbox first and then the chat message,
 * and `say` sends the push.
 */
import {writeNotice} from '../../notifications/notify.ts'
import type {State} from '../../state.ts'
import type {Side} from '../model.ts'
import {noticeFor} from '../notices.ts'
import {isStorePlayed, partyOf} from '../parties.ts'
import {markRead, say} from './cases.ts'
import {ADMIN_NAME, type Complaint} from './model.ts'

const STORE_ANSWERS = [
  'Mohon maaf atas kendalanya, Kak. Boleh kirim bukti berupa foto atau video?',
  'Terima kasih, Kak. Sedang kami cek, mohon ditunggu ya.',
  'Sudah kami kirim ulang, Kak. Silakan dicek kembali.',
]
const LAST_STORE_ANSWER = 'Baik, Kak. Kalau sudah sesuai, mohon tutup moderasinya ya.'

export const ADMIN_GREETING = `Halo, saya ${ADMIN_NAME} dari Nuvexa. Saya bantu periksa komplain ini ya.`

/**
 * If nobody has signed in as the store's owner, the store reads the chat after a moment and
 * answers. Several messages in a row get one answer.
 */
export function letStoreAnswer(state: State, complaint: Complaint) {
  if (!isStorePlayed(state, complaint)) return
  state.otherSide.later(() => {
    const {messages, isOpen} = complaint
    // Every message of the buyer queues a reaction. The first to run marks the chat as read, so
    // the others find nothing awaited and stop.
    const isAwaited = messages.some(({author, readBy}) => author === 'member' && !readBy.store)
    if (!isOpen || !isAwaited) return
    // Picks the next line: after 0 answers the first, after 2 the third. From 3 on the index is
    // past the list and `LAST_STORE_ANSWER` is used.
    const answersSoFar = messages.filter(({author}) => author === 'store').length
    markRead(complaint, 'store')
    notify(state, complaint, 'member', 'Penjual membalas komplain')
    say(state, complaint, {author: 'store', text: STORE_ANSWERS[answersSoFar] ?? LAST_STORE_ANSWER})
  })
}

/**
 * Unlike the store's answer, this doesn't depend on who has signed in. Both sides get the notice,
 * whichever of them sent the invitation.
 */
export function letAdminJoin(state: State, complaint: Complaint) {
  state.otherSide.later(() => {
    if (!complaint.isOpen) return
    notify(state, complaint, 'member', 'Admin bergabung dalam komplain')
    notify(state, complaint, 'store', 'Admin bergabung dalam komplain')
    say(state, complaint, {author: 'admin', text: ADMIN_GREETING})
  })
}

function notify(state: State, complaint: Complaint, side: Side, news: string) {
  const notice = noticeFor(state, complaint, side, `${news} pesanan ${complaint.order.code}.`)
  writeNotice(state, partyOf(state, complaint, side).member.id, notice)
}
