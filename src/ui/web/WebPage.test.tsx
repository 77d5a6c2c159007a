/*
 * Renders `WebPage` over a doubled web view and fires the web view's events at it, to check that
 * only http, https and about addresses are treated as pages.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Linking} from 'react-native'

import {webViewCommands} from '@/testing/doubles/webView'

import {WebPage} from './WebPage'

// The `file:` row is refused as a page, and no app is opened for it either.
test.each([
  {address: 'https://bayar.contoh.test/2', loads: true, opens: false},
  {address: 'about:blank', loads: true, opens: false},
  {address: 'dompet://pay?id=1', loads: false, opens: true},
  {address: 'file:///sdcard/x', loads: false, opens: false},
])('$address loads: $loads, opens its app: $opens', async ({address, loads, opens}) => {
  // Each row compares the whole list of calls, so it must start from none.
  jest.mocked(Linking.openURL).mockClear()
  await render(<WebPage title="Bayar" address="https://bayar.contoh.test" />)
  const page = screen.getByTestId('webPageTI')

  expect(await fireEvent(page, 'shouldStartLoadWithRequest', {url: address})).toBe(loads)
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual(opens ? [[address]] : [])
})

test.each([
  {address: 'https://bayar.contoh.test/2', fails: true},
  {address: 'dompet://pay?id=1', fails: false},
])('an error of $address is a failure of the page: $fails', async ({address, fails}) => {
  webViewCommands.goBack.mockClear()
  await render(<WebPage title="Bayar" address="https://bayar.contoh.test" />)
  const error = {nativeEvent: {url: address, canGoBack: true}, preventDefault: jest.fn()}
  await fireEvent(screen.getByTestId('webPageTI'), 'error', error)

  // The retry text shows only after `onFailed`. For `dompet:` the page stays mounted and, as
  // `canGoBack` is true, steps back once.
  expect(screen.queryByText('Coba Lagi') !== null).toBe(fails)
  expect(webViewCommands.goBack).toHaveBeenCalledTimes(fails ? 0 : 1)
})
