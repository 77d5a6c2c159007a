/*
 * Follows a seller's orders from the list to sending codes, and checks what Back does to an open
 * sheet, how new sales arrive and how a chat begins. The tests start from seeded orders, or place
 * and pay new ones directly in the sandbox while the app is open. Requests recorded by the sandbox
 * show when a push has arrived and whether the list was asked for again.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {rowOf} from '../../sandbox/catalogue/model.ts'
import {orderWithCode, placeOrder} from '../../sandbox/orders/book.ts'
import {demoOrders, demoSales, firstItemId} from '../../sandbox/orders/seed/demoOrders.ts'
import {goods} from '../../sandbox/orders/seed/goods.ts'
import {payBill} from '../../sandbox/payment/bills.ts'
import {methodNamed} from '../../sandbox/payment/methods.ts'
import {pressBrowserBack, receiveLink} from '../support/links.ts'
import {withPushes} from '../support/pushes.ts'
import {expect, test} from '../support/test.ts'

const LIST = '/?screen=SellerTransaction'
const COUNTERS = '/store/dashboardmob'
const ORDERS = '/store/dashboard/transactionlist'

test('a seller finds an order, sends its codes, and is back among all orders', async ({
  app,
  sandbox,
}) => {
  await app.open({as: 'seller', path: LIST})
  await app.sees(demoOrders.processing)
  await app.fill('Cari Berdasarkan ID Pesanan', demoSales.needsCodes)
  await app.page.keyboard.press('Enter')
  await app.doesNotSee(demoOrders.processing)
  await app.press('PERLU DIPROSES')
  await app.press('Kirim Pesanan')
  await app.fill('Kode Voucher 1', 'KODE-SATU')
  // Enter must move the focus to the second field, as the next code is typed without choosing one.
  await app.page.keyboard.press('Enter')
  await app.page.keyboard.type('KODE-DUA')
  await app.press('Kirim Pesanan')
  await app.press(/Lihat Voucher/)
  await app.sees('List Voucher', 'KODE-SATU', 'KODE-DUA')
  expect(orderWithCode(sandbox.state, demoSales.needsCodes).items).toMatchObject([{status: '3'}])

  await app.page.keyboard.press('Escape')
  await app.page.goBack()
  // Seeing an order that the search had hidden shows that the way back also ended the search.
  await app.sees('TELAH DIKIRIM', demoOrders.processing)
})

test("the browser's Back closes the sheet of codes, which keeps them, and then the order", async ({
  app,
  page,
}) => {
  await app.open({as: 'seller', path: LIST})
  await app.press(demoSales.needsCodes)
  await app.press('Kirim Pesanan')
  await app.fill('Kode Voucher 1', 'KODE-SATU')

  await pressBrowserBack(page)
  await app.doesNotSee('Masukkan Kode Voucher')
  await expect(page).toHaveURL(/screen=TransactionDetailStore/)
  await app.press('Kirim Pesanan')
  // Back closed the sheet and stayed on the order, and the code typed before is still there.
  await expect(app.field('Kode Voucher 1')).toHaveValue('KODE-SATU')

  await page.keyboard.press('Escape')
  // With the sheet closed, the same Back now leaves the order.
  await pressBrowserBack(page)
  await expect(page).toHaveURL(/screen=SellerTransaction/)
})

test("in Firefox too, Back closes a sheet, but the app's own step back does not", async ({
  app,
  page,
}) => {
  // Firefox does not tell the member's steps from the app's.
  await page.addInitScript(() =>
    Object.defineProperty(NavigateEvent.prototype, 'userInitiated', {value: false}),
  )
  await app.open({as: 'seller', path: LIST})
  await app.press(demoSales.needsCodes)
  await app.press('Kirim Pesanan')
  await app.sees('Masukkan Kode Voucher')
  await pressBrowserBack(page)
  await app.doesNotSee('Masukkan Kode Voucher')
  await expect(page).toHaveURL(/screen=TransactionDetailStore/)

  await app.press('Kirim Pesanan')
  // Opens another screen above the order while its sheet is still open. The app's own step back
  // from there must uncover the sheet and not close it, while the browser's Back after that does
  // close it.
  await receiveLink(page, 'nuvexa://mp/notification')
  await app.sees('Baca Semua')
  await app.back()
  await expect(page).toHaveURL(/screen=TransactionDetailStore/)
  await app.sees('Masukkan Kode Voucher')
  await pressBrowserBack(page)
  await app.doesNotSee('Masukkan Kode Voucher')
  await expect(page).toHaveURL(/screen=TransactionDetailStore/)
})

test('a new order appears with its push, but takes nothing from under the finger', async ({
  app,
  page,
  sandbox,
}) => {
  const {state} = sandbox
  // Places an order for one piece as the buyer and pays it at once, as a sale made while the
  // seller is looking on. Each call needs its own code, by which the test finds the order in the
  // list.
  function sell(code: string) {
    const product = rowOf(state.catalogue.products, goods.ofDemoStore(0))
    const {bill} = placeOrder(state, {
      code,
      buyerId: demoAccounts.buyer.id,
      purchases: [{product, qty: 1, note: ''}],
      method: methodNamed('QRIS'),
    })
    payBill(state, bill)
    sandbox.otherSide.hurry()
  }

  await app.open({...withPushes(sandbox, 'seller'), path: LIST})
  await app.press('Semua')
  await app.sees(demoOrders.processing)
  sell('INV3001')
  await app.sees('INV3001')

  const list = app.testId('sellerTransactionListTI')
  /** Scrolls the list, and waits for the frame in which the app is told. */
  const scrollTo = (top: number) =>
    list.evaluate((element, to) => {
      // Setting the position fires the event only in a later frame, so listening afterwards is
      // early enough. The position has to change, though: scrolling to where the list already
      // stands fires nothing, and the promise would never settle.
      element.scrollTop = to
      return new Promise(resolve => element.addEventListener('scroll', resolve, {once: true}))
    }, top)
  const pages = () => sandbox.requestsTo(ORDERS).map(({query}) => query.page)
  await scrollTo(300)
  // Taken after the scroll, so pages loaded by the scroll itself don't count as a reaction to the
  // sale.
  const asked = pages()
  const count = sandbox.requestsTo(COUNTERS).length + 1
  sell('INV3002')
  // The app reloads its badges after every push, so this request shows that the push has arrived.
  await app.sent(COUNTERS, {count})
  // Nothing tells that a reload did not happen, so a wrong one gets 300 ms to appear in the
  // requests.
  await page.waitForTimeout(300)
  expect(pages()).toEqual(asked)

  // Back at the top, the order that was held back may come in without moving anything the seller
  // is reading.
  await scrollTo(0)
  await app.sees('INV3002')
})

test('a message to the buyer carries the line, and Back leads through the inboxes', async ({
  app,
}) => {
  const path = `/?screen=TransactionDetailStore&id_pesanan=${demoOrders.processing}`
  await app.open({as: 'seller', path})
  await app.press('Hubungi Pembeli')
  await app.fill('Tulis pesan...', 'Segera kami kirim')
  await app.press('Kirim')
  const {body} = await app.sent('/marketplace/chat/add')
  // The message names the id of the order's first item, not the code that stands in the address.
  expect(body).toMatchObject({transactionid: firstItemId(demoOrders.processing)})

  // The test opened the order directly, so no inbox had been visited. Back must still lead from
  // the chat to the conversations, and from there to the summary of transactions.
  await app.page.goBack()
  await app.sees('Percakapan')
  await app.page.goBack()
  await app.sees('Ringkasan Transaksi')
})
