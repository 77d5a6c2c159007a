import {STORE_COUNTER_NOTIFICATION} from '@/core/api/endpoints'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {aCounterNotification, fetchCounter} from '@/shared/notifications/counters'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {aReloadListNotifMarket} from './reloadRequests'
import {readAll} from './state'

const sandbox = setUpSandbox()

test('counters that do not come are kept after a read, and emptied by their own task', async () => {
  signInAs('buyer')
  await runTask(fetchCounter)
  sandbox.fail({path: STORE_COUNTER_NOTIFICATION, status: 500})

  await runTask(readAll, 'nu-market')
  expect(readCell(aCounterNotification)).not.toBeNull()
  expect(readCell(aReloadListNotifMarket)).toBe(true)

  await runTask(fetchCounter)
  expect(readCell(aCounterNotification)).toBeNull()
})
