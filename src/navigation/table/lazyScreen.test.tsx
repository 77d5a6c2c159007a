import {NavigationContainer} from '@react-navigation/native'
import {fireEvent, render, screen} from '@testing-library/react-native'

import {Text} from '@/ui/Text'

import {lazyScreen} from './lazyScreen'
import {TableStack} from './TableStack'

test('a screen loads when it is opened, and again after a failure', async () => {
  const area = {CartScreen: () => <Text>Isi keranjang</Text>}
  const loadCart = jest.fn(async () => area).mockRejectedValueOnce(new Error('offline'))
  const loadWishlist = jest.fn(async () => area)
  const routes = {
    Cart: {screen: lazyScreen(loadCart, 'CartScreen')},
    Wishlist: {screen: lazyScreen(loadWishlist, 'CartScreen')},
  }
  await render(
    <NavigationContainer>
      <TableStack routes={routes} />
    </NavigationContainer>,
  )

  await fireEvent.press(await screen.findByText('Coba Lagi'))
  expect(await screen.findByText('Isi keranjang')).toBeOnTheScreen()
  expect(loadWishlist).not.toHaveBeenCalled()
})
