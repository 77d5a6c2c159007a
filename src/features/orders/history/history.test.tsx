/*
 * Runs the order history inside the whole rendered app against a sandbox server, to check how long
 * its filters last and when the list is asked for again. Most tests begin with
 * `openWaitingOrders`, which opens the list on one status, and some then cover it with an order.
 * Reloads are read from the sandbox's request log, because a second load of the same rows would
 * look no different on screen.
 */
import {StackActions} from '@react-navigation/native'
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {goBack, pushRoute} from '@/core/navigation/openRoute'
import {readCell, writeCell} from '@/core/state/cells'
import {navigationRef} from '@/navigation/AppNavigation'
import {phone} from '@/testing/doubles/phone'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {answersDrawn} from '@/testing/settle'

import {orderWithCode} from '../../../../sandbox/orders/book.ts'
import {demoOrders} from '../../../../sandbox/orders/seed/demoOrders.ts'
import {payBill} from '../../../../sandbox/payment/bills.ts'
import {aRefetchTransaction} from '../state'
import {openHistory} from './transactionListState'

const sandbox = setUpSandbox()
jest.setTimeout(60_000)

const HISTORY = '/member/transactionriwayat'
const WAITING = 1
const order = demoOrders.waitingByQr

/**
 * A load from the start asks for page 1, so the length of this list is the number of such loads,
 * however many further pages were fetched.
 */
const firstPages = () => sandbox.requestsTo(HISTORY).filter(({query}) => query.page === '1')
const press = async (text: string) => fireEvent.press(await screen.findByText(text))

async function openWaitingOrders() {
  await renderApp({as: 'buyer'})
  await perform(() => openHistory(WAITING))
  await screen.findByText(order)
}

async function openOrder() {
  await press(order)
  await routeOpens('TrasactionDetail', {id_pesanan: order})
}

test('leaving the field searches, an emptied field keeps the search, and the back key ends it', async () => {
  await openWaitingOrders()
  expect(screen.queryByLabelText('Hapus filter')).toBeNull()
  const field = screen.getByPlaceholderText('ID Pesanan')
  // The first pass sets the search. The second blurs an empty field, where `filterByOrderId`
  // writes nothing, so the same result must stay.
  for (const text of [demoOrders.waitingByLink, '']) {
    await fireEvent.changeText(field, text)
    await fireEvent(field, 'blur')
    await screen.findByText(demoOrders.waitingByLink)
    expect(screen.queryByText(order)).toBeNull()
  }

  await pressBackKey()
  // Opened by its route, since `openHistory` would clear the filter itself and hide whether
  // leaving had done so.
  await perform(() => pushRoute('Trasaction'))
  await screen.findByText('Semua Status')
  await screen.findByText(order)
  expect(screen.queryByLabelText('Hapus filter')).toBeNull()
})

test('a history that is closed from under an order leaves its filter to the next', async () => {
  await openWaitingOrders()
  await openOrder()
  // Takes away the order and the history under it in one step, so the history goes without a back
  // press of its own. The status then survives: both loads ask for '1'.
  await perform(() => navigationRef.dispatch(StackActions.pop(2)))
  await perform(() => pushRoute('Trasaction'))
  await screen.findByText(order)
  expect(firstPages().map(({query}) => query.status)).toEqual(['1', '1'])
})

test('a return from an order reloads the list only when orders have changed', async () => {
  await openWaitingOrders()
  await openOrder()
  await perform(goBack)
  await screen.findByText(demoOrders.waitingByLink)
  await perform(() => pushRoute('TrasactionDetail', {id_pesanan: order}))
  await perform(() => writeCell(aRefetchTransaction, true))
  expect(firstPages()).toHaveLength(1)

  await perform(goBack)
  await waitFor(() => expect(firstPages()).toHaveLength(2))
  // The reload leaves the flag up, so a later return would reload too. Leaving the history lowers
  // it.
  expect(readCell(aRefetchTransaction)).toBe(true)
  await pressBackKey()
  await waitFor(() => expect(readCell(aRefetchTransaction)).toBe(false))
})

test('a payment in another app shows on return, and an order on top asks for no history', async () => {
  await openWaitingOrders()
  await openOrder()
  await perform(() => phone.setAppState('active'))
  await answersDrawn(sandbox)
  expect(firstPages()).toHaveLength(1)

  await perform(goBack)
  // Pays in the sandbox's state, with no press in the app. The list is narrowed to waiting orders,
  // so the next load no longer has this one.
  payBill(sandbox.state, orderWithCode(sandbox.state, order).bill)
  await perform(() => phone.setAppState('active'))
  await waitFor(() => expect(screen.queryByText(order)).toBeNull())
  expect(screen.getByText(demoOrders.waitingByLink)).toBeOnTheScreen()
})

test('a history that is still loading does not call itself empty', async () => {
  const slow = sandbox.fail({path: HISTORY, hold: true})
  await renderApp({as: 'buyer'})
  await perform(() => openHistory(WAITING))
  // The request must be out and held before the check, or the missing text would prove nothing
  // about loading.
  await waitFor(() => expect(firstPages()).toHaveLength(1))
  expect(screen.queryByText('Tidak ada data riwayat')).toBeNull()
  slow.release()
  await screen.findByText(order)
})

test('a range that ends before its start is refused, and leaves nothing behind', async () => {
  await openWaitingOrders()
  await press('Semua Tanggal')
  await press('Mulai Dari')
  await fireEvent.press(screen.getByLabelText('Bulan sebelumnya'))
  await fireEvent.press(screen.getByLabelText(/^10 /))
  await press('Pilih')
  await press('Sampai')
  await fireEvent.press(screen.getByLabelText('Bulan sebelumnya'))
  expect(screen.getByLabelText(/^9 /)).toBeDisabled()
  await fireEvent.press(screen.getByLabelText(/^12 /))
  await press('Pilih')
  // After a press, the field ignores others for a moment. So the test presses until the date picker
  // is open.
  await waitFor(async () => {
    await fireEvent.press(screen.getByText('Mulai Dari'))
    screen.getByText('Pilih')
  })
  // The end is the 12th by now. The picker for the start accepts the 14th, so the reversed range
  // is caught at 'Terapkan', before any request.
  await fireEvent.press(screen.getByLabelText(/^14 /))
  await press('Pilih')
  await press('Terapkan')
  await screen.findByText('Rentang waktu tidak valid')
  expect(firstPages()).toHaveLength(1)

  await fireEvent.press(screen.getByLabelText('Tutup'))
  await press('Semua Tanggal')
  await screen.findByLabelText('Mulai Dari: Pilih Tanggal')
})
