/*
 * Drives the complaint form through the rendered app, from the typed reason to the opened chat,
 * against a simulated server. Many tests spoil the answer to a filing and check that the complaint
 * is still sent once and that no typed text is lost. In `sandbox.fail`, `afterWork` lets the
 * server do its work before the answer is spoiled, `cut` loses the answer, and `hold` keeps it
 * back until `release()`.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {
  MEMBER_TRASACTION_DETAIL,
  RESOLUSI,
  RESOLUSI_ADD,
  RESOLUSI_CLOSE,
  STORE_UPDATE_STATUS,
} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {pushRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {answersDrawn} from '@/testing/settle'

import {orderWithCode} from '../../../../sandbox/orders/book.ts'
import {openComplaint} from '../../../../sandbox/orders/complaints/cases.ts'
import {complaintCodeOf} from '../../../../sandbox/orders/complaints/model.ts'
import {itemIdAt, STATUS} from '../../../../sandbox/orders/model.ts'
import {requestMove} from '../../../../sandbox/orders/moves.ts'
import {demoOrders, firstItemId} from '../../../../sandbox/orders/seed/demoOrders.ts'
import {aRefetchTransaction, noteOrderChange} from '../state'

const sandbox = setUpSandbox()
const ITEM_ID = firstItemId(demoOrders.sent)
const REASON = 'Berlian belum masuk'

/**
 * Waits for the text to appear, so a press also waits for the screen or dialog that the step
 * before it opens.
 */
const press = async (name: string) => fireEvent.press(await screen.findByText(name))
/**
 * Looks the field up anew on each call, because a form that was left and opened again has a new
 * field.
 */
const reasonField = () => screen.findByPlaceholderText('Alasan komplain')
/**
 * Counts requests as they go out, including those that are still waiting for an answer or never
 * get one.
 */
const filings = () => sandbox.requestsTo(RESOLUSI_ADD).map(request => request.body)

const openForm = (id_pesanan: string, transaction_detail_id: string) =>
  perform(() => pushRoute('Complaint', {id_pesanan, transaction_detail_id}))

/**
 * Starts the app, so a test calls it once. The defaults are an item that the store has sent, which
 * can be complained about.
 */
async function fillIn(orderId = demoOrders.sent, itemId = ITEM_ID) {
  await renderApp({as: 'buyer'})
  await openForm(orderId, itemId)
  await fireEvent.changeText(await reasonField(), REASON)
}

/**
 * The first press opens the dialog, and the second one confirms and sends.
 */
async function file(...item: Parameters<typeof fillIn>) {
  await fillIn(...item)
  await press('Ajukan Komplain')
  await press('Ya, Ajukan')
}

/** The server opens the case, but its answer gets lost, and the order can't be loaded either. */
async function fileUnseen() {
  // The form has to be open before the outage begins, because it isn't drawn until the order has
  // loaded.
  await fillIn()
  sandbox.fail({path: RESOLUSI_ADD, afterWork: true, cut: true})
  const outage = sandbox.fail({path: MEMBER_TRASACTION_DETAIL, cut: true})
  await press('Ajukan Komplain')
  await press('Ya, Ajukan')
  await screen.findByText(/Status komplain belum diketahui/)
  // The caller ends the outage with `release()` when the order should load again.
  return outage
}

test('a filing opens its chat above the list, in place of the form', async () => {
  await file()
  const chat = {transaction_id: ITEM_ID, name: complaintCodeOf(ITEM_ID), code: '1'}
  await routeOpens('ComplaintChat', chat)
  expect(filings()).toEqual([{transactionid: ITEM_ID, reason: REASON}])
  // A filing changes the order, so the lists of orders are told to refetch.
  expect(readCell(aRefetchTransaction)).toBe(true)

  // The form has left the stack: back leads from the chat to the list, and from there to the page
  // below.
  await pressBackKey()
  await routeOpens('ComplaintList')
  await screen.findByText(REASON)
  await pressBackKey()
  await routeOpens('Marketplace')
})

test('a refusal says why and keeps the reason', async () => {
  // The second item of this order has not been sent yet.
  const itemId = itemIdAt(demoOrders.severalItems, 1)
  await file(demoOrders.severalItems, itemId)
  await screen.findByText('Hanya pesanan yang dikirim yang dapat dikomplain')
  // The request did go out, so the refusal is the server's and not a check in the form.
  expect(filings()).toEqual([{transactionid: itemId, reason: REASON}])

  await press('Kembali')
  expect(await reasonField()).toHaveDisplayValue(REASON)
  // A refused filing has changed no order.
  expect(readCell(aRefetchTransaction)).toBe(false)

  // The draft is kept by item id outside the form, so text typed after the refusal also survives
  // closing it.
  await fireEvent.changeText(await reasonField(), 'Lebih jelas')
  await pressBackKey()
  await routeOpens('Marketplace')
  await openForm(demoOrders.severalItems, itemId)
  expect(await reasonField()).toHaveDisplayValue('Lebih jelas')
})

test('a reason outlasts the screens on top and its own form, and shows for no other item', async () => {
  const itemId = firstItemId(demoOrders.severalItems)
  await fillIn(demoOrders.severalItems, itemId)

  // This form opens on top of the first one, for another item of the same order. It must start
  // empty, since each item has its own draft.
  await openForm(demoOrders.severalItems, itemIdAt(demoOrders.severalItems, 1))
  expect(await reasonField()).toHaveDisplayValue('')
  await pressBackKey()
  await routeOpens('Complaint', {transaction_detail_id: itemId})
  expect(await reasonField()).toHaveDisplayValue(REASON)

  await pressBackKey()
  await routeOpens('Marketplace')
  await openForm(demoOrders.severalItems, itemId)
  expect(await reasonField()).toHaveDisplayValue(REASON)
})

// In all three cases the server has opened the complaint but the answer lacks its code: no answer,
// a gateway timeout, and a success without rows. The task then reloads the order and takes the
// code from the item.
test.each([{cut: true}, {status: 504}, {body: {status: true, data: null}}])(
  'after %j the order names the case, whose chat opens',
  async answer => {
    sandbox.fail({path: RESOLUSI_ADD, afterWork: true, ...answer})
    await file()
    await routeOpens('ComplaintChat', {transaction_id: ITEM_ID, name: complaintCodeOf(ITEM_ID)})
  },
)

test('a filing that may have arrived is not sent again before the order is known', async () => {
  const outage = await fileUnseen()

  // The dialog is still open. The task must see the order before it files again, and the order
  // can't be loaded, so this attempt ends with the general failure and sends nothing.
  await press('Ya, Ajukan')
  await screen.findByText(GENERAL_FAILURE)
  outage.release()
  await pauseBeforeNextPress()
  await press('Ya, Ajukan')
  await routeOpens('ComplaintChat', {transaction_id: ITEM_ID})
  // The reloaded order shows the item as complained, so the second attempt opens that case without
  // filing another.
  expect(filings()).toHaveLength(1)
})

test('a filing that a slow server carries out after all is not sent again', async () => {
  // There is no `afterWork` here: the server has not opened the case when the 504 arrives.
  sandbox.fail({path: RESOLUSI_ADD, status: 504})
  await file()
  await screen.findByText(/Status komplain belum diketahui/)
  const {state} = sandbox
  const order = orderWithCode(state, demoOrders.sent)
  // Opens the case behind the app's back, as a slow server would after its gateway gave up.
  order.items.forEach(item => openComplaint(state, {order, item}, REASON))

  await press('Batal')
  await fireEvent.changeText(await reasonField(), `${REASON}\nBonusnya juga`)
  await press('Ajukan Komplain')
  await pauseBeforeNextPress()
  await press('Ya, Ajukan')
  await routeOpens('ComplaintChat', {transaction_id: ITEM_ID})
  expect(filings()).toHaveLength(1)
  const reply = await screen.findByLabelText('Tuliskan balasan komplain')
  // The server has "Berlian belum masuk" from the first attempt. The longer text starts with it,
  // so the rest, trimmed of its line break, goes into the reply field.
  expect(reply).toHaveDisplayValue('Bonusnya juga')
})

// Each row holds the text that leads to the chat and the page on which it stands: the order's
// button, or the card in the list that shows the reason.
test.each([
  ['Percakapan Moderasi', () => pushRoute('TrasactionDetail', {id_pesanan: demoOrders.sent})],
  [REASON, () => pushRoute('ComplaintList')],
])(
  'what was added to a lost reason is in the chat behind "%s", and in no later form',
  async (row, openPage) => {
    const outage = await fileUnseen()
    // The order can be loaded again, but the buyer doesn't confirm a second time. Opening the chat
    // alone has to settle the draft.
    outage.release()
    await press('Batal')
    await fireEvent.changeText(await reasonField(), `${REASON}\nBonusnya juga`)
    await pressBackKey()

    await perform(openPage)
    await press(row)
    const reply = await screen.findByLabelText('Tuliskan balasan komplain')
    expect(reply).toHaveDisplayValue('Bonusnya juga')
    // Opening the chat has reset the draft, so a new form for the same item starts empty.
    await openForm(demoOrders.sent, ITEM_ID)
    expect(await reasonField()).toHaveDisplayValue('')
  },
)

test('a second complaint about an item has nothing of the first, and is closed before its store is paid', async () => {
  await file()
  await screen.findByText('DALAM PROSES')
  const {state} = sandbox
  const order = orderWithCode(state, demoOrders.sent)
  // The store sends the item again, which finishes the first case and makes a second complaint
  // possible.
  order.items.forEach(item => requestMove(state, {order, item}, 'store', STATUS.sent))
  await perform(() => noteOrderChange())
  await screen.findByText('SELESAI')

  // The first page of the list may hold only the earlier case.
  const first = {transaction_detail_id: ITEM_ID, code: complaintCodeOf(ITEM_ID), status_code: '2'}
  sandbox.fail({path: RESOLUSI, body: {status: true, data: [first]}})
  await openForm(demoOrders.sent, ITEM_ID)
  expect(await reasonField()).toHaveDisplayValue('')
  await fireEvent.changeText(await reasonField(), 'Kode baru juga salah')
  await press('Ajukan Komplain')
  await press('Ya, Ajukan')
  // The second case about an item has a code of its own, so the chat must follow the new one
  // although the list still names the first.
  await routeOpens('ComplaintChat', {name: complaintCodeOf(ITEM_ID, 2)})
  await screen.findByText('Kode baru juga salah')
  await answersDrawn(sandbox)
  await screen.findByText('DALAM PROSES')
  expect(screen.getByLabelText('Tuliskan balasan komplain')).toBeOnTheScreen()

  await perform(() => pushRoute('TrasactionDetail', {id_pesanan: demoOrders.sent}))
  // Closing the case fails once. The order must not be completed then, because completing it pays
  // the store.
  sandbox.fail({path: RESOLUSI_CLOSE, body: {status: false, message: 'Sibuk'}, times: 1})
  await press('Tutup Moderasi')
  await press('Ya')
  await screen.findByText('Sibuk')
  // Lets outstanding answers arrive first, so that a payment request sent late would be noticed
  // too.
  await answersDrawn(sandbox)
  expect(sandbox.requestsTo(STORE_UPDATE_STATUS)).toEqual([])

  await press('Kembali')
  await press('Tutup Moderasi')
  await press('Ya')
  await screen.findByText('Beli Lagi')
})

// The replaced answer is a success with no row, and no case is opened, so the reloaded order names
// none either. Without a code there is no chat to open, and the list takes its place.
test('a yes that names no case, now or later, is told and leads to the list', async () => {
  sandbox.fail({path: RESOLUSI_ADD, body: {status: true, data: []}})
  await file()
  await fireEvent.press(await screen.findByText('Sukses menambah komplain'))
  await routeOpens('ComplaintList')
})

test('the order that was gone back to follows a filing with a slow answer', async () => {
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('TrasactionDetail', {id_pesanan: demoOrders.sent}))
  await openForm(demoOrders.sent, ITEM_ID)
  await fireEvent.changeText(await reasonField(), REASON)
  const slow = sandbox.fail({path: RESOLUSI_ADD, hold: true})
  await press('Ajukan Komplain')
  void press('Ya, Ajukan')
  await waitFor(() => expect(filings()).toHaveLength(1))
  await pressBackKey()
  const loads = () => sandbox.requestsTo(MEMBER_TRASACTION_DETAIL).map(({status}) => status)
  // One load for opening the order and one for coming back to it.
  await waitFor(() => expect(loads()).toEqual([200, 200]))
  const receiving = () => screen.getByRole('button', {name: 'Terima pesanan'})
  // Filing shares its key with the task that confirms receipt, so that button is busy while the
  // filing runs.
  expect(receiving()).toBeBusy()

  const slowOrder = sandbox.fail({path: MEMBER_TRASACTION_DETAIL, hold: true})
  slow.release()
  await waitFor(() => expect(loads().length).toBeGreaterThan(2))
  // The filing has its answer, but its task goes on until the order has reloaded. Otherwise the
  // button would be free for a moment on an item that is already under complaint.
  expect(receiving()).toBeBusy()
  slowOrder.release()
  await screen.findByText('Percakapan Moderasi')
  expect(screen.queryByText('Terima pesanan')).toBeNull()
})

test('a reply that is written before the answer to the filing comes is kept', async () => {
  const slow = sandbox.fail({path: RESOLUSI_ADD, afterWork: true, hold: true})
  await fillIn()
  await press('Ajukan Komplain')
  void press('Ya, Ajukan')
  await waitFor(() => expect(filings()).toHaveLength(1))
  await perform(() => pushRoute('TrasactionDetail', {id_pesanan: demoOrders.sent}))
  await press('Percakapan Moderasi')
  const reply = () => screen.findByLabelText('Tuliskan balasan komplain')
  // The draft equals the text already sent, so nothing is left over for the reply field.
  expect(await reply()).toHaveDisplayValue('')
  await fireEvent.changeText(await reply(), 'Bonusnya juga')

  slow.release()
  await screen.findByText('Sukses menambah komplain')
  // Opening the chat had emptied the draft. The late answer finds it empty and leaves the reply
  // field alone.
  expect(await reply()).toHaveDisplayValue('Bonusnya juga')
})

test('a filing goes out once, and its late answer moves nobody who has left', async () => {
  const held = sandbox.fail({path: RESOLUSI_ADD, hold: true})
  await file()
  await waitFor(() => expect(filings()).toHaveLength(1))
  await pressBackKey()
  await routeOpens('Marketplace')

  await openForm(demoOrders.sent, ITEM_ID)
  expect(await reasonField()).toHaveDisplayValue(REASON)
  // The new form shows the filing that is still running, as the running task belongs to the item
  // and not to the form that started it.
  expect(await reasonField()).toBeDisabled()
  await pressBackKey()
  await routeOpens('Marketplace')

  held.release()
  await screen.findByText('Sukses menambah komplain')
  expect(filings()).toHaveLength(1)
  // The late success is told in a message, but must not navigate, because the form that sent it is
  // gone.
  expect(currentRoute().name).toBe('Marketplace')
})
