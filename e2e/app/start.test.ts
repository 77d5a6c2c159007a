/*
 * Follows the app from its opening to the first usable page: the slides of a first run, the remote
 * configuration, the notice for an old version, and the order and number of the first requests.
 * The options of app.open decide which kind of start is played. Faults and request listeners are
 * set up before it, because the first requests leave during the opening.
 */
import {expect, test} from '../support/test.ts'

const FIRST_SLIDE = 'Halo! Selamat Datang di Nuvexa Marketplace'
const HUB_PROFILE = '/feed/profile'
const UPDATE_NOTICE = 'Versi terbaru telah tersedia'

test('the first start shows the slides, once', async ({app, page}) => {
  await app.open({as: 'firstRun'})
  await app.sees(FIRST_SLIDE, 'Lewati')
  await app.press('Selanjutnya')
  await app.press('Selanjutnya')
  await app.sees('Mulai')
  // A ratio of 1 wants the whole text inside the viewport. Visibility alone would not do, as
  // Playwright also calls an element visible when it lies outside the view.
  await expect(app.text('Raih Cuan Hingga Jutaan Rupiah!')).toBeInViewport({ratio: 1})
  await app.doesNotSee('Lewati')

  await app.press('Mulai')
  await expect(page.getByRole('tab', {name: 'Marketplace', selected: true})).toBeVisible()
  expect(await app.stored('INTRODUCTION')).toBe('BeforeAuthStack')

  await app.restart()
  await app.sees('Akun')
  await app.doesNotSee(FIRST_SLIDE)
})

test("the next slide's picture is there before its turn", async ({app}) => {
  await app.open({as: 'firstRun'})
  const pictures = app.page.getByTestId('carouselTI').locator('img')
  // naturalWidth is 0 until the picture has loaded, so it tells a loaded picture from an img
  // element that is merely there. Slides count from 0: with slide 0 in front, 1 is loaded and 2 is
  // not yet.
  const widthOf = (slide: number) =>
    pictures.nth(slide).evaluate(picture => (picture as HTMLImageElement).naturalWidth)

  await expect.poll(() => widthOf(1)).toBeGreaterThan(0)
  expect(await widthOf(2)).toBe(0)
})

for (const [trouble, fault] of [
  ['is down', {cut: true}],
  ['never answers', {hold: true}],
] as const) {
  test(`the app opens when the remote configuration ${trouble}`, async ({app, sandbox}) => {
    sandbox.fail({path: '/services/remote-config', ...fault})
    await app.open({as: 'firstRun'})
    // A held request does not end by itself, so the app has to stop waiting for it. The longer
    // timeout leaves room for that.
    await expect(app.text(FIRST_SLIDE)).toBeVisible({timeout: 10_000})
    await app.press('Lewati')
    await app.sees('Akun')
    await app.doesNotSee(UPDATE_NOTICE)
  })
}

test('an app that is too old only leads to the store', async ({app, page, sandbox}) => {
  await app.open({as: 'firstRun', switches: {MIN_APP_VERSION: '99.0.0'}})
  await app.press('Lewati')
  await app.sees(UPDATE_NOTICE)
  // Neither Escape nor a click beside the notice may close it, and it is still there after the
  // store has opened in another page.
  await page.keyboard.press('Escape')
  await page.mouse.click(10, 10)

  const storePage = page.context().waitForEvent('page')
  await app.press('Perbarui Sekarang')
  await expect(await storePage).toHaveURL(`${sandbox.url}/web/download`)
  await app.sees(UPDATE_NOTICE)
})

test('the home is asked for first, and the hub profile once', async ({app, sandbox}) => {
  const paths: string[] = []
  app.page.on('request', request => {
    // Only API calls are recorded, otherwise the page's own files would come first in the list.
    if (request.url().includes('/api/')) paths.push(new URL(request.url()).pathname)
  })
  await app.open({as: 'buyer'})
  await app.sees('Diskon Gajian')
  await app.page.getByLabel('Banner 1').waitFor()

  expect(paths[0]).toContain('/marketplace/section/mobile')
  expect(sandbox.requestsTo(HUB_PROFILE)).toHaveLength(1)
})

test('the page that the address names is loaded before the home', async ({app, page}) => {
  const asked: string[] = []
  page.on('request', request => asked.push(request.url()))
  await app.open({path: '/?screen=ProductDetail&productid=10001'})
  await app.sees('Detail Produk')

  const firstTo = (part: string) => asked.findIndex(url => url.includes(part))
  // findIndex gives -1 for an address that was never asked for. The first check rejects that for
  // the screen, and the second for the home, since no index above 0 is less than -1.
  expect(firstTo('/screens-')).toBeGreaterThan(0)
  expect(firstTo('/screens-')).toBeLessThan(firstTo('/marketplace/section/mobile'))
})

test('a rail builds its further cards when it is first scrolled', async ({app}) => {
  await app.open()
  const rail = app.testId('productRailTI').first()
  const cards = rail.getByTestId('productCardTI')
  await expect(cards).toHaveCount(3)

  await rail.evaluate(element => element.scrollBy(50, 0))
  // count() does not wait, so it is polled until the cards that the small scroll calls for have
  // been built.
  await expect.poll(() => cards.count()).toBeGreaterThan(6)
})

test('the home is asked for once, without waiting for the switches', async ({app, sandbox}) => {
  const sections = '/marketplace/section/mobile'
  const switches = sandbox.fail({path: '/services/remote-config', hold: true})
  await app.open({as: 'buyer'})
  const {headers} = await app.sent(sections)
  expect(headers.authorization).toBe(await app.stored('TOKEN'))
  // With the configuration still held, the request for the home has already left with the token,
  // but the page itself is not shown yet.
  await app.doesNotSee('Marketplace')

  switches.release()
  await app.sees('Diskon Gajian')
  // Further pages of the sections share this path, so only requests for page 1 are counted.
  expect(sandbox.requestsTo(sections).filter(({query}) => query.page === '1')).toHaveLength(1)
  expect(sandbox.requestsTo('/marketplace/homepages')).toHaveLength(1)
})
