import {memberCell, readCell, writeCell} from '@/core/state/cells'

export type ChatMessage = {
  id?: string
  chat: string
  type: string
  chat_created?: string
  sender_id?: string
  transaction_detail: object | null
  product_detail: object | null
  updateReadOne?: boolean
}

/** `receiverid` is the store, `memberid` the member, and `type` the side that views the chat. */
export type Conversation = {receiverid: string; memberid: string; type: 'member' | 'store'}

export const aDetailChat = memberCell<Conversation | null>('detailChat', null)
/** The messages of the open conversation, newest first. */
export const aMessages = memberCell<ChatMessage[]>('messages', [])
/** The last message that came by push, for the previews of the inboxes. */
export const aLastChat = memberCell<ChatMessage | null>('aLastChat', null)

/** Files a pushed message, whose `type` is the side that receives it. */
export function sMessageFromNotif([pushed]: ChatMessage[]) {
  if (!pushed) return
  const open = readCell(aDetailChat)
  const filed = {...pushed, type: open?.type === 'member' ? 'store' : 'member'}

  writeCell(aLastChat, filed)
  if (open && belongsTo(open, pushed)) {
    writeCell(aMessages, messages => (messages.length > 0 ? [filed, ...messages] : messages))
  }
}

/** Members and stores are numbered apart, so the sender's id alone doesn't name a conversation. */
function belongsTo({type, receiverid, memberid}: Conversation, pushed: ChatMessage) {
  return pushed.type === type && pushed.sender_id === (type === 'member' ? receiverid : memberid)
}
