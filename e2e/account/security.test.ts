/*
 * Drives the password and PIN forms as a user would, and checks both what the screen says and what
 * reached the sandbox server. The tests walk in through openSecurity or by the same steps, and
 * arrange a failed or held answer with sandbox.fail before the step that sends the request. A
 * successful save lands on the list with 'Informasi Akun', so reopenSecurity starts from there.
 */
import {demoAccounts, type DemoRole} from '../../sandbox/account/demoAccounts.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'

const {buyer} = demoAccounts
const PASSWORD_PATH = '/store/profile/updatepassword'
const GENERAL_FAILURE = 'Maaf, terjadi kesalahan. Silahkan coba lagi nanti.'

async function openSecurity(app: AppDriver, as: DemoRole, tab: 'Password' | 'PIN') {
  await app.open({as})
  await app.openTab('Akun')
  await app.press('Pengaturan')
  await app.press('Keamanan')
  await app.press(tab)
}

async function reopenSecurity(app: AppDriver) {
  await app.sees('Informasi Akun')
  await app.press('Keamanan')
}

async function fillInNewPin(app: AppDriver, pin: string) {
  await app.fill('Tulis PIN Baru', pin)
  await app.fill('Tulis Ulang PIN baru', pin)
}

test('the password is changed once, and the form is empty afterwards', async ({app, sandbox}) => {
  await openSecurity(app, 'buyer', 'Password')
  await app.fill('Tulis Password', 'bukan-ini')
  await app.fill('Tulis Password Baru', 'sandi-baru')
  // Differs from the new password only in its capital B, so the comparison has to respect case.
  await app.fill('Tulis Ulang Password Baru', 'sandi-Baru')
  await expect(app.button('Simpan')).toBeDisabled()
  await app.sees('Password tidak sama')
  await app.fill('Tulis Ulang Password Baru', 'sandi-baru')

  sandbox.fail({path: PASSWORD_PATH, status: 500, times: 1})
  await app.press('Simpan')
  await app.sees(GENERAL_FAILURE)
  await app.press('Simpan')
  await app.sees('Password lama salah')

  await app.fill('Tulis Password', buyer.password)
  // The answer waits for release(), which leaves time to see the field locked and to press Simpan
  // again.
  const change = sandbox.fail({path: PASSWORD_PATH, hold: true})
  await app.press('Simpan')
  await expect(app.field('Tulis Password')).not.toBeEditable()
  await app.press('Simpan')
  change.release()
  await app.sees('Password berhasil diubah')
  // The 500, the wrong old password and the held change make three. The press during the hold must
  // not add a fourth.
  expect(sandbox.requestsTo(PASSWORD_PATH)).toHaveLength(3)

  await reopenSecurity(app)
  await expect(app.field('Tulis Password Baru')).toHaveValue('')
  // The new password has ten characters and matches its repetition, so the length message below
  // points to the old password, which was emptied too.
  await app.fill('Tulis Password Baru', 'sandi-baru')
  await app.fill('Tulis Ulang Password Baru', 'sandi-baru')
  await app.sees('Password minimal 6 karakter')
})

test('a first PIN is created, and the form knows it although the profile fails to load', async ({
  app,
  sandbox,
}) => {
  await openSecurity(app, 'newcomer', 'PIN')
  await app.sees('Buat PIN untuk meningkatkan kemanan transaksi')
  await app.doesNotSee('Lupa PIN?')
  // The space is dropped and the seventh digit cut off, so both fields send 246810.
  await fillInNewPin(app, '246 8109')
  // From here on the profile can't tell the form that a PIN exists. The successful save has to.
  sandbox.fail({path: '/profile', status: 500})
  await app.press('Simpan')
  await app.sees('PIN berhasil dibuat')
  expect((await app.sent('/marketplace/pin/UPDATE')).body).toEqual({pin: '246810', repin: '246810'})

  await reopenSecurity(app)
  await app.sees('PIN Saat ini (6 Digit)')
  await expect(app.field('Tulis PIN Baru')).toHaveValue('')
})

test('a PIN is changed, not created, after a failed load of the profile', async ({
  app,
  sandbox,
}) => {
  await app.open({as: 'buyer'})
  // The failure is set only after this first request, so that the app can have a profile to fall
  // back on.
  await app.sent('/store/profile')
  sandbox.fail({path: '/profile', status: 500})
  await app.openTab('Akun')
  await app.press('Pengaturan')
  await app.press('Keamanan')
  await app.sent('/store/profile', {count: 2})
  await app.press('PIN')

  await fillInNewPin(app, '246810')
  await expect(app.button('Simpan')).toBeDisabled()
  await app.sees('PIN harus 6 digit')
  await app.fill('Tulis PIN saat ini', '000000')
  await app.press('Simpan')
  await app.sees('PIN saat ini salah')
  await app.fill('Tulis PIN saat ini', buyer.pin)
  await app.field('Tulis Ulang PIN baru').press('Enter')
  await app.sees('PIN berhasil diubah', 'Informasi Akun')
})

test('without any profile the PIN tab offers another try, and no form', async ({app, sandbox}) => {
  const outage = sandbox.fail({path: '/profile', status: 500})
  await openSecurity(app, 'buyer', 'PIN')
  await app.sees('Coba Lagi')
  // Checked after 'Coba Lagi' is drawn, since a count of zero would also pass while the tab is
  // still loading.
  await expect(app.field('Tulis PIN Baru')).toHaveCount(0)

  outage.release()
  await app.press('Coba Lagi')
  await app.sees('PIN Saat ini (6 Digit)')
})

test('the notice of a PIN reset comes only when the e-mail was sent', async ({app, sandbox}) => {
  const path = '/marketplace/pin/resetpin'
  const notice = /Nuvexa telah mengirimkan pesan ke email-mu/
  await openSecurity(app, 'buyer', 'PIN')
  await app.press('Lupa PIN?')

  // The refusal stands in the body's status, so the app must read the body before it shows the
  // notice.
  sandbox.fail({path, body: {status: false, message: 'Terlalu sering'}, times: 1})
  await app.press('Kirim')
  await app.sees('Terlalu sering', 'Lupa PIN')
  await app.doesNotSee(notice)

  const reset = sandbox.fail({path, hold: true})
  await app.press('Kirim')
  await app.press('Kirim')
  reset.release()
  await app.sees(notice)
  await app.doesNotSee('Lupa PIN')
  // Neither the refused try nor the second press during the hold may add a mail.
  expect(sandbox.mails).toHaveLength(1)
})
