/*
 * Checks that the address bar, the browser's history and the screen in front agree. Screens are
 * reached by tabs, by received links or by a typed query, and expectAddress then compares the
 * parameters; called without any, it expects the bare address of the home screen. The order of
 * visits matters, because Back and Forward retrace exactly the entries made before.
 */
import {expectAddress, receiveLink} from '../support/links.ts'
import {expect, test} from '../support/test.ts'

const POST = {screen: 'Comment', timelineId: '5', isRequest: 'true'}

test('Back and Forward retrace tabs and screens', async ({app, page}) => {
  await app.open({as: 'buyer'})
  await app.openTab('Chat')
  await expectAddress(page, {screen: 'ChatTopTab'})
  // The history now reads Marketplace, Chat, post, and the steps below walk it backwards and
  // forwards again.
  await receiveLink(page, 'nuvexa://mp/comment/5/true')
  await expectAddress(page, POST)

  await page.goBack()
  await expect(page.getByRole('tab', {name: 'Chat', selected: true})).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('tab', {name: 'Marketplace', selected: true})).toBeVisible()
  await page.goForward()
  await expect(page.getByRole('tab', {name: 'Chat', selected: true})).toBeVisible()
  await page.goForward()
  await app.sees('Detail Postingan')
})

test('a reload stays on the screen, and Back still leads home', async ({app, page}) => {
  await app.open({as: 'buyer'})
  await app.sees('Akun')
  await receiveLink(page, 'nuvexa://mp/cart')
  await expectAddress(page, {screen: 'Cart'})

  await page.reload()
  await app.sees('Keranjang Belanja')
  await page.goBack()
  await app.sees('Akun')
  await expectAddress(page)
})

// An empty address means that the app falls back to the home screen, as for a Store without a slug
// or a sign-in form for a member. Parameters the screen doesn't keep, such as text=x, are dropped.
for (const [visitor, query, address] of [
  ['buyer', 'screen=Comment&timelineId=5&isRequest=true&text=x', POST],
  ['buyer', 'screen=Account', {screen: 'Account'}],
  ['buyer', 'screen=Store', {}],
  ['buyer', 'screen=Nowhere', {}],
  ['buyer', 'screen=Signin', {}],
  ['guest', 'screen=Store&slug=toko-a', {screen: 'Store', slug: 'toko-a'}],
  ['guest', 'screen=Cart', {screen: 'Signin'}],
  ['guest', 'screen=Account', {screen: 'ProfileStack'}],
  ['firstRun', 'screen=Cart', {}],
] as const) {
  test(`a ${visitor} types ?${query}`, async ({app, page}) => {
    await app.open({as: visitor, path: `/?${query}`})
    // Waits until the app has stored a state of its own. For screen=Account the typed address
    // already equals the expected one and would pass before the app had looked at it.
    await expect.poll(() => app.stored('@NAVIGATION_STATE')).not.toBeNull()
    await expectAddress(page, address)
  })
}

test('a sign-in form that was typed into the address bar has a way back', async ({app, page}) => {
  // There is no earlier screen in the app here, so 'Kembali' has to lead home.
  await app.open({path: '/?screen=Signin'})
  await app.sees('Selamat Datang')
  await app.press('Kembali')
  await expectAddress(page)
})

test("the hub's stack, typed into the address bar, opens as its tab", async ({app, page}) => {
  await app.open({as: 'buyer', path: '/?screen=TimelineNavigator'})
  await expect(page.getByRole('tab', {name: 'Hub', selected: true})).toBeVisible()
})

test('Back after signing in does not return to the guest', async ({app, page}) => {
  await app.open()
  await app.openTab('Akun')
  await app.signIn()
  await expectAddress(page, {screen: 'Account'})

  await page.goBack()
  await expectAddress(page, {screen: 'Account'})
  expect(await app.stored('@NAVIGATION_STATE')).not.toContain('"name":"BeforeAuthStack"')
})

test('a part of the app that fails to download can be asked for again', async ({app, page}) => {
  await app.open()
  await app.sees('Akun')
  // Set after the start, so that only the code fetched on opening the tab is lost.
  await page.route('**/*.js', route => route.abort())
  await app.openTab('Akun')
  await app.sees('Halaman gagal dimuat')

  await page.unroute('**/*.js')
  await app.press('Coba Lagi')
  await app.sees('Lupa Kata Sandi?')
})
