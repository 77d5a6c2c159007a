import {expect} from '@playwright/test'
import type {AppDriver} from '../support/AppDriver.ts'
import type {ServedSandbox} from '../support/serveSandbox.ts'

/** Fills in the registration form, except for the e-mail address. */
export async function fillInRegistration(app: AppDriver, password: string) {
  await app.fill('Kata Sandi', password)
  await app.fill('Ulangi Kata Sandi', password)
  await app.fill('8*********', '81234567')
  await app.press('Setujui Syarat & Ketentuan')
}

/**
 * Signs a guest in from the account tab. Only a real sign-in gives the server this phone's push
 * token, without which the member gets no push messages.
 */
export async function signInAs(
  app: AppDriver,
  member: {name: string; email: string; password: string},
) {
  await app.openTab('Akun')
  await app.signIn(member.email, member.password)
  await app.sees(member.name, 'Pengaturan')
}

/**
 * Ends the session: a push message makes the app request its badges, and the server refuses that.
 */
export async function refuseSession(app: AppDriver, sandbox: ServedSandbox) {
  sandbox.fail({path: '/store/dashboardmob', status: 401, times: 1})
  sandbox.push({title: 'Promo'})
  await expect.poll(() => app.stored('TOKEN')).toBeNull()
}

export async function openWallet(app: AppDriver) {
  await app.openTab('Akun')
  await app.press('Lihat Profile')
  await app.press('Marketplace')
}

/** Creates a member's first PIN. The sheet for it must be open. */
export async function createPin(app: AppDriver, pin: string) {
  await app.press('Buat PIN')
  await app.sees('Masukkan 6-digit PIN')
  await app.typePin(pin)
  await app.press('Berikutnya')
  await app.sees('Masukkan ulang 6-digit PIN')
  await app.typePin(pin)
  await app.press('Aktifkan')
}
