// When the first tap of a double tap opens a dialog, the second must not press a button in it.
import type {Locator} from '@playwright/test'
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../sandbox/cart/seed.ts'
import {demoOrders} from '../../sandbox/orders/seed/demoOrders.ts'
import {choose} from '../cart/paymentSteps.ts'
import type {AppDriver, Opening} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'

const SECONDS_APART = 0.3

/**
 * Taps twice at one place and expects the text `answer` after each tap. The taps bring their own
 * time stamps, so that a busy machine doesn't turn them into two separate presses. `shareOfWidth`
 * says where on the target to tap. It is beside the middle by default, where a dialog has its
 * buttons, so that the second tap could press one.
 */
async function doubleTap(app: AppDriver, target: Locator, answer: string, shareOfWidth = 0.85) {
  await expect(target).toBeInViewport()
  await app.page.waitForTimeout(600)
  const box = await target.boundingBox()
  if (!box) throw new Error(`${target} is not drawn`)
  const place = {x: box.x + box.width * shareOfWidth, y: box.y + box.height / 2}
  const mouse = await app.page.context().newCDPSession(app.page)
  const startSeconds = Date.now() / 1000

  for (const timestamp of [startSeconds, startSeconds + SECONDS_APART]) {
    const tap = {...place, timestamp, button: 'left', clickCount: 1} as const
    await mouse.send('Input.dispatchMouseEvent', {type: 'mousePressed', ...tap})
    await mouse.send('Input.dispatchMouseEvent', {type: 'mouseReleased', ...tap})
    await app.sees(answer)
  }
}

interface Question {
  what: string
  opening: Opening
  prepare?: (app: AppDriver) => Promise<void>
  button: string
  question: string
  wayOut: string
  /** The endpoint that the dialog's confirmation would call. */
  path?: string
}

const order: Opening = {
  as: 'buyer',
  path: `/?screen=TrasactionDetail&id_pesanan=${demoOrders.sent}`,
}
const products: Opening = {as: 'seller', path: '/?screen=Product'}

const QUESTIONS: Question[] = [
  {
    what: 'an order is not paid',
    opening: {as: 'buyer', path: `/?screen=ProductDetail&slug=${demoGoods.instant.slug}`},
    prepare: async app => {
      await app.press('Beli Langsung')
      await choose(app, 'Do Zevi')
    },
    button: 'Bayar',
    question: 'Konfirmasi Pembelian',
    wayOut: 'Tutup',
  },
  {
    what: 'a seller is not paid',
    opening: order,
    button: 'Terima pesanan',
    question: 'Informasi',
    wayOut: 'Batal',
    path: '/store/dashboard/updatestat',
  },
  {
    what: 'a price is not changed',
    opening: products,
    prepare: async app => {
      await app.press('Ubah Harga')
      await app.fill('Harga Produk (Rp)', '55000')
    },
    button: 'Simpan',
    question: 'Apakah kamu yakin ingin mengubah harga produk ini?',
    wayOut: 'Tidak',
    path: '/marketplace/product/updatepartial',
  },
  {
    what: 'a code is not withdrawn',
    opening: products,
    prepare: async app => {
      await app.press('Atur Voucher')
      await app.givePin(demoAccounts.seller.pin)
      await app.press('Tersedia')
    },
    button: 'Lainnya',
    question: 'Apakah anda yakin untuk menonaktifkan kode voucher ini?',
    wayOut: 'Kembali',
    path: '/store/voucherins/delete',
  },
]

for (const {what, opening, prepare, button, question, wayOut, path} of QUESTIONS) {
  test(`${what} by a double tap`, async ({app, sandbox}) => {
    await app.open(opening)
    await prepare?.(app)
    await doubleTap(app, app.text(button).or(app.button(button)).last(), question)
    await app.press(wayOut)
    if (path) expect(sandbox.requestsTo(path)).toEqual([])
  })
}

test('a dialog does not close at once under a double tap', async ({app}) => {
  await app.open(order)
  await doubleTap(app, app.button('Terima pesanan'), 'Informasi', 0.5)
  await app.press('Batal')
})

test('a double tap on the arrow leaves one screen, not two', async ({app}) => {
  await app.open({as: 'buyer', path: '/?screen=Trasaction'})
  await app.press(new RegExp(demoOrders.sent))
  await app.sees('Ringkasan Pesanan')
  await doubleTap(app, app.button('Kembali'), 'Riwayat Transaksi')
  await app.press(new RegExp(demoOrders.sent))
})
