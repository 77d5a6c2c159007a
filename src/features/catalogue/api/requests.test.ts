/*
 * Checks the exact address that each catalogue getter requests, and that the sandbox answers it
 * with success. Each row of the table pairs an address with a call, and one test body runs for
 * every row. Addresses are compared as whole text, so a changed field order, a dropped empty field
 * or a different encoding fails. A separate test covers the token of a listing.
 */
import {apiClient} from '@/core/api/clients'
import type {Answer} from '@/core/api/envelope'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {DEFAULT_FILTERS, generateParamFilter, type Filters} from '../rules'
import * as catalogue from './catalogueApi'
import * as home from './homeApi'
import * as listing from './listingApi'

/**
 * Registered once for all tests here; its `requests` list is what the last test reads.
 */
const sandbox = setUpSandbox()

/**
 * Every filter is set, each id to a different value, so that a mix-up of two fields shows in the
 * address. The search text holds spaces and an ampersand to exercise encoding: "a & b" must arrive
 * as `a%20%26%20b`. The variant is the one choice sent by name, so "50 Koin" is expected and its
 * id "8" is not.
 */
const chosen: Filters = {
  sort: {sortby: 'price', sorttype: 'asc'},
  price: {min: '10', max: '90'},
  star: true,
  instant: '1',
  kilat: '0',
  search: 'a & b',
  category: {id: '12', name: 'Top Up'},
  brand: {id: '345', name: 'Naga'},
  server: {id: '6', name: 'Asia'},
  group: {id: '7', name: 'Koin'},
  variant: {id: '8', name: '50 Koin'},
}
/**
 * The slug is in every query built from this, but only the section listing sends it, which shows
 * that the other listings leave it out.
 */
const all = generateParamFilter(chosen, {slug: 'diskon-gajian'})
/**
 * Covers the untouched filters: unset fields must still appear, as in `min=&max=`, and the sort
 * falls back to `terlaris`, descending.
 */
const none = generateParamFilter(DEFAULT_FILTERS)
/**
 * One object serves several getters, so the expected addresses also show which ids each getter
 * ignores. The server list, for example, sends only the brand's id.
 */
const ids = {brandId: '1', categoryId: '2', groupId: '3', serverId: '4'}

// prettier-ignore
const REQUESTS: [string, () => Promise<Answer>][] = [
  ['products?page=1&search=&sortby=terlaris&sorttype=desc&top_star=0&min=&max=&filtercat=&searchby=name&limit=21&instant=0&tenmin=0&group=&variant=&server=&brand=', () => listing.getListSearchProductByObject(none)],
  ['products?page=2&search=a%20%26%20b&sortby=price&sorttype=asc&top_star=1&min=10&max=90&filtercat=12&searchby=name&limit=21&instant=1&tenmin=0&group=7&variant=50%20Koin&server=6&brand=345', () => listing.getListSearchProductByObject(all, 2)],
  ['products?page=2&search=a%20%26%20b&sortby=price&sorttype=asc&top_star=true&min=10&max=90&searchby=name&limit=21&instant=1&tenmin=0&group=7&variant=50%20Koin&server=6&brand=345&filtercat=12', () => listing.getAllProduct(all, 2)],
  ['products/productcategory?limit=12&page=2&sorttype=asc&sortby=price&category=12&min=10&max=90&top_star=true&searchby=name&search=a%20%26%20b&brand=345&group=7&variant=50%20Koin&server=6&instant=1&tenmin=0', () => listing.getProduct(all, 2)],
  ['products/productbrand?limit=12&page=2&sorttype=asc&sortby=price&brand=12-345&min=10&max=90&top_star=true&searchby=name&search=a%20%26%20b&group=7&variant=50%20Koin&server=6&tenmin=0&instant=1', () => listing.getProductBrand(all, 2)],
  ['products/productbrand?limit=12&page=1&sorttype=desc&sortby=terlaris&brand=345&min=&max=&top_star=false&searchby=name&search=&group=0&variant=&server=0&tenmin=0&instant=0', () => listing.getProductBrand({...none, brand: '345', category: '0'}, 1)],
  ['section/detailmobile?page=2&limit=12&sorttype=asc&sortby=price&slug=diskon-gajian&min=10&max=90&top_star=true&searchby=name&search=a%20%26%20b&group=7&variant=50%20Koin&server=6&category=12&brand=345&tenmin=0&instant=1', () => listing.getSectionDetailProduct(all, 2)],
  ['section/detailmobile?page=1&limit=50&slug=game-populer&searchby=name&search=na', () => home.getSectionDetail(1, 'game-populer', 'na')],
  ['products/productbrand?page=1&limit=1&category=&server=&group=&is_default=1&brand=1', () => listing.getBrandDefaults('1')],
  ['categories', home.getCategory],
  ['categories?sectionid=', () => catalogue.getCategories('', '')],
  ['categories?brandid=&slug=&sectionid=5', () => catalogue.getFilterCategoryList({sectionId: '5'})],
  ['categories/listmobile?brandid=1&slug=&sectionid=', () => catalogue.getFilterCategoryList({brandId: '1'})],
  ['categories/listmobile?brandid=&slug=x&sectionid=', () => catalogue.getFilterCategoryList({slug: 'x'})],
  ['brands/listmobile?categoryid=2', () => catalogue.getCategoryList('2')],
  ['brands/listmobile?categoryid=2&search=&sectionid=', () => catalogue.getFilterBrandList(ids)],
  ['servers/listmobile?brandid=1&slug=', () => catalogue.getFilterServerList(ids)],
  ['groups/listmobile?&brandid=1&categoryid=2&slug=', () => catalogue.getFilterGroup(ids)],
  ['groups/variantmobile?&page=1&brandid=1&categoryid=2&groupid=3&slug=&serverid=4', () => catalogue.getFilterVariant(ids)],
  ['banners/detail?brand=1', () => catalogue.getBannerByBrand('1', '')],
  ['homepages', home.getBanner],
  ['section/mobile?page=1&limit=4&detlimit=12', () => home.getSectionParam(1)],
  ['products/rekomendasi?limit=10&page=2', () => home.getRecommendationProduct(2)],
  ['products/terbaru?limit=10&page=2', () => home.getNewProduct(2)],
  ['products/terlaris?limit=10&page=2', () => home.getHotProduct(2)],
  ['products/termurah?limit=10&page=2', () => home.getCheapestProduct(2)],
  ['product/lastproduct?limit=10&page=1', () => home.getLastViewedProduct(1, '')],
]

// The first item of a row fills `%s`, so a failing test is named after its address.
test.each(REQUESTS)('the server accepts %s', async (address, ask) => {
  // The spy still calls the real method, so the request goes through. It must be in place before
  // `ask` runs, or the call isn't recorded.
  const request = jest.spyOn(apiClient, 'request')
  const answer = await ask()

  // Reads the latest call, because a spy that is still in place from an earlier row would hold
  // that row's calls too.
  expect(request.mock.lastCall?.[0].path).toBe(`/marketplace/${address}`)
  // Only the status is compared; the content of the answer is not checked here.
  expect(answer).toMatchObject({status: true})
})

// `getProduct` is given no token, so the one in the header has to come from the signed-in session.
// That is why signing in comes before the request.
test("a listing goes out in the member's name", async () => {
  const {token} = signInAs('buyer')
  await listing.getProduct(none, 1)
  // The header must equal the bare token, with no scheme such as "Bearer" before it.
  expect(sandbox.requests.at(-1)?.headers.authorization).toBe(token)
})
