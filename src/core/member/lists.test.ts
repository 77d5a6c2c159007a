import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {MEMBER_UNREVIEW_TRANSACTION} from '../api/endpoints'
import {aSnackbar} from '../snackbar'
import {readCell} from '../state/cells'
import {runTask} from '../tasks/runTask'
import {aListReview} from './cells'
import {getListReviewTask} from './tasks'

const sandbox = setUpSandbox()

test('the orders to review stay through a refusal, and go with an empty list', async () => {
  signInAs('buyer')
  const orderCodes = () => readCell(aListReview)?.map(order => order.transaction_code)
  await runTask(getListReviewTask)
  const body = {status: false, message: 'Sedang sibuk'}
  sandbox.fail({path: MEMBER_UNREVIEW_TRANSACTION, status: 503, body, times: 1})

  await runTask(getListReviewTask)
  expect(orderCodes()).toEqual(['INV1001', 'INV1002'])
  expect(readCell(aSnackbar)?.text).toBe('Sedang sibuk')

  for (const item of sandbox.state.orders.book.flatMap(order => order.items)) item.isReviewed = true
  await runTask(getListReviewTask)
  expect(orderCodes()).toEqual([])
})
