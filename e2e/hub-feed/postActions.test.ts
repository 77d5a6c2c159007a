/*
 * Acts on posts from their cards: reacting, sharing, deleting, reporting and editing. Most tests
 * start from a card found by its words in the feed, and then check that the same card reflects the
 * outcome. Refused and held answers show that a card changes when it should and that a double
 * press is not sent twice.
 */
import {demoPosts} from '../../sandbox/hub-feed/seed/demoPosts.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'

const OWN_POST = /Rekap mabar/
const OTHERS_POST = /pemenang giveaway/

/**
 * The card is found by its words at every use, so it can be checked for having gone as well as for
 * having changed.
 */
async function cardOf(app: AppDriver, words: RegExp) {
  await app.open({as: 'buyer'})
  await app.openTab('Hub')
  return app.testId('postCardTI').filter({hasText: words})
}

/** Runs in the page. Like Safari, it then copies only what is begun during a press. */
function copyLikeSafari() {
  // The original is kept before it is replaced, because the replacement still needs it for copies
  // that are allowed.
  const {write} = Clipboard.prototype
  Clipboard.prototype.write = function (items) {
    // The global event is set while a handler runs and is gone after an await. A copy begun after
    // waiting for an answer is therefore refused.
    return event?.type === 'click' ? write.call(this, items) : Promise.reject(new Error('Too late'))
  }
  // Both other ways of copying are closed, so the test cannot pass through a fallback.
  Clipboard.prototype.writeText = () => Promise.reject(new Error('Too late'))
  Document.prototype.execCommand = () => false
}

test('a member picks a reaction, takes it back and shares, without leaving the feed', async ({
  app,
  context,
  sandbox,
}) => {
  await context.grantPermissions(['clipboard-write'])
  // An init script affects pages loaded after it, so it has to be added before cardOf opens the
  // app.
  await context.addInitScript(copyLikeSafari)
  const card = await cardOf(app, OTHERS_POST)
  await card.getByTestId('reactionButtonTI').click({delay: 800})
  await app.press('Membara')
  expect((await app.sent('/feed/likedmobile')).body).toEqual({id: demoPosts.mention, type: '6'})

  await expect(card.getByLabel('Membara')).toBeVisible()
  // While the answer is held, the second click of the pair falls into a pending request. One
  // request for the pick and one for taking it back make the 2 expected below.
  const slow = sandbox.fail({path: '/feed/likedmobile', hold: true})
  await app.tap(card.getByLabel('Membara'), {clickCount: 2})
  slow.release()
  await expect(card.getByLabel('Suka')).toBeVisible()
  expect(sandbox.requestsTo('/feed/likedmobile')).toHaveLength(2)

  await app.tap(card.getByLabel('Bagikan'))
  await app.press('Salin Link')
  await app.sees('Tautan ke postingan disalin')
  await expect(card).toContainText('2 Dibagikan')
})

test('an own post stays when its deletion is refused, and goes when it is not', async ({
  app,
  sandbox,
}) => {
  const card = await cardOf(app, OWN_POST)
  sandbox.fail({path: '/feed/delete', body: {status: false, message: 'Coba nanti'}, times: 1})

  // The same steps run twice. The first round is refused and shows the sandbox's "Coba nanti"
  // behind the app's own words; the second succeeds.
  for (const message of ['Postingan belum dihapus. Coba nanti', 'Feed berhasil dihapus']) {
    await app.tap(card.getByLabel('Opsi postingan'))
    await app.press('Hapus Post')
    await app.sees('Yakin untuk menghapus item ini?')
    await app.press('Ya, Hapus')
    await app.sees(message)
  }
  await expect(card).toHaveCount(0)
})

test("another member's post is reported, and its card says so", async ({app}) => {
  const card = await cardOf(app, OTHERS_POST)
  await app.tap(card.getByLabel('Opsi postingan'))
  await app.press('Laporkan Post')
  await app.press('Spam')
  await app.sees('Mengapa Spam?')
  await app.press('Lainnya')
  // The trailing space is deliberate: the body below has to arrive without it.
  await app.fill('Masukkan alasan...', 'Giveaway palsu ')
  // Two attempts to leave, by Back and by "Batalkan", are both called off. The reason must still
  // be there when the report is sent.
  await app.page.goBack()
  await app.sees('Yakin untuk menghapus laporan ini?')
  await app.press('Batal')
  await app.press('Batalkan')
  await app.press('Batal')
  await app.press('Kirim')

  expect((await app.sent('/report')).body).toEqual({
    id_report_detail: '13',
    report_feed_id: demoPosts.mention,
    report_other_reason: 'Giveaway palsu',
  })
  await app.press('Selesai')
  await app.sees('Post berhasil dilaporkan')
})

test('a reload in the second step of a report leads to the first', async ({app}) => {
  await app.open({as: 'buyer', path: `/?screen=ReportList&timelineId=${demoPosts.mention}`})
  await app.press('Spam')
  await app.sees('Mengapa Spam?')
  await app.page.reload()
  await app.sees('Mengapa kamu melaporkan ini?')
})

test('a post is edited from its card, which then shows the new text', async ({app}) => {
  const card = await cardOf(app, OWN_POST)
  await app.tap(card.getByLabel('Opsi postingan'))
  await app.press('Ubah Post')
  await app.sees('Ubah Postingan')
  // The new text still contains "Rekap mabar", otherwise the card's locator would no longer find
  // it.
  await app.page.locator('textarea').fill('Rekap mabar yang baru')
  await app.press('Ubah Post')
  await expect(card).toContainText(/Diubah.*Rekap mabar yang baru/)
})

test('a video loads from its address alone', async ({app}) => {
  // No feed has been opened before, so the post's id in the address has to be enough to find the
  // video.
  await app.open({as: 'buyer', path: `/?screen=VideoDetail&timelineId=${demoPosts.video}`})
  await expect(app.testId('videoTI')).toHaveAttribute('src', /^http/)
  await app.sees('0:02')
})
