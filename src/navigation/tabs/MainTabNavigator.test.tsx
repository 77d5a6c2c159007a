/*
 * Runs the whole app against a sandbox to test the main tabs: when they are built, when the bar
 * hides, and what the back key does. It also follows a session through refusal and sign-in, to
 * check that the open screen is kept and a requested route opens once, and compares the chat badge
 * with the counters.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {BackHandler} from 'react-native'

import {activateSession, beginSession, refuseSession} from '@/core/member/session'
import {pushRoute, resetRoot} from '@/core/navigation/openRoute'
import type {PrevRoute} from '@/core/navigation/routes'
import {readCell, writeCell} from '@/core/state/cells'
import {delay} from '@/core/timing'
import {aCounterNotification} from '@/shared/notifications/counters'
import {phone} from '@/testing/doubles/phone'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts, signInRecord} from '../../../sandbox/account/demoAccounts.ts'
import {navigationRef} from '../AppNavigation'
import {OPEN_AFTER_MS} from './usePrevRoute'

const sandbox = setUpSandbox()
// Some tests replace `Date.now` or spy on `exitApp`; this keeps that from leaking into the next
// test.
afterEach(() => jest.restoreAllMocks())

const tab = (name: string) => screen.getByRole('tab', {name})
/**
 * A hidden bar stays mounted with `display: 'none'`. Role queries skip hidden elements by default,
 * so it counts as absent.
 */
const hasTabBar = () => screen.queryByRole('tab', {name: 'Akun'}) !== null

test('a tab is built when it is first opened', async () => {
  // A tab's route has a `state` only once its nested navigator has rendered, which marks it as
  // built. The names come in tab order, not in the order of opening.
  const builtTabs = () =>
    navigationRef
      .getRootState()
      ?.routes[0]?.state?.routes[0]?.state?.routes.flatMap(route =>
        route.state ? [route.name] : [],
      )

  await renderApp({as: 'buyer'})
  expect(builtTabs()).toEqual(['MarketplaceStack'])
  await fireEvent.press(tab('Hub'))
  expect(builtTabs()).toEqual(['DeDarUriza', 'MarketplaceStack'])
})

test('the bar gives way to a deeper screen and to the keyboard', async () => {
  await renderApp()
  await perform(() => pushRoute('ProductDetail', {slug: 'a'}))
  expect(hasTabBar()).toBe(false)
  await pressBackKey()
  expect(hasTabBar()).toBe(true)

  await perform(() => phone.setKeyboardOpen(true))
  expect(hasTabBar()).toBe(false)
})

test('a refused session covers the open tab with the sign-in form, with the bar', async () => {
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('Comment', {timelineId: '5'}))
  // Any value but null will do: the later wait for null then proves that the cell was emptied.
  await perform(() => writeCell(aCounterNotification, {}))
  await perform(refuseSession)
  expect(await screen.findByText(/^Sesi kamu telah berakhir/)).toBeOnTheScreen()
  expect(hasTabBar()).toBe(true)

  // Soon after the refusal, all member cells are emptied. The form is one of them.
  await waitFor(() => expect(readCell(aCounterNotification)).toBeNull())
  await fireEvent.changeText(screen.getByLabelText('Email'), demoAccounts.buyer.email)
  await fireEvent.changeText(screen.getByLabelText('Kata Sandi'), demoAccounts.buyer.password)
  await fireEvent.press(screen.getByText('Masuk'))
  await waitFor(() => expect(screen.queryByLabelText('Email')).toBeNull())
  // The same route with the same params shows that the form covered the screen rather than closing
  // it.
  expect(currentRoute()).toEqual({name: 'Comment', params: {timelineId: '5'}})
})

/** This timer is set after the app's own one of the same length, so it also ends later. */
const openingTimeEnds = () => act(() => delay(OPEN_AFTER_MS))

test.each<[PrevRoute, string]>([
  [{stack: 'MarketplaceStack', screen: 'Cart'}, 'Marketplace'],
  [{stack: 'DeDarUriza', screen: 'Comment', params: {timelineId: '5'}}, 'HomeHub'],
])('after signing in, %j opens once above its tab', async (prevRoute, below) => {
  await renderApp()
  await perform(() => beginSession(signInRecord(demoAccounts.buyer)))
  await perform(() => resetRoot('AfterAuthStack', {prevRoute}))
  // The session has begun but isn't active yet, so the route must stay closed even after the timer
  // has run out.
  await openingTimeEnds()
  expect(currentRoute().name).not.toBe(prevRoute.screen)

  await perform(() => activateSession(demoAccounts.buyer.token))
  await routeOpens(prevRoute.screen ?? '', prevRoute.params)
  await pressBackKey()
  // Waits out the timer once more, since a route that opened twice would reappear only now.
  await openingTimeEnds()
  expect(currentRoute().name).toBe(below)
})

const UNREAD = {
  counter_buyer_message: '2',
  counter_seller_moderation: '1',
  counter_seller_message: '100',
  counter_buyer_moderation: '4',
}

// Without the switch, 2 + 1 = 3; with it, 100 + 4 more make 107. With just the buyer's messages,
// the switch adds missing counters, so the sum is NaN and no badge shows.
test.each([
  [false, UNREAD, '3'],
  [true, UNREAD, '107'],
  [false, {counter_buyer_message: '2'}, '2'],
  [true, {counter_buyer_message: '2'}, undefined],
  [false, {counter_buyer_message: '0'}, undefined],
])(
  'with SELLER_CONFIG %s and %j the chat badge shows %s',
  async (SELLER_CONFIG, counters, shown) => {
    await sandbox.setSwitches({SELLER_CONFIG})
    await renderApp({as: 'buyer'})
    await perform(() => writeCell(aCounterNotification, counters))
    expect(screen.queryByTestId('chatTabBadgeTI')?.children.join('')).toBe(shown)
    expect(tab(shown ? `Chat, ${shown}` : 'Chat')).toBeOnTheScreen()
  },
)

test.each([
  [1000, 1],
  [2000, 0],
])('two presses of the back key %d ms apart close the app %d times', async (gapMs, exits) => {
  const exitApp = jest.spyOn(BackHandler, 'exitApp')
  await renderApp()
  await perform(() => pushRoute('Store', {slug: 'a'}))
  // This press only closes the store. The two that count towards leaving the app come after it.
  await pressBackKey()

  await pressBackKey()
  expect(screen.getByText('Tekan sekali lagi untuk keluar dari Aplikasi.')).toBeOnTheScreen()
  // The argument is read before the fixed value is set, so the clock jumps ahead by `gapMs` from
  // the real time, without a wait.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + gapMs)
  await pressBackKey()
  expect(exitApp).toHaveBeenCalledTimes(exits)
})
