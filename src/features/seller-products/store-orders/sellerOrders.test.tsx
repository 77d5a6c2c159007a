/*
 * Drives the store's order page and order list through the rendered app against a sandbox server.
 * Tests inject faults with `sandbox.fail` or edit `sandbox.state` directly, then check both what
 * the seller sees and which requests went out. The central rule is that voucher codes are
 * delivered once, whatever happens to the replies or to the status change that follows. Faults
 * must be registered before the press or app event that triggers the request, and `answersDrawn`
 * lets pending answers reach the screen before the next step.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'

import {
  MEMBER_TRASACTION_STATUS,
  STORE_DASHBOARD_TRANSACTION_LIST as LIST,
  STORE_SEND_VOUCHER,
  STORE_TRANSACTION_DETAIL,
  STORE_UPDATE,
} from '@/core/api/endpoints'
import {dateNow, toDate} from '@/core/format/dates'
import {setLocale} from '@/core/i18n/translator'
import {pushRoute} from '@/core/navigation/openRoute'
import {resetAllCells} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {clipboard} from '@/platform/clipboard/clipboard'
import {phone} from '@/testing/doubles/phone'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {answersDrawn} from '@/testing/settle'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {minutesAgo} from '../../../../sandbox/frame/formats.ts'
import {orderWithCode} from '../../../../sandbox/orders/book.ts'
import {
  demoOrders,
  demoSales,
  firstItemId,
  ORDER_AGAINST_SELLER,
} from '../../../../sandbox/orders/seed/demoOrders.ts'

const sandbox = setUpSandbox()

const SEND = 'Kirim Pesanan'
const SEARCH = 'Cari Berdasarkan ID Pesanan'
/**
 * Matches the notice on a line whose codes are delivered but which is not yet marked as sent.
 */
const NOT_MARKED = /belum ditandai terkirim/

/**
 * Waits for the order's id on the page, so that the presses after it work on a loaded order.
 */
async function open(id_pesanan: string) {
  await perform(() => pushRoute('TransactionDetailStore', {id_pesanan}))
  await screen.findByText(id_pesanan)
}

/**
 * Presses the last button of each name: a sheet's button may be named like the one that opened the
 * sheet.
 */
async function press(...names: (string | RegExp)[]) {
  for (const name of names) {
    const buttons = await screen.findAllByRole('button', {name})
    // Without an initial value, `reduce` returns the last button. The array has at least one
    // element, since `findAllByRole` rejects when nothing matches.
    await fireEvent.press(buttons.reduce((_, later) => later))
  }
}

const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text)

const bodiesTo = (path: string) => sandbox.requestsTo(path).map(({body}) => body)

beforeEach(() => renderApp({as: 'seller'}))

describe('a line that needs codes', () => {
  const transactionid = firstItemId(demoSales.needsCodes)

  // The first code has a leading space and a trailing zero-width space. The test below expects '
  // A' to be sent: the visible space stays and the invisible character goes.
  async function sendCodes() {
    await open(demoSales.needsCodes)
    await press(SEND)
    await type('Kode Voucher 1', ' A\u200B')
    await type('Kode Voucher 2', 'B')
    await press(SEND)
  }

  test('is delivered as it looks and then marked, with its button busy all the while', async () => {
    const setText = jest.spyOn(clipboard, 'setText')
    // `hold` keeps the reply back until `release()`, which leaves time to press the button again
    // while the delivery runs.
    const delivery = sandbox.fail({path: STORE_SEND_VOUCHER, hold: true})
    await sendCodes()
    await press(SEND)
    expect(screen.getByRole('button', {name: SEND})).toBeBusy()
    delivery.release()

    await waitFor(() => expect(screen.queryByRole('button', {name: SEND})).toBeNull())
    // A single body proves that the second press sent nothing.
    expect(bodiesTo(STORE_SEND_VOUCHER)).toEqual([{transactionid, 'code[0]': ' A', 'code[1]': 'B'}])
    expect(bodiesTo(STORE_UPDATE)).toEqual([{transactionid, status: '3'}])
    // Comparing the last index of each path shows that the final status request comes after the
    // final load of the order. The prefix is cut off because the endpoint constants lack it.
    const paths = sandbox.requests.map(({path}) => path.replace('/api', ''))
    expect(paths.lastIndexOf(STORE_TRANSACTION_DETAIL)).toBeLessThan(
      paths.lastIndexOf(MEMBER_TRASACTION_STATUS),
    )
    await press(/Lihat Voucher/, 'Salin Semua')
    // `joinCodes` puts ' ; ' before each code when there are several, so 'A' and 'B' become ' ; A
    // ; B'.
    expect(setText).toHaveBeenCalledWith(' ; A ; B')
  })

  // In the first case the codes are stored but marking fails. In the second the codes are stored
  // but the reply is cut off. In the third the server agrees without storing them, so only the
  // app's own record of the delivery can prevent a second one.
  test.each([
    ['the status change fails', [{path: STORE_UPDATE, status: 500, times: 1}]],
    ['the reply is lost', [{path: STORE_SEND_VOUCHER, cut: true, afterWork: true}]],
    [
      'the order does not show the accepted codes',
      [
        {path: STORE_SEND_VOUCHER, body: {status: true}},
        {path: STORE_UPDATE, cut: true, times: 1},
      ],
    ],
  ])('is not delivered twice when %s, not even after a restart', async (_, faults) => {
    faults.forEach(fault => sandbox.fail(fault))
    await sendCodes()
    await screen.findByText(NOT_MARKED)
    await screen.unmount()
    // Unmounting and resetting the cells stand for a restart: state in memory is gone, while async
    // storage keeps its `DELIVERED_LINES`.
    resetAllCells()
    await renderApp({as: 'seller'})
    await open(demoSales.needsCodes)
    await answersDrawn(sandbox)
    // In the last case the sandbox agreed without storing the codes. They are added here, because
    // it refuses to mark a line as sent without them.
    for (const item of orderWithCode(sandbox.state, demoSales.needsCodes).items)
      item.codes = ['A', 'B']
    await press(SEND)

    await waitFor(() => expect(screen.queryByRole('button', {name: SEND})).toBeNull())
    // The one request is from before the restart, so the last press only marked the line as sent.
    expect(bodiesTo(STORE_SEND_VOUCHER)).toHaveLength(1)
    // Loading an order forgets the deliveries of lines that are no longer being processed, so no
    // entry may remain once the line is sent.
    expect((await asyncStorage.getObject('DELIVERED_LINES')) ?? []).toEqual([])
  })

  test('is looked at again before its codes go out, when nobody knows whether they have', async () => {
    sandbox.fail({path: STORE_SEND_VOUCHER, cut: true, afterWork: true})
    await open(demoSales.needsCodes)
    await press(SEND)
    await type('Kode Voucher 1', 'A')
    await type('Kode Voucher 2', 'B')
    // Registered after the page has loaded, so that the fault does not hit that first load. With
    // both the delivery's reply and a look at the order lost, the app cannot tell whether the
    // codes arrived.
    sandbox.fail({path: STORE_TRANSACTION_DETAIL, cut: true, times: 1})
    await press(SEND)
    await screen.findByText(/^Pengiriman kode belum dapat dipastikan/)
    await answersDrawn(sandbox)
    await press(SEND, SEND)

    await screen.findByText(NOT_MARKED)
    expect(bodiesTo(STORE_SEND_VOUCHER)).toHaveLength(1)
  })

  // A refusal can come as HTTP 200 with `status: false` or as an error status. Both are clear
  // answers, unlike a lost reply, so the server's message is shown.
  test.each([200, 422])(
    'keeps its codes after a refusal with HTTP %i, and a visit elsewhere',
    async status => {
      sandbox.fail({path: STORE_SEND_VOUCHER, status, body: {status: false, message: 'Kode salah'}})
      await sendCodes()
      await screen.findByText('Kode salah')
      await pressBackKey()
      await open(demoSales.needsCodes)
      await press(SEND)

      // Typed codes live in a cell for each line, which is reset only after the server accepts
      // them. They therefore outlast leaving the page.
      expect(screen.getByDisplayValue('B')).toBeOnTheScreen()
      expect(bodiesTo(STORE_UPDATE)).toEqual([])
    },
  )

  test('whose codes a slow server stores after all is not delivered again', async () => {
    // A gateway timeout leaves the outcome unknown, hence the message that delivery could not be
    // confirmed.
    sandbox.fail({path: STORE_SEND_VOUCHER, status: 504})
    await sendCodes()
    await screen.findByText(/^Pengiriman kode belum dapat dipastikan/)
    await answersDrawn(sandbox)
    // The codes turn up in the order only after the failure was reported, so the next attempt has
    // to notice them before it sends.
    for (const item of orderWithCode(sandbox.state, demoSales.needsCodes).items)
      item.codes = [' A', 'B']
    await press(SEND, SEND)
    await screen.findByText(NOT_MARKED)
    expect(bodiesTo(STORE_SEND_VOUCHER)).toHaveLength(1)
  })

  test('whose codes went out from another phone shows so after the refusal', async () => {
    await open(demoSales.needsCodes)
    await press(SEND)
    await type('Kode Voucher 1', 'A')
    await type('Kode Voucher 2', 'B')
    // The page was loaded before this edit and still holds the line without codes. The reload
    // after the refusal brings in the new ones.
    for (const item of orderWithCode(sandbox.state, demoSales.needsCodes).items)
      item.codes = ['C', 'D']
    await press(SEND)
    await screen.findByText('Kode voucher pesanan ini sudah dikirim')
    await screen.findByText(NOT_MARKED)
  })

  test.each([{}, {cut: true}])('keeps its open sheet through a reload: %j', async fault => {
    await open(demoSales.needsCodes)
    await press(SEND)
    await type('Kode Voucher 1', 'A')
    await type('Kode Voucher 2', ' ')
    sandbox.fail({path: STORE_TRANSACTION_DETAIL, ...fault})
    await perform(() => phone.setAppState('background'))
    await perform(() => phone.setAppState('active'))
    await answersDrawn(sandbox)

    // One request opened the page and one followed the return to the app.
    expect(sandbox.requestsTo(STORE_TRANSACTION_DETAIL)).toHaveLength(2)
    expect(screen.getByDisplayValue('A')).toBeOnTheScreen()
    // The last button of this name is the sheet's own. It is disabled because the second code is
    // only a space.
    expect(screen.getAllByRole('button', {name: SEND}).at(-1)).toBeDisabled()
  })
})

test('a refused cancellation says why and keeps its reason for the next try', async () => {
  // `times: 1` refuses the first try only. The second goes through without the reason being typed
  // again, which shows that the sheet kept it.
  sandbox.fail({path: STORE_UPDATE, body: {status: false, message: 'Sibuk'}, times: 1})
  await open(demoOrders.processing)
  await press('Menu pesanan', 'Batalkan Pesanan')
  await type('Tulis alasan pembatalan', 'Stok habis')
  await press('Lanjutkan Pembatalan')
  await screen.findByText('Sibuk')
  await answersDrawn(sandbox)
  await press('Lanjutkan Pembatalan', 'Detail Pembatalan')

  await screen.findByText(/Alasan Pembatalan:\s+Stok habis/)
})

test("a page acts on its own line after a buyer's order lay above it", async () => {
  // Makes the seller the buyer of the other order, so that the same account can open it on the
  // buyer's page.
  orderWithCode(sandbox.state, demoOrders.sent).buyerId = demoAccounts.seller.id
  await open(demoOrders.processing)
  await perform(() => pushRoute('TrasactionDetail', {id_pesanan: demoOrders.sent}))
  await screen.findByText(demoOrders.sent)
  await pressBackKey()
  await press(SEND, 'Ya')
  await answersDrawn(sandbox)

  const transactionid = firstItemId(demoOrders.processing)
  // The id must come from the order underneath, not from the one that was opened above it.
  expect(bodiesTo(STORE_UPDATE)).toEqual([{transactionid, status: '3'}])
})

test('a Proses Kilat line says so once its deadline has passed', async () => {
  const overdue = 'Pesanan ini melebihi jaminan 10 menit'
  await open(demoSales.kilat)
  expect(screen.queryByText(overdue)).toBeNull()

  const [item] = orderWithCode(sandbox.state, demoSales.kilat).items
  // Eleven minutes is just past the ten that the message names. The page learns of the changed
  // history through the reload on return to the app.
  for (const step of item?.history ?? []) step.at = minutesAgo(11)
  await perform(() => phone.setAppState('background'))
  await perform(() => phone.setAppState('active'))
  await screen.findByText(overdue)
})

test('the order speaks one language, whichever the member has chosen', async () => {
  // The labels checked below are Indonesian and must stay so under the English locale.
  await act(() => setLocale('EN'))
  await open(demoSales.kilat)
  for (const text of ['Batal Otomatis:', 'Menit', /^Biaya Layanan/]) {
    expect(screen.getAllByText(text)).not.toEqual([])
  }
})

test("a complained line opens its case on the store's side", async () => {
  const transaction_id = firstItemId(ORDER_AGAINST_SELLER)
  await open(ORDER_AGAINST_SELLER)
  await press('Percakapan Moderasi')
  await routeOpens('ComplaintChat', {
    transaction_id,
    name: `TRX${transaction_id}`,
    code: '1',
    isSeller: true,
  })
})

describe('the list', () => {
  const lastQuery = () => sandbox.requestsTo(LIST).at(-1)?.query

  // Fires the list's end event by hand, since no real scrolling takes place in the test.
  async function reachEnd() {
    await fireEvent(screen.getByTestId('sellerTransactionListTI'), 'endReached')
    await answersDrawn(sandbox)
  }

  async function openList() {
    await perform(() => pushRoute('SellerTransaction'))
    await screen.findByPlaceholderText(SEARCH)
    await answersDrawn(sandbox)
  }

  test('sends only the filters that were set', async () => {
    await openList()
    // The tab cell starts at 1, whose status is '2'.
    expect(lastQuery()).toEqual({page: '1', limit: '10', status: '2'})
    // This text is not submitted; pressing the tab applies it, so the last query has an empty
    // `search`. The reset then passes no end date, which becomes today.
    await type(SEARCH, '')
    await fireEvent.press(screen.getByRole('tab', {name: 'Semua'}))
    await press('Filter', 'Reset')
    await answersDrawn(sandbox)
    expect(lastQuery()).toEqual({page: '1', limit: '10', search: '', enddate: toDate(dateNow())})
  })

  test('asks again on return to the app, perhaps for an order that no notification has told of', async () => {
    await openList()
    await perform(() => phone.setAppState('active'))
    await answersDrawn(sandbox)
    expect(sandbox.requestsTo(LIST)).toHaveLength(2)
  })

  test('asks again for a page that failed, and starts anew after a change', async () => {
    // Every page repeats `total_page: 3`, which is where paging has to stop.
    const row = {id_pesanan: demoOrders.processing, product: 'Berlian', total_page: 3}
    const data = Array.from({length: 30}, () => row)
    sandbox.fail({path: LIST, body: {status: true, data}})
    sandbox.fail({path: LIST, query: {page: '2'}, status: 500, times: 1})
    await openList()
    await type(SEARCH, 'INV')
    await fireEvent(screen.getByPlaceholderText(SEARCH), 'submitEditing')
    await answersDrawn(sandbox)
    for (let ends = 0; ends < 4; ends++) await reachEnd()
    const pages = sandbox.requestsTo(LIST).map(({query}) => query.page)
    // The two first pages are the opening and the search. Page 2 fails once and is asked for again
    // at the next end, then page 3 follows. The fourth end requests nothing, because 3 is the last
    // page.
    expect(pages).toEqual(['1', '1', '2', '2', '3'])

    await press(/Berlian/, SEND, 'Ya')
    await answersDrawn(sandbox)
    await pressBackKey()
    expect(screen.getByPlaceholderText(SEARCH)).toHaveDisplayValue('')
    await reachEnd()
    // The status change moved the list to tab 0 and a new edition, so neither status nor search is
    // sent any more.
    expect(lastQuery()).toEqual({page: '2', limit: '10'})
  })
})
