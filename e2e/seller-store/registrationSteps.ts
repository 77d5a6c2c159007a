/*
 * Steps that fill in parts of the store registration. They act on the screen in front, so the
 * caller must have reached the right one, and each but the first ends by waiting for a sign of
 * success.
 */
import {expect} from '@playwright/test'
import type {AppDriver} from '../support/AppDriver.ts'
import type {ServedSandbox} from '../support/serveSandbox.ts'

export async function giveMailedCode(app: AppDriver, sandbox: ServedSandbox) {
  const field = app.field('Masukkan 4 digit kode OTP')
  await expect(field).toBeVisible()
  // The code is pasted with the blank before it.
  await field.fill(sandbox.mails.at(-1)?.text.slice(-5) ?? '')
  await app.press('Verifikasi')
}

export async function givePayoutAccount(app: AppDriver, holder: string) {
  await app.press(/^Akun Pencairan/)
  await app.fill('Bank Name', 'cendana')
  // Waits until the list is narrowed, which also shows that a bank is found by lower-case letters.
  await app.doesNotSee('Bank Samudra')
  await app.press('Bank Cendana')
  await app.fill('Input bank account name', holder)
  await app.fill('Input bank account number', '12345678')
  await app.press('Next Step')
  await app.sees('Rekening berhasil diverifikasi')
}

export async function pickLogo(app: AppDriver) {
  await app.pickFiles('Pilih logo toko', 'assets/icons/attach.png')
  await expect(app.testId('logoPreviewTI')).toBeVisible()
}
