/*
 * Takes a seller through the voucher codes of a product, which open only after the PIN. The tests
 * enter from the list of products or the dashboard and share verifyPin, which also waits for the
 * screen of codes. They check that counts follow each change and that codes and PIN leave no trace
 * in the browser's storage.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {memberWithId} from '../../sandbox/account/state.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'

const {id: sellerId, pin} = demoAccounts.seller

const openProducts = (app: AppDriver) => app.open({as: 'seller', path: '/?screen=Product'})

async function verifyPin(app: AppDriver) {
  await app.givePin(pin)
  await app.sees('Manage Kode Voucher', 'List Kode Voucher')
}

test('a seller stocks codes and withdraws one, and the card follows', async ({app, sandbox}) => {
  // Gives Instant products a known stock before the list loads. Three added codes then make 13,
  // and one withdrawn makes 12.
  for (const product of sandbox.state.catalogue.products.values()) {
    if (product.isInstant) product.stock = 10
  }
  await openProducts(app)
  await app.press('Atur Voucher')
  await verifyPin(app)

  await app.press('+ Tambah Kode')
  await app.fill('Kode voucher', 'RAHASIA-1')
  await app.press('Periksa Jumlah Kode')
  await app.sees('Masukkan 1 Data')
  await app.press('Edit Data')
  await expect(app.field('Kode voucher')).toHaveValue('RAHASIA-1')
  await app.fill('Kode voucher', 'RAHASIA-1\nRAHASIA-2\nRAHASIA-3')
  await app.press('Periksa Jumlah Kode')
  await app.sees('Masukkan 3 Data')
  const kept = await app.page.evaluate(
    'JSON.stringify([location.href, localStorage, history.state])',
  )
  // Checked in the middle of an entry, when the codes are typed but not yet stored: neither they
  // nor the PIN may be in the address, localStorage or the history's state.
  expect(kept).not.toMatch(new RegExp(`RAHASIA|${pin}`))

  await app.press('Masukkan 3 Data')
  await app.sees('List Kode Voucher', '13')
  await app.press('RAHASIA-2')
  await app.press('Kode Expired')
  await app.tap(app.button('Konfirmasi'))
  await app.sees('Ditarik', '12')

  // The card shows the new count even if the goods can't be loaded again.
  sandbox.fail({path: '/store/product', status: 500})
  await app.page.goBack()
  // Waits until the reload has really been refused, so the 12 seen next can't have come from the
  // server.
  await expect.poll(() => sandbox.requestsTo('/store/product').at(-1)?.status).toBe(500)
  await app.sees('Stock : 12')
})

test("the dashboard's figures follow a withdrawn code", async ({app, sandbox}) => {
  const figures = () => sandbox.requestsTo('/store/dashboard/transaction').length
  await app.open({as: 'seller', path: '/?screen=StoreStack'})
  await app.press(/^Produk( Saya)?$/)
  await app.press('Atur Voucher')
  await verifyPin(app)
  await app.press('Tersedia')
  await app.press('Kode Expired')
  // Read just before the confirmation, so that requests made on the way here don't count.
  const before = figures()
  await app.tap(app.button('Konfirmasi'))
  await expect.poll(figures).toBe(before + 1)
})

test('a reload in the middle of an entry asks for the PIN again', async ({app}) => {
  await openProducts(app)
  await app.press('Atur Voucher')
  await verifyPin(app)
  await app.press('+ Tambah Kode')
  await app.sees('Periksa Jumlah Kode')

  // A reload ends both the entry and the access the PIN had given.
  await app.page.reload()
  await app.press('Masukkan PIN')
  await verifyPin(app)
})

test('a seller without a PIN makes one first', async ({app, sandbox}) => {
  // Has to happen before the app opens, so that the seller signs in as a member without a PIN.
  memberWithId(sandbox.state, sellerId).pin = undefined
  await openProducts(app)
  await app.press('Atur Voucher')
  await app.press('Buat PIN')
  await app.typePin(pin)
  await app.press('Berikutnya')
  await app.sees('Masukkan ulang 6-digit PIN')
  await app.typePin(pin)
  await app.press('Aktifkan')
  await app.sees('Selamat!', 'Aktivasi PIN Anda Berhasil.')
  await app.press('OK')

  // Making a PIN does not open the codes by itself; the new PIN still has to be given.
  await app.press('Atur Voucher')
  await verifyPin(app)
})
