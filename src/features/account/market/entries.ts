/*
 * Opens the order history at status index 4, or the chat inbox on its member side with a flag set
 * to reload.
 */
import {pushRoute} from '@/core/navigation/openRoute'
import {writeCell} from '@/core/state/cells'
import {aValidateReloadLastChat} from '@/features/chat/inboxState'
import {openHistory} from '@/features/orders/history/transactionListState'

const DONE_STATUS_INDEX = 4

export const openFinishedOrders = () => openHistory(DONE_STATUS_INDEX)

export function openMemberInbox() {
  pushRoute('Chat', {initialRouteName: 'Member', isDashboard: true})
  writeCell(aValidateReloadLastChat, true)
}
