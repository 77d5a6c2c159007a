/*
 * Tests a seller's voucher codes in the rendered app against a sandbox server: entering, checking,
 * storing, withdrawing and counting them. Most tests open a variation with `openStock`, enter
 * codes with `check`, and then compare the screen with the requests that the sandbox has received.
 * A fault has to be registered before the step that sends its request, and `hold` keeps an answer
 * back until `release`. The last two tests cover the product editor, where the codes live in a
 * cell.
 */
import {fireEvent, renderHook, screen, waitFor} from '@testing-library/react-native'

import {
  STORE_TOTAL_VOUCHER,
  STORE_VOUCHER_INSERT,
  STORE_VOUCHER_LIST,
  STORE_VOUCHER_REASON,
  STORE_VOUCHER_REMOVE_DUPLICATES,
} from '@/core/api/endpoints'
import {openRoute} from '@/core/navigation/openRoute'
import {readCell, writeCell} from '@/core/state/cells'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {answersDrawn, settle} from '@/testing/settle'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {rowOf} from '../../../../sandbox/catalogue/model.ts'
import {stockCodes} from '../../../../sandbox/seller-products/codes.ts'
import {sellersInstantId as variationId} from '../../../../sandbox/seller-products/demoCodes.ts'
import {aEditedStockVoucherData} from '../list/myProductState'
import {aVoucherPinVerification} from '../state'
import {aListVoucherValue} from './voucherCodeCells'
import {useVoucherCount} from './voucherCodeState'

const sandbox = setUpSandbox()
// Jest allows five seconds by default, which is short for tests that walk through several screens.
jest.setTimeout(60_000)

const {pin} = demoAccounts.seller

beforeEach(() => renderApp({as: 'seller'}))

const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text))
const badge = () => screen.getByTestId('voucherStockBadgeTI')
/**
 * Gives entries and not objects, because `toEqual` ignores the order of an object's keys but not
 * that of an array. The tests so fix the order of the form fields too.
 */
const fields = (path: string) => sandbox.requestsTo(path).map(({body}) => Object.entries(body))

async function openStock(codes: string[]) {
  // The sandbox keeps the product's stock number apart from its codes, so both are set here to
  // agree.
  rowOf(sandbox.state.catalogue.products, variationId).stock = codes.length
  sandbox.state.orders.codeStock.set(variationId, codes)
  // Has to come before the route opens, since an entry without the PIN leads to the PIN question.
  writeCell(aVoucherPinVerification, pin)
  await perform(() => openRoute('Voucher', {variationId}))
  await screen.findByText('+ Tambah Kode')
  await settle(sandbox)
}

/**
 * Returns without waiting for the result of the check. A test that needs it waits for the
 * "Masukkan … Data" button, whose number is the count of codes left.
 */
async function check(typed: string) {
  await press('+ Tambah Kode')
  await fireEvent.changeText(await screen.findByLabelText('Kode voucher'), typed)
  await press('Periksa Jumlah Kode')
}

test('codes stay through a failed and a refused storing, and are then stocked', async () => {
  await openStock([])
  expect(badge()).toHaveTextContent('TOTAL VOUCHER TERSEDIA HABIS0')
  await check('KODE-1\nKODE-2')

  // The first round fails by its HTTP status, the second by `status: false` in a 200 answer. With
  // `times: 1` each fault hits one request, so the third press below gets through.
  for (const status of [500, 200]) {
    const message = `Ditolak ${status}`
    sandbox.fail({path: STORE_VOUCHER_INSERT, status, body: {status: false, message}, times: 1})
    await press('Masukkan 2 Data')
    await screen.findByText(message)
    expect(screen.getByText('KODE-2')).toBeVisible()
  }
  await press('Masukkan 2 Data')
  await routeOpens('Voucher')
  await settle(sandbox)

  // The three requests must be identical: two that failed and the one that worked. The codes keep
  // the order in which they were typed.
  const sent = {productid: variationId, 'value[0]': 'KODE-1', 'value[1]': 'KODE-2', pin}
  expect(fields(STORE_VOUCHER_INSERT)).toEqual(Array(3).fill(Object.entries(sent)))
  expect(badge()).toHaveTextContent('TOTAL VOUCHER TERSEDIA HAMPIR HABIS2')
  // The request carries the variation id as text, but this cell holds it as a number.
  expect(readCell(aEditedStockVoucherData)[0]).toEqual({id: Number(variationId), value: 2})

  await pressBackKey()
  // Going back from the stock empties the PIN cell.
  await waitFor(() => expect(readCell(aVoucherPinVerification)).toBe(''))
})

test('codes whose storing failed are in each next entry, until the seller changes them', async () => {
  await openStock([])
  await check('KODE-1\nKODE-2')
  // Held so that the seller can leave the entry before the failure arrives.
  const slow = sandbox.fail({path: STORE_VOUCHER_INSERT, hold: true, status: 500})
  void press('Masukkan 2 Data')
  await waitFor(() => expect(fields(STORE_VOUCHER_INSERT)).toHaveLength(1))
  await perform(() => openRoute('Voucher', {variationId}))
  slow.release()
  await settle(sandbox)

  // Each row gives the text that the entry must open with and, optionally, the text typed next.
  // The first visit changes nothing, so the second finds both codes again; it leaves "KODE-2" for
  // the third, which clears the field for the fourth.
  for (const [kept, change] of [
    ['KODE-1\nKODE-2'],
    ['KODE-1\nKODE-2', 'KODE-2'],
    ['KODE-2', ''],
    [''],
  ]) {
    await press('+ Tambah Kode')
    const entry = await screen.findByLabelText('Kode voucher')
    expect(entry).toHaveDisplayValue(kept ?? '')
    // Compared with undefined, because an empty text is a real change: it clears the field.
    if (change !== undefined) await fireEvent.changeText(entry, change)
    await pressBackKey()
    await routeOpens('Voucher')
  }
})

test('an entry that is opened while its codes are being stored closes when they are', async () => {
  await openStock([])
  await check('KODE-1\nKODE-2')
  const slow = sandbox.fail({path: STORE_VOUCHER_INSERT, hold: true})
  void press('Masukkan 2 Data')
  await waitFor(() => expect(fields(STORE_VOUCHER_INSERT)).toHaveLength(1))
  await perform(() => openRoute('Voucher', {variationId}))
  await press('+ Tambah Kode')
  // The storing is still held, so this new entry shows the codes that are on their way.
  expect(await screen.findByLabelText('Kode voucher')).toHaveDisplayValue('KODE-1\nKODE-2')

  slow.release()
  // The second entry closes although the storing was started from the first.
  await routeOpens('Voucher')
})

/**
 * `cut` ends a request without an answer. With `afterWork: true` the sandbox does the work first,
 * so the codes are stored although the app hears nothing.
 */
const UNANSWERED = {path: STORE_VOUCHER_INSERT, cut: true, times: 1}
/**
 * This path serves the check before storing and also the look for lost codes after it.
 */
const NO_CHECK = {path: STORE_VOUCHER_REMOVE_DUPLICATES, cut: true, times: 1}

// The last column is the expected number of storing requests: 1 if the code arrived the first
// time, 2 if it had to be sent again.
test.each([
  ['arrived', [{...UNANSWERED, afterWork: true}], 1],
  ['did not arrive', [UNANSWERED], 2],
  ['arrived, as the next press finds out', [{...UNANSWERED, afterWork: true}, NO_CHECK], 1],
])('codes whose storing got no answer and that %s are stored once', async (_, faults, stores) => {
  await openStock([])
  await check('KODE-1')
  await screen.findByText('Masukkan 1 Data')
  // Registered after the first check has ended, which would otherwise use up `NO_CHECK`.
  faults.forEach(fault => sandbox.fail(fault))
  await press('Masukkan 1 Data')
  await answersDrawn(sandbox)
  // If the app could not settle the matter by itself, it is still on the confirmation and needs a
  // second press.
  if (currentRoute().name !== 'Voucher') await press('Masukkan 1 Data')

  await routeOpens('Voucher')
  expect(fields(STORE_VOUCHER_INSERT)).toHaveLength(stores)
})

test.each(['the same entry', 'a new entry'])(
  'codes that are stored after the app has given up are not sent again by %s',
  async entry => {
    await openStock([])
    await check('KODE-1\nKODE-2')
    await screen.findByText('Masukkan 2 Data')
    sandbox.fail({path: STORE_VOUCHER_INSERT, status: 504, times: 1})
    await press('Masukkan 2 Data')
    await screen.findByText(/Kode mungkin sudah tersimpan/)
    // The sandbox has stocked neither code yet, so the check in the new entry still leaves two.
    if (entry === 'a new entry') {
      await perform(() => openRoute('Voucher', {variationId}))
      await check('KODE-1\nKODE-2')
      await screen.findByText('Masukkan 2 Data')
    }

    const {state} = sandbox
    // Stocks one of the two codes after the app has reported the failure, as a slow server would.
    stockCodes(state, rowOf(state.catalogue.products, variationId), ['KODE-1'])
    await press('Masukkan 2 Data')
    await routeOpens('Voucher')
    // Only the code that is not yet stocked goes out, and its index starts at 0 again.
    const sent = {productid: variationId, 'value[0]': 'KODE-2', pin}
    expect(fields(STORE_VOUCHER_INSERT).at(-1)).toEqual(Object.entries(sent))
  },
)

// One answer is a refusal with an empty list, the other a success without a list. Neither proves
// that the code has been stored.
test.each([
  {status: false, data: []},
  {status: true, data: null},
])('a look for lost codes that brings %j takes none of them for stored', async answer => {
  await openStock([])
  await check('KODE-1')
  await screen.findByText('Masukkan 1 Data')
  sandbox.fail(UNANSWERED)
  const body = {...answer, message: 'PIN telah diganti'}
  // Has no `times`, so it also answers the look that follows the second press.
  sandbox.fail({path: STORE_VOUCHER_REMOVE_DUPLICATES, body})
  await press('Masukkan 1 Data')
  await screen.findByText(/Kode mungkin sudah tersimpan/)
  await press('Masukkan 1 Data')
  await screen.findByText('PIN telah diganti')
  expect(screen.getByText('KODE-1')).toBeVisible()
  // The second press ends at the refused look and sends no further storing.
  expect(fields(STORE_VOUCHER_INSERT)).toHaveLength(1)
})

test('an entry rests while its codes are being stored, and then closes', async () => {
  await openStock([])
  await check('KODE-1')
  await screen.findByText('Masukkan 1 Data')
  const slow = sandbox.fail({path: STORE_VOUCHER_INSERT, hold: true})
  await press('Masukkan 1 Data')
  // The back key still works while this button rests, so the entry field behind it must refuse
  // changes too.
  expect(screen.getByRole('button', {name: 'Edit Data'})).toBeDisabled()
  await pressBackKey()
  await routeOpens('CreateVoucher')
  await fireEvent.changeText(screen.getByLabelText('Kode voucher'), 'KODE-1\nKODE-2')
  // The match is exact, so it would fail if the field had taken the second code.
  expect(screen.getByDisplayValue('KODE-1')).toBeOnTheScreen()

  slow.release()
  await routeOpens('Voucher')
})

test('a check that was left behind does not answer for the next one', async () => {
  await openStock([])
  // `times: 1` holds the first check alone; the one for "KODE-BARU" is answered at once.
  const slow = sandbox.fail({path: STORE_VOUCHER_REMOVE_DUPLICATES, hold: true, times: 1})
  await check('KODE-LAMA')
  await routeOpens('AfterInputVoucher')
  await perform(() => openRoute('Voucher', {variationId}))
  await check('KODE-BARU')
  await screen.findByText('Masukkan 1 Data')

  slow.release()
  await answersDrawn(sandbox)
  // The late answer for "KODE-LAMA" must not replace the codes now on screen.
  expect(screen.getByText('KODE-BARU')).toBeVisible()
})

test('a storing that ends after the seller has left is told, and opens nothing', async () => {
  await openStock([])
  const slow = sandbox.fail({path: STORE_VOUCHER_INSERT, hold: true})
  await check('KODE-1')
  await press('Masukkan 1 Data')
  await perform(() => openRoute('MainTabStack'))

  slow.release()
  await screen.findByText('1 kode voucher berhasil ditambahkan')
  // The app stays on the tab that the seller went to and does not return to the stock.
  await routeOpens('Marketplace')
})

test('a refused withdrawal says so, and one that went through keeps its reason', async () => {
  await openStock(['KODE-1'])
  sandbox.fail({path: STORE_VOUCHER_REASON, body: {status: false, message: 'X'}, times: 1})
  // The single fault refuses the first round with "X"; the second goes through and marks the code
  // "Ditarik".
  for (const outcome of ['X', 'Ditarik']) {
    await press('KODE-1')
    await press('Lainnya')
    await fireEvent.press(screen.getByRole('button', {name: 'Konfirmasi'}))
    await screen.findByText(outcome)
    await settle(sandbox)
  }
  // Index 1 is the withdrawal that succeeded. The space after the reason is part of what is sent.
  expect(sandbox.requestsTo(STORE_VOUCHER_REASON)[1]?.body).toMatchObject({reason: 'Lainnya ', pin})

  await press('KODE-1')
  expect(screen.getByText('Kode: KODE-1')).toBeVisible()
})

test.each([
  [true, 'Ditarik', 0],
  [false, 'Tersedia', 1],
])('a withdrawal without an answer tells the truth when %s', async (afterWork, label, told) => {
  await openStock(['KODE-1'])
  sandbox.fail({path: STORE_VOUCHER_REASON, cut: true, afterWork})
  await press('KODE-1')
  await press('Lainnya')
  await fireEvent.press(screen.getByRole('button', {name: 'Konfirmasi'}))
  await settle(sandbox)
  expect(screen.getByText(label)).toBeVisible()
  // `queryAllByText` gives an empty array where nothing matches, so the same line can expect 0
  // messages or 1.
  expect(screen.queryAllByText(/^Maaf, terjadi kesalahan/)).toHaveLength(told)
})

test('an answer without a count is not "sold out"', async () => {
  // Comes before `openStock`, because opening the screen already asks for the count.
  sandbox.fail({path: STORE_TOTAL_VOUCHER, body: {status: true, data: {total_voucher: null}}})
  await openStock(['KODE-1'])
  expect(badge()).toHaveTextContent('TOTAL VOUCHER TERSEDIA–')
  // No stock is reported either: a missing count must not become a 0 here.
  expect(readCell(aEditedStockVoucherData)).toEqual([])
})

test('a late count stays with its own variation', async () => {
  const body = {status: true, data: {total_voucher: 9}}
  // The 9 belongs to variation "1" and arrives after the hook has moved on to the other variation.
  sandbox.fail({path: STORE_TOTAL_VOUCHER, body, delayMs: 300, times: 1})
  const {result, rerender} = await renderHook(useVoucherCount, {initialProps: '1'})
  await waitFor(() => expect(fields(STORE_TOTAL_VOUCHER)).toHaveLength(1))
  await rerender(variationId)

  await answersDrawn(sandbox)
  expect(result.current.count).toBe(rowOf(sandbox.state.catalogue.products, variationId).stock)
})

test('an entry that comes back without the PIN leads to the PIN, and asks for nothing', async () => {
  await perform(() => openRoute('CreateVoucher', {variationId}))
  await screen.findByText('Masukkan PIN')
  await routeOpens('Voucher', {variationId})
  // Not even the list of codes is requested before the PIN is known.
  expect(fields(STORE_VOUCHER_LIST)).toEqual([])
})

test("the editor's codes are checked, added and removed on the phone", async () => {
  writeCell(aListVoucherValue, ['KODE-1'])
  await perform(() => openRoute('AddProductVariationVoucher'))
  await check('abcd')
  // "abcd" does not pass, so the entry stays open for another try.
  await routeOpens('CreateVoucherAddProduct')

  await fireEvent.changeText(screen.getByLabelText('Kode voucher'), 'KODE-1\nKODE-2')
  await press('Periksa Jumlah Kode')
  await screen.findByText(/^Terdapat kode yang sama/)
  // "KODE-1" is already in the cell and is dropped, which leaves one code of the two typed.
  await press('Masukkan 1 Data')
  await routeOpens('AddProductVariationVoucher')
  await fireEvent.press(await screen.findByLabelText('Hapus KODE-1'))

  expect(readCell(aListVoucherValue)).toEqual(['KODE-2'])
  expect(fields(STORE_VOUCHER_REMOVE_DUPLICATES)).toEqual([])
})

test("quick taps on the bin of an editor's code delete no other code", async () => {
  await perform(() => openRoute('AddProductVariationVoucher'))
  await perform(() => writeCell(aListVoucherValue, ['11111', '22222', '33333']))
  const startMs = performance.now()
  for (const ms of [0, 300, 600]) {
    // Looks up the first bin anew in each round. Once "11111" is gone, that bin belongs to
    // "22222", which the taps 300 and 600 ms after the first must spare.
    const [bin] = await screen.findAllByLabelText(/^Hapus/)
    if (bin) await fireEvent.press(bin, {nativeEvent: {timestamp: startMs + ms}})
  }
  expect(readCell(aListVoucherValue)).toEqual(['22222', '33333'])
})
