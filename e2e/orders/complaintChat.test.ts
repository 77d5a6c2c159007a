/*
 * Plays a buyer's complaint chat from the first proof to the closed case. Each test starts in the
 * open demo case, which the app enters by a link as if launched from it. From there the tests
 * write, attach pictures, follow another link or change the sandbox's state directly, and then
 * compare the screen with what was sent. What must outlive the screen is checked again after a
 * reload.
 */
import {readFileSync} from 'node:fs'

import type {Page} from '@playwright/test'

import {say} from '../../sandbox/orders/complaints/cases.ts'
import {complaintAbout} from '../../sandbox/orders/complaints/model.ts'
import {demoComplaints} from '../../sandbox/orders/seed/demoOrders.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {launchedBy, mayReload, receiveLink} from '../support/links.ts'
import {withPushes} from '../support/pushes.ts'
import {expect, test} from '../support/test.ts'

const {open, closed} = demoComplaints
const REASON = 'Pesanan belum masuk ke akun saya.'
const FIELD = 'Tuliskan balasan komplain'
const PICTURE = readFileSync('assets/icons/attach.png')

const linkTo = ({itemId, code}: typeof open) => `nuvexa://mp/complaintchat/${itemId}/${code}/1`

/**
 * Picks the small icon as a proof. A larger size fills the file up with zero bytes behind the
 * picture, so its length can be set to the byte while it still begins as a PNG.
 */
async function pickPicture(app: AppDriver, page: Page, sizeBytes = PICTURE.length) {
  const dialog = page.waitForEvent('filechooser')
  await app.press('Buka Galeri')
  const buffer = Buffer.concat([PICTURE], sizeBytes)
  await (await dialog).setFiles({name: 'bukti.png', mimeType: 'image/png', buffer})
}

test.beforeEach(async ({app, sandbox}) => {
  // Pushes are set up along with the launch, so the chat can hear of news while it is open.
  await app.open({...withPushes(sandbox, 'buyer'), path: launchedBy(linkTo(open))})
  await app.sees(`Komplain #${open.code}`, 'DALAM PROSES', /^Segera unggah bukti/)
})

test('a buyer sends a proof, calls an admin and closes her case', async ({app, page, sandbox}) => {
  await app.press('Lampirkan bukti')
  await pickPicture(app, page)
  await expect(app.button('Pratinjau bukti')).toBeVisible()
  await app.fill(FIELD, 'Masih kosong')
  // An unsent text and proof would be lost in a reload, so the page must not allow one now.
  expect(await mayReload(page)).toBe(false)
  await app.press('Kirim')
  expect((await app.sent('/resolusi/add')).body).toMatchObject({
    transactionid: open.itemId,
    reason: REASON,
    content: 'Masih kosong',
    image: {name: 'bukti.png', type: 'image/png'},
  })
  // Sending empties both the field and the proof, so nothing can go out twice.
  await expect(app.field(FIELD)).toHaveValue('')
  await expect(app.button('Pratinjau bukti')).toHaveCount(0)
  await expect(app.text('Masih kosong')).toBeInViewport()

  await app.press('Alasan dan Bukti Komplain')
  await app.sees('Alasan', REASON, 'Bukti', 'Seller')
  await expect(app.button('Bukti gambar')).toHaveCount(2)
  await app.press('Alasan dan Bukti Komplain')

  await app.press('Menu')
  await app.press('Undang Admin')
  await app.sees('Sukses invite admin')
  await app.press('Kembali')
  sandbox.otherSide.hurry()
  await expect(app.text('Nuvexa Support')).toBeInViewport()

  await app.press('Menu')
  await app.press('Tutup Moderasi')
  await app.sees('Anda ingin menutup Moderasi')
  await app.press('Ya')
  await app.sees('Sukses tutup moderasi.')
  await app.press('Kembali')
  await app.sees('SELESAI')
  // A closed case takes no more replies and offers no menu.
  await expect(app.field(FIELD)).toHaveCount(0)
  await expect(app.button('Menu')).toHaveCount(0)

  // After the reload the state has to come from the server, not from what the screen remembered.
  await page.reload()
  await app.sees('SELESAI')
})

test('a large picture is refused, and a proof does not follow into another case', async ({
  app,
  page,
}) => {
  await app.press('Lampirkan bukti')
  // 2 MB are 2 × 1024 × 1024 = 2,097,152 bytes, so this picture is a single byte too large.
  await pickPicture(app, page, 2_097_153)
  await app.sees('Gambar yang dipilih lebih besar dari 2 MB')
  await app.press('OK')
  // The sheet's button drops a second press within half a second.
  await page.waitForTimeout(500)
  await pickPicture(app, page)
  await expect(app.button('Pratinjau bukti')).toBeVisible()

  await page.goBack()
  await app.doesNotSee('DALAM PROSES')
  // The proof was picked but never sent. Opening the other case must not bring it along.
  await receiveLink(page, linkTo(closed))
  await app.sees('Pesanan dikirim ke ID yang salah.')
  await expect(app.button('Pratinjau bukti')).toHaveCount(0)
})

test('a proof that cannot be fetched says so in the viewer', async ({app, sandbox}) => {
  const proof = {name: 'hilang.png', type: 'image'} as const
  const complaint = complaintAbout(sandbox.state, open.itemId)
  // Puts the message straight into the sandbox's state, past the app. The count below then waits
  // until the chat shows it beside the picture it had before.
  if (complaint) say(sandbox.state, complaint, {author: 'store', text: '', proof})
  await expect(app.button('Bukti gambar')).toHaveCount(2)
  await app.press('Bukti gambar')
  await app.sees('Gambar gagal dimuat')
})

test('a video of the case plays, also after a reload', async ({app, page}) => {
  await app.press('Bukti video')
  await expect(app.button('Putar video')).toBeVisible()
  await expect(page.getByRole('button', {name: 'Bukti video', pressed: true})).toBeVisible()
  // Finds headings without a single character. The viewer must not leave an empty one for a screen
  // reader to announce.
  await expect(page.getByRole('heading').filter({hasNotText: /./})).toHaveCount(0)
  await page.reload()
  // Bukti video isn't pressed again: after the reload the video is still the one on show.
  await app.press('Putar video')
  const position = () =>
    app.testId('videoTI').evaluate((video: HTMLVideoElement) => video.currentTime)
  // Asked repeatedly, because the position moves only once the video has loaded and really plays.
  await expect.poll(position).toBeGreaterThan(0)
})

test('an address without the name of its case opens it all the same', async ({app}) => {
  // This address has the item but not the complaint's number, so the title is expected without it.
  await app.open({as: 'buyer', path: `/?screen=ComplaintChat&transaction_id=${open.itemId}&code=1`})
  await app.sees('Komplain', 'DALAM PROSES', REASON)
})
