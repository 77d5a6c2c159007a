/*
 * Tests registration, sign-in, passwords, PINs and photos by sending requests to a sandbox. Each
 * test creates its own, so the accounts that one test changes are unchanged in the next. Within a
 * test the order matters, since each step builds on what earlier requests changed. Links and new
 * passwords are taken from the sandbox's mails, as a member would do.
 */
import {createSandbox, type Sandbox} from '../createSandbox.ts'
import {serverTime} from '../frame/formats.ts'
import {callerOf} from '../testing/caller.ts'
import {demoAccounts} from './demoAccounts.ts'

const {buyer, newcomer} = demoAccounts
/**
 * The server's year, not the phone's: the tests run in a time zone two hours ahead, so the two can
 * differ at New Year.
 */
const thisYear = serverTime().slice(0, 4)

const signIn = (sandbox: Sandbox, email: string, password: string) =>
  callerOf(sandbox).urlEncoded('/main', {email, password})

/**
 * The mails read here end with a link or a password, so the text after the last space is what a
 * test needs. Without a mail, this is an empty string.
 */
const endOfLastMail = (sandbox: Sandbox) => sandbox.mails.at(-1)?.text.split(' ').at(-1) ?? ''

test('a new member can sign in once the link in the e-mail was opened', async () => {
  const sandbox = createSandbox()
  const form = {
    name: 'rini.s',
    email: 'rini.s@mail.test',
    phone: '6281234567',
    password: 'abcdef',
    repassword: 'abcdef',
  }
  const register = () => callerOf(sandbox).multipart('/register', form)

  expect(await register()).toMatchObject({status: true})
  // The address is taken as soon as the first form is accepted, before any activation.
  expect(await register()).toMatchObject({httpStatus: 200, message: 'Email sudah terdaftar'})
  // The password is right, but the link has not been opened yet.
  expect(await signIn(sandbox, form.email, form.password)).toMatchObject({status: false})

  await sandbox.app.request(endOfLastMail(sandbox))
  const {data} = await signIn(sandbox, form.email, form.password)
  const member = callerOf(sandbox, data.token)
  expect((await member.get('/profile')).data).toMatchObject({
    member_name: 'rini.s',
    pin_activated: false,
  })
  expect((await member.get('/feed/profile')).data.member_created).toContain(thisYear)
})

test('a password reset replaces the password, in this sandbox only', async () => {
  const sandbox = createSandbox()
  await callerOf(sandbox).urlEncoded('/register/resetpassword', {email: buyer.email})

  expect(await signIn(sandbox, buyer.email, buyer.password)).toMatchObject({
    httpStatus: 401,
    message: 'Kata sandi salah',
  })
  expect(await signIn(sandbox, buyer.email, endOfLastMail(sandbox))).toMatchObject({status: true})
  // A second sandbox still accepts the old password, so the two do not share their members.
  expect(await signIn(createSandbox(), buyer.email, buyer.password)).toMatchObject({status: true})
})

// The first address belongs to a demo member, the second to nobody.
test.each([
  [buyer.email, 'login'],
  ['baru@mail.test', 'register'],
])('the Google account %s leads to "%s", and its code works once', async (email, action) => {
  const sandbox = createSandbox()
  sandbox.setGoogleAccount({email, name: 'Seseorang'})
  const picked = await sandbox.app.request('/services/google/sign-in', {method: 'POST'})
  const {serverAuthCode: code} = await picked.json()

  expect((await callerOf(sandbox).urlEncoded('/main/login', {code})).data.action).toBe(action)
  // The first request used up the code, whichever action it led to.
  expect(await callerOf(sandbox).urlEncoded('/main/login', {code})).toMatchObject({status: false})
})

test('a PIN is set once, changed only with the current one, and reset by e-mail', async () => {
  const sandbox = createSandbox()
  const member = callerOf(sandbox, newcomer.token)
  const accepts = async (path: string, fields: Record<string, string>) =>
    (await member.multipart(`/marketplace/pin${path}`, fields)).status

  // The repetition differs, so nothing is saved, and the next line can still create the first PIN.
  expect(await accepts('/UPDATE', {pin: '111111', repin: '111112'})).toBe(false)
  expect(await accepts('/UPDATE', {pin: '111111', repin: '111111'})).toBe(true)
  // A PIN exists by now, so even a matching pair is refused here.
  expect(await accepts('/UPDATE', {pin: '222222', repin: '222222'})).toBe(false)
  expect(await accepts('/edit', {oldpin: '000000', pin: '222222', repin: '222222'})).toBe(false)
  expect(await accepts('/edit', {oldpin: '111111', pin: '222222', repin: '222222'})).toBe(true)
  // The empty path only checks a PIN. The old one fails, so the edit took effect.
  expect(await accepts('', {pin: '111111'})).toBe(false)

  await member.get('/marketplace/pin/resetpin')
  const page = await (await sandbox.app.request(endOfLastMail(sandbox))).text()
  // The new PIN is shown on the opened page only. If the page had none, an empty PIN would be sent
  // and the test would fail.
  expect(await accepts('', {pin: /PIN barumu: (\d{6})/.exec(page)?.[1] ?? ''})).toBe(true)
})

test('an uploaded photo is served at the address in the profile', async () => {
  const sandbox = createSandbox()
  const photo = new File(['picture'], 'me.jpg', {type: 'image/jpeg'})

  const {data} = await callerOf(sandbox, buyer.token).multipart('/profile/profile', {photo})

  expect(await (await sandbox.app.request(data.member_photo ?? '')).text()).toBe('picture')
})
