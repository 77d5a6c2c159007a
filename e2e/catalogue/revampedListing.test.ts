/*
 * Drives the listing of one brand, and the listing of a search, through the app's page. Two things
 * are checked: what the screen shows, and the query of the requests that reach the sandbox. Faults
 * set on the sandbox give the states a normal answer would hide, such as an empty list or
 * variations still on their way.
 */
import {expect, test} from '../support/test.ts'

const PRODUCTS = '/marketplace/products/productbrand'
const MOBARA = '/?screen=BrandDetail&brandId=101'

test('a shopper narrows a brand down, looks at a product, and resets', async ({app, sandbox}) => {
  // The newest request is read again on every poll, so the check waits for one that is still to
  // come. A query may hold more than is named here.
  const asks = (query: Record<string, string>) =>
    expect.poll(() => sandbox.requestsTo(PRODUCTS).at(-1)?.query).toMatchObject(query)

  await app.open({path: MOBARA})
  await app.sees('Semua', 'Top Up', 'Pilih Variasi Berlian')
  await asks({brand: '1-101', limit: '12', group: '301', server: '202'})

  await app.press('Pass')
  await asks({group: '302'})

  for (const name of ['Filter', 'Global', 'Termurah', '4 ke atas', 'Terapkan'])
    await app.press(name)
  // Group 302 comes from the earlier press on "Pass" and has to survive the filter.
  await asks({group: '302', server: '203', sortby: 'price', sorttype: 'asc', top_star: 'true'})

  await app.tap(app.testId('productCardTI').first())
  await app.doesNotSee('Pilih Variasi Pass')
  await app.page.goBack()
  await app.press('Filter')
  await expect(app.page.getByRole('checkbox', {name: 'Global'})).toBeChecked()

  await app.press('Reset')
  await asks({group: '0', server: '0', sortby: 'terlaris', sorttype: 'desc', top_star: 'false'})
})

test('a search loads further pages, and starts at the top with a new filter', async ({app}) => {
  await app.open({path: '/?screen=ListSearchProduct&searchQuery=mob'})
  await expect(app.testId('productCardTI').first()).toBeVisible()
  const grid = app.testId('productGridTI')

  const sortBy = async (name: string) => {
    for (const each of ['Filter', name, 'Terapkan']) await app.press(each)
    await app.doesNotSee('Terapkan')
  }
  await sortBy('Termurah')
  // The wait starts before the scroll, because a request sent in between would be missed.
  const secondPage = app.page.waitForRequest(/products\?page=2&search=mob&sortby=price/)
  await grid.evaluate(list => (list.scrollTop = list.scrollHeight))
  await secondPage

  await sortBy('Terlaris')
  // The list stood at its end, so 0 proves that the new filter moved it.
  await expect.poll(() => grid.evaluate(list => list.scrollTop)).toBe(0)
})

test('a brand without categories or products says so under "Semua"', async ({app, sandbox}) => {
  sandbox.fail({path: '/marketplace/categories/listmobile', status: 500})
  sandbox.fail({path: PRODUCTS, body: {status: true, message: '', data: []}})
  await app.open({path: MOBARA})

  await app.sees('Semua', 'Ooops!', 'Produk tidak ditemukan')
  await app.doesNotSee('Top Up')
})

test('the products do not jump while the variations of a group load', async ({app, sandbox}) => {
  await app.open({path: MOBARA})
  await app.sees('Pilih Variasi Berlian')
  const gridTop = async () => (await app.testId('productGridTI').boundingBox())?.y
  const before = await gridTop()

  // The answer is never released, so the position is surely measured while the variations are
  // loading.
  sandbox.fail({path: '/marketplace/groups/variantmobile', hold: true})
  await app.press('Pass')
  await app.doesNotSee('Pilih Variasi Berlian')
  expect(await gridTop()).toBe(before)
})
