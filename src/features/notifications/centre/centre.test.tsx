/*
 * Drives the notification centre through the rendered app, against a sandbox that answers the
 * requests and can delay, fail or replace an answer. Each test opens the centre as a demo visitor,
 * acts by text, tab or push, and then checks routes, unread markers or sent requests. The tests
 * share the sandbox and its request log, and both openCentre and press let it settle before a test
 * goes on.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {
  STORE_NOTIFICATION,
  STORE_NOTIFICATION_READ,
  STORE_NOTIFICATION_READ_ALL,
} from '@/core/api/endpoints'
import {goBack, pushRoute} from '@/core/navigation/openRoute'
import {perform, pressBackKey, renderApp, routeOpens, type Visitor} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {settle} from '@/testing/settle'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {writeNotice} from '../../../../sandbox/notifications/notify.ts'

const sandbox = setUpSandbox()

async function openCentre(as: Visitor) {
  await renderApp({as})
  await perform(() => pushRoute('Notification'))
  await settle(sandbox)
}

async function press(text: string | RegExp) {
  // findAllByText rejects when nothing matches, so the guard below never hides a missing text. Of
  // several matches, the first is pressed.
  const [first] = await screen.findAllByText(text)
  if (first) await fireEvent.press(first)
  await settle(sandbox)
}

/**
 * queryAllByTestId gives an empty array when no marker is drawn, so a count of 0 can be awaited
 * like any other.
 */
const unreadAre = (count: number) =>
  waitFor(() => expect(screen.queryAllByTestId('unreadMarkerTI').length).toBe(count))

test('a hub notice is read once, opens its post, and a push brings the next', async () => {
  await openCentre('buyer')
  await unreadAre(1)

  await press(/mengomentari postinganmu/)
  await routeOpens('Comment', {timelineId: '1', isRequest: true})
  await perform(goBack)
  await unreadAre(0)
  expect(sandbox.requestsTo(STORE_NOTIFICATION_READ).map(({query}) => query)).toEqual([{id: '1'}])

  for (const count of [1, 2]) {
    const target = {type: 'reaction', id: '1'}
    // The notice is stored before the push, since the list that the push reloads must already
    // contain it: the first round brings one unread marker, the second two.
    writeNotice(sandbox.state, demoAccounts.buyer.id, {kind: 'hub', sender: 'A', text: 'b', target})
    sandbox.push({title: 'A', body: 'b', data: {type: 'razur_reaction'}})
    await unreadAre(count)
  }
})

test("a purchase's notice that is opened while its list loads stays read", async () => {
  await openCentre('buyer')
  await fireEvent.press(await screen.findByRole('tab', {name: 'Market, 2'}))
  await settle(sandbox)
  await unreadAre(2)
  // Empties the log, so that the length of 1 below counts only the reload after the push.
  sandbox.requests.length = 0
  // Holds back the answer to the reload that the push starts. The press then falls between request
  // and answer, and of 2 unread notices 1 must remain after the release.
  const late = sandbox.fail({path: STORE_NOTIFICATION, afterWork: true, hold: true, times: 1})
  sandbox.push({title: 'A', body: 'b', data: {type: 'update_transaction'}})
  await waitFor(() => expect(sandbox.requestsTo(STORE_NOTIFICATION)).toHaveLength(1))

  const [first] = screen.getAllByTestId('noticeTI')
  if (first) await fireEvent.press(first)
  await routeOpens('TrasactionDetail')
  late.release()
  await settle(sandbox)
  await perform(goBack)
  await unreadAre(1)
})

test('a notice without an id opens its post, and no read is sent for it', async () => {
  const notice = {clickable_type: 'comment', clickable_id: '1', description_mobile: 'Tanpa id'}
  sandbox.fail({path: STORE_NOTIFICATION, body: {status: true, data: [notice]}, times: 1})
  await openCentre('buyer')
  await press(/Tanpa id/)
  await routeOpens('Comment', {timelineId: '1', isRequest: true})
  // With no id there is nothing to mark, so useOpenNotice skips the read but still follows the
  // target.
  expect(sandbox.requestsTo(STORE_NOTIFICATION_READ)).toEqual([])
})

test('a push while the centre is closed costs one load when it opens again', async () => {
  await openCentre('buyer')
  await perform(goBack)
  sandbox.push({title: 'A', body: 'b', data: {type: 'razur_reaction'}})
  await settle(sandbox)
  sandbox.requests.length = 0

  await perform(() => pushRoute('Notification'))
  await settle(sandbox)
  const firstPages = sandbox.requestsTo(STORE_NOTIFICATION).filter(({query}) => query.page === '1')
  expect(firstPages).toHaveLength(1)
})

test('a read-all that fails leaves the notices unread', async () => {
  await openCentre('buyer')
  // The failing request stops readAll before it reloads the lists, and no row is changed in
  // advance, so the one marker stays.
  sandbox.fail({path: STORE_NOTIFICATION_READ_ALL, status: 500})

  await press('Baca Semua')

  expect(sandbox.requestsTo(STORE_NOTIFICATION_READ_ALL)[0]?.query).toEqual({type: 'nu-hub'})
  await unreadAre(1)
})

test('a member without a store opens one from the sales, and Back returns there', async () => {
  await openCentre('newcomer')
  await fireEvent.press(screen.getByRole('tab', {name: 'Marketplace'}))
  await press('Penjualan')
  await press('Buka Toko')
  await routeOpens('RegisterStore')

  await pressBackKey()
  await routeOpens('Notification')
  await pressBackKey()
  await routeOpens('Marketplace')
})

test('the legacy centre leads a seller to the sales, and reads them all', async () => {
  await sandbox.setSwitches({REVAMP_NOTIFICATION: false})
  await openCentre('seller')
  await press('Notifikasi Toko')
  expect(sandbox.requestsTo(STORE_NOTIFICATION).at(-1)?.query).toMatchObject({type: 'Store'})
  await unreadAre(2)

  await press('Baca Semua')

  expect(sandbox.requestsTo(STORE_NOTIFICATION_READ_ALL)[0]?.query).toEqual({type: ''})
  await unreadAre(0)
  await press(/\(Notif Toko\)/)
  await routeOpens('TransactionDetailStore')
  // After the read-all no notice is unread, so pressing one opens it without a read request.
  expect(sandbox.requestsTo(STORE_NOTIFICATION_READ)).toEqual([])
})
