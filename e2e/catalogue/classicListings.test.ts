/*
 * Checks the product listings with REVAMP_BRANDS off, and at the end the way through a category's
 * brands with the default switches. The tests filter, search and scroll as a shopper would, then
 * read the query of the latest request or count the cards on the screen. Scrolling goes through
 * two helpers that work on the grid element itself, which gives exact offsets.
 */
import type {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'

const CLASSIC = {REVAMP_BRANDS: false}
const CATEGORY_PRODUCTS = '/marketplace/products/productcategory'
const BRAND_PRODUCTS = '/marketplace/products/productbrand'

/**
 * Sets the offset directly, without a wheel or a pause. The browser limits a value beyond the end
 * to the furthest possible offset.
 */
const scrollTo = (app: AppDriver, offset: number) =>
  app.testId('productGridTI').evaluate((grid, top) => (grid.scrollTop = top), offset)
const scrollOffset = (app: AppDriver) =>
  app.testId('productGridTI').evaluate(grid => grid.scrollTop)

test('a shopper narrows a category down to one variant, and takes it all back', async ({
  app,
  sandbox,
}) => {
  // A function and not a value, so that each try of expect.poll reads the newest request.
  const lastQuery = () => sandbox.requestsTo(CATEGORY_PRODUCTS).at(-1)?.query
  await app.open({switches: CLASSIC})
  await app.press('Top Up')
  await app.press('Filter')

  for (const [picker, entry] of [
    ['Brand: Semua Brand', 'Mobara Arena'],
    ['Server: Semua Server', 'Indonesia'],
    ['Group: Semua Group', 'Pass'],
    ['Variant: Semua Variant', 'Pass Mingguan'],
  ] as const) {
    await app.press(picker)
    await app.press(entry)
  }
  await app.press('Termurah')
  await app.press('Terapkan')
  // Filters are sent with "Terapkan", and the request may leave a moment later, hence the poll.
  // toMatchObject checks just the fields named here, so the chosen group is not among what is
  // verified.
  await expect.poll(lastQuery).toMatchObject({
    category: '1',
    brand: '101',
    server: '202',
    variant: 'Pass Mingguan',
    sorttype: 'asc',
  })
  await app.sees(/^Pass Mingguan/)

  await app.fill('Cari', 'tidak dijual')
  await app.sees('Data tidak ditemukan')
  await app.press('Filter')
  await app.press('Reset')
  // The reset empties the filters but must leave the search text alone.
  await expect.poll(lastQuery).toMatchObject({brand: '', variant: '', search: 'tidak dijual'})
})

test('a failed brand is asked for again by a press, its failed page by a scroll', async ({
  app,
  sandbox,
}) => {
  // This fault is used up by the first request, so one press on "Coba Lagi" is enough. The one for
  // page 2 stays until it is released.
  sandbox.fail({path: BRAND_PRODUCTS, query: {page: '1'}, status: 500, times: 1})
  const secondPage = sandbox.fail({path: BRAND_PRODUCTS, query: {page: '2'}, status: 500})
  await app.open({switches: CLASSIC, path: '/?screen=BrandDetail&brandId=101'})
  await app.press('Coba Lagi')

  await expect(app.testId('productCardTI').first()).toBeVisible()
  // Close enough to the end for the second page to load. The next scroll begins just as close to
  // the end, and must load the page all the same.
  await scrollTo(app, 100)
  await app.sees('Coba Lagi')
  // The failed second page must not take the 12 products of the first page with it.
  await expect(app.testId('productCardTI')).toHaveCount(12)

  secondPage.release()
  // No button is pressed here: scrolling on must be enough to ask for the failed page again.
  await scrollTo(app, 2000)
  await expect.poll(() => app.testId('productCardTI').count()).toBeGreaterThan(12)
})

test('a list that comes back from the cache starts at its top', async ({app}) => {
  await app.open({switches: CLASSIC})
  await app.press('Top Up')
  await app.sees(/^120 Bintang/)
  await app.fill('Cari', 'pass')
  await app.doesNotSee(/^120 Bintang/)
  await app.sees(/^Pass Mingguan/)
  await scrollTo(app, 200)
  // Makes sure that the list has really moved. Otherwise the offset 0 at the end would hold even
  // if nothing had reset it.
  expect(await scrollOffset(app)).toBeGreaterThan(0)

  await app.fill('Cari', '')
  await app.sees(/^120 Bintang/)
  await expect.poll(() => scrollOffset(app)).toBe(0)
})

test("a submit on a section's listing searches all products in its place", async ({app, page}) => {
  await app.open({switches: CLASSIC, path: '/?screen=AllProduct&slug=diskon-gajian'})
  await app.sees('Filter')
  await app.fill('Cari', 'mob')
  await page.keyboard.press('Enter')
  await app.sees(/produk ditemukan untuk "mob"/)

  // One step back leads to the home and not to the section's listing, because the search took the
  // listing's place in the history.
  await app.press('Kembali')
  await app.sees('Game Populer')
})

test('a revamped category leads through its brands to the products', async ({app}) => {
  await app.open()
  await app.press('Koin Game')
  await app.fill('Cari Brand', 'naga')
  // The search leaves a single brand, which shows that the filter has taken effect before the
  // brand is pressed.
  await expect(app.testId('categoryBrandItemTI')).toHaveCount(1)

  await app.press('Naga Langit')
  await expect.poll(async () => (await app.sent(BRAND_PRODUCTS)).query.brand).toBe('2-102')
})
