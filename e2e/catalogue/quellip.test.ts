/*
 * Tests the Quellip tab, where a native list of brands leads to a web page shown in an iframe. The
 * page talks to the app by messages and by its address, and the app answers by closing the frame,
 * changing the screen or recording an event. The helpers reach into the frame, so a test can buy
 * there and then check the app around it. The last tests leave the frame aside and look at the
 * list itself: its switch, search and reload.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'

const BRANDS = '/marketplace/quellip/brand'
const SEARCH = 'Cari Nama Brand Kebutuhanmu...'
const BRAND = 'Mobara Arena'
const {buyer} = demoAccounts

/**
 * Finds the iframe element in the app's page. What is inside it is reached through contentFrame(),
 * as the next two helpers do.
 */
const frame = (app: AppDriver) => app.page.locator('iframe[title="Quellip"]')
const inPage = (app: AppDriver, text: string) =>
  frame(app).contentFrame().getByText(text, {exact: true}).first()
const firstOffer = (app: AppDriver) => frame(app).contentFrame().locator('.offers a').first()

/**
 * Changes the frame's address from the page around it. Playwright's `goto` would be cut off: a full
 * browser gives a frame of another site its own process, which ends when the frame comes back to
 * our site.
 */
const leadFrameTo = (app: AppDriver, address: string) =>
  frame(app).evaluate(
    (element: HTMLIFrameElement, to) => element.contentWindow?.location.replace(to),
    address,
  )

/**
 * The browser gives null as the contentDocument of a frame from another origin, so this is true
 * only for a fully loaded page of the app's own origin.
 */
const hasLoaded = (element: HTMLIFrameElement) => element.contentDocument?.readyState === 'complete'

async function openBrand(app: AppDriver, as: 'buyer' | 'guest' = 'buyer') {
  await app.open({as})
  await app.press('Quellip')
  await app.press(BRAND)
}

/**
 * Expects the brand's page to be open with its offers, and returns once the payment is confirmed
 * inside the frame.
 */
async function buyFirstOffer(app: AppDriver) {
  await app.tap(firstOffer(app))
  await inPage(app, 'Bayar Sekarang').click()
  await expect(inPage(app, 'Pembayaran Berhasil')).toBeVisible()
}

test('a member buys, sees the transactions and is back on the list', async ({app, sandbox}) => {
  await openBrand(app)
  // URLSearchParams encodes the values, so the "@" of the email becomes "%40", and the attribute
  // must match this exactly.
  await expect(frame(app)).toHaveAttribute(
    'src',
    `${sandbox.url}/web/quellip/Mobara-Arena/101?${new URLSearchParams({_token: buyer.token, email: buyer.email})}`,
  )
  // The address holds the token, and this policy stops the browser from passing that address on as
  // a referrer.
  await expect(frame(app)).toHaveAttribute('referrerpolicy', 'no-referrer')
  // The tab bar is hidden while the brand's page is open. It is back at the end of the test,
  // together with the list.
  await app.doesNotSee('Marketplace')
  await buyFirstOffer(app)

  const tracked = () => JSON.stringify(sandbox.events)
  // The event must have arrived before the traces are gathered, or the search for the token would
  // run over an incomplete record.
  await expect.poll(tracked).toContain('QuellipPaymentConfirmation')
  // The token belongs in the frame's address alone. These are the places it could slip into: the
  // recorded events, the browser's address and the stored navigation state.
  const traces = tracked() + app.page.url() + (await app.stored('@NAVIGATION_STATE'))
  expect(traces).not.toContain(buyer.token)

  await inPage(app, 'Lihat Transaksi').click()
  await expect(frame(app)).toHaveCount(0)
  // The route's name is spelled this way in the stored state, so the text has to match it letter
  // for letter.
  await expect.poll(() => app.stored('@NAVIGATION_STATE')).toContain('"name":"Trasaction"')
  await app.press('Kembali')
  await app.sees(BRAND, 'Marketplace')
})

test('"Ke Marketplace" brings the top of the home, and leaves the tab on its list', async ({
  app,
}) => {
  const banners = app.testId('bannerCarouselTI')
  const quickBuyBanner = app.page.getByLabel('Banner Quellip')
  await app.open({as: 'buyer'})
  await banners.hover()
  // Scrolls the home down to the banner, which makes the later check meaningful: the carousel at
  // the top can be in view again only if the home has gone back up.
  await expect(async () => {
    await app.page.mouse.wheel(0, 400)
    await expect(quickBuyBanner).toBeInViewport({timeout: 500})
  }).toPass()
  await app.tap(quickBuyBanner)
  await app.press(BRAND)

  await inPage(app, 'Ke Marketplace').click()
  await expect(banners).toBeInViewport()

  await app.press('Quellip')
  await expect(app.field(SEARCH)).toBeVisible()
  await expect(frame(app)).toHaveCount(0)
})

test('"Kembali" steps out of the checkout first, and then closes the page', async ({app}) => {
  await openBrand(app)
  await app.tap(firstOffer(app))
  await expect(inPage(app, 'Bayar Sekarang')).toBeVisible()

  // The first press goes back within the frame, from the checkout to the offers. With no step left
  // there, the second press closes the page.
  await app.press('Kembali')
  await expect(firstOffer(app)).toBeVisible()
  await app.press('Kembali')
  await expect(app.field(SEARCH)).toBeVisible()
})

test('a reload of the browser forgets the brand and shows the list', async ({app}) => {
  await openBrand(app)
  await expect(firstOffer(app)).toBeVisible()
  // The frame was open before the reload, so the list that follows shows that the open brand was
  // not restored.
  await app.page.reload()
  await expect(app.field(SEARCH)).toBeVisible()
})

test('only the framed page is listened to, and only while it is the web app', async ({
  app,
  sandbox,
}) => {
  // Runs in whatever page evaluates it. In the app's top page parent is the window itself, so the
  // message has the right address but does not come from the frame.
  const post = (address: string) => parent.postMessage(address, '*')
  const marketplace = `${sandbox.url}/web/marketplace`
  await openBrand(app)
  await expect(firstOffer(app)).toBeVisible()
  // Waits for the frame to finish loading before it is led elsewhere, so that the page's own start
  // does not mix with the messages sent below.
  await expect.poll(() => frame(app).evaluate(hasLoaded)).toBe(true)

  await app.page.evaluate(post, marketplace)
  // The second wrong sender: this message does come from the frame, but while it shows another
  // site.
  const foreignPage = `<script>parent.postMessage('${marketplace}', '*')</script><p>asing</p>`
  // The browser answers this address from the test, so no such site has to exist.
  await app.page.route('https://asing.test/', route =>
    route.fulfill({contentType: 'text/html', body: foreignPage}),
  )
  await leadFrameTo(app, 'https://asing.test/')
  await expect(inPage(app, 'asing')).toBeVisible()
  await leadFrameTo(app, `${sandbox.url}/web/payment/quellip/payment-success`)

  // The event proves that the app still listens once the web app is back in the frame. Had it
  // obeyed either of the earlier messages, the frame would have closed and the success page could
  // not show.
  await expect.poll(() => JSON.stringify(sandbox.events)).toContain('QuellipPaymentConfirmation')
  await expect(inPage(app, 'Pembayaran Berhasil')).toBeVisible()
})

test('a guest signs in first, and the brand opens by itself', async ({app}) => {
  await openBrand(app, 'guest')
  await app.signIn()
  await expect(inPage(app, BRAND)).toBeVisible()
  // After the sign-in nothing is pressed, and the brand must open once, not a second time on top.
  await expect(frame(app)).toHaveCount(1)
})

test("a banner of the home opens its brand's page", async ({app}) => {
  await app.open({as: 'buyer'})
  await app.press('Banner 8')
  await expect(inPage(app, BRAND)).toBeVisible()

  // The banner was on the home, yet going back ends on the brand list of the tab.
  await app.press('Kembali')
  await expect(app.field(SEARCH)).toBeVisible()
})

test('switched off, the tab announces the feature and asks for nothing', async ({app, sandbox}) => {
  await app.open({switches: {QUELLIP: false}})
  await app.press('Quellip')
  await app.sees('Pakai Fitur Quellip')
  // With the switch off, the list must not even be requested in the background.
  expect(sandbox.requestsTo(BRANDS)).toEqual([])
})

test('the search asks once per pause in the typing', async ({app, sandbox}) => {
  // Counts searches by their first page. Further pages of the same search are dropped by the empty
  // array, which flatMap leaves out.
  const searches = () =>
    sandbox.requestsTo(BRANDS).flatMap(({query}) => (query.page === '1' ? query.search : []))
  await app.open()
  await app.press('Quellip')
  await app.sees(BRAND)

  // Inserts the letters from inside the page. On a busy machine, single key presses could have
  // pauses between them, and each pause starts a search.
  await app.field(SEARCH).focus()
  await app.page.evaluate(() => {
    for (const letter of 'abc') document.execCommand('insertText', false, letter)
  })
  await app.sees('Data tidak ditemukan')
  await app.fill(SEARCH, 'ab')
  await app.sees('Pencarian minimal 3 karakter')
  // The hint must replace the result of the search before, not stand beside it.
  await app.doesNotSee('Data tidak ditemukan')
  await app.fill(SEARCH, 'naga')
  await app.sees('Naga Langit')
  await app.doesNotSee(BRAND, 'Pencarian minimal 3 karakter')

  // The empty search comes from opening the tab. The three letters of "abc" make one request, and
  // "ab" is sent as well although the screen shows the hint about the minimum.
  expect(searches()).toEqual(['', 'abc', 'ab', 'naga'])
})

test('a list whose first page failed comes with a reload', async ({app, sandbox}) => {
  // Set before the app opens and kept until release(), so the first page fails however often it is
  // asked for in between.
  const fault = sandbox.fail({path: BRANDS, status: 500})
  await app.open()
  await app.press('Quellip')
  await app.sees('Coba Lagi')

  fault.release()
  await app.press('Muat ulang')
  await app.sees(BRAND)
})

test('a page that did not load can be asked for again', async ({app}) => {
  // Stops the first load of the page and lets the next one through, so that "Coba Lagi" can
  // succeed and the purchase can be completed.
  await app.page.route(/\/web\/quellip\//, route => route.abort(), {times: 1})
  await openBrand(app)
  await app.sees('Coba Lagi', 'Kembali')

  await app.press('Coba Lagi')
  await buyFirstOffer(app)
})
