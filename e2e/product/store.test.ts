/*
 * Visits a store as a guest and checks its requests, its filters, its reviews and the way to a
 * product or a chat. Each test opens the same store by its slug, which some requests carry, while
 * others use the store's id, 9002. The long list of reviews is measured in the browser itself,
 * because its spacing and the number of built rows can't be read from the text.
 */
import {expect, test} from '../support/test.ts'

const SLUG = 'juragan-mobara'
const STORE = `/?screen=Store&slug=${SLUG}`
const PRODUCTS = '/store/products/indexlist'
const SEARCH = 'Cari produk di toko ini'

test('a guest browses a store, and signs in to write to it', async ({app, page, sandbox}) => {
  // Keeps to first pages, so that further pages loaded by scrolling don't hide the latest change
  // of filter.
  const asked = () => sandbox.requestsTo(PRODUCTS).filter(({query}) => query.page === '1')
  await app.open({path: STORE})
  await app.sees('Halaman Toko', 'Juragan Mobara', /^Rp /)

  // Keeps the calls that name the store by id or by slug. Their order counts as well: the profile
  // is asked for first.
  const calls = sandbox.requests.filter(({query}) => query.store ?? query.slug)
  expect(calls.slice(0, 5).map(({path, query}) => [path, query.store ?? query.slug])).toEqual([
    ['/api/store/profiles/indexslug', SLUG],
    ['/api/store/products/productcategorylist', '9002'],
    ['/api/store/products/productbrandlist', '9002'],
    ['/api/marketplace/reviews/listslug', SLUG],
    [`/api${PRODUCTS}`, SLUG],
  ])
  const unfiltered = {limit: '12', sortby: 'terlaris', search: '', top_star: 'false', instant: '0'}
  expect(asked()).toMatchObject([{query: unfiltered}])

  await app.fill(SEARCH, 'voucher')
  await app.press('Filter')
  for (const choice of ['Instant', '4 ke atas', 'Terapkan']) await app.press(choice)
  await app.doesNotSee('Terapkan')
  expect(asked().at(-1)?.query).toMatchObject({search: 'voucher', instant: '1', top_star: 'true'})

  await app.press(/^Ulasan \(/)
  await app.sees(/ lalu$/)
  await app.press('Produk')
  await expect(app.field(SEARCH)).toHaveValue('')
  // Leaving the tab emptied the search, and the filters chosen before must be gone from the
  // request too.
  await expect.poll(() => asked().at(-1)?.query).toMatchObject(unfiltered)

  await app.press('Menu Lainnya')
  await app.press('Kirim pesan ke toko')
  await app.signIn()
  await expect(page).toHaveURL(/screen=ChatDetail.*receiverid=9002/)
})

test('a press on a product counts, also when it ends the typing of a search', async ({
  app,
  page,
}) => {
  await app.open({path: STORE})
  await app.fill(SEARCH, 'a')
  const price = await app.text(/^Rp /).first().boundingBox()
  await page.mouse.move(price?.x ?? 0, price?.y ?? 0)
  await page.mouse.down()
  // Keeping the button down for 100 ms gives the page time to react to the field losing its focus
  // before the press ends.
  await page.waitForTimeout(100)
  await page.mouse.up()
  await expect(page).toHaveURL(/screen=ProductDetail/)
})

test('200 reviews follow the tabs closely, and only those near are built', async ({app, page}) => {
  await app.open({path: STORE})
  await app.sees(/^Rp /)
  // Scrolls the list a little before the change of tab, which must leave it at 200.
  await app.testId('storeListTI').evaluate(list => (list.scrollTop = 200))
  await app.press(/^Ulasan \(2\d\d\)/)

  const rows = app.testId('storeReviewTI')
  const widestGap = () =>
    rows.evaluateAll(elements => {
      // Sorts by position, as the order of the elements need not be the order on the screen. Each
      // gap runs from the bottom of one row to the top of the next: a row ending at 100 and one
      // starting at 108 give 8.
      const boxes = elements.map(one => one.getBoundingClientRect()).sort((a, b) => a.top - b.top)
      return Math.max(...boxes.slice(1).map((box, index) => box.top - (boxes[index]?.bottom ?? 0)))
    })
  await expect(rows.nth(3)).toBeVisible()
  // With zero digits, toBeCloseTo accepts less than half a pixel of difference from 8.
  await expect.poll(widestGap).toBeCloseTo(8, 0)
  expect(await app.testId('storeListTI').evaluate(list => list.scrollTop)).toBe(200)

  await page.mouse.wheel(0, 10_000)
  await expect(app.text('Juragan Mobara')).not.toBeInViewport()
  // More than 200 reviews exist, so a count below 40 shows that rows far from the view are not
  // built.
  expect(await rows.count()).toBeLessThan(40)
})
