/*
 * Takes one request for a store feature from asking to approval, with the sandbox playing the
 * admin.
 */
import {REQUEST, standingOf} from '../../sandbox/seller-store/labels/standing.ts'
import {expect, test} from '../support/test.ts'

test('the seller asks for Proses Kilat, and the admin grants it', async ({app, sandbox}) => {
  // The form can only be tested from a store that has not asked yet, so the standing is reset
  // before the app opens.
  standingOf(sandbox.state, {id: '1'}, 'kilat').status = REQUEST.none
  await app.open({as: 'seller', path: '/?screen=RequestKilat'})
  await app.tap(app.page.getByRole('checkbox'))
  await app.press('Request Fitur Kilat')
  await app.sees('Permintaan Fitur Proses Kilat Dikirim')
  await app.press('OK')
  await app.sees('Request Kamu Menunggu Respon Admin')

  sandbox.otherSide.hurry()
  await app.press('Muat ulang')
  await app.press('Admin Menerima Request Kamu')
  // Being visible is not enough here: the text must also be scrolled into view.
  await expect(app.text(/^Toko kamu saat ini sudah dapat menggunakan/)).toBeInViewport()
})
