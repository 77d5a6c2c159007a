/*
 * Lets a member without a store open one, list a product, sell it to a second app and withdraw the
 * proceeds, once for each look. Seller and buyer act in turn on the same sandbox, and the seller
 * is repeatedly put into the background so that notifications have to lead to the right screen.
 * The sale of 50.000 can be followed through the steps: nothing on the dashboard while the order
 * is unconfirmed, the full amount after it, and nothing again after the withdrawal.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {createPin, signInAs} from '../account/accountSteps.ts'
import {choose, payWithPin, writeNote} from '../cart/paymentSteps.ts'
import {write} from '../chat/chatSteps.ts'
import {confirmAndReview} from '../orders/orderSteps.ts'
import {beginVariation, describeProduct} from '../seller-products/editorSteps.ts'
import {giveMailedCode, givePayoutAccount, pickLogo} from '../seller-store/registrationSteps.ts'
import {expectBooksBalance} from '../support/books.ts'
import {BOTH_LOOKS} from '../support/switches.ts'
import {expect, test} from '../support/test.ts'
import {bringBack, putAway, tapNotification} from '../support/tray.ts'
import {findProduct, WHOLE_STORY} from './worldSteps.ts'

const STORE = 'Kios Dimas'
const GOODS = 'Paket Perdana Dimas'
/**
 * The pattern /./ fits any text that is not empty, so the test does not depend on which servers
 * and groups are on offer.
 */
const PLACE = {Kategori: /Top Up/, Brand: 'Mobara Arena', Server: /./, Group: /./}
const NOTE = 'BudiGG, ID 70012345'
const REVIEW = 'Toko baru, tapi cepat sekali'
const PIN = '246810'

test.describe.configure(WHOLE_STORY)

for (const {look, isRevamped, switches} of BOTH_LOOKS) {
  test(`a newcomer's first sale ends in a withdrawal, ${look}`, async ({
    app: seller,
    otherApp: buyer,
    sandbox,
  }) => {
    sandbox.otherSide.play()
    await Promise.all([seller.open({switches}), buyer.open({switches})])
    await Promise.all([
      signInAs(seller, demoAccounts.newcomer),
      signInAs(buyer, demoAccounts.buyer),
    ])

    await test.step('the newcomer opens a store and lists a product', async () => {
      await seller.press('Toko Saya')
      await seller.press('Kirim Kode OTP')
      // The code is mailed on the press above, so there is none to give before it.
      await giveMailedCode(seller, sandbox)
      await givePayoutAccount(seller, demoAccounts.newcomer.name)
      await seller.fill('Input Store Name', STORE)
      await seller.fill('Input Store Address', 'Jl. Mawar 1')
      await pickLogo(seller)
      await seller.press('Finish')
      await seller.press('Store Saya')
      await seller.sees(STORE)

      // A new store is closed until its owner opens it.
      await seller.press(isRevamped ? 'Atur Toko' : 'Pengaturan')
      await seller.sees('Tutup')
      await seller.tap(seller.page.getByRole('switch'))
      await seller.press('Simpan Perubahan')
      await seller.press('OK')

      await seller.press('Tambah Produk')
      await describeProduct(seller, PLACE)
      await seller.press('Variasi')
      await beginVariation(seller, GOODS)
      await seller.fill('Harga', '50000')
      await seller.fill('Stock Produk', '5')
      await seller.press('Simpan Variasi')
      await seller.sees('Stock : 5')
      await seller.back()
      // The same label first opened the editor and now saves the product, after the step back from
      // the variation form.
      await seller.press('Tambah Produk')
      await seller.sees(STORE)
      // The count of active products is checked in the old look only.
      if (!isRevamped) await expect(seller.button(/^Produk Aktif/)).toContainText('1')
    })

    await test.step('a buyer asks about it, and the push leads the seller to the chat', async () => {
      // Must come before the buyer writes: it starts an empty tray, and a notification that came
      // earlier would be lost with the old one.
      await putAway(seller)
      await buyer.openTab('Marketplace')
      await findProduct(buyer, GOODS)
      await buyer.press(/^Chat/)
      // Waits until the product is attached, so that the question goes out with it. The seller
      // looks for the product's name in the chat below.
      await expect(buyer.button('Hapus lampiran')).toBeVisible()
      await write(buyer, 'Masih ada?')

      await tapNotification(seller, /Masih ada\?/)
      await seller.sees(demoAccounts.buyer.name, 'Masih ada?', new RegExp(GOODS))
      await write(seller, 'Ada, silakan')
      await buyer.sees('Ada, silakan')
      // Returns to the product page, from which the purchase starts in the next step.
      await buyer.back()
    })

    await test.step('the buyer pays, and the push leads the seller to the order', async () => {
      // Tapping the chat notification has brought the seller back to the front, so the app must be
      // hidden again for the next one.
      await putAway(seller)
      await buyer.press('Beli Langsung')
      await writeNote(buyer, NOTE)
      await choose(buyer, 'Do Zevi')
      await payWithPin(buyer, demoAccounts.buyer.pin)
      await buyer.press('Cek Transaksi')
      await buyer.press(new RegExp(GOODS))
      // The buyer stays on this page, and `confirmAndReview` goes on from here.
      await buyer.sees('Detail Transaksi', 'Pembayaran Diterima')

      await tapNotification(seller, /perlu diproses/)
      await seller.sees('Ringkasan Transaksi', new RegExp(NOTE))
      await seller.press('Kirim Pesanan')
      await seller.press('Ya')
      await seller.doesNotSee('Kirim Pesanan')
      await seller.back(2)
      // The order is sent but not yet confirmed by the buyer, so the store has no money so far.
      // This dashboard stays open until the buyer is done.
      await seller.sees(STORE, isRevamped ? 'Rp0' : 'Rp 0')
    })

    await test.step('the buyer confirms and reviews, and the product shows it', async () => {
      await putAway(seller)
      await confirmAndReview(buyer, REVIEW)
      await buyer.press('Beli Lagi')
      await buyer.sees('Detail Produk')
      await buyer.press('Ulasan')
      await buyer.sees(REVIEW)
    })

    await test.step('the dashboard that was left open, and the history, have the sale', async () => {
      // Only the visibility changes here. With no press and no reload, the open dashboard has to
      // go from 0 to 50.000 by itself.
      await bringBack(seller)
      await seller.sees(isRevamped ? 'Rp50.000' : 'Rp 50.000')
      await seller.press('Riwayat Saldo')
      await seller.sees('Penjualan Produk', /50\.000/)
      await seller.back()
    })

    await test.step('the seller makes a PIN and withdraws all of it', async () => {
      const door = isRevamped ? 'Tarik Saldo Toko' : 'Withdrawal'
      await seller.press(door)
      await createPin(seller, PIN)
      await seller.press('OK')
      // The first press led to making a PIN, because the seller had none. Now the same button
      // opens the withdrawal form.
      await seller.press(door)
      await seller.sees('Saldo Toko', 'Rp50.000')
      // This is the whole balance, so 50.000 - 50.000 leaves the 'Rp0' expected below, and the
      // history gets an entry of -50.000.
      await seller.fill('Jumlah Penarikan', '50000')
      await seller.press('Tarik Dana')
      await seller.press('OK')
      await seller.givePin(PIN)
      await seller.sees('Penarikan Berhasil Diproses')
      await seller.press('OK')
      await seller.back()
      if (isRevamped) await seller.sees('Dashboard Toko', 'Rp0')
      await seller.press('Riwayat Saldo')
      await seller.sees('Penjualan Produk', 'Rp. -50.000,-')
    })

    expectBooksBalance(sandbox)
  })
}
