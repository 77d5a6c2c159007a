import {expect, test} from '../support/test.ts'

test('a newcomer activates the PIN, and the wallet opens', async ({app}) => {
  await app.open({as: 'newcomer', switches: {REVAMP_MARKETPLACE: true}})
  await app.openTab('Akun')
  await app.press('Lihat Profile')
  await app.press('Marketplace')
  await app.sees('Saldo', 'Do Zevi', 'Nu Poin')
  await app.doesNotSee('Withdrawal')

  await app.press('Aktifkan')
  await app.press('Buat PIN')
  await app.sees('Masukkan 6-digit PIN')
  await app.page.locator('input').last().fill('246810')
  await app.press('Berikutnya')
  await app.sees('Masukkan ulang 6-digit PIN')
  await app.page.locator('input').last().fill('246810')
  await app.press('Aktifkan')
  await app.sees('Aktivasi PIN Anda Berhasil.')
  expect((await app.sent('/marketplace/pin/UPDATE')).body).toEqual({pin: '246810', repin: '246810'})

  await app.press('OK')
  await app.sees('Withdrawal', 'TopUp', 'History')
  await app.doesNotSee('Aktifkan')
})
