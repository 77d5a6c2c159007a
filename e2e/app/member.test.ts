/*
 * Drives the app as a signed-in buyer against a sandbox server and checks what depends on the
 * session: header badges, online status, push notifications, the end of a session and the
 * language. State and listeners that the start needs are put in place before app.open, because the
 * first load already uses them. Later changes reach the page through a push or a page event, and
 * the checks wait for their effect.
 */
import type {Page} from '@playwright/test'
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {demoCart} from '../../sandbox/cart/seed.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'

const {buyer} = demoAccounts
const COUNTERS = '/store/dashboardmob'

const badgeOn = (app: AppDriver, route: 'Cart' | 'Wishlist' | 'Notification') =>
  app.testId(`header${route}TI`)

const sendToBackground = (page: Page) =>
  page.evaluate(() => {
    // An own property on the document shadows the browser's read-only getter. It has to be set
    // before the event, since listeners read the state when the event fires. Nothing puts it back,
    // so the page stays hidden for the rest of the test.
    Object.defineProperty(document, 'visibilityState', {value: 'hidden'})
    document.dispatchEvent(new Event('visibilitychange'))
  })

test('a member comes back to the badges, and is online until the app is left', async ({
  app,
  page,
  sandbox,
}) => {
  const status = () => sandbox.documents.get(`online-status/${buyer.memberCode}`)
  const lastSeen = status()?.last_online
  // The Notification badge is the sum of the last three counters, 1 + 2 + 4 = 7, although they mix
  // strings with a number. A counter of '0' leaves its badge empty.
  const data = {
    counter_cart: '150',
    counter_wishlist: '0',
    counter_razur: '1',
    counter_videdevo: 2,
    counter_update: '4',
  }
  sandbox.fail({path: COUNTERS, body: {status: true, data}})
  // The stored search history is not valid JSON, so the app must also start with a value that it
  // cannot parse.
  await app.open({as: 'buyer', storage: {SEARCH_HISTORY: 'x{'}})

  await expect(badgeOn(app, 'Cart')).toHaveText('150')
  await expect(badgeOn(app, 'Notification')).toHaveText('7')
  await expect(badgeOn(app, 'Wishlist')).toHaveText('')
  for (const path of [COUNTERS, '/profile', '/store/profile', '/feed/profile']) {
    expect((await app.sent(path)).headers.authorization).toBe(buyer.token)
  }
  await expect.poll(status).toEqual({online: true, last_online: lastSeen})

  await sendToBackground(page)
  await expect.poll(() => status()?.online).toBe(false)
  expect(status()?.last_online).not.toBe(lastSeen)
})

test('a push in front renews the badges, and notifies only with extra data', async ({
  app,
  page,
  sandbox,
}) => {
  const shown: unknown[] = []
  await page.exposeFunction('noteShown', (notification: unknown) => shown.push(notification))
  // The init script runs before the page's own scripts, so no notification can come before the
  // listener.
  await page.addInitScript(`addEventListener('nuvexa:notification', e => noteShown(e.detail))`)
  sandbox.state.cart.fill(buyer.id, demoCart.slice(0, 1))
  await app.open({as: 'buyer'})
  await expect(badgeOn(app, 'Cart')).toHaveText('1')

  sandbox.state.cart.fill(buyer.id, demoCart.slice(0, 2))
  sandbox.push({title: 'Tanpa data', data: {type: 'update_transaction'}})
  await expect(badgeOn(app, 'Cart')).toHaveText('2')

  const notification = {title: 'Pesanan dikirim', body: 'INV1 sedang dikirim'}
  sandbox.push({...notification, data: {type: 'update_transaction', extraData: 'INV1'}})
  // The whole list is compared, so an entry from the first push, which had no extraData, would
  // fail here too.
  await expect.poll(() => shown).toEqual([notification])
})

test('a session that the server has ended leaves a guest, who can sign in again', async ({
  app,
  sandbox,
}) => {
  sandbox.state.cart.fill(buyer.id, demoCart.slice(0, 3))
  await app.open({as: 'buyer'})
  await expect(badgeOn(app, 'Cart')).toHaveText('3')

  // The push below makes the app ask for the counters, and that one request gets the 401. With
  // times: 1, the counters work again for the sign-in.
  sandbox.fail({path: COUNTERS, status: 401, times: 1})
  sandbox.push({title: 'Promo'})
  await expect(badgeOn(app, 'Cart')).toHaveText('')
  expect(await app.stored('TOKEN')).toBeNull()
  expect(await app.stored('INTRODUCTION')).toBe('BeforeAuthStack')

  await app.press('Keranjang')
  await app.signIn()
  await app.sees('Keranjang Belanja')
})

test('English outlasts a log-out, but not the restart after it', async ({app}) => {
  await app.open({as: 'buyer', storage: {LANGUAGE: 'EN'}})
  await app.openTab('Akun')
  await app.press('Logout')
  await app.press('Ya')
  // Logging out removes the stored language, yet the running app stays English until it starts
  // again and stores 'ID'.
  await expect.poll(() => app.stored('LANGUAGE')).toBeNull()
  await app.openTab('Akun')
  await app.sees('Forgot Password?')

  await app.restart()
  await app.openTab('Akun')
  await app.sees('Lupa Kata Sandi?')
  expect(await app.stored('LANGUAGE')).toBe('ID')
})
