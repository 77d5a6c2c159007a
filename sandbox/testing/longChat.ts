import {addMessage} from '../chat/conversations.ts'
import type {Parties} from '../chat/model.ts'
import {minutesAgo} from '../frame/formats.ts'
import type {State} from '../state.ts'

const ENDINGS = ['', ' ya kak', ', lalu kalau sudah dibayar kira-kira berapa lama sampai masuk?']

/** Adds messages that begin with "Pesan 1", "Pesan 2" and so on, from both sides over some days. */
export function writeLongChat(state: State, parties: Parties, count: number) {
  for (let index = 0; index < count; index++) {
    addMessage(state, parties, {
      side: index % 2 === 0 ? 'member' : 'store',
      text: `Pesan ${index + 1}${ENDINGS[index % ENDINGS.length]}`,
      created: minutesAgo((count - index) * 30),
    })
  }
}
