/*
 * Plays one dispute over a single order with two apps, the buyer's and the seller's, that share
 * one sandbox. The steps build on each other: the order is sent, disputed, discussed, closed and
 * at last paid out, and both apps stay on the screens where the previous step left them. The
 * item's price and the store's balance are read at the start, so that later steps can show the
 * balance unchanged during the dispute and higher by that price afterwards.
 */
import {readFileSync} from 'node:fs'

import {complaintCodeOf} from '../../sandbox/orders/complaints/model.ts'
import {demoOrders, firstItemId} from '../../sandbox/orders/seed/demoOrders.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {expectBooksBalance} from '../support/books.ts'
import {withPushes} from '../support/pushes.ts'
import {expect, test} from '../support/test.ts'

const ORDER = demoOrders.processing
/**
 * Derived from the order's first item, so the test knows the code before the complaint exists. The
 * buyer must see it in the heading, and the seller finds the case by it.
 */
const CASE = complaintCodeOf(firstItemId(ORDER))
const REASON = 'Berlian belum masuk ke akun saya'
/**
 * The path is relative to the working directory, so the run has to start where `assets` lies.
 */
const PICTURE = readFileSync('assets/icons/attach.png')

/**
 * Drops whatever is not a digit, so 'Rp 1.250.000' becomes 1250000. This is right only for whole
 * amounts, as decimals would be joined to the number.
 */
const rupiahIn = (text: string) => Number(text.replace(/\D/g, ''))

async function back(app: AppDriver, times = 1) {
  for (let step = 0; step < times; step++) await app.press('Kembali')
}

async function write(app: AppDriver, text: string) {
  await app.fill('Tuliskan balasan komplain', text)
  await app.press('Kirim')
  // Waits for the emptied field, so that the caller goes on only after the app has taken the text.
  await expect(app.field('Tuliskan balasan komplain')).toHaveValue('')
}

async function pickProof(app: AppDriver) {
  await app.press('Lampirkan bukti')
  // Not awaited yet: the wait must be in place before the press that opens the chooser, or the
  // event could pass unheard. Awaiting it here would hang, because nothing has been pressed.
  const dialog = app.page.waitForEvent('filechooser')
  await app.press('Buka Galeri')
  await (await dialog).setFiles({name: 'bukti.png', mimeType: 'image/png', buffer: PICTURE})
  await expect(app.button('Pratinjau bukti')).toBeVisible()
}

/** Opens the store's dashboard from the account tab, and reads its balance. */
async function openStore(seller: AppDriver) {
  await seller.press('Toko Saya')
  await seller.sees('Dashboard Toko', 'Sari Game Store')
  // The pattern wants no space after 'Rp', and of several matching amounts the last one counts.
  return rupiahIn(
    await seller
      .text(/^Rp[\d.]+$/)
      .last()
      .innerText(),
  )
}

test('a complaint is heard by seller and admin, and both sides agree on how it ended', async ({
  app: buyer,
  otherApp: seller,
  sandbox,
}) => {
  await buyer.open(withPushes(sandbox, 'buyer'))
  await buyer.openTab('Akun')
  await buyer.press('Lihat Semua')
  await buyer.press(new RegExp(ORDER))
  const price = rupiahIn(
    await buyer
      .testId('orderItemTI')
      .getByText(/^Rp [\d.]+$/)
      .innerText(),
  )

  await seller.open(withPushes(sandbox, 'seller'))
  await seller.openTab('Akun')
  // Has to be read before the order moves, as both later balance checks compare with it.
  const balanceBefore = await openStore(seller)

  await test.step('the seller sends, and the buyer complains with a proof', async () => {
    await seller.press('Lihat Semua')
    await seller.press(new RegExp(ORDER))
    await seller.press('Kirim Pesanan')
    await seller.press('Ya')

    await buyer.press('Menu')
    await buyer.press('Komplain')
    await buyer.fill('Alasan komplain', REASON)
    await buyer.press('Ajukan Komplain')
    await buyer.press('Ya, Ajukan')
    await buyer.sees(`Komplain #${CASE}`, 'DALAM PROSES')
    await pickProof(buyer)
    await write(buyer, 'Ini buktinya')
    // The seller has pressed nothing since sending, so the open order page must take up the
    // complaint by itself.
    await seller.sees('Komplain', 'Percakapan Moderasi')
  })

  await test.step('the money stays held, and the seller finds the case and answers', async () => {
    // Three steps lead out of the order, the order list and the dashboard to the account tab,
    // where `openStore` begins. The dashboard is thus opened anew.
    await back(seller, 3)
    expect(await openStore(seller)).toBe(balanceBefore)
    expectBooksBalance(sandbox)

    await seller.page.goto(`${sandbox.url}/?screen=SellerModerationList`)
    await seller.press(CASE)
    await seller.sees(REASON, 'Ini buktinya')
    // An image that failed to load is still in the page but has a natural width of 0, so
    // visibility alone would not prove that the proof arrived.
    await expect(seller.button('Bukti gambar').locator('img')).not.toHaveJSProperty(
      'naturalWidth',
      0,
    )
    await write(seller, 'Sudah kami kirim ulang')
    await buyer.sees('Sudah kami kirim ulang')
  })

  await test.step('the seller invites the admin, whom both hear', async () => {
    await seller.press('Menu')
    await seller.sees('Undang Admin')
    await seller.doesNotSee('Tutup Moderasi')
    await seller.press('Undang Admin')
    await seller.sees('Sukses invite admin')
    await seller.press('Kembali')
    sandbox.otherSide.hurry()
    for (const side of [buyer, seller]) await side.sees(/mengundang admin/, 'Nuvexa Support')
  })

  await test.step('the buyer closes the case, and it is closed for both', async () => {
    await buyer.press('Menu')
    await buyer.press('Tutup Moderasi')
    await buyer.press('Ya')
    await buyer.sees('Sukses tutup moderasi.')
    await buyer.press('Kembali')
    for (const side of [buyer, seller]) await side.sees(/^Moderasi ditutup/)

    // The seller opens the case again while the buyer stays in it, so the end state is checked on
    // a fresh screen and on one that was open all along.
    await back(seller)
    await seller.press(CASE)
    for (const side of [buyer, seller]) {
      await side.sees('SELESAI')
      await expect(side.field('Tuliskan balasan komplain')).toHaveCount(0)
    }
  })

  await test.step('the order is done for both, and the store has its price', async () => {
    await back(buyer, 2)
    await buyer.sees('Detail Transaksi', /Pesanan Selesai/, 'Review')

    await seller.restart()
    await seller.openTab('Akun')
    // The whole price is expected, with nothing deducted: 300.000 before and a price of 50.000
    // would have to give 350.000.
    expect(await openStore(seller)).toBe(balanceBefore + price)
    await seller.press('Selesai')
    await seller.press(new RegExp(ORDER))
    await seller.sees('Ringkasan Transaksi', 'Selesai', /Pesanan Selesai/)
    await back(seller, 2)
    await seller.press('Riwayat Saldo')
    await seller.sees(new RegExp(ORDER))
  })

  expectBooksBalance(sandbox)
})
