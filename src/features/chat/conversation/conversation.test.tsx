/*
 * Tests the chat screen inside the whole app, signed in as a buyer, against a sandbox that plays
 * the server. A test opens a conversation by route or by notification, types and presses as a user
 * would, and then checks both the screen and the requests that the sandbox recorded. Faults are
 * set up before the step they should hit. A held or lasting fault ends with `release`.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {MP_CHAT, MP_CHAT_ADD, MP_CHAT_DETAIL, MP_CHAT_READ} from '@/core/api/endpoints'
import {pushRoute} from '@/core/navigation/openRoute'
import type {RouteParams} from '@/core/navigation/routes'
import {writeCell} from '@/core/state/cells'
import {phone} from '@/testing/doubles/phone'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {settle} from '@/testing/settle'

import {addMessage} from '../../../../sandbox/chat/conversations.ts'
import {minutesAgo, serverTime} from '../../../../sandbox/frame/formats.ts'
import {aTransactionDetailChat} from '../attachments'

const sandbox = setUpSandbox()
// Each test renders the whole app, which can take longer than Jest's default of five seconds.
jest.setTimeout(60_000)

const SARI = '8'
const JURAGAN = '9002'
/**
 * Once this text is on the screen, the first page of that conversation has loaded.
 */
const LAST_OF_SARI = 'Nanti langsung kami proses ya.'

beforeEach(() => renderApp({as: 'buyer'}))

/**
 * Opens the buyer's side of a chat, and `params` can override that. The text field appears whether
 * or not the messages have loaded, so a test that depends on them also waits for one of their
 * texts.
 */
async function open(receiverid: string, params?: Partial<RouteParams['ChatDetail']>) {
  await perform(() =>
    pushRoute('ChatDetail', {receiverid, memberid: '7', type: 'member', ...params}),
  )
  await screen.findByPlaceholderText('Tulis pesan...')
}

const field = () => screen.getByPlaceholderText('Tulis pesan...')

/**
 * Returns without waiting for the post. The tests wait for the request or for its effect on the
 * screen.
 */
async function send(text: string) {
  await fireEvent.changeText(field(), text)
  await fireEvent(field(), 'submitEditing')
}

/**
 * Writes the attachment straight into its cell, so it has to run before the conversation opens.
 * The returned id is what the post should carry as `transactionid`.
 */
function attachOrder() {
  const id = sandbox.state.orders.book.find(order => order.buyerId === '7')?.items[0]?.id ?? ''
  const status = {transaction_status: '2', transaction_status_text: 'Diproses'}
  writeCell(aTransactionDetailChat, {id, transaction_code: 'INV7', product_photo: '', ...status})
  return id
}

const bodies = (path: string) => sandbox.requestsTo(path).map(request => request.body)

/**
 * A push from the same sender in the same chat. Only the text and the side it is meant for differ.
 */
const pushChat = (body: string, receiver_type: string) =>
  sandbox.push({
    body,
    data: {
      type: 'chat',
      chat_id: '1',
      sender_id: SARI,
      receiver_type,
      message_created: serverTime(),
    },
  })

test("a late header answer for a closed conversation doesn't redirect the next one", async () => {
  // Holds back the header of the first conversation until the second one is open.
  const header = sandbox.fail({path: MP_CHAT_DETAIL, hold: true})
  await open(SARI)
  await pressBackKey()
  await open(JURAGAN, {senderName: 'Juragan Mobara', senderCode: 'M9002'})
  header.release()
  // The array must match in length too: the second conversation, opened with a name and a code,
  // has asked for no header of its own.
  await waitFor(() => expect(sandbox.requestsTo(MP_CHAT_DETAIL)).toMatchObject([{status: 200}]))

  await send('Halo')

  await waitFor(() => expect(bodies(MP_CHAT_ADD)).toMatchObject([{storeid: JURAGAN}]))
  expect(screen.getByText('Juragan Mobara')).toBeVisible()
})

test('a conversation that lay under another keeps its recipient and attachment, and reads its push then', async () => {
  const transactionid = attachOrder()
  await open(SARI)
  await screen.findByText(LAST_OF_SARI)
  const ids = {chat_id: '3', sender_id: JURAGAN, receiver_id: '7', receiver_type: 'member'}
  // A tapped notification puts a second conversation on top of the first.
  sandbox.push({opened: true, data: {type: 'chat', ...ids}})
  await screen.findByText('Besok pagi sudah tersedia lagi kak.')
  expect(screen.queryByText('INV7')).toBeNull()
  pushChat('Jadi order?', 'member')
  // The covered conversation counts as hidden, so a plain query would miss its new message.
  await screen.findByText('Jadi order?', {includeHiddenElements: true})
  const readOnes = () => bodies(MP_CHAT_READ).map(body => (body as {id: string}).id)
  // One read for each conversation that was opened, and none yet for the push, because nobody has
  // seen it.
  expect(readOnes()).toEqual(['1', '3'])

  await pressBackKey()
  await routeOpens('ChatDetail', {receiverid: SARI})
  await send('Jadi')

  await waitFor(() =>
    expect(bodies(MP_CHAT_ADD)).toMatchObject([{memberid: '7', storeid: SARI, transactionid}]),
  )
  // The way back to the first conversation reads its chat once more, now with the pushed message.
  expect(readOnes()).toEqual(['1', '3', '1'])
})

// An empty `receiverid` fails `hasBothParties`. The text has to stay in the field, since no bubble
// holds it.
test('a send without a recipient posts nothing and keeps the text', async () => {
  await open('')
  await send('Halo')

  await screen.findByText('Penerima pesan tidak ditemukan.')
  expect(field()).toHaveDisplayValue('Halo')
  expect(bodies(MP_CHAT_ADD)).toEqual([])
})

test("a notification for somebody who was signed in before opens nobody's chat", async () => {
  // The notification is for member 8 while 7 is signed in. `conversationOf` then empties both ids,
  // so the screen opens but has nobody to send to.
  const ids = {chat_id: '3', sender_id: JURAGAN, receiver_id: SARI, receiver_type: 'member'}
  await perform(() => sandbox.push({opened: true, data: {type: 'chat', ...ids}}))
  await screen.findByPlaceholderText('Tulis pesan...')
  await send('Halo')

  await screen.findByText('Penerima pesan tidak ditemukan.')
  expect(bodies(MP_CHAT_ADD)).toEqual([])
})

test.each([
  ['an error', {status: 500}],
  ['a refusal', {body: {status: false}}],
])(
  'a message that meets %s outlasts the visit, and is posted again as it was',
  async (_, fault) => {
    const id = attachOrder()
    // The fault hits one post only, so the retry gets through.
    sandbox.fail({path: MP_CHAT_ADD, times: 1, ...fault})
    await open(JURAGAN)
    await send('Belum masuk')
    await screen.findByText('Gagal terkirim')

    // Leaving closes the conversation. The failed message must survive this in the live messages,
    // together with its order.
    await pressBackKey()
    await open(JURAGAN)
    await screen.findByText('INV7')
    await fireEvent.press(screen.getByText('Coba Lagi'))

    await waitFor(() => expect(sandbox.requestsTo(MP_CHAT_ADD)[1]?.status).toBe(200))
    const fields = {
      memberid: '7',
      storeid: JURAGAN,
      title: 'Chat Toko',
      content: 'Belum masuk',
      transactionid: id,
      type: 'member',
    }
    // `toEqual` ignores the order of keys in an object. Comparing the entries also proves that the
    // retry sends its fields in the same order.
    expect(bodies(MP_CHAT_ADD).map(Object.entries)).toEqual([fields, fields].map(Object.entries))
    expect(screen.queryByText('Gagal terkirim')).toBeNull()
    // The sent message and its copy from the server must share one bubble.
    expect(screen.getAllByText('Belum masuk')).toHaveLength(1)
  },
)

test('a message whose answer was lost is looked for, and not sent twice', async () => {
  await open(JURAGAN)
  await screen.findByText('Pass Musim kapan ada lagi?')
  // With `afterWork` the server stores the message, and only the answer is lost. The second fault
  // also cuts the look-up, so the app can't tell whether the message arrived.
  sandbox.fail({path: MP_CHAT_ADD, cut: true, afterWork: true})
  const outage = sandbox.fail({path: MP_CHAT, cut: true})
  await send('Kak?')
  await screen.findByText('Mungkin sudah terkirim')
  outage.release()
  // The server can be reached again, so the retry finds the message and needs no second post.
  await fireEvent.press(screen.getByText('Coba Lagi'))
  await waitFor(() => expect(screen.queryByText('Coba Lagi')).toBeNull())

  await send('Halo?')
  await settle(sandbox)
  expect(screen.queryByText('Coba Lagi')).toBeNull()
  // One post for each text. A blind retry would have added a second "Kak?".
  expect(bodies(MP_CHAT_ADD)).toMatchObject([{content: 'Kak?'}, {content: 'Halo?'}])
})

test('a failed message does not pass for its delivered twin at the next visit', async () => {
  await open(JURAGAN)
  await screen.findByText('Pass Musim kapan ada lagi?')
  await send('Kak?')
  // The first message must be through before the fault is set, or the fault could hit that one
  // instead.
  await waitFor(() => expect(sandbox.requestsTo(MP_CHAT_ADD)[0]?.status).toBe(200))
  sandbox.fail({path: MP_CHAT_ADD, status: 500})
  await send('Kak?')
  await screen.findByText('Gagal terkirim')

  await pressBackKey()
  await open(JURAGAN)
  await screen.findByText('Pass Musim kapan ada lagi?')

  // The server has one "Kak?" and the failed message is the other. If the failed one were paired
  // with the loaded row, a single bubble would be left and the failure would vanish.
  expect(screen.getAllByText('Kak?')).toHaveLength(2)
  expect(screen.getByText('Gagal terkirim')).toBeVisible()
})

test("a push for the member's store stays out of the buyer's conversation with its sender", async () => {
  await open(SARI)
  await screen.findByText(LAST_OF_SARI)

  // The push for the store goes first, so it has had its chance to appear by the time the second
  // one is visible.
  pushChat('Untuk tokomu', 'store')
  pushChat('Untuk kamu', 'member')

  await screen.findByText('Untuk kamu')
  expect(screen.queryByText('Untuk tokomu')).toBeNull()
  const read = {id: '1', type: 'member'}
  // One read comes from opening the conversation and one from the push for the member. The push
  // for the store adds none.
  await waitFor(() => expect(bodies(MP_CHAT_READ)).toEqual([read, read]))
})

test('a notification for the conversation in front opens no second one, and shows its message', async () => {
  await open(SARI)
  await screen.findByText(LAST_OF_SARI)
  const message = {side: 'store', text: 'Sudah kami kirim', created: serverTime()} as const
  // Puts the message on the server without a push, so it can only appear if the tap loads the chat
  // again.
  addMessage(sandbox.state, {buyerId: '7', ownerId: SARI}, message)

  const ids = {chat_id: '1', sender_id: SARI, receiver_id: '7', receiver_type: 'member'}
  await perform(() => sandbox.push({opened: true, data: {type: 'chat', ...ids}}))

  expect(await screen.findByText('Sudah kami kirim')).toBeVisible()
  // A single step back has to reach the start screen. A second copy of the conversation would be
  // in the way.
  await pressBackKey()
  await routeOpens('Marketplace')
})

test('what was written while the app was in the background shows on the way back, as does a lost name', async () => {
  // The header request fails once, so the name is missing until something asks again.
  sandbox.fail({path: MP_CHAT_DETAIL, cut: true, times: 1})
  await open(JURAGAN)
  await screen.findByText('Pass Musim kapan ada lagi?')
  expect(screen.queryByText('Juragan Mobara')).toBeNull()
  await perform(() => phone.setAppState('background'))
  const message = {side: 'store', text: 'Sudah ada', created: serverTime()} as const
  addMessage(sandbox.state, {buyerId: '7', ownerId: JURAGAN}, message)

  await perform(() => phone.setAppState('active'))

  expect(await screen.findByText('Sudah ada')).toBeVisible()
  expect(await screen.findByText('Juragan Mobara')).toBeVisible()
})

test('a first page that failed can be asked for again, also under a message sent meanwhile', async () => {
  const outage = sandbox.fail({path: MP_CHAT, status: 500})
  await open(JURAGAN)
  // This warning belongs to a conversation without messages, so it shows that the list is still
  // empty.
  await screen.findByText(/Dilarang bertransaksi di luar Nuvexa/)
  await send('Halo')
  // The message has to be on the server before the page is loaded, so that the page contains it
  // beside the live copy.
  await waitFor(() => expect(sandbox.requestsTo(MP_CHAT_ADD)[0]?.status).toBe(200))

  outage.release()
  await fireEvent.press(screen.getByText('Coba Lagi'))

  await screen.findByText('Pass Musim kapan ada lagi?')
  expect(screen.getAllByText('Halo')).toHaveLength(1)
})

test('the header and the warning follow the presence of the store', async () => {
  // The extra minute puts the time just past the full day: 14 days become 20,161 minutes, which
  // still count as 14 days.
  const setPresence = (online: boolean, days: number) =>
    sandbox.documents.set('online-status/M8', {online, last_online: minutesAgo(days * 24 * 60 + 1)})
  const warning = /Toko sudah tidak aktif lebih dari 14 hari/
  setPresence(false, 13)
  await open(SARI)
  await screen.findByText('Terakhir online 13 hari lalu')
  expect(screen.queryByText(warning)).toBeNull()

  setPresence(false, 14)
  await screen.findByText(warning)

  // The last visit stays 14 days old, so it is `online` alone that removes the warning.
  setPresence(true, 14)
  await screen.findByText('Online')
  expect(screen.queryByText(warning)).toBeNull()
})
