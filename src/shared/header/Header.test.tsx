/*
 * Tests the header inside a real navigator, because most of its work is navigation: it opens
 * screens, sends guests to the sign-in and goes back. Each test fills the shared cells first, then
 * calls `show`, presses a button by its label, and compares the resulting stack or cell. The other
 * screens are blank, since only their names matter.
 */
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import type {ReactElement} from 'react'
import {DeviceEventEmitter} from 'react-native'

import {registerNavigationRef} from '@/core/navigation/openRoute'
import type {RouteName, RouteParams} from '@/core/navigation/routes'
import {readCell, writeCell} from '@/core/state/cells'
import {aCounterNotification} from '@/shared/notifications/counters'
import {aSearchVal, aSetSearchHistory, aSetSearchProfileTimeline} from '@/shared/search/searchCells'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'

import {Header} from './Header'

setUpSandbox()

const Stack = createNativeStackNavigator<RouteParams>()
const navigation = createNavigationContainerRef<RouteParams>()
// prettier-ignore
const OTHER_ROUTES = [
  'Signin', 'Cart', 'SearchProduct', 'SearchProfileTimeline', 'AfterAuthStack', 'BeforeAuthStack',
] as const
const Blank = () => null

/** Draws the header on the screen "Account", with the screens of `below` under it. */
async function show(header: ReactElement, below: RouteName[] = []) {
  // Without `below`, "Account" is itself the first route. Otherwise the stack starts with the
  // given screens, the last of them in front.
  const routes = (below.length > 0 ? below : ['Account']).map(name => ({name}))
  await render(
    <NavigationContainer ref={navigation} initialState={{index: routes.length - 1, routes}}>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="Account">{() => header}</Stack.Screen>
        {OTHER_ROUTES.map(name => (
          <Stack.Screen key={name} name={name} component={Blank} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // The header navigates through the functions of `openRoute` and not through props, so that
  // module has to know this container before a button is pressed.
  registerNavigationRef(navigation)
  // Puts "Account" on top of `below`. Where it is already the only screen, nothing changes.
  await act(() => navigation.navigate('Account'))
}

/**
 * The names of the open screens, from the bottom to the one in front.
 */
const stack = () => navigation.getRootState()?.routes.map(route => route.name)
/**
 * A string has to match the whole label, so "Keranjang, 3" also checks the count, and a plain
 * "Keranjang" checks that there is none.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', {name}))

test('badges show the plain counts above 0, the notifications as a sum', async () => {
  signInAs('buyer')
  writeCell(aCounterNotification, {
    counter_wishlist: '0',
    counter_cart: '3',
    counter_razur: '100',
    counter_update: 50,
  })
  await show(<Header />)
  // The wishlist's "0" draws no badge. The notifications add the text "100" and the number 50, and
  // their third counter, which isn't set, counts as 0.
  expect(screen.getAllByTestId('countBadgeTI').map(badge => badge.props.children)).toEqual([3, 150])

  await press('Keranjang, 3')
  expect(stack()).toEqual(['Account', 'Cart'])
})

test.each([
  [undefined, 'MarketplaceStack'],
  [{stack: 'QuellipStack'} as const, 'QuellipStack'],
])('with prevRoute %j a guest signs in first and comes back to %s', async (prevRoute, tab) => {
  await show(<Header prevRoute={prevRoute} />)
  await press('Keranjang')
  // Only the tab comes from `prevRoute`. The screen is that of the pressed icon.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'Signin',
    params: {prevRoute: {stack: tab, screen: 'Cart'}},
  })
})

test('the disabled box empties the search text, and then opens the search', async () => {
  writeCell(aSearchVal, 'berlian')
  await show(<Header disabled />)
  await press('Cari')
  // The text has to be empty right after the press, while the new screen may take a moment longer,
  // hence the `waitFor` below.
  expect(readCell(aSearchVal)).toBe('')
  await waitFor(() => expect(stack()).toEqual(['Account', 'SearchProduct']))
})

test('in the hub it opens the member search', async () => {
  await show(<Header disabled isTimeline />)
  await press('Cari')
  expect(stack()).toEqual(['Account', 'SearchProfileTimeline'])
})

test('the back arrow gives the member search below its term back', async () => {
  writeCell(aSetSearchHistory, 'budi')
  await show(<Header haveArrowBack />, ['Cart', 'SearchProfileTimeline'])
  await press('Kembali')
  // The arrow is pressed while "Account" is still in front, at index 2 of the stack, with the
  // member search right below it at index 1. The term is copied back from the history cell before
  // the screen is left.
  expect(readCell(aSetSearchProfileTimeline)).toBe('budi')
  expect(stack()).toEqual(['Cart', 'SearchProfileTimeline'])
})

test.each([
  [true, 'AfterAuthStack'],
  [false, 'BeforeAuthStack'],
])('with nothing below and a stored token %s, the arrow leads to %s', async (isMember, root) => {
  if (isMember) signInAs('buyer')
  await show(<Header haveArrowBack />)
  await press('Kembali')
  // There is nothing to go back to, so the root takes the place of "Account" instead of being put
  // on top of it.
  await waitFor(() => expect(stack()).toEqual([root]))
})

test('the back button takes the back key only while its screen is in front', async () => {
  const onPress = jest.fn()
  // Imitates the back key of an Android phone by emitting its event.
  const pressBackKey = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'))
  await show(<HeaderBackButton onPress={onPress} />, ['Cart'])
  // Covers "Account" without removing it. The button is still mounted, so it has to heed whether
  // its screen is in front.
  await act(() => navigation.navigate('Signin'))

  await pressBackKey()
  expect(onPress).not.toHaveBeenCalled()

  // `pop` returns to the "Account" that is already in the stack. Without it, a second one could be
  // pushed on top.
  await act(() => navigation.navigate('Account', undefined, {pop: true}))
  await pressBackKey()
  expect(onPress).toHaveBeenCalledTimes(1)
  // The button used up the key press: the navigator didn't remove "Account" as well.
  expect(stack()).toEqual(['Cart', 'Account'])
})
