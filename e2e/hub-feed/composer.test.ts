/*
 * Writes and edits posts with photos, mentions and video links, and follows them into the feed.
 * The bodies of the requests show what is really sent, and the composer's button shows when a post
 * is not ready. Drafts are put through a refusal, a question on leaving, the browser's Back and a
 * reload check.
 */
import type {AppDriver} from '../support/AppDriver.ts'
import {mayReload} from '../support/links.ts'
import {expect, test} from '../support/test.ts'

const BOX = 'Apa yang sedang kamu pikirkan...'
const QUESTION = 'Yakin untuk meninggalkan halaman posting?'
const PHOTO = 'assets/illustrations/variationNoData.png'

const openComposer = (app: AppDriver) =>
  app.open({as: 'buyer', path: '/?screen=CreatePost', switches: {TIMELINE_YOUTUBE_VIDEO: true}})

test('a post with photos and a mention outlasts a refusal', async ({app, page, sandbox}) => {
  await openComposer(app)
  await app.sees('Buat Postingan', '0/1000')
  await expect(app.button('Buat Post')).toBeDisabled()

  await expect(app.field(BOX)).toBeFocused()
  // Typed into whatever has the focus, so this relies on the composer focusing its box by itself.
  await page.keyboard.type('Halo @a')
  await app.tap(app.testId('mentionSuggestionsTI').getByRole('button').first())
  await page.keyboard.type('ayo mabar')
  await app.pickFiles('Upload Foto (Maksimal 5 foto)', [PHOTO, PHOTO, PHOTO])
  // Three photos less one leaves image[0] and image[1] in the body below.
  await app.press('Hapus foto 3')

  // The refusal comes in the body of the answer. The second press sends the same draft without
  // anything being filled in again.
  sandbox.fail({path: '/feed/add', body: {status: false}, times: 1})
  await app.press('Buat Post')
  await app.sees('Maaf, terjadi kesalahan. Silahkan hubungi administrator.')
  await app.press('Buat Post')
  await app.sees('Postingan berhasil dibuat')
  await app.doesNotSee('Buat Postingan')

  const {body} = await app.sent('/feed/add', {count: 2})
  const [, name, id] = /^Halo \{@\}\[(.+)\]\((\d+)\) ayo mabar$/.exec(`${body.description}`) ?? []
  expect(body).toEqual({
    description: expect.anything(),
    description_plain_text: `Halo @${name} ayo mabar`,
    'image[0]': expect.anything(),
    'image[1]': expect.anything(),
    'user_id_mention[0]': id,
  })
})

test('a link is posted only once it has proved to be a video', async ({app}) => {
  await openComposer(app)
  await app.fill(BOX, 'Tonton ini')
  await app.press('Tambah URL Youtube')
  await app.fill('Masukkan link video', 'contoh.test/klip.mp4')
  await app.sees(/^Tidak dikenali sebagai link video Youtube,/)
  await expect(app.button('Buat Post')).toBeDisabled()

  // Leaving with a draft raises the question. Choosing to go on keeps the composer open, so the
  // link can be replaced.
  await app.press('Kembali')
  await app.sees(QUESTION)
  await app.press('Lanjut Posting')

  await app.fill('Masukkan link video', 'https://youtu.be/abc_1234567')
  await app.sees('Momen terbaik minggu ini & cara menirunya')
  await app.press('Buat Post')
  expect((await app.sent('/feed/add')).body).toMatchObject({
    'video[0]': 'https://youtu.be/abc_1234567',
    'video_meta[0]': expect.stringContaining('/still/'),
  })
})

test('a new post tops the feed, and its edit shows without a reload', async ({app, sandbox}) => {
  await app.open({as: 'buyer'})
  await app.openTab('Hub')
  await app.press(BOX)
  await app.fill(BOX, 'Baris satu\nBaris dua')
  await app.pickFiles('Upload Foto (Maksimal 5 foto)', [PHOTO, PHOTO])
  await expect(app.button('Hapus foto 2')).toBeVisible()
  await app.press('Buat Post')
  await app.doesNotSee('Buat Postingan')
  await app.sees(/^Baris satu/)

  const card = app.testId('postCardTI').filter({hasText: 'Baris satu'})
  await app.tap(card.getByLabel('Opsi postingan'))
  await app.press('Ubah Post')
  await app.sees('Ubah Postingan')
  await expect(app.button('Ubah Post')).toBeDisabled()
  // Nothing has been changed yet, so a reload has nothing to lose.
  expect(await mayReload(app.page)).toBe(true)
  // Counted before the edit. The same number afterwards proves that the card changed without the
  // feed being loaded again.
  const feedLoads = sandbox.requestsTo('/feed/list').length
  await app.press('Hapus foto 1')
  await app.fill(BOX, 'Sudah diganti')
  await app.press('Ubah Post')

  await app.sees('Sudah diganti', /Diubah/)
  const {body} = await app.sent('/feed/update')
  // The full list of keys shows that the remaining photo is not uploaded again; just the removed
  // one is named.
  expect(Object.keys(body)).toEqual([
    'id',
    'description',
    'description_plain_text',
    'deletedimage[0]',
  ])
  expect(sandbox.requestsTo('/feed/list')).toHaveLength(feedLoads)
})

test('no keyboard covers the photo button for whoever pressed "Foto"', async ({app, page}) => {
  await app.open({as: 'buyer'})
  await app.openTab('Hub')
  await app.press('Foto')
  await app.sees('Upload Foto (Maksimal 5 foto)')
  // A negative check passes at once, so the pause gives a late focus time to show itself.
  await page.waitForTimeout(300)
  await expect(app.field(BOX)).not.toBeFocused()
})

test("a browser's Back keeps a new post for the next opening, and its reload asks", async ({
  app,
  page,
}) => {
  await app.open({as: 'buyer'})
  await app.openTab('Hub')
  await app.press(BOX)
  await app.fill(BOX, 'Belum selesai')
  // Unlike the app's own "Kembali", which asks, the browser's Back leaves directly, so the draft
  // has to be kept.
  await page.goBack()
  await app.doesNotSee('Buat Postingan')
  await app.press(BOX)
  await expect(app.field(BOX)).toHaveValue('Belum selesai')
  expect(await mayReload(page)).toBe(false)
})
