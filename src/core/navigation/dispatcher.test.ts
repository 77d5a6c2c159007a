/*
 * Checks which moves links and banners lead to, and when. `openRoute` is replaced by functions
 * that log each move, while `openNotified` and the cells are real. Fake timers stand in for the
 * delays, so a test triggers a dispatcher, advances the clock with `movesAfter` and compares the
 * moves logged up to then.
 */
import {signInAs} from '@/testing/setUpSandbox'

import {readCell} from '../state/cells'
import {aQuellipBrand, type BannerAdditional} from './bannerTarget'
import {directNavigationBanner} from './directNavigationBanner'
import {directNotification} from './directNotification'
import type {Destination} from './routes'

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outside variables if their
 * names start with "mock", so keep that prefix.
 */
const mockMoves: unknown[][] = []

jest.mock('./openRoute', () => ({
  pushRoute: (name: string, params?: object) => mockMoves.push([name, params]),
  // Logged just like `pushRoute`, so the expected moves look the same whichever of the two was
  // called.
  pushDestination: ({name, params}: Destination) => mockMoves.push([name, params]),
  // With no route in front, `openNotified` always pushes. Its reload of an open screen isn't
  // covered here.
  routeInFront: () => undefined,
  openRoute: (name: string) => mockMoves.push(['open', name]),
  signInFirst: (prevRoute: object) => mockMoves.push(['Signin', {prevRoute}]),
  popToMainTabs: () => mockMoves.push(['pop']),
}))

beforeEach(() => {
  jest.useFakeTimers()
  // Empties the array in place, since the mocked functions hold on to this very one.
  mockMoves.length = 0
})
afterEach(() => jest.useRealTimers())

function movesAfter(ms: number) {
  jest.advanceTimersByTime(ms)
  // Takes the moves out of the log, so each call returns what is new since the last. The time adds
  // up: 1999 and then 1 reach the default delay of 2000.
  return mockMoves.splice(0)
}

describe('links', () => {
  const post = {screen: 'Comment', params: {timelineId: '7', isRequest: true}}
  const profile = {screen: 'Profile', params: {memberId: '7', isRequest: true}}

  test.each([
    ['product-slug', 'guest', 'ProductDetail', {slug: '7'}],
    ['product-productid', 'guest', 'ProductDetail', {productid: '7'}],
    ['productdetail', 'member', 'ProductDetail', {productid: '7'}],
    ['CART', 'member', 'Cart', undefined],
    ['update_transaction', 'member', 'TrasactionDetail', {id_pesanan: '7'}],
    ['update_transaction_store', 'member', 'TransactionDetailStore', {id_pesanan: '7'}],
    ['store', 'guest', 'Store', {slug: '7'}],
    ['brand_detail', 'guest', 'BrandDetail', {brandId: '7'}],
    ['category_detail', 'guest', 'CategoryDetail', {categoryId: '7'}],
    ['feed', 'member', 'TimelineNavigator', post],
    ['feed', 'guest', 'Signin', {prevRoute: {stack: 'DeDarUriza', ...post}}],
    ['dashboard_buyer', 'member', 'ProfileNavigator', profile],
    ['dashboard_buyer', 'guest', 'Signin', {prevRoute: {stack: 'ProfileStack', ...profile}}],
  ])('%s takes a %s to %s after two seconds', async (type, who, name, params) => {
    // The guest rows sign nobody in, so they need every test to start signed out.
    if (who === 'member') signInAs('buyer')
    await directNotification({type, typeValue: '7'})
    expect(movesAfter(1999)).toEqual([])
    expect(movesAfter(1)).toEqual([[name, params]])
  })

  // "constructor" is a name that plain objects inherit. It would turn up a false match if the
  // switch were ever replaced by a lookup in an object.
  test.each([undefined, 'lottery', 'constructor'])('the kind %s does nothing', async type => {
    await directNotification({type, typeValue: '7'})
    expect(movesAfter(5000)).toEqual([])
  })

  test('ready parameters win over the value', async () => {
    await directNotification({type: 'store', typeValue: 'a', typeValueObject: {slug: 'b'}})
    expect(movesAfter(2000)).toEqual([['Store', {slug: 'b'}]])
  })

  test("a payment closes a member's screens first, and has a guest sign in at once", async () => {
    const link = {type: 'paymentconfirmation', typeValue: 'T1', timeout: 500}
    const [screen, params] = ['PaymentConfirmationBuyNow', {transactionCode: 'T1'}]

    // This first call has to come before `signInAs`, as it covers the guest.
    await directNotification(link)
    expect(movesAfter(0)).toEqual([
      ['Signin', {prevRoute: {stack: 'MarketplaceStack', screen, params}}],
    ])

    signInAs('buyer')
    await directNotification(link)
    // The link's 500 plus 100 for the pop. The next 200 reach 800, which is 500 plus 300 for the
    // push.
    expect(movesAfter(600)).toEqual([['pop']])
    expect(movesAfter(200)).toEqual([[screen, params]])
  })
})

describe('banners', () => {
  const press = (name: string, additional?: BannerAdditional, detail = 'Naga Api Biru') =>
    directNavigationBanner({
      item: {
        banner_screen_name: name,
        banner_screen_value: '7',
        banner_screen_detail: detail,
        banner_screen_additional: additional,
      },
    })

  const brand = {brandId: '7', brandName: 'Naga Api Biru'}
  const section = {slug: 'Naga Api Biru', sectionId: '7'}

  test.each([
    ['brandDetail', 'BrandDetail', brand],
    ['categoryDetail', 'CategoryDetail', {categoryId: '7', categoryName: 'Naga Api Biru'}],
    ['store', 'Store', {slug: '7'}],
    ['Instant', 'AllProduct', {...section, name: 'Instant', isInstant: true, isKilat: false}],
    ['kilat', 'AllProduct', {...section, name: 'kilat', isInstant: false, isKilat: true}],
    ['ProductDetail', 'ProductDetail', {productid: '7'}],
  ])('%s opens %s', (kind, name, params) => {
    // Empty extras add no presets, so a brand's page gets just its id and name.
    press(kind, {})
    expect(movesAfter(0)).toEqual([[name, params]])
  })

  // In the first row `categoryId` and `categoryName` come out undefined. `toEqual` treats such
  // keys as absent, so the row needn't list them.
  test.each([
    [{rating: '1', server_id: ''}, {addtionalFilter: {rating: true}}],
    [
      {
        sortby: 'price',
        sorttype: 'asc',
        server_id: '1',
        group_id: '2',
        variant_id: '3',
        category_id: '4',
        category_name: 'Item',
      },
      {
        categoryId: '4',
        categoryName: 'Item',
        addtionalFilter: {
          sorting: {sortby: 'price', sorttype: 'asc'},
          serverId: '1',
          groupId: '2',
          variantId: '3',
        },
      },
    ],
  ])("a brand's presets %j", (additional, presets) => {
    press('BrandDetail', additional)
    expect(movesAfter(0)).toEqual([['BrandDetail', {...brand, ...presets}]])
  })

  // The second row expects null although the first has chosen a brand, so the cell has to start
  // afresh for each test.
  test.each([
    ['Naga Api Biru', {brandId: '7', brandSlug: 'Naga-Api-Biru'}],
    ['', null],
  ])('a quick buy of "%s" opens the tab, then chooses the brand', (detail, chosen) => {
    press('quellip', {}, detail)
    // The tab opens at 0 ms and the brand is due 300 ms later, so at 299 the cell is still empty.
    expect(movesAfter(299)).toEqual([['open', 'QuellipStack']])
    expect(readCell(aQuellipBrand)).toBeNull()
    movesAfter(1)
    expect(readCell(aQuellipBrand)).toEqual(chosen)
  })
})
