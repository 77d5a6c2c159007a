/*
 * Drives the seller's dashboard through the whole rendered app, in both its looks, against a
 * sandbox that stands in for the server. A test first sets the answers or outages it needs, then
 * opens the dashboard, since opening it already sends the requests. After that it presses buttons
 * by their accessible names and checks texts, routes and the requests that the sandbox received.
 * The statistics, the order tabs, the first PIN, failed loads and sharing are covered this way.
 */
import {fireEvent, screen, waitFor, within} from '@testing-library/react-native'
import {Share} from 'react-native'

import {
  STORE_DASHBOARD,
  STORE_DASHBOARD_TRANSACTION,
  STORE_PERFORMANCE,
  STORE_PERFORMANCE_KILAT,
} from '@/core/api/endpoints'
import {generateDataMothReport} from '@/core/format/dates'
import {goBack, pushRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {aSelectedCategoryTransactionData} from '@/features/seller-products/store-orders/orderTabs'
import {phone} from '@/testing/doubles/phone'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {settle} from '@/testing/settle'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {fullStarsOf, monthFilterOf} from './rules'
import {reloadStoreFigures} from './storeDashboardState'

const sandbox = setUpSandbox()
/**
 * The months come newest first. The cast promises at least three of them, which the array type
 * from `map` cannot express.
 */
const [thisMonth, lastMonth, earlierMonth] = generateDataMothReport().map(month => ({
  title: month.title,
  filterdate: monthFilterOf(month),
})) as [Month, Month, Month]
type Month = {title: string; filterdate: string}

const yes = (data: object) => ({status: true, data})
/**
 * Despite its name, `fail` also serves to replace an answer with a successful one. An empty
 * `filterdate` stands for the dashboard's own figures, any other for one month in the statistics.
 */
const answerFigures = (filterdate: string, data: object) =>
  sandbox.fail({path: STORE_DASHBOARD_TRANSACTION, query: {filterdate}, body: yes(data)})

const button = (name: string | RegExp) => screen.findByRole('button', {name})
const press = async (name: string | RegExp) => fireEvent.press(await button(name))
/**
 * Gives null for a button without a badge, so a missing badge fails the text check that follows.
 */
const badgeOf = async (name: RegExp) => within(await button(name)).queryByTestId('countBadgeTI')

/**
 * Set the answers for the first load before calling this. The awaited text exists in one look
 * only, so a switch without effect fails here and not later in the test.
 */
async function openDashboard(look: 'revamped' | 'legacy') {
  await sandbox.setSwitches({REVAMP_STORE: look === 'revamped'})
  await renderApp({as: 'seller'})
  await perform(() => pushRoute('StoreStack'))
  await screen.findByText(look === 'revamped' ? 'Dashboard Toko' : 'TOTAL INCOME')
  await settle(sandbox)
}

function pullToRefresh() {
  // Searches the host nodes by type and takes the last match in the tree. An empty result leaves
  // `control` undefined, hence the check below.
  const [control] = screen.container.queryAll(node => /Refresh/.test(node.type)).slice(-1)
  if (!control) throw new Error('Nothing can be pulled')
  return fireEvent(control, 'refresh')
}

// Pins the edges: a missing or negative rating gives 0 stars, a half rounds up, and anything above
// 5 stays at 5.
test.each([
  [undefined, 0],
  [-1, 0],
  [4.49, 4],
  [4.5, 5],
  [7, 5],
])('a rating of %s has %i full stars', (rating, stars) => {
  expect(fullStarsOf(rating)).toBe(stars)
})

describe('the statistics', () => {
  // The button that opens the month picker is titled with the month on show, so the caller must
  // say which one that is.
  async function chooseMonth(shown: Month, wanted: Month) {
    await press(shown.title)
    await screen.findByText('Pilih Tanggal')
    await press(wanted.title)
  }

  beforeEach(async () => {
    // Differs from this month's answer in every shared field (7 against 1 new orders, 4.5 against
    // 2), so figures that leak from the statistics into the dashboard are noticed. Some numbers
    // are sent as strings on purpose, since the page must cope with both.
    answerFigures('', {pesanan_baru: '7', produk_habis: 100, rating: '4.5'})
    answerFigures(thisMonth.filterdate, {
      pesanan_baru: 1,
      rating: 2,
      product_sold_text: 12,
      pendapatan_perbulan_text: '20.000',
      pendapatan_all_text: 1500000,
    })
    await openDashboard('revamped')
    await press('Laporan Statistik')
    await screen.findByText('12 Produk')
  })

  test("show a month's figures, and leave the dashboard's as they are", async () => {
    for (const text of ['Rp20.000', 'Rp1.500.000', '0%']) screen.getByText(text)
    await press('Tutup')

    expect(await badgeOf(/^Pesanan Baru/)).toHaveTextContent('7')
    // 100 items are out of stock, and the badge stops counting at 99.
    expect(await badgeOf(/^Akan habis/)).toHaveTextContent('99+')
    screen.getByText('4.50')
  })

  test('never show the month before under a month that has failed', async () => {
    const query = {filterdate: lastMonth.filterdate}
    // `times: 1` fails the first request only, so the retry below gets the sandbox's regular
    // answer. Its number is not fixed here, which is why the last check accepts any digits.
    sandbox.fail({path: STORE_DASHBOARD_TRANSACTION, query, status: 500, times: 1})
    await chooseMonth(thisMonth, lastMonth)
    await button('Coba Lagi')
    expect(screen.queryByText('12 Produk')).toBeNull()

    await press('Coba Lagi')
    await screen.findByText(/^\d+ Produk$/)
  })

  test('drop the late answer for a month that was left, and reopen on this month', async () => {
    const query = {filterdate: lastMonth.filterdate}
    const body = yes({product_sold_text: 99})
    // `hold` keeps this answer back until `release()`, after the test has moved on to another
    // month. If it were still applied, "99 Produk" would replace "3 Produk".
    const late = sandbox.fail({path: STORE_DASHBOARD_TRANSACTION, query, body, hold: true})
    answerFigures(earlierMonth.filterdate, {product_sold_text: 3})
    await chooseMonth(thisMonth, lastMonth)
    expect(screen.queryByText('12 Produk')).toBeNull()
    await chooseMonth(lastMonth, earlierMonth)
    await screen.findByText('3 Produk')
    late.release()
    await settle(sandbox)
    screen.getByText('3 Produk')

    // Opens the month picker and closes the statistics from there. Reopening must show neither the
    // picker nor the earlier month, but the report's title and this month's 12 products.
    await press(earlierMonth.title)
    await press('Tutup')
    await press('Laporan Statistik')
    await screen.findByText('12 Produk')
    screen.getByText('Laporan dan Statistik')
  })
})

// Each entry is paired with the tab at the same position. In the legacy look "Pesanan Baru" and
// "Perlu Diproses" both lead to tab 1.
test.each([
  [
    'revamped',
    ['Lihat Semua', 'Pesanan Baru', 'Terkirim', 'Selesai', 'Dikomplain'],
    [0, 1, 2, 3, 5],
  ],
  [
    'legacy',
    ['Lihat Semua', 'Pesanan Baru', 'Terkirim', 'Perlu Diproses', 'Moderasi'],
    [0, 1, 2, 1, 5],
  ],
] as const)('the %s dashboard opens the orders on their tab', async (look, entries, tabs) => {
  await openDashboard(look)

  for (const [at, entry] of entries.entries()) {
    // Matches the start only, since an entry's accessible name can go on with its count.
    await press(new RegExp(`^${entry}`))
    await routeOpens('SellerTransaction')
    // The tab travels in this cell and not in the route's params, so the route check alone would
    // miss a wrong one.
    expect(readCell(aSelectedCategoryTransactionData)).toBe(tabs[at])
    await perform(goBack)
  }
  await press(look === 'revamped' ? /^Akan habis/ : /^Perlu Restock/)
  await routeOpens('Product', {filterStock: '1'})
  await perform(goBack)
  await settle(sandbox)
  await pressBackKey()
  await routeOpens('Account')
})

test.each([
  ['revamped', /^Tarik Saldo Toko/],
  ['legacy', 'Withdrawal'],
] as const)('on the %s dashboard a first PIN comes before the withdrawal', async (look, entry) => {
  const seller = sandbox.state.account.members.find(({id}) => id === demoAccounts.seller.id)
  // Must happen before the app opens, so that the seller is loaded as a member without a PIN.
  delete seller?.pin
  await openDashboard(look)

  await press(entry)
  await press('Buat PIN')
  // The same PIN is typed twice, first to choose it and then to confirm it.
  for (const step of ['Berikutnya', 'Aktifkan']) {
    await fireEvent.changeText(await screen.findByLabelText('PIN'), '246810')
    await press(step)
  }
  await screen.findByText('Aktivasi PIN Anda Berhasil.')
  await press('OK')
  // Creating the PIN does not lead on to the withdrawal. The seller stays on the dashboard and has
  // to press again.
  await routeOpens('My Store')

  // The button ignores a press that follows the last one too soon, so the test presses until the
  // page opens.
  await waitFor(async () => {
    await press(entry)
    expect(currentRoute().name).toBe('SellerWithdrawal')
  })
})

test.each(['revamped', 'legacy'] as const)(
  'on the %s dashboard a figure that did not come is no 0',
  async look => {
    const outages = [STORE_DASHBOARD, STORE_DASHBOARD_TRANSACTION].map(path =>
      sandbox.fail({path, status: 500}),
    )
    await openDashboard(look)
    // Matches "0", "0.00", "Rp0" and "Rp 0", the forms a missing figure would take if it were
    // treated as zero.
    expect(screen.queryByText(/^(Rp ?)?[0.]+$/)).toBeNull()

    outages.forEach(outage => outage.release())
    await press('Coba Lagi')
    // The optional space covers both looks, as one writes "Rp20.000" and the other "Rp 1.500.000".
    await screen.findByText(/^Rp ?[1-9]/)
  },
)

test("the store's page is found and shared without the dashboard's record", async () => {
  jest.spyOn(Share, 'share').mockResolvedValue({action: 'sharedAction', activityType: undefined})
  // With this record missing, the store's address has to come from another source, both for the
  // shared link and for the visit.
  sandbox.fail({path: STORE_DASHBOARD, status: 500})
  await openDashboard('revamped')
  await fireEvent.press(screen.getByLabelText('Bagikan toko'))
  await waitFor(() => expect(sandbox.requestsTo('/services/links')).toHaveLength(1))
  expect(sandbox.requestsTo('/services/links')[0]?.body.link).toMatch(/store\/sari-game-store$/)

  await press('Kunjungi Toko')
  await routeOpens('Store', {slug: 'sari-game-store'})
})

describe('the legacy dashboard', () => {
  test('invites to the label that the store lacks, and not to one that it has', async () => {
    // Status 3 means that the store has the label, so Instant gets no banner. Any other status,
    // such as the 4 for Proses Kilat, does.
    sandbox.fail({path: STORE_PERFORMANCE, body: yes({instant_status: '3'})})
    sandbox.fail({path: STORE_PERFORMANCE_KILAT, body: yes({tenmin_status: '4'})})
    await openDashboard('legacy')

    expect(screen.queryByLabelText('Ajukan Instant')).toBeNull()
    await press('Ajukan Proses Kilat')
    await routeOpens('RequestKilat')
  })

  test('copies its link, and frees "Share" when no short link comes', async () => {
    // `spyOn` returns the spy of an earlier test if that is still in place, so its calls are
    // cleared before this test expects none.
    const share = jest.spyOn(Share, 'share').mockClear()
    sandbox.fail({path: '/services/links', status: 500})
    await openDashboard('legacy')

    await press('Salin link toko')
    await screen.findByText('Link tersalin')
    expect(phone.clipboard).toMatch(/\/market\/store\/sari-game-store$/)

    await press('Share')
    await settle(sandbox)
    expect(sandbox.requestsTo('/services/links')).toHaveLength(1)
    // The word is replaced by an indicator while sharing runs, so finding it again proves that the
    // button is free.
    await screen.findByText('Share')
    expect(share).not.toHaveBeenCalled()
  })

  test('spins for its own loads only, and keeps just its counters when one fails', async () => {
    answerFigures('', {pendapatan_all: '1500000', diproses: 150})
    await openDashboard('legacy')
    screen.getByText('Rp 1.500.000')

    sandbox.clearFaults()
    for (const path of [STORE_DASHBOARD, STORE_DASHBOARD_TRANSACTION]) {
      sandbox.fail({path, status: 500})
    }
    // Held back, so that the page can be examined while this request is still under way.
    const figures = sandbox.fail({path: STORE_DASHBOARD_TRANSACTION, status: 500, hold: true})
    await perform(reloadStoreFigures)
    await waitFor(() => expect(sandbox.requestsTo(STORE_DASHBOARD_TRANSACTION)).toHaveLength(2))
    // A reload started from outside the page leaves its content in place. Only the pull below
    // swaps it for the spinner.
    screen.getByText('Rp 1.500.000')
    await pullToRefresh()
    expect(screen.queryByText('TOTAL INCOME')).toBeNull()

    figures.release()
    await button('Coba Lagi')
    // The 150 comes from the load before the failure: the counters keep their last known figures,
    // while the income does not.
    for (const text of ['Sari Game Store', '150']) screen.getByText(text)
  })
})
