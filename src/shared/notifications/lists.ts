import type {Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import type {PagedListSource} from '@/core/query/usePagedList'
import {cell, readCell} from '@/core/state/cells'
import {flip} from '@/core/state/updaters'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

import {
  fetchAnnouncments,
  fetchNotifications,
  readAllNotification,
  readAllUpdate,
  readOneNotification,
} from './api'
import {refreshCounters} from './counters'
import type {Announcement, NotificationRows, NotificationType} from './types'

// These toggles are part of the lists' keys: each change makes the lists load afresh.
export const aReloadListNotifRaZur = cell('aReloadNotifRaZur', false)
export const aReloadListNotifMarket = cell('aReloadNotifMarket', false)
export const aReloadListUpdate = cell('aReloadNotifUpdate', false)

export const fetchListNotification = <Type extends NotificationType>({
  identifier,
  status,
  statusNotification,
}: {
  identifier: string
  status: 'All' | 'Store' | ''
  statusNotification: Type
}): PagedListSource<NotificationRows[Type]> => ({
  key: [
    identifier,
    sToken,
    status,
    statusNotification,
    aReloadListNotifRaZur,
    aReloadListNotifMarket,
  ],
  fetchPage: page =>
    fetchNotifications({page, token: readCell(sToken), status, statusNotification}),
})

export const fetchListAnnoucment = (): PagedListSource<Announcement> => ({
  key: ['listAnnoucment', sToken, aReloadListUpdate],
  fetchPage: page => fetchAnnouncments({page, token: readCell(sToken)}),
})

export const readAll: Task<[type: NotificationType]> = store => async type => {
  await readAllNotification({token: store.snapshot(sToken), type})
  if (!(await refreshCounters(store))) return
  if (type === 'nu-hub') store.set(aReloadListNotifRaZur, flip)
  if (type === 'nu-market') store.set(aReloadListNotifMarket, flip)
}

export const readAllUpdateTask: Task<[], Answer> = store => async () => {
  const answer = await readAllUpdate({token: store.snapshot(sToken)})
  await refreshCounters(store)
  store.set(aReloadListUpdate, flip)
  return answer
}

export const readOne: Task<[id: string, reloadHub?: string | boolean], Answer> =
  store => async (id, reloadHub) => {
    const answer = await readOneNotification({token: store.snapshot(sToken), id})
    await refreshCounters(store)
    if (reloadHub) store.set(aReloadListNotifRaZur, true)
    return answer
  }

export const DoReadAll = () => useTask(readAll)
export const DoReadAllUpdate = () => useTask(readAllUpdateTask)
export const DoReadOne = () => useTask(readOne)
