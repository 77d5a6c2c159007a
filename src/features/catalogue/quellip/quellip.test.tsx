/*
 * Runs the purchase flow through the whole rendered app against a sandbox: choosing a brand, the
 * web page, the back key, banners and sign-in. The web view is a double that loads nothing, so the
 * tests play its part by firing navigation, message and error events and then read the current
 * route, the cells, the recorded commands or the logged events. Most start from `chooseBrand`,
 * which leaves a member on the brand's page and sends a guest towards the sign-in.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {BackHandler, DeviceEventEmitter} from 'react-native'

import {CORE_WEB} from '@/core/environment'
import {aDashboardData, aProfileData} from '@/core/member/cells'
import {endSession} from '@/core/member/session'
import {dashboardTask} from '@/core/member/tasks'
import {aQuellipBrand} from '@/core/navigation/bannerTarget'
import {directNavigationBanner} from '@/core/navigation/directNavigationBanner'
import {goBack, openRoute, pushRoute} from '@/core/navigation/openRoute'
import {readCell, watchCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {navigationRef} from '@/navigation/AppNavigation'
import {webViewCommands} from '@/testing/doubles/webView'
import {currentRoute, perform, renderApp, routeOpens, type Visitor} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {aScrollToTopHome} from '../state/home'

const sandbox = setUpSandbox()
const BRAND_PAGE = `${CORE_WEB}/quellip/Mobara-Arena/101`
const CHECKOUT_PAGE = `${CORE_WEB}/quellip/checkout?product=1`
const SUCCESS_PAGE = `${CORE_WEB}/payment/quellip/payment-success`

/**
 * Looked up anew at each use, because the web view may have been removed and mounted again in
 * between.
 */
const webView = () => screen.getByTestId('webPageTI')
const pressBackKey = () => perform(() => DeviceEventEmitter.emit('hardwareBackPress'))
/**
 * `canGoBack` tells the app whether the page has history behind it, which decides if a step back
 * is possible.
 */
const arriveAt = (url: string, canGoBack = true) =>
  fireEvent(webView(), 'navigationStateChange', {url, canGoBack})
/**
 * `url` is the site that the message comes from, and `data` is the address that it reports.
 */
const post = (data: string, url = CORE_WEB) =>
  fireEvent(webView(), 'message', {nativeEvent: {url, data}})
/**
 * Counts the checkout routes in all nested navigators: one match splits the text into two parts,
 * hence the minus 1. The closing quote keeps names such as "QuellipStack" and "QuellipBrands" out
 * of the count.
 */
const openCheckouts = () =>
  JSON.stringify(navigationRef.getRootState()).split('"name":"Quellip"').length - 1

/**
 * Calls the handler directly, since its answer is what decides whether the page loads.
 */
async function requestLoad(url: string) {
  let isAllowed
  await perform(() => (isAllowed = webView().props.onShouldStartLoadWithRequest({url})))
  return isAllowed
}

async function chooseBrand(as: Visitor = 'buyer') {
  await renderApp({as})
  await perform(() => openRoute('QuellipStack'))
  await fireEvent.press(await screen.findByText('Mobara Arena'))
  // A guest is not shown the web page, so waiting for it would fail.
  if (as !== 'guest') await screen.findByTestId('webPageTI')
}

beforeEach(() => {
  jest.clearAllMocks()
})

// The profile is emptied after the page has opened, yet the address still holds the email, which
// shows that the address of the first render is kept.
test('a tapped brand is reported and opens signed in; a later profile does not reload it', async () => {
  const {token, email} = demoAccounts.buyer
  await chooseBrand()
  await perform(() => writeCell(aProfileData, null))

  expect(webView().props.source.uri).toBe(
    `${BRAND_PAGE}?${new URLSearchParams({_token: token, email})}`,
  )
  // Logging is not awaited by the app, so the event may arrive later than the page.
  await waitFor(() =>
    expect(sandbox.events).toContainEqual({
      service: 'analytics',
      name: 'quellip',
      params: {brand_id: '101', brand_name: 'Mobara Arena', type: 'inapp'},
    }),
  )
})

test.each([
  {path: '/marketplace', route: 'Marketplace', scrollsHome: true},
  {path: '/profile/member/store/transaction', route: 'Trasaction', scrollsHome: false},
])('the page $path is handed over to $route', async ({path, route, scrollsHome}) => {
  await chooseBrand()
  const onScrollRequest = jest.fn()
  const stopWatching = watchCell(aScrollToTopHome, onScrollRequest)

  // With "/lain" behind it the address no longer equals the known one, so it loads as a web page;
  // the bare address is refused and opens the app's screen.
  expect(await requestLoad(`${CORE_WEB}${path}/lain`)).toBe(true)
  expect(await requestLoad(CORE_WEB + path)).toBe(false)
  stopWatching()

  // Of the two requests, just the refused one stops the web view.
  expect(webViewCommands.stopLoading).toHaveBeenCalledTimes(1)
  expect(currentRoute().name).toBe(route)
  expect(openCheckouts()).toBe(0)
  // Watching the cell catches the write even if its value has changed back by now.
  expect(onScrollRequest.mock.calls.length > 0).toBe(scrollsHome)
})

test("each report of a payment is a screen view, but not another site's", async () => {
  await chooseBrand()
  await post(SUCCESS_PAGE, 'https://asing.test')
  await post(SUCCESS_PAGE)
  await post(SUCCESS_PAGE)
  await pressBackKey()

  // Events without a screen name drop out, which leaves the screen views in order.
  const views = () => sandbox.events.flatMap(({params}) => params.screenName ?? [])
  await waitFor(() =>
    expect(views().slice(-4)).toEqual([
      'Quellip',
      'QuellipPaymentConfirmation',
      'QuellipPaymentConfirmation',
      'QuellipBrands',
    ]),
  )
})

test('a payment renews the balance that the app has loaded', async () => {
  await chooseBrand()
  // The balance has to be loaded first, because a payment renews it only if the dashboard cell is
  // filled.
  await perform(() => runTask(dashboardTask))
  await waitFor(() => expect(readCell(aDashboardData)).not.toBeNull())
  const beforePaying = readCell(aDashboardData)

  await post(SUCCESS_PAGE)

  // Compares by identity: a newly loaded object passes even if its contents are equal.
  await waitFor(() => expect(readCell(aDashboardData)).not.toBe(beforePaying))
})

describe('the back key', () => {
  test('steps out of the checkout, then closes the page, and only then closes the app', async () => {
    // Replaced by an empty function so that the calls can be counted without ending anything.
    const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {})
    await chooseBrand()
    await arriveAt(CHECKOUT_PAGE)

    await pressBackKey()
    expect(webViewCommands.goBack).toHaveBeenCalledTimes(1)
    expect(currentRoute().name).toBe('Quellip')

    // The app learns of the earlier page only by its new URL, which the test has to report itself.
    await arriveAt(BRAND_PAGE)
    // The brand page is not a checkout address, so this press closes the page without asking for a
    // step back.
    await pressBackKey()
    expect(currentRoute().name).toBe('QuellipBrands')

    // On the list itself, one press is not enough to leave the app; the second one does it.
    await pressBackKey()
    expect(exitApp).not.toHaveBeenCalled()
    await pressBackKey()
    expect(exitApp).toHaveBeenCalledTimes(1)
  })

  test('closes a checkout that has nothing behind it', async () => {
    await chooseBrand()
    // In the checkout but without history, the step back fails and `goBack` falls through to
    // closing.
    await arriveAt(CHECKOUT_PAGE, false)
    await pressBackKey()
    expect(currentRoute().name).toBe('QuellipBrands')
  })

  test('belongs to a screen that covers the page, and to the page again afterwards', async () => {
    await chooseBrand()
    // The covering screen takes the focus, so the page lets go of the back key and the first press
    // removes the cover instead of closing the page.
    await perform(() => pushRoute('Trasaction'))

    await pressBackKey()
    expect(currentRoute().name).toBe('Quellip')
    await pressBackKey()
    expect(currentRoute().name).toBe('QuellipBrands')
  })
})

test("a banner's brand is opened by the list in front alone", async () => {
  await renderApp({as: 'buyer'})
  // Opens one list before the banner is followed, so that a second one can come to lie in another
  // stack. If a covered list reacted as well, the count below would be 2.
  await perform(() => pushRoute('QuellipBrands'))
  await screen.findByText('Mobara Arena')

  const item = {
    banner_screen_name: 'quellip',
    banner_screen_value: '101',
    banner_screen_detail: 'Mobara Arena',
  }
  await perform(() => directNavigationBanner({item}))
  await routeOpens('Quellip')

  expect(openCheckouts()).toBe(1)
  expect(webView().props.source.uri).toContain(`${BRAND_PAGE}?`)
})

// The chosen brand stays in its cell during the sign-in. Once the guest is a member, the list's
// effect runs again with that brand and opens the checkout once.
test('a guest who signs in gets the brand that was chosen before', async () => {
  const {email, password} = demoAccounts.buyer
  await chooseBrand('guest')
  await fireEvent.changeText(await screen.findByLabelText('Email'), email)
  await fireEvent.changeText(screen.getByLabelText('Kata Sandi'), password)
  await fireEvent.press(screen.getByRole('button', {name: 'Masuk'}))

  await routeOpens('Quellip')
  expect(openCheckouts()).toBe(1)
})

// The brand is still set when the list regains focus, but the list remembers having asked for this
// very object, so the sign-in does not open a second time.
test('a guest who gives up the sign-in stays on the list, with the brand still chosen', async () => {
  await chooseBrand('guest')
  await routeOpens('Signin', {prevRoute: {stack: 'QuellipStack'}})

  await perform(goBack)

  expect(currentRoute().name).toBe('QuellipBrands')
  expect(readCell(aQuellipBrand)).toEqual({brandId: '101', brandSlug: 'Mobara-Arena'})
})

// Neither way goes through the back key. The cell must still end up null, or the list in front
// would open the checkout again.
test.each([
  ['the session ends', endSession],
  ['a link takes it off its stack', () => openRoute('QuellipBrands')],
])('the page closes for good when %s', async (_, happen) => {
  await chooseBrand()
  await perform(happen)

  expect(currentRoute().name).toBe('QuellipBrands')
  expect(readCell(aQuellipBrand)).toBeNull()
})

test('a page that failed to load starts again at the brand', async () => {
  await chooseBrand()
  // The error names the checkout, but the retry is expected to load the brand's own address.
  await fireEvent(webView(), 'error', {nativeEvent: {url: CHECKOUT_PAGE}})
  expect(screen.queryByTestId('webPageTI')).toBeNull()

  await fireEvent.press(screen.getByText('Coba Lagi'))
  expect(webView().props.source.uri).toContain(`${BRAND_PAGE}?`)
})
