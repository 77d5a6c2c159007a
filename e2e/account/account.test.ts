/*
 * Checks the account tab: its menus and order tiles, the change of language, and logging out. The
 * tests compare what the screen shows with the requests sent and with the values in the app's
 * storage, and restart the app where a choice has to last.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {expect, test} from '../support/test.ts'

const HISTORY = '/member/transactionriwayat'

test('the account lists its menus, and each tile opens the orders of its status', async ({app}) => {
  await app.open({as: 'buyer'})
  await app.openTab('Akun')
  await app.sees('Informasi', 'Lihat Profile', 'Toko Saya', 'Pengaturan')
  await app.sees('Produk Lainnya', '$NXA Token', 'Do Viviz', 'Nu Launchpad', 'Do Ruvid')
  await app.sees('Perusahaan', 'Tentang Kami', 'Syarat Ketentuan')
  await app.doesNotSee('Re Zoru', 'Za Zer Eveveva')

  // Each tile with the status that its request must carry. The statuses all differ, so a request
  // left over from the tile before cannot pass for the next one. "Komplain" is 6, so the numbers
  // do not simply follow the order of the tiles.
  const doors = {
    'Menunggu Pembayaran': '1',
    Diproses: '2',
    Dikirim: '3',
    Selesai: '4',
    Komplain: '6',
    'Lihat Semua': '0',
  }
  for (const [door, status] of Object.entries(doors)) {
    await app.press(door)
    await app.sees('Riwayat Transaksi', 'Total Price')
    expect((await app.sent(HISTORY)).query.status).toBe(status)
    // Back to the account, where the next tile is pressed.
    await app.press('Kembali')
  }
})

test('English is used at once, and after a restart', async ({app}) => {
  await app.open({as: 'buyer'})
  await app.openTab('Akun')
  await app.press('EN')
  await app.sees('Language', 'Waiting Payment')
  expect(await app.stored('LANGUAGE')).toBe('EN')

  await app.restart()
  await app.openTab('Akun')
  await app.press('Waiting Payment')
  await app.sees('Pay before')
  await app.press('All Date')
  await app.press('Start From')
  // The weekday shows that the calendar follows the language as well, not just the app's own
  // labels.
  await app.sees('Mon', 'Select')
})

test('"Batal" keeps the member, and "Ya" logs out even without a server', async ({
  app,
  sandbox,
}) => {
  // Without a limit on the number of times, the failure holds for the whole test, so the logout
  // has to succeed on the phone alone.
  sandbox.fail({path: '/profile/logout', cut: true})
  await app.open({as: 'buyer'})
  await app.openTab('Akun')
  await app.press('Logout')
  await app.press('Batal')
  await app.doesNotSee('Apakah kamu yakin?')
  expect(await app.stored('TOKEN')).toBe(demoAccounts.buyer.token)

  await app.press('Logout')
  await app.press('Ya')
  await app.sent('/profile/logout')
  // The restart shows that the session is gone from the storage, not just from the screen.
  await app.restart()
  await app.openTab('Akun')
  await app.sees('Masuk')
  expect(await app.stored('TOKEN')).toBeNull()
})
