/*
 * Follows a seller from the account tab to the store's dashboard, its monthly figures and its
 * public page, then checks both looks of the dashboard when loading fails. The dashboard and the
 * statistics ask the same endpoint, so the first test tells their requests apart by count and by
 * `filterdate`.
 */
import {setBalance, storeAccount} from '../../sandbox/balance/ledger.ts'
import {serverTime} from '../../sandbox/frame/formats.ts'
import {expect, test} from '../support/test.ts'

const FIGURES = '/store/dashboard/transaction'
const MONTH_TITLE = /^[A-Z]{3}-\d{4}$/

test('a seller looks at the store, at its months and at its public page', async ({
  app,
  sandbox,
}) => {
  setBalance(sandbox.state.ledger, storeAccount('1'), 20_000)
  await app.open({as: 'seller'})
  await app.openTab('Akun')
  await app.press('Toko Saya')
  await app.sees('Dashboard Toko', 'Sari Game Store', 'Rp20.000')
  expect((await app.sent(FIGURES)).query).toEqual({filterdate: ''})

  await app.press('Laporan Statistik')
  await app.sees('Laporan dan Statistik', 'Pendapatan Bulan ini', /^\d+ Produk$/)
  const thisMonth = serverTime().slice(0, 7)
  // Without `count: 2` this could return the dashboard's request, whose `filterdate` is empty.
  expect((await app.sent(FIGURES, {count: 2})).query).toEqual({filterdate: thisMonth})

  await app.press(MONTH_TITLE)
  await app.sees('Pilih Tanggal')
  // `nth` counts from 0, so this is the twelfth month title that can be pressed while the picker
  // is open.
  await app.press(MONTH_TITLE, {nth: 11})
  await app.sees('Transaksi Sukses')
  expect((await app.sent(FIGURES, {count: 3})).query.filterdate).not.toBe(thisMonth)

  await app.press('Tutup')
  await app.press('Kunjungi Toko')
  await expect(app.page).toHaveURL(/screen=Store&slug=sari-game-store/)
})

// `zero` is how each look would write an amount of nothing. A failed load must show a dash
// instead, since a zero would pass for a real figure.
for (const [look, REVAMP_STORE, zero] of [
  ['revamped', true, 'Rp0'],
  ['legacy', false, 'Rp 0'],
] as const) {
  test(`the ${look} dashboard offers another try when no answer comes`, async ({app, sandbox}) => {
    sandbox.fail({path: '/store/dashboard', cut: true})
    sandbox.fail({path: FIGURES, status: 500})
    await app.open({as: 'seller', switches: {REVAMP_STORE}, path: '/?screen=StoreStack'})
    await app.sees('-', 'Coba Lagi')
    await app.doesNotSee(zero)

    sandbox.clearFaults()
    await app.press('Coba Lagi')
    await app.doesNotSee('Coba Lagi', '-')
    await app.sees('Sari Game Store')
  })
}
