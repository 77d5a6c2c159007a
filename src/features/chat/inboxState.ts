import type {Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import {memberCell} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'
import {refreshCounters} from '@/shared/notifications/counters'

import {getEventUnread, postChatRead} from './api'

/** The event inbox reloads when this is true, and sets it back. */
export const aRefetchEvent = memberCell('refetchEvent', false)

export const readOneTask: Task<[id: string, type: 'member' | 'store' | 'event'], Answer> =
  store => async (id, type) => {
    const answer = await postChatRead({id, type}, store.snapshot(sToken))
    await refreshCounters(store)
    return answer
  }

export const unreadReadOneTask: Task<[id: string, type: string], Answer> =
  store => async (id, type) => {
    const answer = await getEventUnread({id, type}, store.snapshot(sToken))
    await refreshCounters(store)
    return answer
  }

export const DoReadOne = () => useTask(readOneTask)
export const DoUnreadReadOne = () => useTask(unreadReadOneTask)

/** Set by the action that makes an inbox stale, cleared by the screen that reloads it. */
export const aValidateReloadLastChat = memberCell('aValidateReloadLastChat', false)
