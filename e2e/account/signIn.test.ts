/*
 * Signs members in and out and checks the screen, the local storage and the requests the sandbox
 * recorded. A sign-in posts to /main or, with Google, to /main/login; the token it brings is
 * stored and then sent with later requests. Failures and held answers are set before the press
 * that meets them, and `times: 1` lets the next try succeed. Storage is read after the screen has
 * shown the outcome, since the app writes it on its own time.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {expect, test} from '../support/test.ts'

const {buyer, seller, newcomer} = demoAccounts
const GENERAL_FAILURE = 'Maaf, terjadi kesalahan. Silahkan coba lagi nanti.'

test('a guest signs in with the keyboard alone, and is still a member after a restart', async ({
  app,
  page,
  sandbox,
}) => {
  // Fails only the first registration for push messages, so the app has to repeat it after the
  // restart at the end.
  sandbox.fail({path: '/fcm/mobile', status: 500, times: 1})
  await app.open()
  await app.openTab('Akun')
  await app.fill('Email', buyer.email)
  // Enter must move the focus to the password field, because the keyboard types into whatever has
  // the focus.
  await page.keyboard.press('Enter')
  await page.keyboard.type(buyer.password)
  await page.keyboard.press('Enter')
  await app.sees(buyer.name, 'Pengaturan')

  const signIn = await app.sent('/main')
  expect(signIn.body).toEqual({email: buyer.email, password: buyer.password})
  expect(signIn.headers.authorization).toBeUndefined()
  const token = await app.stored('TOKEN')
  for (const path of ['/profile', '/store/profile', '/fcm/mobile', '/history']) {
    // The stored token is the whole header value, with no prefix added.
    expect((await app.sent(path)).headers.authorization).toBe(token)
  }
  expect(await app.stored('INTRODUCTION')).toBe('AfterAuthStack')
  // Searches the entire local storage, so the password may not turn up under any key.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(buyer.password)

  await app.restart()
  await app.openTab('Akun')
  await app.sees(buyer.name)
  // The server has not taken the push token at the sign-in.
  await app.sent('/fcm/mobile', {count: 2})
})

test('a guest who pressed the cart icon finds the cart after signing in', async ({app}) => {
  await app.open()
  await app.press('Keranjang')
  await app.sees('Selamat Datang')
  await app.signIn(buyer.email, 'bukan-ini')
  await app.sees('Kata sandi salah', 'Selamat Datang')
  // A refused password must leave no token, or the next start would take the guest for a member.
  expect(await app.stored('TOKEN')).toBeNull()

  await app.signIn()
  await app.sees('Keranjang Belanja')
  // One step back from the cart leads home, not to the sign-in form that came before it.
  await app.press('Kembali')
  await app.sees('Marketplace', 'Akun')
})

test('without the push permission the sign-in works, and no device is registered', async ({
  app,
  sandbox,
}) => {
  await app.open({storage: {'@PUSH_PERMISSION': 'denied'}})
  await app.openTab('Akun')
  await app.signIn()
  await app.sees(buyer.name)
  expect([...sandbox.requestsTo('/fcm/mobile'), ...sandbox.requestsTo('/history')]).toEqual([])
})

test('a form that was left holds nothing for the next person', async ({app, sandbox}) => {
  sandbox.fail({path: '/main', cut: true, times: 1})
  await app.open()
  await app.openTab('Akun')
  await app.signIn()
  await app.sees(/^Server tidak dapat dihubungi/)

  // A guest gets the sign-in form in both tabs, and what was typed in one may show in neither.
  for (const tab of ['Chat', 'Akun']) {
    await app.openTab(tab)
    await expect(app.field('Email')).toHaveValue('')
    await expect(app.field('Kata Sandi')).toHaveValue('')
    await expect(app.button('Masuk')).toBeDisabled()
  }
  await app.field('Kata Sandi').press('Enter')
  // The one request is the try that was cut off. Enter on the empty form must send nothing.
  expect(sandbox.requestsTo('/main')).toHaveLength(1)
})

test('a sign-in goes on when its form is left before the answer', async ({app, sandbox}) => {
  const signIn = sandbox.fail({path: '/main', hold: true})
  await app.open()
  await app.openTab('Akun')
  await app.signIn()
  // The form is left while its request is pending. The name must still appear without a further
  // press.
  await app.openTab('Marketplace')
  signIn.release()
  await app.sees(buyer.name)
})

test('a token that is refused at once brings the form back', async ({app, sandbox}) => {
  // Without `times` the refusal lasts, so the sign-in itself succeeds but its token is turned down
  // when the profile loads.
  sandbox.fail({path: '/profile', status: 401})
  await app.open()
  await app.openTab('Akun')
  await app.signIn()
  await app.sees(GENERAL_FAILURE, 'Masuk')
  expect(await app.stored('TOKEN')).toBeNull()
})

test('Google signs a known account in, after a failure too', async ({app, sandbox}) => {
  sandbox.fail({path: '/main/login', status: 500, times: 1})
  await app.open()
  await app.openTab('Akun')
  await app.press('Akun Google')
  await app.sees('Terjadi kesalahan')
  await app.press('Akun Google')
  await app.sees(buyer.name)
})

test('the switches take away the other ways to sign in', async ({app}) => {
  await app.open({
    switches: {GOOGLE_SIGN_IN_BUTTON: false, CONNECT_WALLET: false, VERSION_GUIDE_STATUS: false},
  })
  await app.openTab('Akun')
  await app.sees('Atau masuk dengan', /^v\d/)
  await app.doesNotSee('Akun Google', 'Connect Wallet', 'Pelajari lebih lanjut')
})

test('the log-out does not wait for the server, and its token is never sent again', async ({
  app,
  sandbox,
}) => {
  // This answer is never released, so all that follows happens while the server still owes it.
  sandbox.fail({path: '/profile/logout', hold: true})
  await app.open({as: 'seller', storage: {SEARCH_HISTORY: ['diamond']}})
  await app.openTab('Akun')
  await app.press('Logout')
  await app.sees('Apakah kamu yakin?')
  // Lets this request go out before the log-out; later it would count as a use of the old token.
  await app.sent('/store/profile')
  await app.press('Ya')
  const logout = await app.sent('/profile/logout')
  expect(logout.headers.authorization).toBe(seller.token)

  await app.openTab('Akun')
  await app.sees('Masuk')
  expect(await app.stored('INTRODUCTION')).toBe('BeforeAuthStack')
  for (const key of ['TOKEN', 'CUSTOMER', 'SEARCH_HISTORY'])
    expect(await app.stored(key)).toBeNull()

  await app.signIn(newcomer.email)
  await app.sees(newcomer.name)
  await app.doesNotSee(seller.name)
  // Takes the requests behind the log-out: if that is at index 9, the slice starts at 10. indexOf
  // compares by identity, so `logout` must be the recorded object itself.
  const later = sandbox.requests.slice(sandbox.requests.indexOf(logout) + 1)
  expect(later.filter(request => request.headers.authorization === seller.token)).toEqual([])
})
