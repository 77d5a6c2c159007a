/*
 * Searches in two ways: by picking a brand from the suggestions while typing, and by submitting a
 * text that lists products. Picked brands must turn up in the history, while submitted texts are
 * followed through paging, failure, retry and reload. The sandbox's record of requests shows which
 * pages were really asked for, and in which order.
 */
import type {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'

const BOX = 'Cari Toko atau Brand'
const LOOK_UP = '/marketplace/searchboxes'
const PRODUCTS = '/marketplace/products'
const FAILURE = 'Maaf, terjadi kesalahan. Silahkan coba lagi nanti.'
const CLASSIC = {REVAMP_BRANDS: false}

async function submit(app: AppDriver, text: string) {
  await app.press('Cari')
  await app.fill(BOX, text)
  await app.field(BOX).press('Enter')
}

test('a brand found by typing is in the history, after a restart too', async ({app, sandbox}) => {
  await app.open()
  await app.press('Cari')
  await expect(app.field(BOX)).toBeFocused()
  // Typed key by key, since the exact list below also proves that "m" and "mo" cause no look-up of
  // their own.
  await app.field(BOX).pressSequentially('mob')
  await app.sees('Brand', 'Toko')
  expect(sandbox.requestsTo(LOOK_UP).map(({query}) => query)).toEqual([
    {search: ' ', limit: '10'},
    {search: 'mob', limit: '10'},
  ])

  await app.press('Mobara Arena')
  await expect(app.page).toHaveURL(/screen=BrandDetail&brandId=101/)
  await app.press('Kembali')
  await app.press('Hapus pencarian')
  await expect(app.field(BOX)).toHaveValue('')
  await app.sees('Riwayat Pencarian', 'Mobara Arena')

  await app.restart()
  await app.press('Cari')
  await app.sees('Riwayat Pencarian', 'Mobara Arena')
  await app.fill(BOX, 'zzz')
  await app.sees('Ooops!', 'Hasil pencarian tidak ditemukan')
})

test('a submitted text lists its products page by page, through a fault', async ({
  app,
  sandbox,
}) => {
  // Product requests without a search text are dropped by the empty array, so other listings do
  // not disturb the count.
  const pagesAsked = () =>
    sandbox.requestsTo(PRODUCTS).flatMap(({query}) => (query.search ? [query.page] : []))
  const scrollToEnd = () =>
    app.testId('productGridTI').evaluate(grid => (grid.scrollTop = grid.scrollHeight))

  // One fault for page 2 alone: page 1 loads normally and the retry gets through.
  sandbox.fail({path: PRODUCTS, query: {search: 'mob', page: '2'}, status: 500, times: 1})
  await app.open({switches: CLASSIC})
  await submit(app, 'mob')
  await app.sees('356 produk ditemukan untuk "mob"')
  expect(pagesAsked()).toEqual(['1'])

  await scrollToEnd()
  await app.sees(FAILURE)
  await expect(app.testId('productCardTI').last()).toBeVisible()
  await app.press('Coba Lagi')
  // The second "2" is the retry. Page 1 is not asked for again, and the products already listed
  // stay.
  await expect.poll(pagesAsked).toEqual(['1', '2', '2'])
  await expect(app.visible(app.page.getByRole('progressbar'))).toHaveCount(0)

  // Holding the answer keeps the emptied list on screen long enough to be seen. Without it, new
  // cards could arrive before the count of 0 is checked.
  const reload = sandbox.fail({path: PRODUCTS, hold: true})
  await app.testId('productGridTI').evaluate(grid => (grid.scrollTop = 0))
  await app.press('Muat ulang')
  await expect(app.testId('productCardTI')).toHaveCount(0)
  reload.release()
  await expect(app.text('356 produk ditemukan untuk "mob"')).toBeInViewport()
  expect(pagesAsked()).toEqual(['1', '2', '2', '1'])
})

test('a search that fails says so, and can be tried again', async ({app, sandbox}) => {
  sandbox.fail({path: PRODUCTS, query: {search: 'mob'}, status: 500, times: 1})
  await app.open({switches: CLASSIC})
  await submit(app, 'mob')
  await app.sees(FAILURE)
  // A failure must not pass for a search that found nothing.
  await app.doesNotSee('0 produk ditemukan untuk "mob"', 'Produk tidak ditemukan')

  await app.press('Coba Lagi')
  await app.sees('356 produk ditemukan untuk "mob"')
})

test('a header that leads back to the search finds the box empty', async ({app}) => {
  await app.open({switches: CLASSIC})
  await app.press('Cari')
  await app.fill(BOX, 'mob')
  await app.press('Mobara Arena')
  await app.press('Pencarian baru')
  await app.sees('Riwayat Pencarian')
  await expect(app.field(BOX)).toHaveValue('')
})
