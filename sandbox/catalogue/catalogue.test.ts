/*
 * Sends requests to a sandbox's app and compares the answers with the products in that sandbox's
 * state. The listing tests work out the expected products with a plain predicate or rank, so they
 * don't repeat the filter's own code. The tests share one sandbox, so whatever a request changes
 * stays for the tests after it.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {createSandbox} from '../createSandbox.ts'
import {ownerOf} from '../seller-store/ownership.ts'
import {filterProducts} from './listing.ts'
import {rowOf, type Product} from './model.ts'
import {brands, groups, servers} from './seed/taxonomy.ts'

type Row = Record<string, string>

/**
 * `everything` is taken once, in the catalogue's order. It holds the state's own product objects,
 * not copies.
 */
const {app, state} = createSandbox()
const {products} = state.catalogue
const everything = Array.from(products.values())

const ask = (path: string, init?: RequestInit) => app.request(`/api/marketplace${path}`, init)

/**
 * Doesn't look at the status. A test that expects a refusal calls `ask` instead.
 */
async function rowsOf(path: string, init?: RequestInit) {
  const answer: {data: Row[]} = await (await ask(path, init)).json()
  return answer.data
}

/**
 * A complete query that narrows nothing. The high limit is there to get a whole listing on one
 * page, so that a test can compare it with `everything`.
 */
const UNFILTERED = {
  ...{page: '1', limit: '5000', sortby: 'terlaris', sorttype: 'desc', searchby: 'name'},
  ...{search: '', min: '', max: '', top_star: 'false', instant: '0', tenmin: '0'},
  ...{brand: '', group: '', variant: '', server: ''},
}

/**
 * `query` is spread last, so a test names just the fields it changes or adds.
 */
const listing = (path: string, query: Row) =>
  `${path}?${new URLSearchParams({...UNFILTERED, ...query})}`
const search = (query: Row) => listing('/products', {filtercat: '', ...query})

/**
 * Swaps each row for the product in the state, so that predicates can read fields that the answer
 * may lack. `rowOf` throws if a listing returns an unknown id.
 */
const productsOf = async (path: string) =>
  (await rowsOf(path)).map(row => rowOf(products, String(row.id)))

/**
 * Sorted as strings, just to compare two sets of products whatever their order. Duplicates stay in
 * and so make a comparison fail.
 */
const idsOf = (found: Product[]) => found.map(product => product.id).sort()

test.each<[string, string, (product: Product) => boolean]>([
  [
    'words of brand and name',
    search({search: 'pass MOBARA'}),
    p => p.brandId === '101' && p.name.startsWith('Pass'),
  ],
  [
    'a typed price range',
    search({min: '10.000', max: '28000'}),
    p => p.price >= 10_000 && p.price <= 28_000,
  ],
  ['a bound that is no number', search({min: 'murah', max: '5000'}), p => p.price <= 5_000],
  ['the rating as a digit', search({top_star: '1'}), p => p.rating >= 4],
  ['Instant', search({instant: '1', filtercat: '0'}), p => p.isInstant],
  [
    'Kilat in a category',
    search({tenmin: '1', filtercat: '2'}),
    p => p.isKilat && p.categoryId === '2',
  ],
  ['a variant', search({variant: 'Skin Epik'}), p => p.name.startsWith('Skin Epik')],
  ['a category', listing('/products/productcategory', {category: '3'}), p => p.categoryId === '3'],
  [
    'category and brand',
    listing('/products/productbrand', {brand: '4-101', group: '0', server: '0'}),
    p => p.categoryId === '4' && p.brandId === '101',
  ],
  [
    'group and server',
    listing('/products/productbrand', {brand: '101', group: '301', server: '202'}),
    p => p.groupId === '301' && p.serverId === '202',
  ],
  [
    'a section',
    listing('/section/detailmobile', {slug: 'festival-naga-langit', category: '1'}),
    p => p.brandId === '102' && p.categoryId === '1',
  ],
])('a listing is narrowed by %s', async (_, path, belongs) => {
  const found = await productsOf(path)

  // Without this, a predicate that no product meets would agree with an empty listing and prove
  // nothing.
  expect(found).not.toEqual([])
  expect(idsOf(found)).toEqual(idsOf(everything.filter(belongs)))
})

test.each<[string, string, (product: Product) => number]>([
  ['terlaris', 'desc', product => -product.sold],
  ['price', 'asc', product => product.price],
  ['price', 'desc', product => -product.price],
  ['id', 'desc', product => -Number(product.id)],
])('a listing is sorted by %s, %s', async (sortby, sorttype, rank) => {
  // Compares ranks, not ids, because products that tie may come in any order. Descending cases
  // negate the value, so that the expected ranks always rise.
  const ranks = (await productsOf(search({sortby, sorttype}))).map(rank)

  expect(ranks).toEqual(everything.map(rank).sort((one, other) => one - other))
})

test('the pages of a long listing hold each product once and end with an empty one', async () => {
  const page = (number: number) => search({brand: '101', limit: '21', page: String(number)})
  const [first] = await rowsOf(page(1))
  // Asks for one page more than the answer promises. At 21 a page, 301 products make 15 pages, and
  // the 16th, at index 15, has to be the first empty one.
  const pageCount = Number(first?.total_page)
  const pages = await Promise.all(
    Array.from({length: pageCount + 1}, (_, index) => productsOf(page(index + 1))),
  )

  expect(pages.flat().length).toBeGreaterThan(300)
  expect(first?.total_items).toBe(pages.flat().length)
  // A product that appeared on two pages would be in this list twice, and one that fell between
  // pages would be missing.
  expect(idsOf(pages.flat())).toEqual(idsOf(everything.filter(({brandId}) => brandId === '101')))
  expect(pages.findIndex(rows => rows.length === 0)).toBe(pageCount)
})

test.each([
  search({sortby: 'harga'}),
  search({page: '0'}),
  search({category: '1'}),
  listing('/products/productcategory', {category: '1', top_star: '1'}),
  listing('/products/productbrand', {brand: 'undefined-101'}),
])('a malformed query is refused: %s', async path => {
  // The cases cover an unknown sort field, a page below 1, a field that this listing doesn't take,
  // a value that only another listing accepts, and a malformed pair of category and brand.
  expect((await ask(path)).status).toBe(400)
})

test.each([
  ['/categories/listmobile?brandid=105&slug=&sectionid=', ['Top Up', 'Koin Game', 'Item']],
  ['/categories?brandid=&slug=&sectionid=6', ['Top Up', 'Koin Game']],
  ['/brands/listmobile?categoryid=2&search=mob&sectionid=', ['Mobara Arena', 'Mobil Liar Pantura']],
  ['/servers/listmobile?brandid=102&slug=', ['Cakrawala', 'Samudra']],
  ['/groups/listmobile?&brandid=101&categoryid=1&slug=', ['Berlian', 'Pass']],
  [
    '/groups/variantmobile?&page=1&brandid=101&categoryid=1&groupid=302&slug=&serverid=202',
    ['Pass Mingguan', 'Pass Bulanan', 'Pass Musim'],
  ],
  ['/groups/variantmobile?&page=1&brandid=&categoryid=1&groupid=0&slug=&serverid=', []],
])('%s offers what is on sale there', async (path, names) => {
  // Brand rows carry their name in `brand_name`. The order of the names is checked too.
  expect((await rowsOf(path)).map(row => row.name ?? row.brand_name)).toEqual(names)
})

test('no group of a brand is empty on any of its servers', () => {
  // Pairs each server with the groups of its own brand, and names the pairs without products, so
  // that a failure shows where the seed has a gap.
  const empty = Array.from(servers.values()).flatMap(server =>
    Array.from(groups.values())
      .filter(group => group.brandId === server.brandId)
      .filter(({id}) => filterProducts(everything, {groupId: id, serverId: server.id}).length === 0)
      .map(group => `${rowOf(brands, group.brandId).name}: ${group.name} on ${server.name}`),
  )

  expect(empty).toEqual([])
})

// `isShown` wraps a name as a card would: each match takes as many whole words as fit in 15
// characters. "Skin Epik Naga Langit" gives "Skin Epik Naga" and "Langit", which is two lines and
// fits.
test("the home's rails begin with names that a card shows whole, and go on to longer ones", async () => {
  // On the widest common phone, a card shows two lines of 15 letters.
  const isShown = (name = '') => (name.match(/\S.{0,14}(?!\S)/g) ?? []).length <= 2
  const answer = await (await ask('/section/mobile?page=1&limit=20&detlimit=12')).json()
  const sections: {detail: Row[]}[] = answer.data
  // Only product rows have a `variation_name`, so sections of banners, brands or categories end up
  // empty and drop out.
  const rails = sections
    .map(({detail}) => detail.flatMap(row => row.variation_name ?? []))
    .filter(names => names.length > 0)

  expect(rails).toHaveLength(4)
  expect(rails.flatMap(names => names.slice(0, 3)).filter(name => !isShown(name))).toEqual([])
  // Makes sure that the rails do hold longer names. If all were short, the check above would pass
  // in any order.
  expect(rails.flat().every(isShown)).toBe(false)
})

test('viewed products are listed for that member only, the latest first', async () => {
  const headers = {Authorization: demoAccounts.newcomer.token}
  // The first product is viewed again at the end: it has to move to the front and be listed once.
  for (const id of ['10001', '10002', '10001']) {
    const body = `--x\r\nContent-Disposition: form-data; name="productid"\r\n\r\n${id}\r\n--x--`
    const form = {...headers, 'Content-Type': 'multipart/form-data; boundary=x'}
    await ask('/product/lastproduct', {method: 'POST', headers: form, body})
  }
  const path = '/product/lastproduct?limit=10&page=1'

  // The same path without the header has to give nothing, which shows that the views belong to the
  // member.
  expect((await rowsOf(path, {headers})).map(row => row.id)).toEqual(['10001', '10002'])
  expect(await rowsOf(path)).toEqual([])
})

test('a store looks the same to its owner and in the search', async () => {
  const headers = {Authorization: demoAccounts.seller.token}
  const {data: own} = await (await app.request('/api/store/profile', {headers})).json()
  const {data: hits} = await (await ask('/searchboxes?search=sari&limit=5')).json()

  // The whole list is compared, so the search has to find this one store and no other.
  expect(hits.store).toEqual([
    {id: own.store_id, name: own.store_name, slug: own.store_url, photo: own.store_photo},
  ])
})

test('every store has an owner of its own among the members', () => {
  const codes = Array.from(
    state.catalogue.stores.values(),
    store => ownerOf(state, store).memberCode,
  )

  // A Set drops repeats, so two stores with the same owner would make it smaller than the list.
  expect(new Set(codes).size).toBe(codes.length)
})
