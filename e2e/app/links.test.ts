/*
 * Opens screens from links and push messages, both at the start of the app and while it runs. A
 * launch link travels in the path given to open(), a later one through receiveLink or
 * sandbox.push. Most cases end in expectOnceAboveTheHome, which checks the address and that the
 * home screen lies directly beneath.
 */
import type {AppDriver} from '../support/AppDriver.ts'
import {expectAddress, launchedBy, receiveLink} from '../support/links.ts'
import {expect, test} from '../support/test.ts'

const ORDER = {screen: 'TrasactionDetail', id_pesanan: 'INV/1'}
const ORDER_PUSH = {
  title: 'Pesanan diproses',
  data: {type: 'update_transaction', transaction_code: 'INV/1', receiver_type: 'member'},
}

/** After this time, a link that wrongly opens its screen twice would have done so. */
const SECOND_OPENING_MS = 800

async function expectOnceAboveTheHome(app: AppDriver, address: Record<string, string>) {
  await expectAddress(app.page, address)
  // A screen opened twice would still have its double beneath it, and the single 'Kembali' below
  // would not reach home.
  await app.page.waitForTimeout(SECOND_OPENING_MS)
  await app.press('Kembali')
  await expectAddress(app.page)
  await app.sees('Akun')
}

test('a link that starts the app waits for a slow start', async ({app, sandbox}) => {
  // The slow answer holds up the start for a second, and the link must not be lost meanwhile.
  sandbox.fail({path: '/services/remote-config', delayMs: 1000})
  await app.open({as: 'buyer', path: launchedBy('nuvexa://mp/cart')})
  await expectOnceAboveTheHome(app, {screen: 'Cart'})
})

for (const [link, address] of [
  ['nuvexa://mp/productdetail/77', {screen: 'ProductDetail', productid: '77'}],
  ['https://nuvexa.example/?type=store&value=toko-a', {screen: 'Store', slug: 'toko-a'}],
] as const) {
  test(`${link} opens in the running app`, async ({app, page}) => {
    await app.open()
    // Makes sure the app is running before the link arrives.
    await app.sees('Akun')
    await receiveLink(page, link)
    await expectOnceAboveTheHome(app, address)
  })
}

test('a tapped push starts the app on its order', async ({app, page}) => {
  // An init script runs before the page's own scripts, so the push is in place when the app
  // starts.
  await page.addInitScript(push => Object.assign(window, {__INITIAL_PUSH__: push}), ORDER_PUSH)
  await app.open({as: 'buyer'})
  await app.sees('Detail Transaksi')
  await expectOnceAboveTheHome(app, ORDER)
})

test('a push opens its order when it is tapped, not when it arrives', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({as: 'buyer'})
  await app.sees('Akun')
  sandbox.push(ORDER_PUSH)
  // Gives a wrong opening time to happen, since the address is unchanged at first in either case.
  await page.waitForTimeout(SECOND_OPENING_MS)
  await expectAddress(page)

  sandbox.push({...ORDER_PUSH, opened: true})
  await expectOnceAboveTheHome(app, ORDER)
})

test("a chat message's text neither steers the link nor shows in the address", async ({
  app,
  sandbox,
}) => {
  // Holds characters that have a meaning in a link, and a receiverid of its own that must not win.
  const body = '1/2?receiverid=99#x 100%'
  const ids = {chat_id: '1', sender_id: '12', receiver_id: '7', receiver_type: 'member'}
  await app.open({as: 'buyer'})
  sandbox.push({opened: true, data: {type: 'chat', body, ...ids}})

  await expect.poll(() => app.stored('@NAVIGATION_STATE')).toContain(`"lastMessage":"${body}"`)
  // The roles turn round for the reply: sender 12 becomes the receiverid and receiver 7 the
  // memberid.
  await expectOnceAboveTheHome(app, {
    screen: 'ChatDetail',
    receiverid: '12',
    memberid: '7',
    type: 'member',
  })
})

test("a guest's link to the cart leads through the sign-in", async ({app, page}) => {
  await app.open({path: launchedBy('nuvexa://mp/cart')})
  await expectAddress(page, {screen: 'Signin'})
  await app.signIn()
  // The cart must lie directly above the home screen, with no sign-in form between them.
  await expectOnceAboveTheHome(app, {screen: 'Cart'})
})
