/*
 * Checks the profile pages: following and unfollowing, the way to a member's store, and the
 * gallery with its photos and videos. Most tests open a profile or the account with the same
 * switches; the last one goes straight to a gallery by its address. Failures and slow answers are
 * set up in the sandbox before the press that meets them.
 */
import {launchedBy} from '../support/links.ts'
import {expect, test} from '../support/test.ts'

const FOLLOW = '/follow/add'
const profileOf = (memberId: string) => launchedBy(`nuvexa://mp/dashboardprofile/${memberId}/true`)
const switches = {MENU_NEW_DASHBOARD: true, MENU_NFT: false}

test('a member is unfollowed after a question, and followed once by two presses', async ({
  app,
  sandbox,
}) => {
  await app.open({as: 'buyer', switches, path: profileOf('8')})
  // The "8" is the number that must drop to 7 on unfollowing, stay at 7 when following is refused,
  // and return to 8 at the end.
  await app.sees('Profil', 'Sari Wulandari', 'Follower', 'Following', '8')

  await app.press('Mengikuti')
  await app.sees('Apakah kamu yakin untuk berhenti mengikuti Sari Wulandari?')
  await app.press('Berhenti mengikuti')
  await app.sees('Ikuti Balik', '7')

  // Refuses a single request. The button and the number must then stay as they were, and the next
  // press reaches the server normally.
  sandbox.fail({
    path: FOLLOW,
    times: 1,
    status: 500,
    body: {status: false, message: 'Sedang sibuk'},
  })
  await app.press('Ikuti Balik')
  await app.sees('Sedang sibuk', 'Ikuti Balik', '7')

  // Holds the answer back, so that the second press surely falls while the first request is still
  // on its way.
  const slow = sandbox.fail({path: FOLLOW, hold: true})
  await app.press('Ikuti Balik')
  await app.press('Ikuti Balik')
  slow.release()
  await app.sees('Mengikuti', '8')
  // One request to unfollow, one that was refused, and one for the two quick presses. A fourth
  // would mean that the double press was sent twice.
  expect(sandbox.requestsTo(FOLLOW)).toHaveLength(3)
})

test('"Marketplace" says when a member has no store; a reload finds one that has', async ({
  app,
  page,
}) => {
  await app.open({as: 'seller', switches, path: profileOf('7')})
  await app.sees('Budi Santoso')
  await app.press('Marketplace')
  await app.sees('User ini belum memiliki toko')
  await app.press('Kembali')
  await app.sees('Profil Lainnya')

  // Loading the address anew starts the app again on the store of member 8, who has one, unlike
  // member 7 above.
  await page.goto(new URL('/?screen=StoreDashboard&memberId=8', page.url()).href)
  await app.sees('Store Owner of:', 'Buka', 'Product List')
})

test('the gallery opens one section, a photo, and a video', async ({app}) => {
  await app.open({as: 'buyer', switches})
  await app.openTab('Akun')
  await app.press('Lihat Profile')
  await app.press('Rovado Zuv')
  await app.press('Galeri')

  await app.press('Foto 3')
  await app.sees(/^3 \/ \d\d$/)
  await app.press('Tutup')

  await app.press('Lihat semua', {nth: 1})
  await app.doesNotSee('Lihat semua')
  await app.tap(app.testId('galleryVideoTI').first())
  await expect(app.page).toHaveURL(/screen=VideoDetail/)
  await app.page.goBack()

  await app.press('Video')
  await app.sees('Lihat semua')
})

test("a gallery's outside video asks before it leaves the app", async ({app, sandbox, context}) => {
  const video = {id_feed: 1, url: 'https://YouTu.be/a', description_plain_text: 'Cuplikan'}
  // Replaces just the first page of videos. The request for photos does not match the query and
  // gets the sandbox's usual answer.
  sandbox.fail({
    path: '/feed/gallery',
    query: {type: 'video', page: '1'},
    body: {status: true, data: [video]},
  })
  await app.open({as: 'buyer', path: '/?screen=SocialHub&memberId=9'})
  await app.press('Galeri')
  await app.sees('Belum ada foto')
  await app.press('Cuplikan')
  await app.sees('Apakah anda yakin akan membuka tautan ini?')
  // Still the app's own page alone: the link must not open before the question is answered.
  expect(context.pages()).toHaveLength(1)

  // The wait begins before the press, because the new page could otherwise open before anyone
  // listens for it.
  const opened = context.waitForEvent('page')
  await app.press('Ya, Lanjutkan')
  await opened
  await app.doesNotSee('Batal')
})
