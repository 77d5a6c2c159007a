/*
 * Checks how a guest gets an account: registering by e-mail or through Google, and replacing a
 * forgotten password. Every test starts signed out on the account tab. The sandbox holds back or
 * cuts answers to test double presses and lost connections, and it keeps the requests, events and
 * mails that the tests read afterwards.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {expect, test} from '../support/test.ts'
import {fillInRegistration} from './accountSteps.ts'

const {buyer} = demoAccounts
const PASSWORD = 'sandi-rini'

test.beforeEach(async ({app}) => {
  await app.open()
  await app.openTab('Akun')
})

test('a guest registers once, however often "Daftar" is pressed, and is not signed in', async ({
  app,
  sandbox,
}) => {
  await app.press('Buat akun')
  await app.press('Syarat & Ketentuan')
  await app.sees(/di bawah 18 tahun/)
  await app.press('Tutup')
  // A leading 0 is dropped at once, so the field stays empty. The number is sent with 62 in front
  // of it instead: 81234567 becomes 6281234567.
  await app.fill('8*********', '0')
  await expect(app.field('8*********')).toHaveValue('')

  await app.fill('Alamat Email', 'rini.s@mail.test')
  // An address alone is not enough; the button waits for the rest of the form.
  await expect(app.button('Daftar')).toBeDisabled()
  await fillInRegistration(app, PASSWORD)
  // The first request stays open during the second press, which must not send another.
  const signUp = sandbox.fail({path: '/register', hold: true})
  await app.press('Daftar')
  await app.press('Daftar')
  signUp.release()
  await app.sees('Pendaftaran Berhasil')

  // The form does not ask for a name, so the part of the address before the "@" is expected.
  const named = {name: 'rini.s', email: 'rini.s@mail.test', phone: '6281234567'}
  expect(sandbox.requestsTo('/register').map(request => request.body)).toEqual([
    {...named, password: PASSWORD, repassword: PASSWORD},
  ])
  // The event may arrive after the message on the screen, so it is polled for. It carries the same
  // details without the passwords, which the next line checks for all events.
  await expect.poll(() => sandbox.reported('userRegister')).toEqual([named])
  expect(JSON.stringify(sandbox.events)).not.toContain(PASSWORD)

  await app.press('Oke')
  await app.sees('Masuk')
  expect(await app.stored('TOKEN')).toBeNull()
})

test('a refusal keeps the form, and leaving empties it', async ({app, sandbox}) => {
  await app.press('Buat akun')
  await app.fill('Alamat Email', buyer.email)
  await fillInRegistration(app, PASSWORD)
  // Cuts the connection once. The first press shows the general message, and the second, with the
  // form still filled in, reaches the server, which already knows the buyer's address.
  sandbox.fail({path: '/register', cut: true, times: 1})
  await app.press('Daftar')
  await app.sees('Maaf, terjadi kesalahan. Silahkan coba lagi nanti.')
  await app.press('Daftar')
  await app.sees('Email sudah terdaftar')

  await app.press('Kembali')
  await app.press('Buat akun')
  await expect(app.field('Ulangi Kata Sandi')).toHaveValue('')
  await expect(app.page.getByRole('checkbox')).not.toBeChecked()
})

test('an unknown Google account goes on to register under its own address', async ({
  app,
  sandbox,
}) => {
  const account = {email: 'rs@mail.test', name: 'Rini Sulastri'}
  sandbox.setGoogleAccount(account)
  await app.press('Akun Google')
  await expect(app.field('Alamat Email')).toHaveValue(account.email)
  // The address comes from the Google account, so the guest must not be able to change it.
  await expect(app.field('Alamat Email')).not.toBeEditable()

  await fillInRegistration(app, PASSWORD)
  await app.press('Daftar')
  await app.sees('Pendaftaran Berhasil')
  // Compares just the address, the name and the provider; the request may hold more fields, such
  // as the password.
  expect((await app.sent('/register')).body).toMatchObject({...account, provider: 'google'})
})

test('a forgotten password is replaced by one from an e-mail', async ({app, sandbox}) => {
  await app.press('Lupa Kata Sandi?')
  // Pressed while the field is still empty, to get the message that an address is required.
  await app.tap(app.testId('ResetPasswordButtonTI'))
  await app.sees('Email wajib diisi')
  await app.press('OK')

  sandbox.fail({path: '/register/resetpassword', cut: true, times: 1})
  await app.fill('Alamat Email', buyer.email)
  await app.press('Reset Kata Sandi')
  await app.sees('Maaf, terjadi kesalahan. Silahkan coba lagi nanti')
  await app.press('OK')

  await app.press('Reset Kata Sandi')
  await app.sees('Kata sandi telah berhasil dikirim', new RegExp(`cek email ${buyer.email} untuk`))
  await app.press('OK')
  await app.press('Kembali')
  // The new password is the last word of the mail, so a mail ending in "... adalah abc123" would
  // give "abc123".
  await app.signIn(buyer.email, sandbox.mails[0]?.text.split(' ').at(-1))
  await app.sees(buyer.name)
})

test('going back from the registration skips the password reset', async ({app}) => {
  await app.press('Lupa Kata Sandi?')
  await app.sees('Pastikan email kamu sudah terdaftar!')
  await app.press('Buat akun')
  await app.sees('Pendaftaran')
  // The reset page was opened before the registration, yet one step back has to lead to the
  // sign-in.
  await app.press('Kembali')
  await app.sees('Masuk')
})
