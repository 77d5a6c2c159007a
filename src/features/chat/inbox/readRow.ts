import {changeRow} from '@/core/query/changeRow'
import {runTask} from '@/core/tasks/runTask'

import {
  fetchListChat,
  fetchListEvent,
  readOneTask,
  reloadInbox,
  type InboxType,
} from '../inboxState'

/** Takes a row's badge away at once. The inbox reloads only when the server has heard of it. */
export async function readRow(row: {id: string; unread_count: number}, type: InboxType) {
  if (row.unread_count <= 0) return

  const asRead = () => ({unread_count: 0})
  if (type === 'event') changeRow(fetchListEvent(), row.id, asRead)
  else changeRow(fetchListChat(type), row.id, asRead)

  await runTask(readOneTask, row.id, type)
  await reloadInbox(type)
}
