/*
 * Checks the buyer's and the store's lists of complaints against a simulated server. The first two
 * tests go through the rendered app, the other two run the hook and the task directly.
 * `sandbox.fail` replaces answers, and `sandbox.requestsTo` shows what was asked.
 */
import {fireEvent, renderHook, screen, waitFor} from '@testing-library/react-native'

import {
  MP_CHAT_LIST,
  RESOLUSI,
  RESOLUSI_READ,
  STORE_COUNTER_NOTIFICATION,
} from '@/core/api/endpoints'
import {pushRoute} from '@/core/navigation/openRoute'
import {usePagedList} from '@/core/query/usePagedList'
import {runTask} from '@/core/tasks/runTask'
import {refetchInbox} from '@/features/chat/inboxState'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {demoComplaints} from '../../../../sandbox/orders/seed/demoOrders.ts'
import {fetchListChat, readOneTask} from './storeModerationState'

const sandbox = setUpSandbox()
const {closed, againstSeller} = demoComplaints

/**
 * The list loads as soon as it opens, so a test replaces the first answer before it calls this.
 */
async function openList() {
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('ComplaintList'))
}

test('the list needs no profile, and a row shows whole rupiah and a 24-hour time', async () => {
  // The member's id must be known without the profile, or the list would stay disabled.
  sandbox.fail({path: '/profile', status: 500})
  // The id comes as a number, the price and the count as strings. The shape has to accept both,
  // and the price must lose its fraction without rounding up.
  const row = {transaction_detail_id: 5, product_price: '20000.90', member_unread_count: '1'}
  const data = [{...row, resolusi_created: '2025-03-07 14:05:00'}]
  sandbox.fail({path: RESOLUSI, query: {page: '1'}, body: {status: true, data}})
  await openList()

  await screen.findByText('Rp 20.000')
  expect(screen.getByText('07 Mar 2025 14:05')).toBeOnTheScreen()
  expect(screen.getByTestId('unreadDotTI')).toBeOnTheScreen()
  const query = {page: '1', limit: '15', type: 'member', memberid: demoAccounts.buyer.id}
  expect(sandbox.requestsTo(RESOLUSI)[0]?.query).toEqual(query)
})

test('a list that failed can be tried again, and a finished case opens as finished', async () => {
  // `times: 1` spoils the first request alone, so the retry gets the real list.
  sandbox.fail({path: RESOLUSI, status: 500, times: 1})
  await openList()
  await fireEvent.press(await screen.findByText('Coba Lagi'))
  await fireEvent.press(await screen.findByText(closed.orderCode))
  await routeOpens('ComplaintChat', {transaction_id: closed.itemId, name: closed.code, code: '2'})

  // Going back brings the list into sight again, which refetches it and now finds no rows.
  sandbox.fail({path: RESOLUSI, body: {status: true, data: []}})
  await pressBackKey()
  await screen.findByText('Semoga transaksimu lancar selalu ya')
})

test("a store's cases load again with its chat inbox", async () => {
  signInAs('seller')
  const {result} = await renderHook(() => usePagedList(fetchListChat()))
  await waitFor(() => expect(result.current.rows).toMatchObject([{code: againstSeller.code}]))
  const query = {page: '1', limit: '15', type: 'store', chat_type: 'moderation'}
  expect(sandbox.requestsTo(MP_CHAT_LIST)[0]?.query).toEqual(query)
  // Proves that the count of 0 at the end is a change.
  expect(result.current.rows[0]?.store_unread_count).toBeGreaterThan(0)

  await runTask(readOneTask, result.current.rows[0]?.id ?? '', 'store')
  // The key of this list begins like that of the store's inbox, so refetching the inbox must reach
  // it as well.
  await perform(() => refetchInbox('store'))
  await waitFor(() => expect(result.current.rows).toMatchObject([{store_unread_count: 0}]))
})

// `readOneTask` refreshes the counters without looking at the answer, so a lost one must not stop
// it.
test('the counters are asked for also when marking a case as read fails', async () => {
  signInAs('buyer')
  sandbox.fail({path: RESOLUSI_READ, cut: true})
  await runTask(readOneTask, '1', 'member')
  await waitFor(() => expect(sandbox.requestsTo(STORE_COUNTER_NOTIFICATION)).toHaveLength(1))
})
