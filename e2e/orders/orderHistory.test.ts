/*
 * Drives a buyer's order history in the browser and checks both what the list shows and which
 * query its requests carry. The tests enter through openHistory, and those that need the end of
 * the list use scrollToOldest. Failures, held answers and changed orders are set in the sandbox
 * before the screen opens, so that its first request already meets them.
 */
import {orderWithCode} from '../../sandbox/orders/book.ts'
import {moveItem} from '../../sandbox/orders/items.ts'
import {STATUS} from '../../sandbox/orders/model.ts'
import {demoOrders} from '../../sandbox/orders/seed/demoOrders.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'

const HISTORY = '/member/transactionriwayat'
const UNFILTERED = {page: '1', limit: '15', search: '', startdate: '', enddate: '', status: '0'}
const newest = demoOrders.kilatRunning

async function openHistory(app: AppDriver) {
  await app.open({as: 'buyer'})
  await app.openTab('Akun')
  await app.press('Lihat Semua')
}

test('a buyer finds an order by status and id, and clears the filter', async ({app}) => {
  await openHistory(app)
  await app.sees(newest, 'Bayar sebelum', 'Total Price', /^Rp \d/)
  expect((await app.sent(HISTORY)).query).toEqual(UNFILTERED)

  await app.press('Semua Status')
  await app.sees('Pilih Status')
  await app.press('Dikirim')
  await app.sees(demoOrders.sent, demoOrders.withCodes)
  await app.doesNotSee(newest, 'Bayar sebelum')

  await app.fill('ID Pesanan', demoOrders.sent)
  await app.field('ID Pesanan').press('Enter')
  // This order has to vanish first: the one searched for was already listed under 'Dikirim', so
  // seeing it would not show that the search had run.
  await app.doesNotSee(demoOrders.withCodes)
  await app.sees(demoOrders.sent)
  // Status and search text travel together, so a search does not drop the status chosen before it.
  expect((await app.sent(HISTORY)).query).toMatchObject({status: '3', search: demoOrders.sent})

  await app.press('Hapus filter')
  await app.sees(newest, 'Semua Status')
  await expect(app.field('ID Pesanan')).toHaveValue('')
  await expect(app.button('Hapus filter')).toHaveCount(0)
})

test('a tap on an order counts while the search field has the focus', async ({app}) => {
  await openHistory(app)
  await app.fill('ID Pesanan', demoOrders.sent)
  await app.press(newest)
  await app.sees('Detail Transaksi', newest)
})

test('a range needs both dates, and the browser’s Back ends it', async ({app, page}) => {
  await openHistory(app)
  await app.press('Semua Tanggal')
  await app.press('Sampai')
  await app.sees('Silakan pilih tanggal mulai terlebih dahulu')
  await app.press('Mulai Dari')
  await app.press('Pilih')
  await app.press('Terapkan')
  await app.sees('Silakan lengkapi kedua tanggal')
  await app.press('Sampai')
  await app.press('Pilih')
  await app.press('Terapkan')

  // The unfiltered list took the first request, so the range is looked for in the second.
  const {startdate, enddate} = (await app.sent(HISTORY, {count: 2})).query
  expect(startdate).toMatch(/^\d\d-\d\d-\d{4}$/)
  await app.sees(`${startdate} - ${enddate}`)

  // Back leaves the history, and opening it anew must start without the range.
  await page.goBack()
  await app.press('Lihat Semua')
  await app.sees('Semua Tanggal')
})

test('a list that failed is reloaded, and then scrolls to the oldest order', async ({
  app,
  sandbox,
}) => {
  // With times at 1 the first request fails and the reload gets a real answer.
  sandbox.fail({path: HISTORY, status: 500, times: 1})
  await openHistory(app)
  await app.sees('Coba Lagi')
  // A failure must not pass for an empty history.
  await app.doesNotSee('Tidak ada data riwayat')
  await app.press('Muat ulang')
  await app.sees(newest)

  await scrollToOldest(app)
})

test('a reader finds the place again after an order was received', async ({app, sandbox}) => {
  // Runs before the history opens, so that the order is listed as sent and can still be received.
  for (const item of orderWithCode(sandbox.state, demoOrders.toReview).items) {
    item.history = []
    moveItem(item, STATUS.sent)
  }
  await openHistory(app)
  await app.sees(newest)
  await scrollToOldest(app)
  await app.press(demoOrders.toReview)
  await app.press('Terima pesanan')
  await app.sees('Informasi')
  // The first press only opened the 'Informasi' dialog; this one, with the same label, confirms
  // it.
  await app.press('Terima pesanan')
  await app.sees('Beli Lagi')

  await app.back()
  await expect(app.text(demoOrders.toReview)).toBeInViewport()
})

/**
 * Wheels 2000 pixels per attempt until the order is in view. One long scroll would not do, because
 * the list comes in pages of 15 and grows on the way. The short timeout of 300 ms lets the next
 * turn of the wheel follow quickly.
 */
const scrollToOldest = (app: AppDriver) =>
  expect(async () => {
    await app.page.mouse.wheel(0, 2000)
    await expect(app.text(demoOrders.toReview)).toBeInViewport({timeout: 300})
  }).toPass()

test('a slow answer for an earlier filter never shows under a newer one', async ({
  app,
  sandbox,
}) => {
  // Holds only the unfiltered answer, so the request for cancelled orders can overtake it.
  const slow = sandbox.fail({path: HISTORY, query: {status: '0'}, hold: true})
  await openHistory(app)
  await app.press('Semua Status')
  await app.press('Pesanan Dibatalkan')
  await app.sees(demoOrders.cancelled)
  // The wait starts before the release, or the answer could arrive unnoticed. The checks after it
  // mean something only once the late answer is in.
  const answered = app.page.waitForResponse(/status=0/)
  slow.release()
  await answered
  await app.doesNotSee(newest)
  await app.sees(demoOrders.cancelled)
})
