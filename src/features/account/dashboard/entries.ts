/*
 * Holds the destinations that dashboard cards share: the order history at one status, and the
 * member's inbox.
 */
import {pushRoute} from '@/core/navigation/openRoute'
import {openHistory} from '@/features/orders/history/transactionListState'

const DONE_STATUS_INDEX = 4

export const openFinishedOrders = () => openHistory(DONE_STATUS_INDEX)

export const openMemberInbox = () =>
  pushRoute('Chat', {initialRouteName: 'Member', isDashboard: true})
