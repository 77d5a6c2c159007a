/*
 * Runs the counter and read tasks without any screen, and checks what aCounterNotification holds
 * when the counter request fails or answers late.
 */
import {waitFor} from '@testing-library/react-native'

import {STORE_COUNTER_NOTIFICATION} from '@/core/api/endpoints'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {aCounterNotification, fetchCounter} from '@/shared/notifications/counters'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {readAll} from './state'

const sandbox = setUpSandbox()

test('counters that do not come are kept after a read, and emptied by their own task', async () => {
  signInAs('buyer')
  await runTask(fetchCounter)
  sandbox.fail({path: STORE_COUNTER_NOTIFICATION, status: 500})

  // The same failing request serves both halves: the refresh after a read leaves the old counters,
  // while fetchCounter replaces them with null.
  await runTask(readAll, 'nu-market')
  expect(readCell(aCounterNotification)).not.toBeNull()

  await runTask(fetchCounter)
  expect(readCell(aCounterNotification)).toBeNull()
})

test.each([
  ['answer', {body: {status: true, data: {counter_cart: 1}}}],
  ['failure', {status: 500}],
])('a slow first %s of the badges lands last, and changes nothing', async (_, late) => {
  signInAs('buyer')
  const slow = sandbox.fail({path: STORE_COUNTER_NOTIFICATION, hold: true, times: 1, ...late})
  const first = runTask(fetchCounter)
  // Makes sure that the first request has taken the held answer before the answer for the second
  // is set up.
  await waitFor(() => expect(sandbox.requestsTo(STORE_COUNTER_NOTIFICATION)).toHaveLength(1))
  sandbox.fail({
    path: STORE_COUNTER_NOTIFICATION,
    body: {status: true, data: {counter_cart: 2}},
    times: 1,
  })
  await runTask(fetchCounter)
  slow.release()
  // Waits until the late result has been dealt with, so that the check would notice if it replaced
  // the 2.
  await first

  expect(readCell(aCounterNotification)).toEqual({counter_cart: 2})
})
