/*
 * Steps of ordering and paying that tests can share, each ending in a wait that shows the app or
 * the web page is ready for the next one.
 */
import {expect, type Page} from '@playwright/test'
import type {AppDriver} from '../support/AppDriver.ts'
import {bringBack, putAway} from '../support/tray.ts'

export async function writeNote(app: AppDriver, note: string) {
  await app.tap(app.testId('buyNowNotesTI'))
  await app.fill('Catatan', note)
  await app.press('Simpan Catatan')
  await app.doesNotSee('Simpan Catatan')
}

/**
 * The vanished "Biaya Layanan" tells that the list of methods has closed. Pass another cell when
 * the default text is not what the screen shows.
 */
export async function choose(app: AppDriver, method: string, cell = 'Pilih Metode Pembayaran') {
  await app.press(cell)
  await app.press(method)
  await app.doesNotSee('Biaya Layanan')
}

export async function payWithPin(app: AppDriver, pin: string) {
  await app.press('Bayar')
  await app.press('Lanjutkan')
  await app.givePin(pin)
}

/** Orders on the web checkout that the app has opened, and comes back to the app. */
export async function orderOnWeb(app: AppDriver, web: Page) {
  await putAway(app)
  await web.getByText('Bank Samudra').click()
  await web.getByText('Bayar Sekarang').click()
  // Leaving the checkout's address shows that the order went through. Coming back earlier could
  // let the app load a cart that still holds the goods.
  await expect(web).not.toHaveURL(/checkoutmobile/)
  await bringBack(app)
}

export async function payOnBillPage(page: Page) {
  await page.getByRole('button', {name: 'Bayar Sekarang'}).click()
  await expect(page.getByRole('heading', {name: 'Pembayaran Berhasil'})).toBeVisible()
  await page.close()
}
