/*
 * Checks both balance histories, the member's and the store's, through the rendered app. The tests
 * change the tab, the days or the clock and then compare the query of the last history request, or
 * the rows on screen, with what is expected. Expected ranges come from `lastWeek()` at the moment
 * of the check, so they follow the real or the faked clock. `open` has to come before the helpers
 * that press controls, since they act on the screen in view.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {dateNow, toDate} from '@/core/format/dates'
import {pushRoute} from '@/core/navigation/openRoute'
import {phone} from '@/testing/doubles/phone'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {answersDrawn} from '@/testing/settle'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {lastWeek, rangeText} from './range'

const sandbox = setUpSandbox()
jest.setTimeout(60_000)
// One test fakes the clock. Restoring it here works even when that test fails halfway.
afterEach(() => jest.useRealTimers())

const HISTORY = '/marketplace/saldo'
const DAY_MS = 86_400_000

const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', {name}))
/** For a button that exists in two open dialogs: presses the one in the upper dialog. */
async function pressLast(label: string) {
  // Takes the last match in the tree, which is the one in the upper dialog.
  const control = screen.getAllByLabelText(label).at(-1)
  if (control) await fireEvent.press(control)
}
const openTab = async (name: string) => fireEvent.press(await screen.findByRole('tab', {name}))
/**
 * Gives `undefined` until a first history request has been made, and a test below waits for that
 * to change.
 */
const lastQuery = () => sandbox.requestsTo(HISTORY).at(-1)?.query
const list = () => screen.getByTestId('movementListTI')

async function open(route: 'Balance' | 'SellerBalanceHistory') {
  await renderApp({as: 'seller'})
  await perform(() => pushRoute(route))
  await screen.findByText('Pilih Tanggal')
  await answersDrawn(sandbox)
}

/** Chooses the 1st of the previous month in the field's calendar. */
async function pickEarlierDay(field: RegExp) {
  await press(field)
  await press('Bulan sebelumnya')
  // The space in the pattern keeps the 10th to the 19th from matching.
  await fireEvent.press(screen.getByRole('radio', {name: /^1 /}))
  await press('Pilih')
}

async function applyEarlierStart() {
  await pickEarlierDay(/Mulai Dari/)
  await press('Terapkan')
  await answersDrawn(sandbox)
  // The start field stands a week back, and its calendar goes back one month from there. On
  // 2025-03-05 this gives 2025-02-26, then 2025-01-26, and the format's fixed `01` makes it
  // 2025-01-01.
  return toDate(dateNow().subtract(7, 'day').subtract(1, 'month'), 'YYYY-MM-01')
}

/**
 * Builds a page of ten rows out of three pages. `row` is spread last, so it can replace any field
 * in every row.
 */
function storePage(page: number, row = {}) {
  const data = Array.from({length: 10}, (_, index) => ({
    id: `${page}-${index}`,
    description: 'Paid',
    description_text: `Baris ${page}-${index}`,
    total_page: 3,
    current_page: page,
    ...row,
  }))
  return {status: true, data}
}

test('a range must be in order, and ends with the visit, while the kind stays', async () => {
  await open('Balance')
  expect(lastQuery()).toEqual({page: expect.any(String), limit: '15', sorter: 'all', ...lastWeek()})
  await openTab('Dana Keluar')
  await screen.findByText(/^Penarikan Saldo via \w/)

  await press(rangeText(lastWeek()))
  // Puts the end on the 1st of the previous month, which lies before a start of one week ago.
  await pickEarlierDay(/Sampai/)
  await press('Terapkan')
  await screen.findByText('Rentang waktu tidak valid')
  await pauseBeforeNextPress()
  // Dismissing the end's picker restores the applied end. The range is then in order again once an
  // earlier start is chosen.
  await press(/Sampai/)
  await pressLast('Tutup')
  const startdate = await applyEarlierStart()
  // `startdate` stands after the spread, so it replaces the start of `lastWeek()` while the end
  // remains today.
  expect(lastQuery()).toMatchObject({sorter: 'withdraw', ...lastWeek(), startdate})

  await pressBackKey()
  await perform(() => pushRoute('Balance'))
  // The new visit starts with the default week again but still asks for withdrawals.
  await waitFor(() => expect(lastQuery()).toMatchObject({sorter: 'withdraw', ...lastWeek()}))
})

test('a history that is on its way, or did not come, is not called empty', async () => {
  const load = sandbox.fail({path: HISTORY, status: 500, hold: true})
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('Balance'))
  // The request must be under way before the check. A missing text would prove nothing if the load
  // had not begun.
  await waitFor(() => expect(lastQuery()).toBeDefined())
  expect(screen.queryByText('Tidak ada data koin')).toBeNull()

  load.release()
  await screen.findByText('Coba Lagi')
  expect(screen.queryByText('Tidak ada data koin')).toBeNull()
})

test.each(['Balance', 'SellerBalanceHistory'] as const)(
  '%s asks again when another screen has gone from above it',
  async route => {
    await open(route)
    await perform(() => pushRoute('Wishlist'))
    // Counted while the other screen is on top, so the increase has to come from going back.
    const loads = sandbox.requestsTo(HISTORY).length
    await pressBackKey()
    await waitFor(() => expect(sandbox.requestsTo(HISTORY).length).toBeGreaterThan(loads))
  },
)

test('a history that is still open after midnight goes on to the new day', async () => {
  await open('Balance')
  // Must be read before the clock moves, for the comparison at the end.
  const yesterday = lastWeek()
  // Sets the clock one day ahead. `advanceTimers` lets the faked timers run on with real time, so
  // the waits below can still finish.
  jest.useFakeTimers({now: Date.now() + DAY_MS, advanceTimers: true})
  await perform(() => phone.setAppState('active'))

  await waitFor(() => expect(lastQuery()).toMatchObject(lastWeek()))
  // Makes sure that the day really changed. Otherwise the check above would also pass for a list
  // that never moved on.
  expect(lastWeek()).not.toEqual(yesterday)
  await screen.findByText(rangeText(lastWeek()))
})

test('only the payment of an order opens that order', async () => {
  const data = [
    {code: 'INV1001', description: 'Refund'},
    {code: 'INV1002', description: 'Transaksi'},
  ]
  sandbox.fail({path: HISTORY, query: {page: '1'}, body: {status: true, data}})
  await open('Balance')
  // The refund is pressed first. If it opened a screen too, the single back press below would not
  // lead to the history.
  await fireEvent.press(screen.getByText('Pengembalian Dana'))
  await fireEvent.press(screen.getByText('Pembayaran Transaksi'))
  await routeOpens('TrasactionDetail', {id_pesanan: 'INV1002'})
  await pressBackKey()
  await routeOpens('Balance')
})

test('the store’s list asks again for a page that failed, and ends at its last', async () => {
  for (const page of [1, 2, 3]) {
    sandbox.fail({path: HISTORY, query: {page: String(page)}, body: storePage(page)})
  }
  // Set after the good answer for page 2, this failure takes the first request for that page, and
  // the retry gets the rows.
  sandbox.fail({path: HISTORY, query: {page: '2'}, status: 500, times: 1})
  await open('SellerBalanceHistory')
  // The five scrolls ask for page 2, which fails, then page 2 again, then page 3. The last two
  // must ask for nothing, because `total_page` is 3.
  for (let scrolls = 0; scrolls < 5; scrolls++) {
    await fireEvent(list(), 'endReached')
    await answersDrawn(sandbox)
  }
  expect(sandbox.requestsTo(HISTORY).map(({query}) => query.page)).toEqual(['1', '2', '2', '3'])
  expect(lastQuery()).toEqual({page: '3', limit: '10', sorter: 'all', ...lastWeek(), type: 'store'})
})

test('a late page never shows under the tab that was chosen since', async () => {
  const slow = sandbox.fail({path: HISTORY, query: {sorter: 'all'}, hold: true, body: storePage(3)})
  // The markup tests the description as well: the row must read `Ke rekening`, without the
  // script's text.
  const [withdrawal] = storePage(3, {
    description: 'Store Withdrawal',
    description_text: 'Ke <span>rekening</span><script>curi()</script>',
    created: '05-03-2025 09:05:00',
    value_text: '50.000',
    sisa_text: '47.500',
  }).data
  sandbox.fail({
    path: HISTORY,
    query: {sorter: 'withdraw'},
    body: {status: true, data: [withdrawal]},
  })
  await renderApp({as: 'seller'})
  await perform(() => pushRoute('SellerBalanceHistory'))
  await openTab('Dana Keluar')
  await screen.findByText('Penarikan Saldo')
  // Released after the withdrawals are drawn, so the reply for the first tab is certain to be the
  // late one.
  slow.release()
  await answersDrawn(sandbox)

  expect(screen.queryByText('Penjualan Produk')).toBeNull()
  for (const text of [
    'Tanggal: 5 Mar 2025 pukul 09:05',
    'Ke rekening',
    'Rp. -50.000,-',
    'Total Dana Keluar: Rp -47.500.-',
  ]) {
    expect(screen.getByText(text)).toBeOnTheScreen()
  }
})

test('a pull on the store’s first page ends a chosen range', async () => {
  await open('SellerBalanceHistory')
  await openTab('Dana Keluar')
  await press(rangeText(lastWeek()))
  const startdate = await applyEarlierStart()
  expect(lastQuery()).toMatchObject({startdate})

  // Calls the handler of the list's refresh control directly, in place of a pull gesture.
  await perform(() => list().props.refreshControl.props.onRefresh())
  await waitFor(() => expect(lastQuery()).toMatchObject(lastWeek()))
})
