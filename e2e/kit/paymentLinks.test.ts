/*
 * Checks where a payment link leads: to a new window, to the same one if that is blocked, or to a
 * message if no app takes it. The tests start in the gallery's group of payment links.
 */
import {expect, test} from '../support/test.ts'

test.use({site: 'gallery'})

test.beforeEach(async ({app}) => {
  await app.open()
  await app.press('Payment links')
})

test('a web payment opens in a window that cannot reach back to the app', async ({app, page}) => {
  // Waiting starts before the press, so the new window can't be missed.
  const opened = page.context().waitForEvent('page')
  await app.press('Bayar di web')
  const payment = await opened

  await expect(payment).toHaveURL(/\/services\/ping$/)
  expect(await payment.evaluate('window.opener')).toBeNull()
})

test('where a new window is blocked, it opens in this one', async ({app, page}) => {
  // Imitates a browser that blocks new windows, which the test's browser never does.
  await page.evaluate('window.open = () => null')
  await app.press('Bayar di web')

  await expect(page).toHaveURL(/\/services\/ping$/)
})

test('a link that no app takes says so', async ({app}) => {
  await app.press('Bayar')
  await app.sees('Tidak bisa membuka aplikasi')
})
