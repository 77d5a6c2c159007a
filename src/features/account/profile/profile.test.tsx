/*
 * Tests the profile page, the store page behind it and their helpers, mostly by starting the whole
 * app against a sandbox server and reading the screen. Failing or held replies are set up before
 * the step that sends the request, and the recorded requests show what was loaded. The social
 * links, the counters' timing and the text rules are tested without the app.
 */
import {act, fireEvent, render, renderHook, screen, waitFor} from '@testing-library/react-native'
import {Linking, Share} from 'react-native'

import {PROFILE, STORE_PROFILE_SLUG, TIMELINE_GET_MEMBER_PROFILE} from '@/core/api/endpoints'
import {pushRoute} from '@/core/navigation/openRoute'
import {runTask} from '@/core/tasks/runTask'
import {openProfile} from '@/shared/hub/hubRoutes'
import {getMemberProfileTask} from '@/shared/hub/memberProfileState'
import {phone} from '@/testing/doubles/phone'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {storeOf} from '../../../../sandbox/seller-store/ownership.ts'
import {SocialMediaLinks} from './header/SocialMediaLinks'
import {useAlternatingRows} from './header/useAlternatingRows'
import {profileLink, withUnit} from './rules'

const sandbox = setUpSandbox()
const {buyer, seller, newcomer} = demoAccounts

/**
 * Waits for the button to appear, so a test can press right after it navigates.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', {name}))
/**
 * The viewer's own profile can load from the same path, so requests are told apart by id.
 */
const loadsOf = (memberId: string) =>
  sandbox.requestsTo(TIMELINE_GET_MEMBER_PROFILE).filter(({query}) => query.id === memberId)

// The phone double outlives a test, and a link left in it would also launch the next test's app.
afterEach(() => (phone.launchLink = null))

test('a notice of a new follower opens that member, and Back leaves for the home', async () => {
  await sandbox.setSwitches({MENU_NEW_DASHBOARD: true})
  // The link must be in place before renderApp starts the app. The route is expected with
  // `isRequest` false because useProfileLoad clears the flag on mount.
  phone.launchLink = `nuvexa://mp/dashboardprofile/${seller.id}/true`
  await renderApp({as: 'buyer'})

  await screen.findByText(seller.name)
  await routeOpens('Profile', {memberId: seller.id, isRequest: false})
  await pressBackKey()
  expect(currentRoute().name).toBe('Marketplace')
})

// The counts include the load that the test runs itself, so 1 means that opening the page sent no
// request for this member.
test.each([
  [false, 1],
  [true, 2],
])('a member seen before shows at once; isRequest %s makes %i loads', async (isRequest, count) => {
  await renderApp({as: 'buyer'})
  await runTask(getMemberProfileTask, seller.id)
  // Holds back later replies, so the name on screen can only come from the record loaded before.
  sandbox.fail({path: TIMELINE_GET_MEMBER_PROFILE, hold: true})
  const params = {memberId: seller.id, isRequest}
  await perform(() => pushRoute('ProfileNavigator', {screen: 'Profile', params}))

  await screen.findByText(seller.name)
  await routeOpens('Profile', {isRequest: false})
  await waitFor(() => expect(loadsOf(seller.id)).toHaveLength(count))
})

test.each([
  ["another member's", seller.id],
  ['the own', ''],
])(
  'without a record or a known viewer, %s profile offers another try and no main button',
  async (_, memberId) => {
    sandbox.fail({path: PROFILE, status: 500})
    sandbox.fail({path: TIMELINE_GET_MEMBER_PROFILE, status: 500})
    // Only a token is stored and the account's profile fails, so the viewer's id stays unknown.
    // The own profile then waits without an id, while the other member's reaches 'failed'; both
    // offer the same retry text.
    await renderApp({as: 'buyer', storage: {CUSTOMER: JSON.stringify({token: buyer.token})}})
    await perform(() => openProfile(memberId))

    await screen.findByText('Coba Lagi')
    // These absence checks count only because the retry text has appeared first; before that, the
    // buttons could be missing just because the page was still loading.
    expect(screen.queryByRole('button', {name: /^(Ikuti.*|Pengaturan)$/})).toBeNull()
    expect(screen.queryByLabelText('Mengikuti')).toBeNull()
    await press('Marketplace')
    await routeOpens('StoreDashboard')
  },
)

test("the own profile shows also when the account's profile has failed", async () => {
  // The hub profile comes from another path, so this failure must not keep the page from showing.
  sandbox.fail({path: PROFILE, status: 500})
  await renderApp({as: 'buyer'})
  await perform(() => openProfile(''))

  expect(await screen.findByText(buyer.name)).toBeOnTheScreen()
})

// Each row gives who is signed in, whose profile is open, the button and the route. "Marketplace"
// depends on both members, so it appears with three different targets.
test.each([
  ['buyer', buyer.id, 'Marketplace', 'MarketDashboard'],
  ['buyer', seller.id, 'Marketplace', 'Store'],
  ['seller', buyer.id, 'Marketplace', 'StoreDashboard'],
  ['buyer', seller.id, 'Rovado Zuv', 'SocialHub'],
  ['newcomer', newcomer.id, 'Rovado Zuv', 'OnboardingHub'],
  ['buyer', buyer.id, 'Pengaturan', 'SettingMenu'],
] as const)('for the %s, on profile %s, "%s" opens %s', async (as, memberId, name, route) => {
  await renderApp({as})
  await perform(() => openProfile(memberId))
  // The share button is part of the header that shows only when the status is 'ready', so waiting
  // for it makes sure the record has arrived. The menu is there earlier, and "Marketplace" can
  // lead elsewhere without a record.
  await screen.findByRole('button', {name: 'Bagikan'})
  await press(name)
  await routeOpens(route)
})

test("a store is asked for once its owner's late record names it", async () => {
  const owner = sandbox.state.account.members.find(member => member.id === seller.id)
  const store = owner && storeOf(sandbox.state, owner)
  await renderApp({as: 'buyer'})
  // The reply is held until the store page is open, so that page starts without a slug and has to
  // pick it up later.
  const slow = sandbox.fail({path: TIMELINE_GET_MEMBER_PROFILE, hold: true})
  await perform(() => openProfile(seller.id))
  await press('Marketplace')
  await routeOpens('StoreDashboard')
  slow.release()

  await screen.findByText('Visit Shop')
  await screen.findAllByText(store?.name ?? '')
  // Comparing the whole list also proves that no request went out with an empty slug and that none
  // was repeated.
  expect(sandbox.requestsTo(STORE_PROFILE_SLUG).map(({query}) => query.slug)).toEqual([store?.slug])
})

test('the share button hands out a link that names the member', async () => {
  const shareSheet = jest
    .spyOn(Share, 'share')
    .mockResolvedValue({action: 'sharedAction', activityType: undefined})
  await renderApp({as: 'buyer'})
  await perform(() => openProfile(seller.id))
  await press('Bagikan')

  await waitFor(() => expect(shareSheet).toHaveBeenCalledTimes(1))
  // The patterns leave the start of the link open, since the host comes from the environment. The
  // slash in "sa/ri" must be escaped, or it would split the path in two.
  expect(profileLink('8', 'sa/ri')).toMatch(/\/store\/sa%2Fri\?type=dashboard_buyer&value=8$/)
  expect(profileLink('8')).toMatch(/\/store\/8\?type=dashboard_buyer&value=8$/)
})

test.each([
  ['javascript:alert(1)//http', 'https://javascript:alert(1)//http'],
  ['t.me/httpku', 'https://t.me/httpku'],
  ['HTTP://contoh.test', 'HTTP://contoh.test'],
])('the social address %s opens as %s', async (instagram, address) => {
  // The empty website gives no link, so getByRole finds exactly one.
  await render(<SocialMediaLinks links={{instagram, website: ''}} />)
  await fireEvent.press(screen.getByRole('link'))

  await waitFor(() => expect(Linking.openURL).toHaveBeenLastCalledWith(address))
})

test('the two rows of counters change after 3300 ms and after 6300 ms', async () => {
  jest.useFakeTimers()
  const {result} = await renderHook(useAlternatingRows)
  const turns = []
  // The steps add up to 3299, 3300, 6299 and 6300 ms: one just before each change and one right at
  // it.
  for (const ms of [3299, 1, 2999, 1]) {
    await act(() => jest.advanceTimersByTimeAsync(ms))
    turns.push(result.current.turn)
  }
  // Comes before the expectation, so a failure there doesn't leave fake timers to the tests that
  // follow.
  jest.useRealTimers()

  expect(turns).toEqual([0, 1, 1, 0])
})

// A figure that ends in a digit gets the unit, one that ends in text stays as it is, and an empty
// one counts as 0.
test.each([
  ['12', '12 Minutes'],
  ['18 menit', '18 menit'],
  ['', '0 Minutes'],
])('a store\'s figure "%s" reads %s', (figure, text) => {
  expect(withUnit(figure, ' Minutes')).toBe(text)
})
