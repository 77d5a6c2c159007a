// The main paths of a shopper, a seller and a gamer, without a mouse or a finger.
import type {Locator} from '@playwright/test'
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../sandbox/cart/seed.ts'
import {demoSales} from '../../sandbox/orders/seed/demoOrders.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {NOT_BEHIND_MODAL} from '../support/selectors.ts'
import {expect, test} from '../support/test.ts'

test.use({viewport: {width: 1280, height: 800}})

const MOST_STOPS = 150

/**
 * Presses `key` until the focus is on the target, and thereby proves that the keyboard can reach
 * it. The target must be visible first, because evaluateAll doesn't wait for elements.
 */
async function tabTo({page}: AppDriver, target: Locator, key = 'Tab') {
  await expect(target.first()).toBeVisible()
  // The target is often a text inside a control, so the nearest focusable element around it, or
  // the target itself, is what must have the focus.
  const isThere = () =>
    target.evaluateAll(all =>
      all.some(one => one.closest('[tabindex="0"], a, button, input, textarea')?.matches(':focus')),
    )
  for (let stops = 0; !(await isThere()); stops++) {
    // Thrown after 150 presses and one last look. A target that already has the focus needs no
    // press at all.
    if (stops === MOST_STOPS) throw new Error(`The keyboard does not reach ${target}`)
    await page.keyboard.press(key)
  }
}

const pressEnter = (app: AppDriver) => app.pressKey(app.page.locator(':focus'))

/**
 * Walks through the names in order, going to each and pressing Enter, so each name must appear as
 * a result of the step before.
 */
async function enter(app: AppDriver, ...names: (string | RegExp)[]) {
  for (const name of names) {
    // A name may be plain text or a button's label. What lies behind an open modal is left out, so
    // a repeated word leads to the one in front.
    await tabTo(app, app.text(name).or(app.button(name)).locator(NOT_BEHIND_MODAL))
    await pressEnter(app)
  }
}

/**
 * Types key by key into the focused field instead of filling it, so whatever it held before stays.
 */
async function type(app: AppDriver, field: string | RegExp, text: string) {
  await tabTo(app, app.field(field))
  await app.page.keyboard.type(text)
}

/**
 * Goes backwards: the tab bar is the last stop of the Tab key, after lists that keep loading more.
 */
async function openTab(app: AppDriver, name: string) {
  await tabTo(app, app.visible(app.page.getByRole('tab', {name, exact: true})), 'Shift+Tab')
  await pressEnter(app)
}

test('a shopper searches, buys and reads the code', async ({app, page}) => {
  await app.open({as: 'buyer'})
  await enter(app, /^Cari/)
  // The line break at the end is typed as Enter and starts the search.
  await type(app, 'Cari Toko atau Brand', `${demoGoods.instant.name}\n`)
  await tabTo(app, app.testId('productCardTI').filter({hasText: demoGoods.instant.name}))
  await pressEnter(app)
  await enter(app, 'Beli Langsung', 'Pilih Metode Pembayaran', 'Do Zevi', 'Bayar', 'Lanjutkan')
  await type(app, 'PIN', demoAccounts.buyer.pin)
  await enter(app, 'Verifikasi Pin', 'Cek Transaksi', demoGoods.instant.name, /Lihat Voucher/)
  await app.sees('List Voucher')
})

test('a seller finds an order and sends its codes', async ({app}) => {
  await app.open({as: 'seller'})
  await openTab(app, 'Akun')
  // 'Kirim Pesanan' opens the form for the codes here; the same words send it below.
  await enter(app, 'Toko Saya', 'Lihat Semua', demoSales.needsCodes, 'Kirim Pesanan')
  await type(app, 'Kode Voucher 1', 'KODE-SATU')
  await type(app, 'Kode Voucher 2', 'KODE-DUA')
  await enter(app, 'Kirim Pesanan', /Lihat Voucher/)
  await app.sees('KODE-SATU', 'KODE-DUA')
})

test('a gamer posts, reacts and comments', async ({app}) => {
  const prompt = 'Apa yang sedang kamu pikirkan...'
  await app.open({as: 'buyer'})
  await openTab(app, 'Hub')
  await enter(app, prompt)
  // The prompt is first a text to press and then the name of the field that opens.
  await type(app, prompt, 'Mabar malam ini?')
  await enter(app, 'Buat Post')
  await app.sees('Postingan berhasil dibuat')
  await enter(app, /^Suka/, /^Komentar/)
  await type(app, /komentar/i, 'Ikut!')
  await enter(app, /^Kirim/)
  await app.sees(/Ikut!/)
})
