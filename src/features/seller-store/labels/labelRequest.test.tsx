/*
 * Drives the label pages through the rendered app against a sandbox, from the first read to the
 * reloaded status. `openPage` writes the store's standing and opens the page; `request` ticks the
 * agreement and presses the button. Faults are registered where they should strike: before
 * `openPage` for the first read, after it for the request or the reload.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {STORE_APPLY_INSTANT, STORE_PERFORMANCE} from '@/core/api/endpoints'
import {pushRoute} from '@/core/navigation/openRoute'
import {currentRoute, perform, pressBackKey, renderApp} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {settle} from '@/testing/settle'

import {standingOf, type Standing} from '../../../../sandbox/seller-store/labels/standing.ts'
import type {ServiceLabel} from './labelApi'

const sandbox = setUpSandbox()
const BUTTON = {name: 'Request Fitur Instant'}

async function openPage(label: ServiceLabel, standing: Partial<Standing> = {status: '0'}) {
  // Has to come before the app starts, or the page could read the old standing.
  Object.assign(standingOf(sandbox.state, {id: '1'}, label), standing)
  await renderApp({as: 'seller'})
  await perform(() => pushRoute(label === 'instant' ? 'RequestInstant' : 'RequestKilat'))
  await screen.findByText('Syarat & Ketentuan')
  await settle(sandbox)
}

async function request() {
  await fireEvent.press(screen.getByRole('checkbox'))
  await fireEvent.press(screen.getByRole('button', BUTTON))
}

test('the request needs the tick, goes out once, and then waits for the admin', async () => {
  await openPage('instant')
  expect(screen.getByRole('button', BUTTON)).toBeDisabled()
  // `hold` keeps the answer back until `release`, so the second press below falls into the time
  // when the first request is still under way.
  const slow = sandbox.fail({path: STORE_APPLY_INSTANT, hold: true})
  await request()
  await fireEvent.press(screen.getByRole('button', BUTTON))
  slow.release()

  await screen.findByText('Permintaan Fitur Instant Dikirim')
  await fireEvent.press(screen.getByText('OK'))
  await screen.findByText('Request Kamu Menunggu Respon Admin')
  expect(screen.queryByText('Request Fitur')).toBeNull()
  expect(sandbox.requestsTo(STORE_APPLY_INSTANT)).toHaveLength(1)
})

// The last row loses the answer after the work is done: `applyForLabelTask` then reads the
// standing again, finds a status other than "0" and reports success. With the 500 the dialog falls
// back to `notSent`, which the regular expression looks for.
test.each([
  [{status: 500}, 'Request gagal', true],
  [{body: {status: true, message: ''}}, 'Permintaan Fitur Instant Dikirim', false],
  [{cut: true, afterWork: true}, 'Permintaan Fitur Instant Dikirim', false],
])('a request that meets %j is titled "%s"', async (fault, title, hasFallback) => {
  await openPage('instant')
  sandbox.fail({path: STORE_APPLY_INSTANT, ...fault})
  await request()
  await screen.findByText(title)
  expect(screen.queryByText(/^Tidak dapat mengirimkan/) !== null).toBe(hasFallback)
})

test('a request is answered also when its page has been left', async () => {
  await openPage('instant')
  const slow = sandbox.fail({path: STORE_APPLY_INSTANT, hold: true})
  await request()
  await pressBackKey()
  await waitFor(() => expect(currentRoute().name).not.toBe('RequestInstant'))
  slow.release()
  // The full stop in the pattern matters: the dialog's bare title has none and would not match.
  await screen.findByText(/^Permintaan Fitur Instant Dikirim\./)
})

// Row one meets both minimums, 120 of 50 and 90 of 90, and still gets no button; the next two have
// 49 sales and get it. The 1 is a yes sent as a number, and the last row shows that the data is
// used although `status` is false.
test.each([
  [true, 120, false],
  [true, 49, true],
  [true, 49, 1],
  [false, 49, false],
])(
  'an answer %s with %i sales: the verdict %s alone decides',
  async (status, sales, iseligible) => {
    const data = {instant_status: '0', jumlah_transaksi: sales, persentase_sukses: 90, iseligible}
    sandbox.fail({path: STORE_PERFORMANCE, body: {status, data}})
    await openPage('instant')
    expect(screen.getByText(`${sales} Transaksi`)).toBeOnTheScreen()
    expect(screen.queryByRole('button', BUTTON) !== null).toBe(Boolean(iseligible))
  },
)

test('a failed read shows zeros and can be tried again', async () => {
  // Fails once only, so the retry reads the standing stored by the next line, status "5".
  sandbox.fail({path: STORE_PERFORMANCE, status: 500, times: 1})
  await openPage('instant', {status: '5', reason: 'Kode palsu'})
  expect(screen.getByText('0 Transaksi')).toBeOnTheScreen()
  await fireEvent.press(screen.getByText('Coba Lagi'))
  await screen.findByText('Admin Menonaktifkan fitur ini di Toko Kamu')
  expect(screen.getByText('Kode palsu')).toBeOnTheScreen()
})

test('a request whose outcome could not be read offers to read it again', async () => {
  await openPage('instant')
  // Registered after the page has loaded, so it strikes the read that follows the request, not the
  // first one.
  sandbox.fail({path: STORE_PERFORMANCE, status: 500, times: 1})
  await request()
  await fireEvent.press(await screen.findByText('OK'))
  await fireEvent.press(await screen.findByText('Coba Lagi'))
  await screen.findByText('Request Kamu Menunggu Respon Admin')
})

// Kilat has `foldsReason` set, so the reason must be absent until the link is pressed; the Instant
// page shows it at once.
test('the Kilat page shows the reason of a rejection after a tap', async () => {
  await openPage('kilat', {status: '4', reason: 'Sering terlambat'})
  expect(screen.getByText('Admin Menolak Request Kamu')).toBeOnTheScreen()
  expect(screen.queryByText('Sering terlambat')).toBeNull()
  await fireEvent.press(screen.getByText('Silahkan lihat alasan disini'))
  expect(screen.getByText('Sering terlambat')).toBeOnTheScreen()
})
