/*
 * Checks what happens when the server refuses the session while the app is in use. Most tests
 * bring the app to some state, end the session with refuseSession or a 401 of their own, and sign
 * in again as the same or as another member. The same member must find unsaved words, posts and
 * messages again; another member must not land on the pages of the one before. Two tests write a
 * newer session straight into the browser's storage, as a second tab would.
 */
import {demoAccounts, signInRecord} from '../../sandbox/account/demoAccounts.ts'
import {demoOrders} from '../../sandbox/orders/seed/demoOrders.ts'
import {write} from '../chat/chatSteps.ts'
import {AppDriver} from '../support/AppDriver.ts'
import {expectAddress} from '../support/links.ts'
import {expect, test} from '../support/test.ts'
import {refuseSession} from './accountSteps.ts'

const COVER = 'Sesi kamu telah berakhir'
const PRICE = /^Rp [\d.]+,-$/
const POST = 'Apa yang sedang kamu pikirkan...'

const ORDER = `/?screen=TrasactionDetail&id_pesanan=${demoOrders.sent}`

/**
 * Three forms in different places: a page of its own, a page reached through an order's menu, and
 * a sheet over a product. Each entry names the member who can fill it in, and that same member
 * signs in again later.
 */
const FORMS = [
  {
    what: 'A new product',
    as: 'seller',
    field: 'Masukkan Nama Produk',
    open: (app: AppDriver) => app.open({as: 'seller', path: '/?screen=AddProduct'}),
  },
  {
    what: 'A complaint',
    as: 'buyer',
    field: 'Alasan komplain',
    async open(app: AppDriver) {
      await app.open({as: 'buyer', path: ORDER})
      await app.press('Menu')
      await app.press('Komplain')
    },
  },
  {
    what: 'A note in a sheet',
    as: 'buyer',
    field: 'Catatan',
    async open(app: AppDriver) {
      await app.open({as: 'buyer'})
      await app.press(PRICE)
      await app.press('Beli Langsung')
      await app.tap(app.testId('buyNowNotesTI'))
    },
  },
] as const

for (const {what, as, field, open} of FORMS) {
  test(`${what} outlasts the session, for the same member`, async ({app, page, sandbox}) => {
    await open(app)
    await app.fill(field, 'Kata-kataku')
    await refuseSession(app, sandbox)
    await app.sees(COVER)
    // The words must be hidden while nobody is signed in, though the app has to keep them for the
    // member's return.
    await app.doesNotSee('Kata-kataku')

    await app.press('Masuk')
    // Leaves the sign-in once and enters it again, so the form has to outlast a cancelled attempt
    // too.
    await page.goBack()
    await app.press('Masuk')
    await app.signIn(demoAccounts[as].email, demoAccounts[as].password)
    await expect(app.field(field)).toHaveValue('Kata-kataku')
  })
}

test('a post on its way is sent once, and its author told of it after signing in again', async ({
  app,
  sandbox,
}) => {
  await app.open({as: 'buyer', path: '/?screen=CreatePost'})
  await app.fill(POST, 'Halo')
  // Holds the answer, so that the session ends while the post is under way. Released afterwards,
  // the post still succeeds, and its author is to hear of it after the next sign-in.
  const sending = sandbox.fail({path: '/feed/add', hold: true})
  await app.press('Buat Post')
  await app.sent('/feed/add')
  await refuseSession(app, sandbox)
  sending.release()

  await app.openTab('Marketplace')
  await app.openTab('Akun')
  await app.signIn()
  await app.sees('Postingan berhasil dibuat')
  await expect(app.field('Email')).toHaveCount(0)
  await app.openTab('Hub')
  await app.sees(POST)
  // Signing in again must not send the held post a second time.
  expect(sandbox.requestsTo('/feed/add')).toHaveLength(1)
})

/** Starts on the list of chats. */
async function openStoresChat(app: AppDriver) {
  await app.press('Saya')
  await app.press('Sari Game Store')
}

test('a chat message that met it waits, also for who has left the chat meanwhile', async ({
  app,
  sandbox,
}) => {
  await app.open({as: 'buyer'})
  await app.openTab('Chat')
  await openStoresChat(app)
  // Both the message and the request for the profile are refused, each once. Later requests to
  // these paths are answered again, so they do not stand in the way of the new sign-in.
  for (const path of ['/marketplace/chat/add', '/profile'])
    sandbox.fail({path, status: 401, times: 1})
  await write(app, 'Tolong kirim ke ID 7001')
  await app.sees(COVER)
  // Leaves the chat before signing in, so the unsent message cannot live on in the open screen
  // alone.
  await app.back()
  await app.signIn()
  await openStoresChat(app)
  await app.sees('Tolong kirim ke ID 7001', 'Gagal terkirim')
})

test('a reload after it leads nobody else to where the member was', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({as: 'buyer'})
  await app.openTab('Chat')
  await openStoresChat(app)
  // Waits until the chat is part of the stored navigation state. Without this the reload might
  // have nothing to restore, and the test would pass without checking anything.
  await expect.poll(() => app.stored('@NAVIGATION_STATE')).toContain('"senderName"')
  await refuseSession(app, sandbox)
  await page.reload()

  await app.signIn(demoAccounts.newcomer.email)
  await app.sees('Game Populer')
  await expectAddress(page)
  // Going back must not reveal the earlier member's chat either, so the home and its address are
  // checked once more.
  await page.goBack()
  await app.sees('Game Populer')
  await expectAddress(page)
})

test('on the page of a product it leaves one such page, and no form to go Forward to', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({as: 'buyer'})
  await app.press(PRICE)
  await app.sees('Beli Langsung')
  await refuseSession(app, sandbox)
  await app.press('Beli Langsung')
  await app.signIn()
  await app.sees('Beli Langsung')
  // A sign-in form left in the browser's history would appear here.
  await page.goForward()
  await app.sees('Beli Langsung')

  // A single step back has to reach the home. A second page of the product in the history would
  // show up instead.
  await page.goBack()
  await app.sees('Game Populer')
})

test('in an older tab it leaves the session of a newer one alone', async ({app, page, sandbox}) => {
  await app.open({as: 'buyer'})
  await app.sees('Game Populer')
  // The token has a storage key of its own, so it is taken out of the record that is stored as the
  // customer.
  const {token, ...seller} = demoAccounts.seller
  const newer = {TOKEN: token, CUSTOMER: JSON.stringify(seller), SEARCH_HISTORY: '["berlian"]'}
  // What another tab stores when somebody signs in there.
  await page.evaluate(values => Object.assign(localStorage, values), newer)

  // The same refusal as in refuseSession, but without its wait for an empty TOKEN: here the stored
  // token belongs to the newer session and has to stay.
  sandbox.fail({path: '/store/dashboardmob', status: 401, times: 1})
  sandbox.push({title: 'Promo'})
  await app.openTab('Akun')
  await app.sees(/^Sesi kamu telah berakhir/)
  await app.restart()
  await app.openTab('Akun')
  await app.sees(seller.name)
  // The search history belongs to the newer session as well, so clearing up after the old one must
  // not touch it.
  expect(await app.stored('SEARCH_HISTORY')).toBe(newer.SEARCH_HISTORY)
})

test('in an older tab a reload leads nobody else to the order of the member before', async ({
  app,
  page,
}) => {
  await app.open({as: 'buyer', path: ORDER})
  await app.sees('Detail Transaksi')
  const next = signInRecord(demoAccounts.newcomer)
  // What another tab stores when somebody signs in there.
  const newer = {TOKEN: next.token, CUSTOMER: JSON.stringify(next)}
  // The page itself is not told of the change. It still shows the buyer's order while the storage
  // already names the newcomer, and the reload has to notice the difference.
  await page.evaluate(values => Object.assign(localStorage, values), newer)

  await page.reload()
  await app.sees('Game Populer')
  await expectAddress(page)
})

test('a link to the order that was open leads there from a new tab', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({as: 'buyer', path: ORDER})
  await app.sees('Detail Transaksi')
  await refuseSession(app, sandbox)

  // A page of the same context shares the local storage but has its own history and session
  // storage. So the link alone has to lead to the order after the sign-in.
  const newTab = await page.context().newPage()
  await newTab.goto(new URL(ORDER, page.url()).href)
  const appThere = new AppDriver(newTab, sandbox)
  await appThere.signIn()
  await appThere.sees('Detail Transaksi')
})

test('"Akun" finds the name that the start could not load', async ({app, sandbox}) => {
  // The request fails once, at the start. Opening the tab must therefore ask again, or the name
  // would stay missing.
  sandbox.fail({path: '/profile', cut: true, times: 1})
  await app.open({as: 'buyer'})
  await app.sent('/profile')
  await app.openTab('Akun')
  await app.sees(demoAccounts.buyer.name)
})
