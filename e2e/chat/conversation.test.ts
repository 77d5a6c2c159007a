/*
 * Plays chats between a buyer and a store, from the first message to a live talk between two
 * browsers. The tests act through the page, then compare it with the sandbox's requests and its
 * stored conversations. Cut or held answers create the doubtful moments: a message that may have
 * arrived, or an older page that comes late. Several tests also check whether a reload would ask
 * first, which guards text and messages that could be lost.
 */
import type {Locator} from '@playwright/test'
import {demoGoods} from '../../sandbox/cart/seed.ts'
import {deliver} from '../../sandbox/chat/delivery.ts'
import {demoOrders} from '../../sandbox/orders/seed/demoOrders.ts'
import {writeLongChat} from '../../sandbox/testing/longChat.ts'
import {AppDriver} from '../support/AppDriver.ts'
import {mayReload} from '../support/links.ts'
import {withPushes} from '../support/pushes.ts'
import {expect, test} from '../support/test.ts'
import {FIELD, write} from './chatSteps.ts'

const PAGE = '/marketplace/chat/indexmob'
const ADD = '/marketplace/chat/add'

/**
 * The memberid stays 7 on both sides. The seller's test differs by passing "store" as the type.
 */
const chatWith = (receiverid: string, type = 'member') =>
  `/?screen=ChatDetail&receiverid=${receiverid}&memberid=7&type=${type}`

test('the buyer answers with a quick reply, and a failed message is sent again', async ({
  app,
  sandbox,
}) => {
  await app.open({as: 'buyer', path: chatWith('8')})
  await app.sees('Sari Game Store', /^Terakhir online .* lalu$/, /^\d\d-\d\d-\d{4}$/)
  expect(sandbox.requestsTo(PAGE)[0]?.query).toEqual({
    page: '1',
    limit: '15',
    memberid: '7',
    receiverid: '8',
  })
  await expect(app.button('Kirim')).toBeDisabled()

  // The fault has no limit of times, so it has to be cleared before "Coba Lagi" can succeed.
  sandbox.fail({path: ADD, cut: true})
  await app.press('Siap kak.')
  // A quick reply fills the field without sending. Its leading space is kept up to the stored
  // message.
  await expect(app.field(FIELD)).toHaveValue(' Siap kak.')
  await app.field(FIELD).focus()
  await app.press('Kirim')
  await app.sees('Mungkin sudah terkirim')
  expect(await mayReload(app.page)).toBe(false)
  await expect(app.field(FIELD)).toHaveValue('')
  await expect(app.field(FIELD)).toBeFocused()

  sandbox.clearFaults()
  await app.press('Coba Lagi')
  await expect
    .poll(() => sandbox.state.chat.conversations[0]?.messages.at(-1)?.text)
    .toBe(' Siap kak.')
  await app.doesNotSee('Coba Lagi')
  await app.press('Muat ulang')
  await expect(app.button('Muat ulang')).toBeEnabled()
  // One bubble after the reload means that the copy kept by the app and the one from the server
  // are not shown side by side.
  await expect(app.testId('ownBubbleTI').filter({hasText: 'Siap kak.'})).toHaveCount(1)

  // A missing box gives NaN, which fails the comparison instead of passing it.
  const topOf = async (target: Locator) => (await target.boundingBox())?.y ?? NaN
  const oldestDay = app.text(/^\d\d-\d\d-\d{4}$/).last()
  expect(await topOf(app.button('Muat ulang'))).toBeLessThan(await topOf(oldestDay))
})

test('once the chat shows a message whose answer was lost, a reload asks no question', async ({
  app,
  sandbox,
}) => {
  await app.open({as: 'buyer', path: chatWith('8')})
  await app.sees('Sari Game Store', /^\d\d-\d\d-\d{4}$/)
  // Here the sandbox stores the message before the answer is cut. The second fault keeps the chat
  // from loading that message, so the doubt lasts until both faults are cleared.
  sandbox.fail({path: ADD, cut: true, afterWork: true})
  sandbox.fail({path: PAGE, cut: true})
  await write(app, 'Kak?')
  await app.sees('Mungkin sudah terkirim')
  expect(await mayReload(app.page)).toBe(false)

  sandbox.clearFaults()
  await app.press('Muat ulang')
  await app.doesNotSee('Mungkin sudah terkirim')
  await app.sees('Kak?')
  expect(await mayReload(app.page)).toBe(true)
})

test('a guest asks about a product, signs in on the way, and the store answers', async ({
  app,
  sandbox,
}) => {
  const product = demoGoods.plain
  const storeid = sandbox.state.catalogue.stores.get(product.storeId)?.ownerId
  await app.open({path: `/?screen=ProductDetail&slug=${product.slug}`})
  await app.press(/^Chat/)
  await app.signIn()
  await expect(app.button('Hapus lampiran')).toBeVisible()
  expect((await app.sent(PAGE)).query).toMatchObject({memberid: '7', receiverid: storeid})

  await write(app, 'Masih ada?')

  // The exact comparison proves that the product's id goes along with the message. After that the
  // attachment is gone from the field.
  expect((await app.sent(ADD)).body).toEqual({
    memberid: '7',
    storeid,
    title: 'Chat Toko',
    content: 'Masih ada?',
    productid: product.id,
    type: 'member',
  })
  await expect(app.button('Hapus lampiran')).toHaveCount(0)
  await expect(app.testId('sendingTI')).toHaveCount(0)
  await app.sent('/fcm/mobile')
  sandbox.otherSide.hurry()
  await app.sees('Ready kak, silakan langsung diorder ya.')
})

test('neither an older page nor a push moves what is being read, and nothing sent is lost', async ({
  app,
  page,
  sandbox,
}) => {
  const parties = {buyerId: '7', ownerId: '9005'}
  writeLongChat(sandbox.state, parties, 40)
  // Set before the app opens, so that page 2 is held however early it is asked for.
  const olderPage = sandbox.fail({path: PAGE, query: {page: '2'}, hold: true})
  await app.open({...withPushes(sandbox, 'buyer'), path: chatWith('9005')})
  await app.sees('Pesan 40')
  // Sending shifts the pages by one. With 15 to a page, the first load holds Pesan 40 to 26. After
  // this message page 2 starts at Pesan 26 instead of 25, so that message arrives twice and must
  // still be shown once.
  await write(app, 'Halo lagi')
  await app.sent(ADD)

  await page.mouse.move(200, 400)
  await page.mouse.wheel(0, -400)
  await expect(app.button('Ke pesan terbaru')).toBeVisible()
  // The second page request has to be on its way before the position is measured.
  await app.sent(PAGE, {count: 2})
  const topOfRead = async () => (await app.text('Pesan 31').boundingBox())?.y ?? NaN
  const before = await topOfRead()

  olderPage.release()
  await app.sees('Pesan 22')
  deliver(sandbox.state, parties, {side: 'store', text: 'Halo juga'})
  await app.sees('Halo juga')
  // A precision of -1 allows a difference of less than 5 pixels.
  expect(await topOfRead()).toBeCloseTo(before, -1)

  await app.press('Ke pesan terbaru')
  await expect(app.text('Halo juga')).toBeInViewport()
  await expect(app.text('Halo lagi')).toHaveCount(1)
  await expect(app.text(/^Pesan 26/)).toHaveCount(1)
})

test('the buyer and the seller talk live', async ({app: buyer, browser, sandbox}) => {
  // A context of its own gives the seller separate storage and a separate session, while both talk
  // to the same sandbox.
  const otherPhone = await browser.newContext()
  const seller = new AppDriver(await otherPhone.newPage(), sandbox)
  await seller.open({...withPushes(sandbox, 'seller'), path: chatWith('8', 'store')})
  await seller.sees('Budi Santoso', /^Terakhir online/)

  await buyer.open(withPushes(sandbox, 'buyer'))
  await seller.sees('Online')
  await write(seller, 'Jadi order, kak?')
  await buyer.openTab('Chat')
  await buyer.press('Saya')
  // The 3 is made of the two messages unread at the start and the one just written.
  await buyer.sees('Jadi order, kak?', '3')

  await buyer.press('Sari Game Store')
  await buyer.sees('Online', 'Jadi order, kak?')
  await write(buyer, 'Jadi!')
  await seller.sees('Jadi!')
  await write(seller, 'Ditunggu ya')
  await buyer.sees('Ditunggu ya')

  // Both sides must count as read before the buyer leaves, or the inbox could still show a badge.
  await expect
    .poll(() => sandbox.state.chat.conversations[0]?.unread)
    .toEqual({member: 0, store: 0})
  await buyer.press('Kembali')
  await buyer.sees('Pesan Toko', 'Ditunggu ya')
  await buyer.doesNotSee('3')
  await otherPhone.close()
})

test('above a half-written message, a wallet opens without a question, and a reload asks', async ({
  app,
  page,
  sandbox,
}) => {
  const questions: string[] = []
  // Once a listener is registered, Playwright leaves the dialog to it, and one that is not
  // dismissed would block the page.
  page.on('dialog', dialog => {
    questions.push(dialog.type())
    void dialog.dismiss()
  })
  // The sandbox's wallet is a web page. A real one is an app with a scheme of its own.
  await page.route('**/api/member/transaction*', async route => {
    // The real answer is fetched and just the wallet's address in it is replaced, so the rest of
    // the order stays as the sandbox made it.
    const response = await route.fetch()
    const body = (await response.text()).replace(/http[^"]*market[^"]*/, 'dompetku://bayar')
    await route.fulfill({response, body})
  })
  await app.open({as: 'buyer', path: chatWith('8')})
  await app.fill(FIELD, 'Kak, kapan')
  expect(await mayReload(page)).toBe(false)

  const order = {type: 'update_transaction', receiver_type: 'member'}
  sandbox.push({opened: true, data: {...order, transaction_code: demoOrders.waitingByLink}})
  await app.press('Bayar')
  await app.sees('Tidak bisa membuka aplikasi')
  // The list also covers the mayReload call above, so that check must not raise a dialog itself.
  expect(questions).toEqual([])

  await app.back(2)
  await app.doesNotSee('Sari Game Store')
  // The chat is closed by now, yet its half-written message still makes a reload ask.
  expect(await mayReload(page)).toBe(false)
})
