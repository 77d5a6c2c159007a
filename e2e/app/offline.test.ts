/*
 * Breaks the connection in different ways and checks that the app recovers. setOffline takes the
 * whole network from the browser, while page.route and sandbox.fail spoil chosen requests and
 * leave the rest working. Waits for a request are created before the step that causes it, so that
 * it cannot slip by.
 */
import {expect, test} from '../support/test.ts'

const TITLE = 'Ooooppss'

test('a lost connection covers the app, and what was typed is there afterwards', async ({
  app,
  page,
  sandbox,
}) => {
  const pictureFetched = page.waitForEvent('requestfinished', {
    predicate: request => request.url().includes('NotFound'),
  })
  await app.open()
  await app.openTab('Akun')
  await app.fill('Email', 'budi@')
  // The cover's picture must have arrived while there is still a network, or it could not be drawn
  // offline.
  await pictureFetched

  await page.context().setOffline(true)
  await app.sees(TITLE)
  const picture = page.getByLabel(TITLE).locator('img')
  await expect(picture).toHaveJSProperty('complete', true)
  // An image that failed to load also counts as complete, but its naturalWidth is 0, so it takes
  // both checks.
  await expect(picture).not.toHaveJSProperty('naturalWidth', 0)
  await page.keyboard.press('Escape')
  await app.press('Coba Lagi')
  await app.sees('Koneksi tidak ditemukan, harap periksa kembali koneksi.', TITLE)

  // The phone has a network again, but the app also waits until the server answers.
  const ping = sandbox.fail({path: '/services/ping', hold: true})
  // Counted before the network returns: after 2 pings, for example, the test waits for the third,
  // which is the one being held.
  const pingsBefore = sandbox.requestsTo('/services/ping').length
  await page.context().setOffline(false)
  await app.sent('/services/ping', {count: pingsBefore + 1})
  await app.sees(TITLE)

  ping.release()
  await app.doesNotSee(TITLE)
  await expect(app.field('Email')).toHaveValue('budi@')
})

test('pictures that could not load appear once the connection is back', async ({app, page}) => {
  const pictures = /\.(png|webp)$/
  await page.route(pictures, route => route.abort())
  await app.open({as: 'buyer'})
  const banner = page.getByLabel('Banner 1').first()
  await expect(banner).toBeVisible()
  await expect(banner.locator('img')).toHaveCount(0)

  await page.unroute(pictures)
  await page.context().setOffline(true)
  await app.sees(TITLE)
  const icon = page.waitForEvent('requestfinished', request => /iconReload/.test(request.url()))
  await page.context().setOffline(false)
  await icon
  await expect(banner.locator('img')).toHaveJSProperty('complete', true)
})

test('a page without a file is loaded anew once the server has a newer one', async ({
  app,
  page,
}) => {
  await app.open({as: 'buyer'})
  await app.sees('Diskon Gajian')
  const files = /\.js$/
  const home = /\/(\?|$)/
  await page.route(files, route => route.fulfill({status: 404}))
  await page.route(home, route => route.abort())
  await app.openTab('Hub')
  await app.press('Coba Lagi')
  await app.sees('Halaman gagal dimuat')
  await page.unroute(home)
  await app.press('Coba Lagi')
  // The home answers again, but with the same files as before, so the failure page stays.
  await app.sees('Halaman gagal dimuat')

  await page.route(home, async (route, request) => {
    // A plain request for the home gets a different body, which stands for a newer release. Only
    // the navigation that follows lifts the 404s, so the page can come up only through a real
    // reload.
    if (!request.isNavigationRequest()) return route.fulfill({body: 'Other files'})
    await page.unroute(files)
    await route.continue()
  })
  await app.press('Coba Lagi')
  await app.sees('Apa yang sedang kamu pikirkan...')
})
