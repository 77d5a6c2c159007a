import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {MEMBER_UNREVIEW_TRANSACTION} from '../api/endpoints'
import {aSnackbar} from '../snackbar'
import {readCell, resetCell} from '../state/cells'
import {runTask} from '../tasks/runTask'
import {aListReview} from './cells'
import {getListReviewTask} from './tasks'

const sandbox = setUpSandbox()

test('the orders to review stay through a refusal, and go when there are none', async () => {
  signInAs('buyer')
  const orderCodes = () => readCell(aListReview)?.map(order => order.transaction_code)
  await runTask(getListReviewTask)
  const body = {status: false, message: 'Sedang sibuk'}
  sandbox.fail({path: MEMBER_UNREVIEW_TRANSACTION, status: 503, body, times: 1})

  await runTask(getListReviewTask)
  expect(orderCodes()).toEqual(['INV1001', 'INV1002'])
  expect(readCell(aSnackbar)?.text).toBe('Sedang sibuk')

  resetCell(aSnackbar)
  sandbox.fail({path: MEMBER_UNREVIEW_TRANSACTION, body: {status: false, data: null}})
  await runTask(getListReviewTask)
  expect(orderCodes()).toEqual([])
  expect(readCell(aSnackbar)).toBeNull()
})
