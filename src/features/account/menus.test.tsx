/*
 * Renders the app for a demo account, opens the account menus by route name and checks where their
 * rows lead, when their lists show and which addresses the arena pages load. Presses go through
 * the visible row texts, while some steps write a cell directly to bring about a state that no row
 * offers. Each test renders the app for itself, so switches have to be set before that call.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {CORE_ARENA} from '@/core/environment'
import {aMemberDashboardProfileTimelineByToken, aProfileData} from '@/core/member/cells'
import {openRoute} from '@/core/navigation/openRoute'
import {readCell, writeCell} from '@/core/state/cells'
import {aCategoriesData} from '@/features/catalogue/state/home'
import {navigationRef} from '@/navigation/AppNavigation'
import {aHasSavedProfile} from '@/shared/hub/ownProfile'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../sandbox/account/demoAccounts.ts'

const sandbox = setUpSandbox()
// Sixty seconds replace Jest's default of five, as each test renders the app and waits for several
// screens in turn.
jest.setTimeout(60_000)

const {buyer} = demoAccounts
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
/**
 * Gives the names of the routes inside the first root route as one JSON string, so `toContain`
 * looks for a substring. Without a navigation state the result is undefined, on which `toContain`
 * throws, even behind `not`.
 */
const openRoutes = () =>
  JSON.stringify(navigationRef.getRootState()?.routes[0]?.state?.routes.map(({name}) => name))

async function open(name: 'BurgerMenu' | 'SettingMenu' | 'Setting' | 'ArenaNavigator') {
  await renderApp({as: 'buyer'})
  await perform(() => openRoute(name))
}

test('the burger menu opens a category above itself, and closes for the profile', async () => {
  await open('BurgerMenu')
  await screen.findByText('Riwayat Pesanan')
  await screen.findByText('Kategori')
  // Read only after the category heading is on screen. With an empty list the fallback name is
  // searched for and not found, so the test fails at the press.
  const {id, name} = readCell(aCategoriesData)?.at(-1) ?? {id: '', name: 'no category'}
  await press(name)
  await routeOpens('CategoryDetail', {categoryId: id, categoryName: name})
  // The category lies above the burger menu, so one step back uncovers the menu for the next
  // press.
  await pressBackKey()

  await press('Lihat Profile')
  await routeOpens('Profile')
  expect(openRoutes()).not.toContain('BurgerMenu')
})

test.each(['Edit Profile', 'Rovado Zuv'])('before the onboarding, "%s" leads to it', async row => {
  await renderApp({as: 'newcomer'})
  // The profile has to be in its cell before the menu opens, or the rows would be pressed while it
  // is still unknown.
  await waitFor(() => expect(readCell(aMemberDashboardProfileTimelineByToken)).not.toBeNull())
  await perform(() => openRoute('SettingMenu'))
  // This row opens its own page even for a newcomer, which shows that the onboarding replaces only
  // certain rows.
  await press('Keamanan')
  await routeOpens('ChangePassword')
  await pressBackKey()

  await press(row)
  await routeOpens('OnboardingHub')
  expect(openRoutes()).not.toContain('SettingMenu')
})

test('the settings lists pause after a saved profile, and come back', async () => {
  await open('Setting')
  await screen.findByText('Lanjutan')
  await perform(() => writeCell(aHasSavedProfile, true))
  expect(screen.queryByText('Lanjutan')).toBeNull()
  // The longer timeout replaces the library's default of one second, since the list returns only
  // after a pause.
  await screen.findByText('Lanjutan', {}, {timeout: 5000})
})

test('the classic settings fetch a missing profile', async () => {
  await sandbox.setSwitches({REVAMP_EDIT_PROFILE_TIMELINE: false, DOVIVIZ_MENU: false})
  await renderApp({as: 'buyer'})
  await waitFor(() => expect(readCell(aProfileData)).not.toBeNull())
  // Emptied only after the first load has finished, so that load can't refill the cell and the
  // email below has to come from a later one.
  await perform(() => writeCell(aProfileData, null))
  await perform(() => openRoute('Setting'))
  await screen.findByText(buyer.email)
  expect(screen.queryByText('Do Viviz')).toBeNull()
})

test('both arena pages keep the cookies of the other web pages, and follow the profile', async () => {
  // The page of the tab that isn't in front counts as hidden, and the default query would skip it.
  const pages = () => screen.getAllByTestId('webPageTI', {includeHiddenElements: true})
  const addresses = () => pages().map(({props}) => props.source.uri)
  // Lists the tournament page before the teams page, and `toEqual` checks that order too. An empty
  // email still leaves `email=` in the address, next to the unchanged token.
  const signedIn = (email: string) =>
    ['tournament', 'teams'].map(
      path => `${CORE_ARENA}/${path}?${new URLSearchParams({_token: buyer.token, email})}`,
    )

  await open('ArenaNavigator')
  await waitFor(() => expect(addresses()).toEqual(signedIn(buyer.email)))
  // On Android, a private (`incognito`) page deletes all cookies of the app, even those of an open
  // checkout.
  expect(pages().some(({props}) => props.incognito)).toBe(false)
  await press('Tim')
  expect(navigationRef.getCurrentRoute()?.name).toBe('ArenaTeam')
  await perform(() => writeCell(aProfileData, null))
  expect(addresses()).toEqual(signedIn(''))
})
