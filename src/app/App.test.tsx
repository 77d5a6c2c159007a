/*
 * Starts the whole app against the sandbox and checks what it does around its screens: which stack
 * it opens on, when the launch screen goes, and what it stores and reports as the member moves
 * about. Each test renders the app anew with its own stored values or account, then reads the
 * result from the navigation, a mock or the sandbox's log.
 */
import {waitFor} from '@testing-library/react-native'
import * as SplashScreen from 'expo-splash-screen'

import {pushRoute} from '@/core/navigation/openRoute'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {navigationRef} from '@/navigation/AppNavigation'
import {perform, renderApp} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'

const sandbox = setUpSandbox()
const TOKEN = demoAccounts.buyer.token

// A token alone doesn't get past the introduction, and a stored AfterAuthStack counts only
// together with a token. A stored BeforeAuthStack wins even over a token.
test.each<[Record<string, string>, string]>([
  [{}, 'IntroductionStack'],
  [{TOKEN}, 'IntroductionStack'],
  [{INTRODUCTION: 'AfterAuthStack', TOKEN}, 'AfterAuthStack'],
  [{INTRODUCTION: 'AfterAuthStack'}, 'BeforeAuthStack'],
  [{INTRODUCTION: 'BeforeAuthStack', TOKEN}, 'BeforeAuthStack'],
])('with %j stored the app opens on %s', async (storage, stack) => {
  await renderApp({as: 'firstRun', storage})
  expect(navigationRef.getRootState()?.routes.map(route => route.name)).toEqual([stack])
})

test('the launch screen goes although the remote configuration is down', async () => {
  // Clears calls that earlier renders left on the mock, which would satisfy the check below at
  // once.
  jest.mocked(SplashScreen.hideAsync).mockClear()
  sandbox.fail({path: '/services/remote-config', status: 500})
  await renderApp()
  await waitFor(() => expect(SplashScreen.hideAsync).toHaveBeenCalled(), {timeout: 5000})
})

test('every state is stored, and every change of screen is reported once', async () => {
  const screenViews = () =>
    sandbox.events
      .filter(event => event.name === 'screen_view')
      .map(event => event.params.screen_name)

  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('Store', {slug: 'toko-a'}))
  await perform(() => pushRoute('Store', {slug: 'toko-b'}))
  await perform(() => pushRoute('Cart'))

  // The second store changes only the parameters of the same screen, so Store is reported once.
  // The stored state must still contain the second slug.
  await waitFor(() => expect(screenViews()).toEqual(['Marketplace', 'Store', 'Cart']))
  expect(await asyncStorage.get('@NAVIGATION_STATE')).toContain('toko-b')
})
