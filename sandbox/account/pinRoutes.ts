/*
 * Lets a signed-in member check, create, change or reset a PIN, which is kept on the member's
 * record. An undefined PIN means that none was set: only then can one be created, and the other
 * routes refuse.
 */
import {createArea} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {randomDigits} from '../frame/random.ts'
import {readMultipart} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {createMailLink} from '../auth/mailLinks.ts'
import type {Member} from './member.ts'

const NO_PIN = 'Anda belum memiliki PIN'

export const pinRoutes = createArea()

pinRoutes.post('/marketplace/pin', c => {
  checkPin(requireMember(c), readMultipart(c, ['pin']).pin, 'PIN yang Anda masukkan salah')
  return ok(c, null, 'PIN sesuai')
})

pinRoutes.post('/marketplace/pin/UPDATE', c => {
  const member = requireMember(c)
  const {pin, repin} = readMultipart(c, ['pin', 'repin'])
  if (member.pin !== undefined) refuse('Anda sudah memiliki PIN')
  setPin(member, pin, repin)
  return ok(c, null, 'PIN berhasil dibuat')
})

pinRoutes.post('/marketplace/pin/edit', c => {
  const member = requireMember(c)
  const {oldpin, pin, repin} = readMultipart(c, ['oldpin', 'pin', 'repin'])
  checkPin(member, oldpin, 'PIN saat ini salah')
  setPin(member, pin, repin)
  return ok(c, null, 'PIN berhasil diubah')
})

pinRoutes.get('/marketplace/pin/resetpin', c => {
  const member = requireMember(c)
  if (member.pin === undefined) refuse(NO_PIN)
  // The PIN is replaced when the link is opened, not when it is requested. Until then the old one
  // keeps working, and the mail itself holds no PIN.
  const link = createMailLink(c, () => {
    member.pin = randomDigits(6)
    return `PIN barumu: ${member.pin}`
  })
  c.var.services.sendMail({
    to: member.email,
    subject: 'Atur ulang PIN',
    text: `Buka tautan ini untuk mendapatkan PIN baru: ${link}`,
  })
  return ok(c, null, 'Tautan untuk mengatur ulang PIN telah dikirim')
})

/**
 * A missing PIN is reported before any comparison. The caller words the other message, since
 * `/edit` asks for the current PIN.
 */
export function checkPin(member: Member, pin: string, wrongPinMessage: string) {
  if (member.pin === undefined) refuse(NO_PIN)
  if (member.pin !== pin) refuse(wrongPinMessage)
}

/**
 * The PIN stays a string, so `012345` keeps its leading zero, while `12345` is refused as too
 * short.
 */
function setPin(member: Member, pin: string, repetition: string) {
  if (!/^\d{6}$/.test(pin)) refuse('PIN harus terdiri dari 6 angka')
  if (pin !== repetition) refuse('Konfirmasi PIN tidak sesuai')
  member.pin = pin
}
