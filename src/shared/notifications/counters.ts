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

/** Only ever replaced by a whole record from the server; nothing counts up or down by itself. */
export const aCounterNotification = memberCell<Counters | null>('counterNotification', null)

const loadCounters = ({set}: Pick<TaskStore, 'set'>, token: string) =>
  holdRecord(set, aCounterNotification, fetchCounterNotification({token}))

/**
 * The last step of every task that changes something unread, the cart or the wishlist. Nobody waits
 * for it: a badge may be late, but the outcome of a press may not.
 */
export function refreshCounters(store: TaskStore) {
  void loadCounters(store, store.snapshot(sToken))
}

/** The token argument serves sign-in, where the session doesn't hold the new token yet. */
export const fetchCounter: Task<[token?: string]> =
  store =>
  async (token = '') => {
    const before = readCell(aCounterNotification)
    const counters = await loadCounters(store, store.snapshot(sToken) || token)
    // Whatever has come meanwhile is newer than this failure.
    if (!counters && readCell(aCounterNotification) === before) store.reset(aCounterNotification)
  }

/** Counts what came while the app was in the background. A failure leaves the badges as they are. */
export const catchUpCounters: Task = store => () => refreshCounters(store)

export const DoFetchCounter = () => useTask(fetchCounter)

/** One counter as a number: 0 while there are none, and for one that cannot be read. */
export const useCounter = (name: keyof Counters) =>
  Number(useCellValue(aCounterNotification)?.[name]) || 0
