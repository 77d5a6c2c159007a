/*
 * Plays complaints from filing to closing through the HTTP routes, as the demo buyer and seller.
 * Each test calls `trade()` for itself, so changes to orders, money or chats don't leak into the
 * next one. Answers of the played store and of the admin wait until `hurry()` is called, which
 * lets a test act before they arrive. Tests that move an item on or pay for it also expect `audit`
 * to find nothing wrong.
 */
import {storeAccount} from '../../balance/ledger.ts'
import {audit} from '../../testing/audit.ts'
import {trade} from '../../testing/trade.ts'
import {STATUS} from '../model.ts'
import {demoComplaints, demoOrders, firstItemId} from '../seed/demoOrders.ts'
import {complaintAbout} from './model.ts'
import type {messageRecord} from './views.ts'

type Trade = ReturnType<typeof trade>
type Person = Trade['buyer']
const {open, closed, againstSeller} = demoComplaints

const chatOf = async (person: Person, itemId: string) =>
  (await person.get<ReturnType<typeof messageRecord>[]>(`/resolusi/all?transactionid=${itemId}`))
    .data

/**
 * An item without a complaint gives an empty id, so the request is still sent and the route has to
 * answer it.
 */
const caseId = ({state}: Trade, itemId: string) => complaintAbout(state, itemId)?.id ?? ''

const file = (person: Person, transactionid: string) =>
  person.multipart('/resolusi/addresolusi', {transactionid, reason: 'Belum masuk'})

/**
 * `more` is spread last, so a test can replace the default content or add an image.
 */
const write = (person: Person, transactionid: string, more: Record<string, string | File> = {}) =>
  person.multipart<{image: string}[]>('/resolusi/add', {
    transactionid,
    reason: '',
    content: 'Halo',
    ...more,
  })

/**
 * The type is "member" even when the store sends this. A refusal therefore has to come from who is
 * signed in, not from the form.
 */
const close = (person: Person, id: string) =>
  person.multipart('/resolusi/close', {id, type: 'member'})

test('a filed complaint is answered once by its store, as a message, a notice and a push', async () => {
  const {sandbox, buyer, detail} = trade()
  const itemId = firstItemId(demoOrders.sent)
  expect(await file(buyer, itemId)).toMatchObject({data: [{code: `KMP${itemId}`}]})
  await write(buyer, itemId)

  // Both messages of the buyer are in the chat before the store gets its turn, which is what makes
  // one answer to two messages visible.
  sandbox.otherSide.hurry()

  expect(await detail(demoOrders.sent)).toMatchObject({status_code: STATUS.complained})
  // Filing already writes the reason as the first message, so the chat has 1 + 1 messages of the
  // buyer and one answer. The buyer's messages are read by then, because the store marks the chat
  // as read before it answers.
  expect(await chatOf(buyer, itemId)).toMatchObject([
    {resolusi: 'Belum masuk', reason: 'Belum masuk', sender_code: 'M7'},
    {resolusi: 'Halo', is_read_store: '1'},
    {resolusi: expect.stringMatching(/^Mohon maaf/), is_read_member: '0'},
  ])
  // One push, for the store's answer: `say` sends none to the side that wrote the message.
  expect(buyer.pushes).toMatchObject([
    {title: `Komplain #KMP${itemId}`, data: {type: 'moderation', t_d_id: itemId}},
  ])
  // The seeded open case has one message that the buyer hasn't read, and the new answer adds one:
  // 1 + 1 = 2.
  expect(await buyer.counters()).toMatchObject({
    counter_buyer_moderation: 2,
    counter_videdevo_buyer: 3,
  })
})

// Each row makes one request that must be refused. The rows cover the item's status, the member's
// access, the state of the case and the content of the form.
test.each<[string, (shop: Trade) => Promise<{status: boolean}>]>([
  ['a second complaint', ({buyer}) => file(buyer, open.itemId)],
  [
    'a complaint about an unsent item',
    ({buyer}) => file(buyer, firstItemId(demoOrders.processing)),
  ],
  ["a complaint about another's item", ({seller}) => file(seller, firstItemId(demoOrders.sent))],
  [
    "reading another's case",
    ({seller}) => seller.get(`/resolusi/all?transactionid=${open.itemId}`),
  ],
  ['a message in a closed case', ({buyer}) => write(buyer, closed.itemId)],
  ['an empty message', ({buyer}) => write(buyer, open.itemId, {content: ''})],
  [
    'a proof that is a page',
    ({buyer}) => write(buyer, open.itemId, {image: new File(['x'], 'a', {type: 'text/html'})}),
  ],
  ['a close without an id', ({buyer}) => close(buyer, '')],
  ['a second close', shop => close(shop.buyer, caseId(shop, closed.itemId))],
  ['a close by the store', shop => close(shop.seller, caseId(shop, againstSeller.itemId))],
])('%s is refused and changes nothing', async (_, attempt) => {
  const shop = trade()
  // Text, not references: the complaints are changed in place, so a kept object would equal itself
  // even after a change.
  const snapshot = () => JSON.stringify([shop.state.orders.complaints, shop.state.ledger])
  const before = snapshot()

  // A refusal travels as HTTP 200 with a false `status`, so checking the HTTP status alone would
  // miss it.
  expect(await attempt(shop)).toMatchObject({httpStatus: 200, status: false})
  expect(snapshot()).toBe(before)
})

test('goods that were sent anew can be wrong again, in a case of their own', async () => {
  const {buyer, seller, state} = trade()
  const itemId = firstItemId(demoOrders.processing)
  const send = () =>
    seller.multipart('/store/dashboard/update', {transactionid: itemId, status: STATUS.sent})
  await send()
  await file(buyer, itemId)
  // Sending the goods again ends the first case, as the refused message below shows, and puts the
  // item back to a status that can be complained about.
  await send()
  expect(await write(buyer, itemId)).toMatchObject({message: 'Moderasi sudah ditutup'})

  // `openComplaint` numbers by the earlier complaints about the item: one exists, so this is
  // number 2 and the code ends in "-2".
  expect(await file(buyer, itemId)).toMatchObject({data: [{code: `KMP${itemId}-2`}]})
  // Requests name the item, not the case, and reach its latest complaint. The chat therefore
  // starts anew, with the reason alone.
  expect(await chatOf(buyer, itemId)).toMatchObject([{resolusi: 'Belum masuk'}])
  expect(await close(buyer, complaintAbout(state, itemId)?.id ?? '')).toMatchObject({status: true})
  expect(audit(state)).toEqual([])
})

test.each(['case', 'message'])('a close by the id of a %s pays the store once', async kind => {
  const shop = trade()
  const {buyer, sandbox} = shop
  const {item} = shop.sale(open.itemId)
  // Watching starts before the close, so that the payment to the store falls within it.
  const change = shop.watch(storeAccount(item.storeId))
  await write(buyer, item.id)
  // Nothing has answered yet, so the last message is the one the buyer has just written.
  const messageId = (await chatOf(buyer, item.id)).at(-1)?.id ?? ''

  await close(buyer, kind === 'case' ? caseId(shop, item.id) : messageId)
  expect(item.status).toBe(STATUS.done)
  const confirmation = {transactionid: item.id, status: STATUS.done}
  // Confirming an item that is already done still succeeds, but must not pay again: the store's
  // account may show the price once.
  expect((await buyer.multipart('/store/dashboard/updatestat', confirmation)).status).toBe(true)
  sandbox.otherSide.hurry()

  expect(change()).toEqual([item.price])
  expect(audit(shop.state)).toEqual([])
  // The closing line of the system stays last. An answer that was still waiting finds the case
  // closed and is dropped.
  expect((await chatOf(buyer, item.id)).at(-1)).toMatchObject({is_message: '1'})
})

test('an admin is invited once, and joins', async () => {
  const {sandbox, seller} = trade()
  const invite = () => seller.multipart('/resolusi/invite', {transactionid: againstSeller.itemId})
  // The first invitation sets `isAdminInvited`, and the second is refused because of it.
  expect([(await invite()).status, (await invite()).status]).toEqual([true, false])

  sandbox.otherSide.hurry()

  const chat = await chatOf(seller, againstSeller.itemId)
  // The buyer's reason and the system's line about the invitation have no admin name; the greeting
  // is the third message.
  expect(chat.map(message => message.admin_name)).toEqual(['', '', 'Rani'])
  // Only the greeting causes a push, since messages of the system send none.
  expect(seller.pushes).toMatchObject([{data: {type: 'moderation', receiver_type: 'store'}}])
})

test('a proof can be seen again, and has a time of its own', async () => {
  const {sandbox, buyer} = trade()
  await write(buyer, open.itemId)
  const image = new File(['film'], 'a.mp4', {type: 'video/mp4'})

  // The content is empty here, which is allowed because a proof comes with it.
  const address = (await write(buyer, open.itemId, {content: '', image})).data[0]?.image ?? ''

  expect(await (await sandbox.app.request(address)).text()).toBe('film')
  const [before, last] = (await chatOf(buyer, open.itemId)).slice(-2)
  expect(last).toMatchObject({type: 'video', resolusi_image: address})
  // Both messages are likely to fall in the same second. `say` then moves the later one to a
  // second after the one before it, because the app tells proofs apart by time.
  expect(last?.resolusi_created).not.toBe(before?.resolusi_created)
})

test('each side lists its own cases, and reading one clears only its own counter', async () => {
  const shop = trade()
  const {buyer, seller} = shop
  const ofStore = '/marketplace/chat/listmobile?page=1&limit=15&type=store&chat_type=moderation'
  // The `memberid` has to be the id of the signed-in member; another one is refused.
  expect((await buyer.get('/resolusi?page=1&limit=15&type=member&memberid=7')).data).toMatchObject([
    {code: open.code, status_code: '1', member_unread_count: '1'},
    {code: closed.code, status_code: '2', member_unread_count: '0'},
  ])
  expect((await seller.get(ofStore)).data).toMatchObject([
    {code: againstSeller.code, store_unread_count: '1'},
  ])

  // The seller sends the type "member" on purpose: the store's messages must be cleared all the
  // same, and the buyer's counter must stay at 1.
  await seller.multipart('/resolusi/read', {id: caseId(shop, againstSeller.itemId), type: 'member'})

  expect(await seller.counters()).toMatchObject({counter_seller_moderation: 0})
  expect(await buyer.counters()).toMatchObject({counter_buyer_moderation: 1})
})
