import {apiClientIntercepted} from '@/core/api/clients'
import {STORE_COUNTER_NOTIFICATION} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {holdRecord} from '@/core/member/tasks'
import {sToken} from '@/core/member/cells'
import {memberCell, readCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import type {Task, TaskStore} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

import {countersShape, type Counters} from './types'

const fetchCounterNotification = ({token}: {token: string}) =>
  send(apiClientIntercepted, {path: STORE_COUNTER_NOTIFICATION, token, expects: countersShape})

/** The unread counters as the server last sent them. The app itself never changes them. */
export const aCounterNotification = memberCell<Counters | null>('counterNotification', null)

const loadCounters = ({set}: Pick<TaskStore, 'set'>, token: string) =>
  holdRecord(set, aCounterNotification, fetchCounterNotification({token}))

/** Call it at the end of every task that changes the cart, the wishlist or what is unread. */
export function refreshCounters(store: TaskStore) {
  void loadCounters(store, store.snapshot(sToken))
}

/** During the sign-in, pass the new `token`: the session doesn't have it yet. */
export const fetchCounter: Task<[token?: string]> =
  store =>
  async (token = '') => {
    const before = readCell(aCounterNotification)
    const counters = await loadCounters(store, store.snapshot(sToken) || token)
    if (!counters && readCell(aCounterNotification) === before) store.reset(aCounterNotification)
  }

/**
 * Loads a member's counters when the app or the connection returns. If that fails, the badges stay
 * as they are.
 */
export const catchUpCounters: Task = store => () => {
  if (store.snapshot(sToken)) refreshCounters(store)
}

export const DoFetchCounter = () => useTask(fetchCounter)

/** 0 until the counters have loaded. */
export const useCounter = (name: keyof Counters) =>
  Number(useCellValue(aCounterNotification)?.[name]) || 0
