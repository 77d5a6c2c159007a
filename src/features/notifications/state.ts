/*
 * Defines where the lists of notices get their pages, and the tasks that mark notices as read. A
 * source pairs a cache key with a page loader, and both use the sToken cell. Once its request has
 * succeeded, a task refreshes the counters, and the read-all tasks also reload the lists
 * concerned. The Do functions hand these tasks to components.
 */
import type {Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import type {PagedListSource} from '@/core/query/usePagedList'
import {readCell} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'
import {refreshCounters} from '@/shared/notifications/counters'

import {
  fetchAnnouncments,
  fetchNotifications,
  readAllNotification,
  readAllUpdate,
  readOneNotification,
} from './api'
import {NOTICE_LISTS, refetchNotices} from './refetchNotices'
import type {Announcement, NotificationRows, NotificationType} from './types'

const fetchListNotification = <Type extends NotificationType>(
  identifier: string,
  status: 'All' | 'Store',
  statusNotification: Type,
): PagedListSource<NotificationRows[Type]> => ({
  key: [identifier, sToken],
  // Reads the token when a page is requested, not when this module loads, so the module-wide
  // sources follow a later sign-in.
  fetchPage: page =>
    fetchNotifications({page, token: readCell(sToken), status, statusNotification}),
})

export const marketLists = {
  buyer: fetchListNotification(NOTICE_LISTS.buyer, 'All', 'nu-market'),
  seller: fetchListNotification(NOTICE_LISTS.seller, 'Store', 'nu-market'),
}
export type MarketSide = keyof typeof marketLists

export const hubList = fetchListNotification(NOTICE_LISTS.hub, 'All', 'nu-hub')

export const fetchListAnnoucment = (): PagedListSource<Announcement> => ({
  key: [NOTICE_LISTS.announcements, sToken],
  fetchPage: page => fetchAnnouncments({page, token: readCell(sToken)}),
})

/** Without a `type`, marks the notices of both the hub and the marketplace as read. */
export const readAll: Task<[type?: NotificationType]> = store => async type => {
  // If this request rejects, nothing below runs. Otherwise 'nu-hub' reloads only the hub,
  // 'nu-market' the buyer's and seller's lists, and no type all three.
  await readAllNotification({token: store.snapshot(sToken), type})
  refreshCounters(store)
  if (type !== 'nu-market') refetchNotices('hub')
  if (type !== 'nu-hub') refetchNotices('buyer', 'seller')
}

export const readAllUpdateTask: Task<[], Answer> = store => async () => {
  const answer = await readAllUpdate({token: store.snapshot(sToken)})
  refreshCounters(store)
  refetchNotices('announcements')
  return answer
}

/**
 * Reloads no list itself; useOpenNotice does that once this task has finished.
 */
export const readOne: Task<[id: string], Answer> = store => async id => {
  const answer = await readOneNotification({token: store.snapshot(sToken), id})
  refreshCounters(store)
  return answer
}

/**
 * These call a hook in spite of their names, so they belong at the top level of a component or
 * another hook.
 */
export const DoReadAll = () => useTask(readAll)
export const DoReadAllUpdate = () => useTask(readAllUpdateTask)
export const DoReadOne = () => useTask(readOne)
