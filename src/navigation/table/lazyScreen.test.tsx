/*
 * Tests `lazyScreen` inside a real `TableStack`: loading on first opening, retrying, preloading,
 * and the header during a long wait. Stub loaders take the place of the dynamic imports.
 */
import {NavigationContainer} from '@react-navigation/native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {Text} from '@/ui/Text'

import {lazyScreen} from './lazyScreen'
import type {RouteTable} from './routeTable'
import {TableStack} from './TableStack'

const area = {CartScreen: () => <Text>Isi keranjang</Text>}

const renderStack = (routes: RouteTable) =>
  render(
    <NavigationContainer>
      <TableStack routes={routes} />
    </NavigationContainer>,
  )

afterEach(() => jest.useRealTimers())

test('a screen loads when it is opened, and again after a failure', async () => {
  // Only the first call rejects; the retry falls through to the default, which returns `area`.
  const loadCart = jest.fn(async () => area).mockRejectedValueOnce(new Error('offline'))
  const loadWishlist = jest.fn(async () => area)
  const routes = {
    Cart: {screen: lazyScreen(loadCart, 'CartScreen')},
    Wishlist: {screen: lazyScreen(loadWishlist, 'CartScreen')},
  }
  await renderStack(routes)

  await fireEvent.press(await screen.findByText('Coba Lagi'))
  expect(await screen.findByText('Isi keranjang')).toBeOnTheScreen()
  // The stack renders just its first route, so the second one's loader stays untouched.
  expect(loadWishlist).not.toHaveBeenCalled()
})

test('a screen that was loaded ahead does not wait for its code', async () => {
  const loadCart = jest.fn(async () => area)
  const Cart = lazyScreen(loadCart, 'CartScreen')
  // `preload` returns no promise. The async `act` lets the load settle before the first render,
  // which then finds the component at once.
  await act(async () => Cart.preload())
  await renderStack({Cart: {screen: Cart}})

  expect(screen.getByText('Isi keranjang')).toBeOnTheScreen()
  expect(loadCart).toHaveBeenCalledTimes(1)
})

test.each([
  {opensBare: false, arrows: 1},
  {opensBare: true, arrows: 0},
])(
  'the header of a screen that brings its own, in a long wait: %j',
  async ({opensBare, arrows}) => {
    jest.useFakeTimers()
    // This promise never settles, so the screen stays in its waiting state.
    const Cart = lazyScreen(() => new Promise<typeof area>(() => {}), 'CartScreen')
    await renderStack({Cart: {title: 'Keranjang', header: 'none', opensBare, screen: Cart}})
    expect(screen.queryByLabelText('Kembali')).toBeNull()

    // 1000 ms is past the 600 ms of the brief wait, so the arrow appears unless `opensBare` is
    // set.
    await act(() => jest.advanceTimersByTimeAsync(1000))
    expect(screen.queryAllByLabelText('Kembali')).toHaveLength(arrows)
  },
)
