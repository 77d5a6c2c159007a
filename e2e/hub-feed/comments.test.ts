/*
 * Covers the life of comments on a post: reading on, replying, mentioning, failing, editing and
 * deleting. The counter "Menampilkan x dari y" serves as the running check, while request bodies
 * show how a mention is sent. Held and cut answers expose the states between pressing a button and
 * its outcome.
 */
import {demoPosts} from '../../sandbox/hub-feed/seed/demoPosts.ts'
import {mayReload} from '../support/links.ts'
import {expect, test} from '../support/test.ts'

const FIELD = 'Tulis Komentar'
const FAILED = 'Gagal Mengirimkan Pesan'
/**
 * The milliseconds between pressing and releasing the mouse, which make the click a long press.
 */
const LONG_PRESS = {delay: 700}
const pageOf = (postId: string) => `/?screen=Comment&timelineId=${postId}`

test('a link opens a post, whose comments are read and answered', async ({app, sandbox}) => {
  // The link travels as a parameter of another address, so it has to be encoded.
  const link = `nuvexa://mp/comment/${demoPosts.buyersDiscussed}/true`
  await app.open({as: 'buyer', path: `/?link=${encodeURIComponent(link)}`})
  await app.sees('Detail Postingan', 'Suka', 'Komentar', 'Menampilkan 7 dari 12 komentar')

  // Set after the first comments have loaded, so it hits the next page. The button therefore has
  // to be pressed twice to get from 7 to 12.
  sandbox.fail({path: '/comment', status: 500, times: 1})
  await app.press('lihat komentar lainnya')
  await app.sent('/comment', {count: 2})
  await app.press('lihat komentar lainnya')
  await app.sees('Menampilkan 12 dari 12 komentar')
  await app.doesNotSee('lihat komentar lainnya')

  await app.press('Balas', {nth: 0})
  await expect(app.field(FIELD)).toBeFocused()
  await app.page.keyboard.type('setuju')
  await app.press('Kirim')
  await app.sees('Menampilkan 13 dari 13 komentar')
  await expect(app.text(/^@\S+ setuju$/)).toBeInViewport()
  // "Balas" has put the mention in, as the test types just "setuju". It is sent in three forms:
  // marked up with name and id, as plain text, and as a bare id.
  expect((await app.sent('/feed/comment')).body).toEqual({
    id: demoPosts.buyersDiscussed,
    description: expect.stringMatching(/^\{@\}\[\S+\]\(\d+\) setuju$/),
    description_plain_text: expect.stringMatching(/^@\S+ setuju$/),
    'user_id_mention[0]': expect.stringMatching(/^\d+$/),
  })
})

test('a failed comment is dropped or sent again, then edited and deleted', async ({
  app,
  sandbox,
}) => {
  await app.open({as: 'buyer', path: pageOf(demoPosts.withoutResponse)})
  // Two failures serve two rounds. The first comment fails and is dropped; the second fails and
  // its repeat gets through, which leaves 1 comment.
  sandbox.fail({path: '/feed/comment', cut: true, times: 2})
  for (const choice of ['Batal Kirim', 'Kirim Ulang']) {
    await app.fill(FIELD, 'halo')
    expect(await mayReload(app.page)).toBe(false)
    await app.press('Kirim')
    await app.text(FAILED).click(LONG_PRESS)
    await app.press(choice)
    await app.doesNotSee(FAILED)
  }
  await app.sees('Menampilkan 1 dari 1 komentar')

  await app.text('halo').click(LONG_PRESS)
  await app.press('Ubah Komentar')
  await app.sees('Mengubah Komentar', 'Mengubah Komentar...')
  await expect(app.field(FIELD)).toBeFocused()
  await app.page.keyboard.type('semua')
  // Without the hold, the edit could be saved before the reload check sees it pending.
  const edit = sandbox.fail({path: '/feed/commentupdate', hold: true})
  await app.page.keyboard.press('Enter')
  await app.sent('/feed/commentupdate')
  expect(await mayReload(app.page)).toBe(false)
  edit.release()
  await app.sees('Komentar berhasil diubah', /\(diubah\)/)

  // Opens the options by keyboard, the other way in beside the long press above.
  await app.page.getByLabel('Opsi komentar').press('Enter')
  await app.press('Hapus Komentar')
  await app.press('Ya, hapus')
  await app.sees('Berhasil menghapus komentar', 'Menampilkan 0 dari 0 komentar')
})

test('the comment button of a card leads to the field, where a member is mentioned', async ({
  app,
}) => {
  await app.open({as: 'buyer'})
  await app.openTab('Hub')
  await app.press('Komentar', {nth: 0})
  await expect(app.field(FIELD)).toBeFocused()

  await app.page.keyboard.type('hai @d')
  await app.tap(app.testId('mentionSuggestionsTI').getByRole('button').first())
  // No space is typed before "ayo", yet one is expected in the body, so choosing a member has to
  // add it.
  await app.page.keyboard.type('ayo main')
  await app.press('Kirim')
  expect((await app.sent('/feed/comment')).body).toMatchObject({
    description: expect.stringMatching(/^hai \{@\}\[\S+\]\(\d+\) ayo main$/),
  })
})

test('a refresh returns to the first page, and deleting the post leaves its page', async ({
  app,
}) => {
  await app.open({as: 'buyer', path: pageOf(demoPosts.buyersDiscussed)})
  await app.press('lihat komentar lainnya')
  await app.sees('Menampilkan 12 dari 12 komentar')
  await app.press('Muat ulang')
  await app.sees('Menampilkan 7 dari 12 komentar')

  await app.press('Opsi postingan')
  await app.press('Hapus Post')
  await app.press('Ya, Hapus')
  await app.sees('Feed berhasil dihapus')
  // Leaving matters here: staying on the page of a deleted post could end in an error message.
  await app.doesNotSee('Detail Postingan', 'Ooooppss')
})
