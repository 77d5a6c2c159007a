import {apiClientIntercepted} from '@/core/api/clients'
import {STORE_COUNTER_NOTIFICATION} from '@/core/api/endpoints'
import {agreed} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {holdRecord} from '@/core/member/tasks'
import {sToken} from '@/core/member/cells'
import {memberCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import type {Task, TaskStore} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

import {countersShape, type Counters} from './types'

const fetchCounterNotification = ({token}: {token: string}) =>
  send(apiClientIntercepted, {path: STORE_COUNTER_NOTIFICATION, token, expects: countersShape})

/** Only ever replaced by a whole record from the server; nothing counts up or down by itself. */
export const aCounterNotification = memberCell<Counters | null>('counterNotification', null)

/** The last step of every task that changes something unread, the cart or the wishlist. */
export async function refreshCounters({set, snapshot}: TaskStore) {
  const answer = await fetchCounterNotification({token: snapshot(sToken)})
  return holdRecord(set, aCounterNotification, answer)
}

/** The token argument serves sign-in, where the session doesn't hold the new token yet. */
export const fetchCounter: Task<[token?: string]> =
  ({set, snapshot}) =>
  async (token = '') => {
    const answer = await fetchCounterNotification({token: snapshot(sToken) || token})
    set(aCounterNotification, (agreed(answer) && answer.data) || null)
  }

/** Counts what came while the app was in the background. A failure leaves the badges as they are. */
export const catchUpCounters: Task<[]> = store => async () => void (await refreshCounters(store))

export const DoFetchCounter = () => useTask(fetchCounter)

/** One counter as a number: 0 while there are none, and for one that cannot be read. */
export const useCounter = (name: keyof Counters) =>
  Number(useCellValue(aCounterNotification)?.[name]) || 0
