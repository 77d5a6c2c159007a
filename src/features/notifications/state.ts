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
import {aReloadListNotifMarket, aReloadListNotifRaZur, aReloadListUpdate} from './reloadRequests'
import type {Announcement, NotificationRows, NotificationType} from './types'

const fetchListNotification = <Type extends NotificationType>(
  identifier: string,
  status: 'All' | 'Store',
  statusNotification: Type,
): PagedListSource<NotificationRows[Type]> => ({
  key: [identifier, sToken],
  fetchPage: page =>
    fetchNotifications({page, token: readCell(sToken), status, statusNotification}),
})

export const marketLists = {
  buyer: fetchListNotification('fetchListAllNotification', 'All', 'nu-market'),
  seller: fetchListNotification('fetchListStoreNotification', 'Store', 'nu-market'),
}
export type MarketSide = keyof typeof marketLists

export const hubList = fetchListNotification('fetchListRazurNotification', 'All', 'nu-hub')

export const fetchListAnnoucment = (): PagedListSource<Announcement> => ({
  key: ['listAnnoucment', sToken],
  fetchPage: page => fetchAnnouncments({page, token: readCell(sToken)}),
})

/** The legacy market lists name no type. */
export const readAll: Task<[type?: NotificationType]> = store => async type => {
  await readAllNotification({token: store.snapshot(sToken), type})
  refreshCounters(store)
  if (type !== 'nu-market') store.set(aReloadListNotifRaZur, true)
  if (type !== 'nu-hub') store.set(aReloadListNotifMarket, true)
}

export const readAllUpdateTask: Task<[], Answer> = store => async () => {
  const answer = await readAllUpdate({token: store.snapshot(sToken)})
  refreshCounters(store)
  store.set(aReloadListUpdate, true)
  return answer
}

export const readOne: Task<[id: string, reloadHub?: boolean], Answer> =
  store => async (id, reloadHub) => {
    const answer = await readOneNotification({token: store.snapshot(sToken), id})
    refreshCounters(store)
    if (reloadHub) store.set(aReloadListNotifRaZur, true)
    return answer
  }

export const DoReadAll = () => useTask(readAll)
export const DoReadAllUpdate = () => useTask(readAllUpdateTask)
export const DoReadOne = () => useTask(readOne)
