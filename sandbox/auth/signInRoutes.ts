/*
 * Registers members, opens and closes their sessions, and mails new passwords. A session maps a
 * random token to a member: signing in adds one, and signing out deletes it. Password and Google
 * sign-in both end in `startSession`, which refuses a member whose activation link was not opened.
 */
import {createArea, type Call} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {monthOf} from '../frame/formats.ts'
import {randomCode} from '../frame/random.ts'
import {readMultipart, readUrlEncoded} from '../frame/read.ts'
import {requireMember, tokenOf} from '../frame/session.ts'
import {signInRecord} from '../account/demoAccounts.ts'
import {createMailLink} from './mailLinks.ts'
import {createMember, type Member} from '../account/member.ts'
import {checkNewPassword} from './passwordRule.ts'

export const signInRoutes = createArea()

signInRoutes.post('/main', c => {
  const {email, password} = readUrlEncoded(c, ['email', 'password'])
  const member = memberByEmail(c, email) ?? refuse('Email belum terdaftar', 401)
  if (member.password !== password) refuse('Kata sandi salah', 401)
  return ok(c, startSession(c, member))
})

signInRoutes.post('/main/login', c => {
  const {code} = readUrlEncoded(c, ['code'])
  const {authCodes} = c.var.services.google
  const account = authCodes.get(code) ?? refuse('Gagal masuk dengan akun Google')
  // Deleted before anything else can refuse the request, so a code is used up even when the member
  // is not active yet.
  authCodes.delete(code)
  const member = memberByEmail(c, account.email)
  // An unknown address creates no member and gets no token, only the action `register`.
  return ok(c, member ? {...startSession(c, member), action: 'login'} : {action: 'register'})
})

signInRoutes.get('/profile/logout', c => {
  // This must come before the session is deleted, since `requireMember` needs an open one.
  requireMember(c).pushToken = undefined
  c.var.state.account.sessions.delete(tokenOf(c))
  return ok(c)
})

signInRoutes.post('/register', c => {
  const {name, email, phone, password, repassword, provider} = readMultipart(
    c,
    ['name', 'email', 'phone', 'password', 'repassword'],
    ['provider'],
  )
  if (provider !== undefined && provider !== 'google') refuse('Field "provider" is not google', 400)
  if (name.length < 4) refuse('Nama minimal 4 karakter')
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) refuse('Format email tidak valid')
  // Takes 7 to 15 digits in all: `62`, a digit other than zero, then 4 to 12 more. So `6281234567`
  // passes and `081234567` does not.
  if (!/^62[1-9]\d{4,12}$/.test(phone)) refuse('Nomor telepon tidak valid')
  checkNewPassword(password, repassword)
  if (memberByEmail(c, email)) refuse('Email sudah terdaftar')

  const {members} = c.var.state.account
  // Ids are compared as numbers: after 9 and 10 comes 11, whereas as text 9 would be the highest.
  const id = String(Math.max(...members.map(member => Number(member.id))) + 1)
  const joined = monthOf(Date.now())
  const member = createMember({id, name, email, phone, password, joined, isActivated: false})
  members.push(member)
  c.var.services.documents.set(`online-status/${member.memberCode}`, {online: false})
  mailActivationLink(c, member)
  return ok(c, null, 'Pendaftaran berhasil')
})

signInRoutes.post('/register/resetpassword', c => {
  const {email} = readUrlEncoded(c, ['email'])
  if (email === '') refuse('Email wajib diisi')
  const member = memberByEmail(c, email) ?? refuse('Email belum terdaftar')
  // The old password stops working right away, but sessions that are already open stay open.
  member.password = randomCode(8)
  c.var.services.sendMail({
    to: member.email,
    subject: 'Kata sandi baru',
    text: `Kata sandi barumu: ${member.password}`,
  })
  return ok(c, null, 'Kata sandi baru telah dikirim')
})

const memberByEmail = (c: Call, email: string) =>
  c.var.state.account.members.find(
    member => member.email.toLowerCase() === email.trim().toLowerCase(),
  )

/**
 * Earlier sessions of the member stay open. `signInRecord` picks its fields one by one, so the
 * password and PIN in the spread do not reach the answer.
 */
function startSession(c: Call, member: Member) {
  if (!member.isActivated) refuse('Akun belum aktif. Buka tautan aktivasi di email kamu.')
  const token = randomCode()
  c.var.state.account.sessions.set(token, member)
  return signInRecord({...member, token})
}

function mailActivationLink(c: Call, member: Member) {
  const link = createMailLink(c, () => {
    member.isActivated = true
    return 'Akunmu sudah aktif. Silakan masuk di aplikasi Nuvexa.'
  })
  c.var.services.sendMail({
    to: member.email,
    subject: 'Aktivasi akun Nuvexa',
    text: `Buka tautan ini untuk mengaktifkan akunmu: ${link}`,
  })
}
