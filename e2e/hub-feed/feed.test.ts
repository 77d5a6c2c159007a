/*
 * Scrolls through the feed and opens what its cards offer: long texts, photos, videos, mentions
 * and post pages. Paging is judged by the page numbers asked of the sandbox, the rest by what is
 * visible and by the address. The last tests cover a feed that failed to load and the older
 * profile, whose feed is limited to one member.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {expect, test} from '../support/test.ts'

const FEED = '/feed/list'
const HOME = '/?screen=HomeHub'
const PROMPT = 'Apa yang sedang kamu pikirkan...'
const {buyer, seller} = demoAccounts

test('the feed pages on, and a press on its tab starts it over', async ({app, sandbox}) => {
  const pagesAsked = () => sandbox.requestsTo(FEED).map(request => request.query.page)
  await app.open({as: 'buyer'})
  await app.openTab('Hub')
  await app.sees(PROMPT, '20 menit lalu')
  expect((await app.sent(FEED)).query).toEqual({page: '1', limit: '7', memberid: ''})
  await app.sent('/reaction')

  // The wheel acts on whatever is under the pointer, so the pointer must be over the feed first.
  await app.text(PROMPT).hover()
  // The scroll is repeated until four pages have been asked for, in order and without a repeat.
  // Further scrolling may ask for more, hence the slice.
  await expect(async () => {
    await app.page.mouse.wheel(0, 2000)
    expect(pagesAsked().slice(0, 4)).toEqual(['1', '2', '3', '4'])
  }).toPass()

  await app.openTab('Hub')
  // The first request is cut off, as its "1" would satisfy the check at once. After ['1', '2',
  // '3', '4'] a further '1' has to follow.
  await expect.poll(() => pagesAsked().slice(1)).toContain('1')
  await expect(app.text(PROMPT)).toBeInViewport()
})

test('a long text opens and closes in place', async ({app}) => {
  await app.open({as: 'buyer', path: HOME})
  await app.text(PROMPT).hover()
  await app.page.mouse.wheel(0, 900)
  const text = app.text(/^Tujuh tips/)
  // Without a box the height is NaN, which no comparison here accepts as larger.
  const height = async () => (await text.boundingBox())?.height ?? NaN
  await app.sees('Selengkapnya')
  const cutHeight = await height()

  await app.press('Selengkapnya')
  await expect.poll(height).toBeGreaterThan(cutHeight)
  await app.press('Lebih sedikit')
  await expect.poll(height).toBe(cutHeight)
})

test('a photo opens the page of its post on itself', async ({app}) => {
  await app.open({as: 'buyer', path: HOME})
  await app.press('Foto 4 dari 5')

  await app.sees('Detail Postingan')
  const dot = app.page.getByRole('tab', {name: 'Slide 4 dari 5'})
  await expect(dot).toHaveAttribute('aria-selected', 'true')
  // Counting starts at 0, so 3 is the fourth photo. The ratio rules out a carousel that stopped
  // between two slides.
  await expect(app.testId('carouselTI').locator('img').nth(3)).toBeInViewport({ratio: 0.9})
})

test("a video plays above its post's page", async ({app}) => {
  await app.open({as: 'buyer', path: HOME})
  await app.text(PROMPT).hover()
  await app.page.mouse.wheel(0, 1300)
  await app.press('Putar video')
  await expect(app.page).toHaveURL(/screen=VideoDetail/)

  // The video was opened from the feed, yet Back has to land on its post's page.
  await app.page.goBack()
  await app.sees('Detail Postingan')
})

test('a mention opens its member, and the age of a post its page', async ({app}) => {
  await app.open({as: 'buyer', path: HOME})
  await app.tap(app.text('@budi.santoso'))
  // The end mark keeps a longer id that merely begins with the same digits from matching.
  await expect(app.page).toHaveURL(new RegExp(`screen=Profile&memberId=${buyer.id}$`))

  await app.page.goBack()
  await app.tap(app.text(/lalu$/).first())
  await app.sees('Detail Postingan')
})

test('a feed that did not come can be asked for again', async ({app, sandbox}) => {
  sandbox.fail({path: FEED, status: 500, times: 1})
  await app.open({as: 'buyer', path: HOME})
  await app.press('Coba Lagi')

  await app.sees('20 menit lalu')
})

test('the older profile shows a member above their posts', async ({app}) => {
  await app.open({
    as: 'buyer',
    switches: {MENU_NEW_DASHBOARD: false},
    path: `/?screen=DashboardProfile&memberId=${seller.id}`,
  })

  await app.sees('Pengikut', /pemenang giveaway/)
  await app.doesNotSee(PROMPT)
  // The request must name the member shown, not the buyer who is signed in.
  expect((await app.sent(FEED)).query.memberid).toBe(seller.id)
})
