import type {Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import {changeRow} from '@/core/query/changeRow'
import {refetchPages} from '@/core/query/useCatchUp'
import type {PagedListSource} from '@/core/query/usePagedList'
import {memberCell} from '@/core/state/cells'
import {runTask, type Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'
import {refreshCounters} from '@/shared/notifications/counters'

import {
  fetchChats,
  fetchEvents,
  getEventUnread,
  postChatRead,
  type ChatConversation,
  type ChatSide,
  type MarketEvent,
} from './api'

export type InboxType = ChatSide | 'event'

const identifierOf = (type: InboxType) => `fetchList${type}Chat`

export const fetchListChat = (type: ChatSide): PagedListSource<ChatConversation> => ({
  key: [identifierOf(type), sToken, type, 'chat'],
  fetchPage: page => fetchChats(type, page),
})

export const fetchListEvent = (): PagedListSource<MarketEvent> => ({
  key: [identifierOf('event'), sToken],
  fetchPage: fetchEvents,
})

/** Reloads every page that the inbox has loaded, so that the scroll position stays. */
export const refetchInbox = (type: InboxType) => refetchPages({key: [identifierOf(type)]})

export type PushedChat = {
  /** The id of the conversation's inbox row. It is needed to mark the row as read. */
  id: string
  chat: string
  chat_created: string
  sender_id: string
  /**
   * "member" if the message was sent to the member as a buyer, "store" if it was sent to their
   * store.
   */
  receiver_type: ChatSide
}

/** The last message that came by push while the app was in the foreground. */
export const aLastChat = memberCell<PushedChat | null>('aLastChat', null)

export const readOneTask: Task<[id: string, type: InboxType], Answer> =
  store => async (id, type) => {
    const answer = await postChatRead({id, type}, store.snapshot(sToken))
    refreshCounters(store)
    return answer
  }

/** Marks an inbox row as read. Its unread badge vanishes at once, before the server answers. */
export async function readRow(id: string, type: InboxType) {
  // A push message may lack the id.
  if (!id) return
  const asRead = () => ({unread_count: 0})
  if (type === 'event') changeRow(fetchListEvent(), id, asRead)
  else changeRow(fetchListChat(type), id, asRead)

  await runTask(readOneTask, id, type)
  // Reloads only now: until the server has marked the row as read, the badge would come back.
  await refetchInbox(type)
}

export const unreadReadOneTask: Task<[id: string, type: string], Answer> =
  store => async (id, type) => {
    const answer = await getEventUnread({id, type}, store.snapshot(sToken))
    refreshCounters(store)
    return answer
  }

/** @offered Unused for now: the inbox rows call `readRow` instead. */
export const DoReadOne = () => useTask(readOneTask)

/** @offered Unused for now: the push handlers run the task without this hook. */
export const DoUnreadReadOne = () => useTask(unreadReadOneTask)
