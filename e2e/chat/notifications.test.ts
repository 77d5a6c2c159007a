/*
 * Reads notifications tab by tab in the newer centre, then checks failure and emptiness in the
 * legacy one. Marks are counted on screen, and the requests show what was reported as read.
 */
import {expect, test} from '../support/test.ts'

const LIST = '/store/dashboard/activity'

test('a member reads notifications', async ({app, sandbox}) => {
  await app.open({as: 'buyer'})
  await app.press(/^Notifikasi/)
  await app.sees(/mengomentari postinganmu/)
  await app.press('Baca Semua')
  await expect(app.testId('unreadMarkerTI')).toHaveCount(0)

  await app.press('Market')
  await app.sees('Pembelian', 'Penjualan')
  await expect(app.testId('unreadMarkerTI')).toHaveCount(2)
  // The record also holds the requests of other tabs, so the test looks for one match among them.
  expect(sandbox.requestsTo(LIST).map(({query}) => query)).toContainEqual({
    page: '1',
    limit: '15',
    type: 'All',
    type_notification: 'nu-market',
  })

  await app.tap(app.testId('noticeTI').first())
  expect((await app.sent('/store/dashboard/activityread')).query).toEqual({id: '3'})
  await expect(app.page).toHaveURL(/screen=TrasactionDetail&id_pesanan=INV/)
  await app.press('Kembali')
  // Two were unread and one was opened, which leaves one.
  await expect(app.testId('unreadMarkerTI')).toHaveCount(1)

  await app.press('Baca Semua')
  await app.sees('Marketplace')
  await expect(app.testId('unreadMarkerTI')).toHaveCount(0)

  await app.press('Update')
  await app.sees('Proses Kilat kini hadir')
  await app.press('Baca Semua')
  await app.sent('/store/dashboard/readupdate')
  await expect(app.testId('unreadMarkerTI')).toHaveCount(0)
  // The badge is checked last, after all three tabs have been read.
  await expect(app.testId('countBadgeTI')).toHaveCount(0)
})

test('the legacy centre tells a failed list from an empty one', async ({app, sandbox}) => {
  // The first request fails and the retry succeeds with an empty list, so one test sees both
  // messages.
  sandbox.fail({path: LIST, status: 500, times: 1})
  await app.open({as: 'newcomer', switches: {REVAMP_NOTIFICATION: false}})
  await app.press(/^Notifikasi/)
  await app.sees('Notifikasi Ra Zur', 'Pengumuman')
  await app.doesNotSee('Notifikasi Toko')

  await app.press('Coba Lagi')
  await app.sees('Tidak ada data notifikasi')

  await app.press('Pengumuman')
  await app.sees('Jaga kerahasiaan PIN kamu')
})
