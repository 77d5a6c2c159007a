/*
 * Follows the home from the first start to its endless grid and checks which requests fill it. The
 * tests compare queries recorded by the sandbox with what is drawn, including how few cards the
 * page keeps. Faults are set before the app opens, since the home loads at once.
 */
import type {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'

const SECTIONS = '/marketplace/section/mobile'

/** Turns the wheel until that text is on the screen. */
async function scrollTo(app: AppDriver, text: string) {
  // Wheel events go to the element under the pointer, so the pointer must be over the list first.
  await app.testId('homeListTI').hover()
  // Each try turns the wheel by 400 pixels and gives the text 150 ms to show up. The interval of 0
  // starts the next try without a pause.
  await expect(async () => {
    await app.page.mouse.wheel(0, 400)
    await expect(app.text(text).first()).toBeInViewport({timeout: 150})
  }).toPass({intervals: [0]})
}

test('a first start leads through the slides to the goods', async ({app, sandbox}) => {
  await app.open({as: 'firstRun'})
  await app.press('Lewati')
  await app.sees('Game Populer', 'Diskon Gajian', /^Rp \d/)

  expect(sandbox.requestsTo(SECTIONS)[0]?.query).toEqual({page: '1', limit: '4', detlimit: '12'})
  const rails = sandbox.requestsTo('/marketplace/products').map(({query}) => query)
  const common = {limit: '21', top_star: 'false', sortby: 'terlaris', sorttype: 'desc'}
  expect(rails).toHaveLength(2)
  // The two rails may ask in either order, so the check takes them as a set: one with instant
  // products, the other with tenmin.
  expect(rails).toEqual(
    expect.arrayContaining([
      expect.objectContaining({...common, instant: '1', tenmin: '0'}),
      expect.objectContaining({...common, instant: '0', tenmin: '1'}),
    ]),
  )
  expect(sandbox.requestsTo('/marketplace/products/rekomendasi')).toEqual([])
})

test('"Lihat semua" lists the brands of a section', async ({app}) => {
  await app.open()
  await app.press('Lihat semua')
  const {query} = await app.sent('/marketplace/section/detailmobile')
  expect(query).toMatchObject({limit: '50', slug: 'game-populer', searchby: 'name', search: ''})
  await app.sees('Game Populer', 'Mobara Arena')
})

test('the home ends in an endless grid, of which little is drawn', async ({app, sandbox}) => {
  const cheapest = '/marketplace/products/termurah'
  await app.open()
  await app.sees('Diskon Gajian')
  await scrollTo(app, 'Termurah')
  await app.press('Termurah')
  await app.sent(cheapest)
  expect(sandbox.requestsTo(cheapest)[0]?.query).toEqual({limit: '10', page: '1'})
  await expect(app.text('Termurah')).toBeInViewport()
  await app.press('Terlaris')
  // The ratio of 1 asks for the whole text to be in view after the switch of tabs, not just an
  // edge of it.
  await expect(app.text('Pencarian Terakhir')).toBeInViewport({ratio: 1})
  await app.press('Termurah')

  // Scrolls until more than eight requests were made. At 10 products each, at least nine pages
  // have then been asked for.
  await expect(async () => {
    await app.page.mouse.wheel(0, 1500)
    expect(sandbox.requestsTo(cheapest).length).toBeGreaterThan(8)
  }).toPass({intervals: [100]})
  // Cards in the rails share their test id with those in the grid, so they are subtracted. Fewer
  // than 30 may remain although some 90 products were requested, because rows out of sight must
  // not stay drawn.
  const inRails = await app.page.getByTestId('productRailTI').getByTestId('productCardTI').count()
  expect((await app.page.getByTestId('productCardTI').count()) - inRails).toBeLessThan(30)
})

test('a home that failed says so, and comes whole when asked again', async ({app, sandbox}) => {
  // Two sources fail in different ways, one with a status and one with a cut connection. A single
  // press on "Coba Lagi" has to bring back both, the sections and the banners.
  sandbox.fail({path: SECTIONS, status: 500})
  sandbox.fail({path: '/marketplace/homepages', cut: true})
  await app.open()
  await app.sees('Coba Lagi')
  // The placeholders must give way to the error and not go on shimmering beside it.
  await expect(app.testId('shimmerTI')).toHaveCount(0)
  sandbox.clearFaults()
  await app.press('Coba Lagi')
  await app.sees('Diskon Gajian')
  await expect(app.testId('bannerCarouselTI')).toBeVisible()
})
