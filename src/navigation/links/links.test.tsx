/*
 * Sends links and pushes into the running app and checks which screen they lead to. A link comes
 * either from `phone.launchLink`, set before `renderApp`, or from `phone.receiveLink` while the
 * app runs. A push goes through `linkingService`, which turns it into a link in the same queue.
 * The tests also cover what makes a link wait, and how text survives as one segment of a path.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {Linking} from 'react-native'

import {startSignIn} from '@/auth/signin/signInStart'
import {MEMBER_TRASACTION_STATUS, PROFILE} from '@/core/api/endpoints'
import {goBack, pushRoute} from '@/core/navigation/openRoute'
import {delay} from '@/core/timing'
import {settings} from '@/platform/settings'
import {phone} from '@/testing/doubles/phone'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts, signInRecord} from '../../../sandbox/account/demoAccounts.ts'
import {demoPosts} from '../../../sandbox/hub-feed/seed/demoPosts.ts'
import {demoOrders} from '../../../sandbox/orders/seed/demoOrders.ts'
import {linkingService} from './linkingService'
import {decodeLinkSegment, escapeLinkSegment} from './linkSegments'

const sandbox = setUpSandbox()
// The double outlives a test, so a link left in it would also open in the next test's app.
afterEach(() => (phone.launchLink = null))

/**
 * The inner link is escaped as a whole, so that its own "&" does not end the `link` parameter.
 */
const marketing = (link: string) => `nuvexa://marketing?link=${encodeURIComponent(link)}`

/**
 * Goes back a single step. Arriving on the home page shows that the link opened one screen above
 * it, not two.
 */
async function expectAboveTheHome(name: string, params?: object) {
  await routeOpens(name, params)
  // In the inboxes, the back key offers to leave the app. Only the header's arrow goes back.
  await (name === 'Chat' ? perform(goBack) : pressBackKey())
  expect(currentRoute().name).toBe('Marketplace')
}

// An app link's path is split before it is decoded, so `INV%2F1` stays one segment and arrives as
// `INV/1`. Its query is cut off, which is why product 77 wins over `productid=1`. In a shared link
// a "+" stays a plus, so `caf%C3%A9%2B1+2` becomes `café+1+2`.
test.each([
  ['nuvexa://mp/notification', 'Notification', undefined],
  ['nuvexa://branch/productdetail/77?productid=1', 'ProductDetail', {productid: '77'}],
  ['nuvexa://mp/update_transaction/INV%2F1', 'TrasactionDetail', {id_pesanan: 'INV/1'}],
  ['https://nuvexa.example/market/store/toko-a?fbclid=1', 'Store', {slug: 'toko-a'}],
  ['https://nuvexa.example/?type=store&value=caf%C3%A9%2B1+2', 'Store', {slug: 'café+1+2'}],
  [
    marketing(
      'https://nuvexa.example/?type=brand_detail&brand=3&server_id=9&category_name=Top%20%26%20Up',
    ),
    'BrandDetail',
    {brandId: '3', categoryName: 'Top & Up', addtionalFilter: {serverId: '9'}},
  ],
])('%s starts the app on %s', async (link, name, params) => {
  // Set before the app renders, because `useReceiveLinks` asks for the launch link once, when it
  // mounts.
  phone.launchLink = link
  await renderApp({as: 'buyer'})
  await expectAboveTheHome(name, params)
})

test('a notification for the post in front opens no second copy, and shows its comment', async () => {
  const timelineId = demoPosts.buyersDiscussed
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('Comment', {timelineId}))
  await screen.findByText('Menampilkan 7 dari 12 komentar')
  const comments = sandbox.state.hubFeed.posts.find(({id}) => id === timelineId)?.comments
  const [first] = comments ?? []
  // Added in the sandbox after the screen has loaded, so the text can appear only if the post is
  // requested again.
  if (first) comments?.push({...first, id: '999', text: 'Baru saja', plainText: 'Baru saja'})

  await perform(() => linkingService({type: 'razur_comment', extraData: timelineId}))
  await screen.findByText('Baru saja')
  await perform(goBack)
  expect(currentRoute().name).toBe('HomeHub')
})

test('a notification for the order in front loads it again in its place', async () => {
  const id = demoOrders.sent
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('TrasactionDetail', {id_pesanan: id}))
  // Counts anew at each call: one request for the first load, a second after the push. The single
  // step back then shows that no other copy was opened.
  const loads = () => sandbox.requestsTo(MEMBER_TRASACTION_STATUS).length
  await waitFor(() => expect(loads()).toBe(1))

  await perform(() => linkingService({type: 'update_transaction', extraData: id}))
  await waitFor(() => expect(loads()).toBe(2))
  await perform(goBack)
  expect(currentRoute().name).toBe('Marketplace')
})

test('a link waits for the end of the introduction', async () => {
  // The link stays in the queue during the slides, since `useOpenLinks` runs with the main tabs.
  phone.launchLink = 'nuvexa://mp/productdetail/77'
  await renderApp({as: 'firstRun'})
  await fireEvent.press(screen.getByText('Lewati'))
  await expectAboveTheHome('ProductDetail', {productid: '77'})
})

test('a link waits for the end of a sign-in', async () => {
  await renderApp()
  // Holding back the profile's answer keeps the sign-in unfinished until `release`, so the link
  // has to wait.
  const profile = sandbox.fail({path: PROFILE, hold: true})
  await perform(() => startSignIn(signInRecord(demoAccounts.buyer), undefined))
  await perform(() => phone.receiveLink('nuvexa://mp/cart'))
  // A link opens by a timer of 0 ms. This one was set later, so it also ends later.
  await act(() => delay(0))
  expect(currentRoute().name).toBe('Marketplace')

  profile.release()
  await expectAboveTheHome('Cart')
})

test('a link does not lead an app that is too old past the demand to update', async () => {
  await sandbox.setSwitches({MIN_APP_VERSION: '99.0.0'})
  phone.launchLink = 'nuvexa://mp/cart'
  await renderApp({as: 'buyer'})
  // Both must hold: the link opens its screen, and the demand to update still shows.
  await routeOpens('Cart')
  expect(await screen.findByText('Perbarui Sekarang')).toBeOnTheScreen()
})

test('a link wakes the app from the background, and opens once', async () => {
  await renderApp({as: 'buyer'})
  await perform(() => phone.setAppState('background'))
  await perform(() => phone.receiveLink('nuvexa://mp/productdetail/77'))
  await perform(() => phone.setAppState('active'))
  await expectAboveTheHome('ProductDetail', {productid: '77'})
})

test("a campaign's other links open only on the app's own hosts", async () => {
  const website = jest.replaceProperty(settings, 'websiteUrl', 'https://nuvexa.example/id')
  const own = 'https://nuvexa.example/promo?type=lottery'
  // Each address fails for its own reason: another scheme, `http` in place of `https`, the own
  // host as the mere beginning of a longer one, the own host as a user name before "@", and a
  // campaign link inside another.
  const foreign = [
    'sms:0800?body=REG',
    'http://nuvexa.example/promo?type=lottery',
    'https://nuvexa.example.contoh.test/?type=lottery',
    'https://nuvexa.example@contoh.test/?type=lottery',
    marketing('sms:0800?body=REG'),
  ]
  await renderApp()
  // The own link comes last, so the foreign ones have had their turn by the time it opens, and the
  // exact list of calls below shows that none of them did.
  for (const link of [...foreign, own]) await perform(() => phone.receiveLink(marketing(link)))

  await waitFor(() => expect(jest.mocked(Linking.openURL).mock.calls).toEqual([[own]]))
  website.restore()
})

// `11/K-7/1` becomes `complaintchat/11/K-7/1`, whose last three segments fill the three params in
// order. A follower push without data, and a type that has no path, fall back to the
// notifications.
test.each([
  ['update_transaction_store', 'INV1', 'TransactionDetailStore', {id_pesanan: 'INV1'}],
  ['chat', 'store', 'Chat', {receiver_type: 'store'}],
  ['moderation', '11/K-7/1', 'ComplaintChat', {transaction_id: '11', name: 'K-7', code: '1'}],
  ['razur_mention', '5', 'Comment', {timelineId: '5', isRequest: 'true'}],
  ['razur_follow', '9', 'Profile', {memberId: '9'}],
  ['razur_follow', null, 'Notification', undefined],
  ['lottery', '1', 'Notification', undefined],
])('the push %s with %s opens %s', async (type, extraData, name, params) => {
  await renderApp({as: 'buyer'})
  // `chatdetail` needs data, so without it there is no path and nothing enters the queue. The
  // checks below would notice a screen opened by this call.
  linkingService({type: 'chatdetail', extraData: null})
  await perform(() => linkingService({type, extraData}))
  await expectAboveTheHome(name, params)
})

// An existing %XX is kept and decoded once, so `%2541` arrives as `%41`. `50%ab/` travels as
// `50%ab%2F`: the run `%ab%2F` is not valid UTF-8, so only its ASCII part is decoded, and `%ab`
// stays. Empty text travels as `%20`, because `segmentsOf` drops empty segments.
test.each([
  ['1/2?receiverid=99#x', '1/2?receiverid=99#x'],
  ['diskon 100% 😀', 'diskon 100% 😀'],
  ['sudah%20dikirim%2541', 'sudah dikirim%41'],
  ['50%ab/', '50%ab/'],
  ['', ' '],
])('"%s" travels as one segment', (text, arrives) => {
  const segment = escapeLinkSegment(text)
  expect(segment).toMatch(/^[^/?#]+$/)
  expect(decodeLinkSegment(segment)).toBe(arrives)
})
