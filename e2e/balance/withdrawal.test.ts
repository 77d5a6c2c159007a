/*
 * Withdraws money from a buyer's balance and from a store's, and checks the messages, the ledger
 * and the number of requests. The balance is set first, so that the sums on the page are known.
 * withdrawDoZevi goes as far as the PIN, and its two tests differ in how the server answers after
 * that.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {balanceAccount, setBalance, storeAccount} from '../../sandbox/balance/ledger.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import type {ServedSandbox} from '../support/serveSandbox.ts'
import {expect, test} from '../support/test.ts'

const {buyer, seller} = demoAccounts

async function withdrawDoZevi(app: AppDriver, sandbox: ServedSandbox) {
  setBalance(sandbox.state.ledger, balanceAccount(buyer.id), 100_000)
  // This is the address of the second screen. Without an amount, it opens the first one.
  await app.open({as: 'buyer', path: '/?screen=VerifAndAccount'})
  await app.sees('Penarikan Saldo', 'Rp 100.000', 'Minimal Rp20.000,-')
  await app.fill('Jumlah Penarikan', '50000')
  await app.press('Tarik Dana')
  await app.press('Nama Bank')
  await app.press('Bank Cendana')
  await app.sees('Biaya penarikan dana Rp 3.500')
  await app.fill('Nama Pemilik Rekening', 'Budi Santoso')
  await app.fill('No Rekening', '12.345.678')
  await app.press('Kirim')
  await app.givePin(buyer.pin)
}

test('a member withdraws Do Zevi', async ({app, sandbox}) => {
  await withdrawDoZevi(app, sandbox)
  await app.sees('Permintaan penarikan saldo berhasil dikirim')
  await app.press('Konfirmasi')
  await app.doesNotSee('Konfirmasi dan Verifikasi', 'Penarikan Saldo')
  // The movement holds the 50.000 that was asked for, without the fee of 3.500. toMatchObject
  // leaves its other fields unchecked.
  expect(sandbox.state.ledger.at(-1)).toMatchObject({kind: 'withdrawal', amount: 50_000})
})

test('a withdrawal whose connection ends without an answer is sent once', async ({
  app,
  sandbox,
}) => {
  // The work is done before the connection ends, so the withdrawal may have happened without the
  // app knowing. Sending it again could take the money twice, which is why the app reports an
  // unknown status and one request is expected.
  sandbox.fail({path: '/marketplace/withdraw', cut: 'unanswered', afterWork: true})
  await withdrawDoZevi(app, sandbox)
  await app.sees(/^Status permintaanmu belum diketahui/)
  expect(sandbox.requestsTo('/marketplace/withdraw')).toHaveLength(1)
})

test("a seller withdraws the store's balance, and finds it in the history", async ({
  app,
  sandbox,
}) => {
  // Store '1' has to be the one that the demo seller owns, or the page would show another balance.
  setBalance(sandbox.state.ledger, storeAccount('1'), 100_000)
  await app.open({as: 'seller', path: '/?screen=StoreStack'})
  await app.press('Tarik Saldo Toko')
  await app.sees('Saldo Toko', 'Rp100.000')
  // One rupiah below the minimum of 20.000, the nearest amount that must be refused.
  await app.fill('Jumlah Penarikan', '19999')
  await app.sees('Minimum penarikan saldo yaitu Rp. 20.000')
  await app.fill('Jumlah Penarikan', '50000')
  await app.press('Tarik Dana')
  await app.sees('Apakah Anda yakin untuk menarik dana sebesar Rp50.000 dari Saldo Toko Anda?')
  await app.press('OK')
  await app.givePin(seller.pin)
  await app.sees('Penarikan Berhasil Diproses')
  await app.press('OK')
  await app.sees('Penarikan dana kamu sedang diproses.')

  await app.press('Riwayat Transaksi')
  await app.sees('Menunggu Pencairan', 'Sudah Diproses', 'Ditolak/Dibatalkan')
  await app.press('Kembali')
  // What is left in the store's balance: 100.000 - 50.000.
  await app.sees('Dashboard Toko', 'Rp50.000')
})
