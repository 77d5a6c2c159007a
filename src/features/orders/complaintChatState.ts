import {memberCell, readCell, writeCell} from '@/core/state/cells'

import type {ComplaintMessage} from './complaintMessage'

/** The order item that the open complaint is about; null while that is not known. */
export const aOpenComplaintItemId = memberCell<string | null>('openComplaintItemId', null)
/** The open complaint's chat as it is shown, newest first. */
export const aComplaintChatList = memberCell<ComplaintMessage[]>('complaintChatList', [])
export const aComplaintMessages = memberCell<ComplaintMessage[]>('complaintChatMessages', [])

/** Adds pushed messages to the complaint chat, when one is loaded. */
export function sComplaintMessageFromNotif(pushed: ComplaintMessage[]) {
  const chat = readCell(aComplaintChatList)
  if (chat.length === 0) return
  writeCell(aComplaintChatList, [...pushed, ...chat])
  writeCell(aComplaintMessages, [...chat, ...pushed])
}
