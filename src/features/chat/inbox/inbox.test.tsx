/*
 * Exercises the chat inbox against a sandbox server: badges, tab dots, pushed messages, reloads
 * and the back key. Most tests sign in as a demo account, open a tab, then change the server's
 * state or send a push and look at the rows. The tests share one sandbox, and the helpers settle
 * it after a tab press or a push, so that later checks see the finished state. A push and a stored
 * message are separate steps: `push` only notifies the app, while `addMessage` changes what the
 * list request returns.
 */
import {fireEvent, renderHook, screen, waitFor, within} from '@testing-library/react-native'

import {MP_CHAT_LIST, MP_CHAT_READ} from '@/core/api/endpoints'
import {goBack, openRoute, pushRoute} from '@/core/navigation/openRoute'
import {usePagedList} from '@/core/query/usePagedList'
import {phone} from '@/testing/doubles/phone'
import {perform, pressBackKey, renderApp, routeOpens, type Visitor} from '@/testing/renderApp'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'
import {settle} from '@/testing/settle'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {addMessage} from '../../../../sandbox/chat/conversations.ts'
import {serverTime} from '../../../../sandbox/frame/formats.ts'
import {fetchListChat, readRow} from '../inboxState'
import {showsDot} from './rules'

const sandbox = setUpSandbox()
const {buyer, seller, newcomer} = demoAccounts

/**
 * Matches only the start of the tab's name. "Saya" thus still finds the tab when its name has
 * become "Saya, ada yang baru", and doesn't find "Toko Saya".
 */
async function openTab(name: string) {
  await fireEvent.press(await screen.findByRole('tab', {name: new RegExp(`^${name}`)}))
  await settle(sandbox)
}

async function openInbox(as: Visitor, tab: string) {
  await renderApp({as})
  await perform(() => openRoute('ChatStack'))
  await openTab(tab)
}

const ownerOf = (storeId: string) => sandbox.state.catalogue.stores.get(storeId)?.ownerId ?? ''
const rowOf = (name: string) => screen.getByRole('button', {name: new RegExp(name)})
/**
 * `rowOf` throws if the row is missing, so a null from here means that the row is present without
 * a badge.
 */
const badgeOf = (name: string) => within(rowOf(name)).queryByTestId('countBadgeTI')

/**
 * The data holds no row id, so the inbox has to find the row by its sender and side.
 */
async function push(sender_id: string, receiver_type: string, body = 'Halo lagi') {
  const data = {type: 'chat', sender_id, receiver_type, message_created: serverTime()}
  sandbox.push({title: 'Pesan', body, data})
  await settle(sandbox)
}

// An empty string and null both convert to 0 and give no dot. The last case lacks the moderation
// counter: `Number(undefined)` is NaN, which differs from 0, so the dot shows.
test.each([
  [null, false],
  [{counter_buyer_message: 0, counter_buyer_moderation: '2'}, true],
  [{counter_buyer_message: '', counter_buyer_moderation: null}, false],
  [{counter_buyer_message: '0'}, true],
])('with the counters %j, "Saya" has a dot: %s', (counters, hasDot) =>
  expect(showsDot(counters, 'member')).toBe(hasDot),
)

test('the badge goes for good, although the read is slower than the list', async () => {
  await openInbox('buyer', 'Saya')
  expect(badgeOf('Sari Game Store')).toHaveTextContent('2')
  // Holds back the answer to the read for 400 ms, during which a list loaded from the server could
  // still bring the old count of 2.
  sandbox.fail({path: MP_CHAT_READ, delayMs: 400})

  await fireEvent.press(rowOf('Sari Game Store'))
  await routeOpens('ChatDetail', {memberid: buyer.id, receiverid: seller.id, type: 'member'})
  await waitFor(() => expect(sandbox.requestsTo(MP_CHAT_LIST).length).toBeGreaterThan(1))
  await perform(goBack)
  await settle(sandbox)

  expect(badgeOf('Sari Game Store')).toBeNull()
})

test('reading takes the badge away, also when an order or a product has led to the chat', async () => {
  await openInbox('buyer', 'Saya')
  const ids = {memberid: buyer.id, receiverid: seller.id, type: 'member'}
  // Opens the chat without pressing its inbox row, so the badge has to go without the row's press
  // handler.
  await perform(() => pushRoute('ChatDetail', {...ids, lastMessage: 'member'}))
  await settle(sandbox)
  await perform(goBack)
  await settle(sandbox)
  expect(badgeOf('Sari Game Store')).toBeNull()
})

test('reading a row far down keeps the place in the list', async () => {
  // One conversation for each store owner makes the inbox longer than its first page of 15 rows,
  // so the last row read below comes from a later page.
  const owners = [...sandbox.state.catalogue.stores.values()].map(({ownerId}) => ownerId)
  const message = {side: 'store' as const, text: 'Halo', created: serverTime()}
  for (const ownerId of owners) addMessage(sandbox.state, {buyerId: buyer.id, ownerId}, message)
  signInAs('buyer')
  const {result} = await renderHook(() => usePagedList(fetchListChat('member')))
  await waitFor(() => expect(result.current.rows).toHaveLength(15))
  await perform(() => result.current.fetchNextPage())
  await waitFor(() => expect(result.current.rows.length).toBeGreaterThan(15))
  const {rows} = result.current

  await perform(() => readRow(rows.at(-1)?.id ?? '', 'member'))
  await settle(sandbox)

  // The same ids in the same order show that the reload covered every loaded page. Had it fetched
  // just the first page, the list would have shrunk to 15 rows.
  expect(result.current.rows.map(({id}) => id)).toEqual(rows.map(({id}) => id))
  expect(result.current.rows.at(-1)?.unread_count).toBe(0)
})

test('a push counts only on its own side, and once however many inboxes are open', async () => {
  // The seller also buys from the member who writes to the seller's store.
  const colleague = ownerOf('3')
  const message = {side: 'store' as const, text: 'Silakan', created: serverTime()}
  addMessage(sandbox.state, {buyerId: colleague, ownerId: seller.id}, message)
  await openInbox('seller', 'Toko Saya')
  // Opens a second inbox above the chat tab's, so two of them listen for the same pushes.
  await perform(() => pushRoute('Chat', {initialRouteName: 'Member', isDashboard: true}))
  await settle(sandbox)
  await openTab('Toko Saya')
  await openTab('Saya')

  await push(colleague, 'store')
  await push(colleague, 'store')
  // The row in the buyer's inbox keeps its old preview, since the pushes were addressed to the
  // store.
  expect(screen.queryAllByRole('button', {name: /Ada kak, mulai dari/})).toHaveLength(1)

  await openTab('Toko Saya')
  // Two pushes give 2. If both open inboxes had counted each push, the badge would show 4.
  expect(badgeOf('Halo lagi')).toHaveTextContent('2')
})

// The row starts with one unread message. "Halo lagi" differs from its last message, so the push
// raises the count to 2. The other text is already the row's last message, so `includesPush` holds
// and the count stays 1.
test.each([
  ['not on the server yet', 'Halo lagi', '2'],
  ['on the server already', 'Kak, bisa bayar pakai pulsa?', '1'],
])('an inbox that opens after a push that is %s', async (_, text, count) => {
  await openInbox('seller', 'Saya')
  // The buyer's inbox ignores a push for the store, which therefore waits in `aLastChat` until the
  // store's inbox has loaded.
  await push(newcomer.id, 'store', text)

  await openTab('Toko Saya')

  await waitFor(() => expect(badgeOf(newcomer.name)).toHaveTextContent(count))
})

test('a message from somebody new reloads the inbox', async () => {
  await openInbox('newcomer', 'Saya')
  const ownerId = ownerOf('2')
  const message = {side: 'store' as const, text: 'Salam kenal', created: serverTime()}
  // Stored before the push, because an unknown sender has no row to raise: the inbox reloads, and
  // both row and count come from the server.
  addMessage(sandbox.state, {buyerId: newcomer.id, ownerId}, message)

  await push(ownerId, 'member', 'Salam kenal')

  await waitFor(() => expect(badgeOf('Salam kenal')).toHaveTextContent('1'))
})

test('a message that came in the background is there on return, with its dot', async () => {
  await openInbox('newcomer', 'Saya')
  const tab = () => screen.getByRole('tab', {name: /^Saya/})
  // The exact name proves that there is no dot yet, so the one found later comes from the return
  // to the app.
  expect(tab()).toHaveAccessibleName('Saya')
  await perform(() => phone.setAppState('background'))
  const message = {side: 'store' as const, text: 'Salam kenal', created: serverTime()}
  addMessage(sandbox.state, {buyerId: newcomer.id, ownerId: ownerOf('2')}, message)

  await perform(() => phone.setAppState('active'))

  await waitFor(() => expect(badgeOf('Salam kenal')).toHaveTextContent('1'))
  await waitFor(() => expect(tab()).toHaveAccessibleName('Saya, ada yang baru'))
  expect(within(tab()).getByTestId('unreadDotTI')).toBeOnTheScreen()
})

test('a row without an id hears of a push and opens, and no read is sent for it', async () => {
  // Leaves out `id`. The push then can't change the row in place and causes a reload, and
  // `readRow` returns before it sends anything.
  const row = {sender_id: buyer.id, receiver_id: seller.id, store_name: 'Toko', unread_count: 2}
  const serve = (last_message: string) =>
    sandbox.fail({
      path: MP_CHAT_LIST,
      query: {page: '1'},
      body: {status: true, data: [{...row, last_message}]},
    })
  serve('Lama')
  await openInbox('buyer', 'Saya')
  // Replaces the list's answer after the first load. "Baru" differs from the pushed text, so it
  // can appear only through a reload.
  serve('Baru')
  await push(seller.id, 'member')

  await fireEvent.press(await screen.findByText('Baru'))
  await routeOpens('ChatDetail', {memberid: buyer.id, receiverid: seller.id, type: 'member'})
  await settle(sandbox)
  expect(sandbox.requestsTo(MP_CHAT_READ)).toEqual([])
})

test('a row without a time shows none', async () => {
  sandbox.fail({path: MP_CHAT_LIST, spoil: 'nullLeaves'})
  await openInbox('buyer', 'Saya')

  // Waits for the row first, as the check for "Invalid" would also pass on a screen that is still
  // empty.
  await screen.findByText('Pesan Toko')
  expect(screen.queryAllByText(/Invalid/)).toHaveLength(0)
})

test('as the chat tab, the back key offers to leave the app', async () => {
  await openInbox('buyer', 'Saya')
  await pressBackKey()
  await screen.findByText('Tekan sekali lagi untuk keluar dari Aplikasi.')
})

test('from a dashboard the back key returns, and "Buka Toko" finds the store pages', async () => {
  // This account sees "Buka Toko" where a store's inbox would have its complaints entry.
  await renderApp({as: 'newcomer'})
  await perform(() => pushRoute('Chat', {initialRouteName: 'Member', isDashboard: true}))
  await screen.findByText('Lihat pengajuan komplainmu')
  await openTab('Toko Saya')
  expect(screen.queryByText('Komplain Pembeli')).toBeNull()

  await fireEvent.press(await screen.findByText('Buka Toko'))
  await routeOpens('RegisterStore')

  await perform(goBack)
  await routeOpens('Chat')
  await pressBackKey()
  await routeOpens('Marketplace')
})
