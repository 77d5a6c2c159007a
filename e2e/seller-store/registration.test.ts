/*
 * Walks a newcomer through opening a store, from the mailed code to the payout account and the
 * store form, and then finds the new store in the search. Wrong input comes before right input at
 * several steps, to show that the form recovers. The other tests cover a double tap on the code
 * button, and an owner who opens the same path but already has a store.
 */
import {mayReload} from '../support/links.ts'
import {expect, test} from '../support/test.ts'
import {giveMailedCode, givePayoutAccount, pickLogo} from './registrationSteps.ts'

const STORE_STACK = '/?screen=StoreStack'

test('a newcomer opens a store, and finds it in the search', async ({app, page, sandbox}) => {
  await app.open({as: 'newcomer', path: STORE_STACK})
  await app.sees('Verifikasi', 'Hi, Dimas Pratama')
  await app.press('Kirim Kode OTP')
  await app.fill('Masukkan 4 digit kode OTP', '12')
  await app.press('Verifikasi')
  await app.sees('Kode OTP tidak sesuai')
  await giveMailedCode(app, sandbox)

  expect(await mayReload(page)).toBe(true)
  await givePayoutAccount(app, 'Dimas Pratama')
  // The payout account is now entered but no store exists yet, so a reload must ask first.
  expect(await mayReload(page)).toBe(false)

  await app.fill('Input Store Name', 'Hiu Diskon')
  await app.fill('Input Store Address', 'Jl. Mawar 1')
  await app.press('Finish')
  await app.sees('Field yang diberi tanda * dan logo wajib diisi')
  await app.doesNotSee('Field yang diberi tanda * dan logo wajib diisi')
  await pickLogo(app)
  // An unreadable file must not cost the seller the good logo: the next `Finish` gets as far as
  // the name check.
  await app.pickFiles('Pilih logo toko', 'package.json')
  await app.sees('File tidak dapat dibaca. Silakan pilih yang lain.')
  await app.press('Finish')
  await app.sees(/Nama toko sudah digunakan\s+URL toko sudah digunakan/)
  await app.doesNotSee(/Nama toko sudah digunakan/)

  await app.fill('Input Store Url', 'My Shop')
  await app.fill('Input Store Address', 'Jl. Mawar 2')
  await expect(app.field('Input Store Url')).toHaveValue('my-shop')
  // A name typed later replaces the URL typed by hand: `my-shop` gives way to `toko-ku-99`, which
  // the address shows at the end.
  await app.fill('Input Store Name', 'Toko Ku 99')
  await app.press('Finish')
  await app.sees('Selamat Anda berhasil membuka store!')
  await app.press('Store Saya')
  await app.sees('Dashboard Toko', 'Toko Ku 99')
  // `Finish` was pressed three times, but the two refused attempts must not have sent the store.
  expect(sandbox.requestsTo('/store/profile/add')).toHaveLength(1)

  await page.goto(new URL('/?screen=SearchProduct', page.url()).href)
  await app.fill('Cari Toko atau Brand', 'toko ku')
  await app.press('Toko Ku 99')
  await expect(page).toHaveURL(/screen=Store&slug=toko-ku-99/)
  await app.sees('Toko Ku 99')
})

test('a double tap sends one code, and leaves its field open', async ({app, page, sandbox}) => {
  // The clock is replaced before the app loads, so that the app's timers run on it. Once paused,
  // time moves only through `runFor`.
  await page.clock.install()
  await app.open({as: 'newcomer', path: STORE_STACK})
  await app.sees('Hi, Dimas Pratama')
  await page.clock.pauseAt(Date.now() + 60_000)
  await app.press('Kirim Kode OTP')
  await app.sees('Kode OTP Telah Dikirim')
  const tapBeside = () => page.mouse.click(195, 810)

  // No time has passed since the press, so this is the second half of a double tap and must not
  // close the message. A second later, the same tap does.
  await tapBeside()
  await page.clock.runFor(1000)
  await app.sees('Kode OTP Telah Dikirim')
  expect(sandbox.mails).toHaveLength(1)

  await tapBeside()
  await app.doesNotSee('Kode OTP Telah Dikirim')
})

test('an owner whose profile is slow gets the dashboard', async ({app, sandbox}) => {
  sandbox.fail({path: '/profile', delayMs: 2000})
  await app.open({as: 'seller', path: STORE_STACK})
  await app.sees('Dashboard Toko')
})
