/*
 * Checks the seller's list of complaints in the rendered app: opening an unread case, new messages
 * on return to the app, and rows with missing fields.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {MP_CHAT_LIST, RESOLUSI_READ} from '@/core/api/endpoints'
import {pushRoute} from '@/core/navigation/openRoute'
import {phone} from '@/testing/doubles/phone'
import {perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {say} from '../../../../sandbox/orders/complaints/cases.ts'
import {complaintAbout} from '../../../../sandbox/orders/complaints/model.ts'
import {demoComplaints} from '../../../../sandbox/orders/seed/demoOrders.ts'

const sandbox = setUpSandbox()
/**
 * A longer timeout than the default, for content that appears only after pauses.
 */
const PAST_THE_PAUSES = {timeout: 5000}

async function openList() {
  await renderApp({as: 'seller'})
  await perform(() => pushRoute('SellerModerationList'))
}

test("an unread case opens on the store's side, is marked as read, and the list follows", async () => {
  const {code, itemId} = demoComplaints.againstSeller
  await openList()
  await fireEvent.press(await screen.findByText(code, {}, PAST_THE_PAUSES))

  await routeOpens('ComplaintChat', {transaction_id: itemId, name: code, code: '1', isSeller: true})
  // Page 1 is requested once on opening and again after the case is read. Other pages are left out
  // of the count.
  await waitFor(
    () =>
      expect(sandbox.requestsTo(MP_CHAT_LIST).filter(({query}) => query.page === '1')).toHaveLength(
        2,
      ),
    PAST_THE_PAUSES,
  )
  expect(sandbox.requestsTo(RESOLUSI_READ)[0]?.body).toMatchObject({type: 'store'})
})

test('what a buyer has written meanwhile counts on return to the app', async () => {
  const {code, itemId} = demoComplaints.againstSeller
  await openList()
  await screen.findByText(code, {}, PAST_THE_PAUSES)

  const complaint = complaintAbout(sandbox.state, itemId)
  // The message goes straight into the sandbox's state, so the app can learn of it only by asking
  // again.
  if (complaint) say(sandbox.state, complaint, {author: 'member', text: 'Halo?'})
  await perform(() => phone.setAppState('active'))
  await waitFor(() => expect(screen.getByTestId('inboxRowTI')).toHaveTextContent(/2$/))
})

test('a case without a name shows its order, and one without a date shows none', async () => {
  // The row has neither name nor date. The expected text is 'INV5', then 'K5', then '99+' for a
  // count of 100.
  const row = {transaction_detail_id: 5, trans_code: 'INV5', code: 'K5', store_unread_count: 100}
  sandbox.fail({path: MP_CHAT_LIST, query: {page: '1'}, body: {status: true, data: [row]}})
  await openList()

  expect(await screen.findByTestId('inboxRowTI', {}, PAST_THE_PAUSES)).toHaveTextContent(
    'INV5K599+',
  )
})
