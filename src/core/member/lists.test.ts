import {act, renderHook, waitFor} from '@testing-library/react-native'

import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {MEMBER_UNREVIEW_TRANSACTION, RAZUR_FEED_GALLERY} from '../api/endpoints'
import {usePagedList} from '../query/usePagedList'
import {aSnackbar} from '../snackbar'
import {readCell} from '../state/cells'
import {runTask} from '../tasks/runTask'
import {aListReview} from './cells'
import {fetchListGallery} from './gallery'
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

  sandbox.state.orders.unreviewed = []
  await runTask(getListReviewTask)
  expect(orderCodes()).toEqual([])
})

test('a gallery is asked for page by page, until one is empty', async () => {
  const {id} = signInAs('buyer')
  const {result} = await renderHook(() =>
    usePagedList(fetchListGallery({type: 'foto', memberId: id})),
  )

  for (const loadedPages of [1, 2]) {
    await waitFor(() => expect(result.current.pages).toHaveLength(loadedPages))
    await act(async () => result.current.fetchNextPage())
  }

  await waitFor(() => expect(result.current.hasNextPage).toBe(false))
  expect(result.current.rows).toHaveLength(18)
  expect(sandbox.requestsTo(RAZUR_FEED_GALLERY).map(request => request.query)).toEqual(
    ['1', '2', '3'].map(page => ({type: 'foto', page, limit: '15', memberid: id})),
  )
})
