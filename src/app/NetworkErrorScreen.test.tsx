/*
 * Checks when the offline screen covers the app, when it leaves, and what is requested again
 * afterwards. The tests steer two things separately: the phone's own report of its network,
 * through the phone double, and whether requests get an answer, through the sandbox. Most of the
 * cases depend on the two disagreeing, for example a phone that reports a connection while its
 * requests still fail.
 */
import {act, fireEvent, render, renderHook, screen, waitFor} from '@testing-library/react-native'

import {apiClient} from '@/core/api/clients'
import {STORE_COUNTER_NOTIFICATION} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {pushRoute} from '@/core/navigation/openRoute'
import {usePagedList} from '@/core/query/usePagedList'
import {readCell} from '@/core/state/cells'
import {aCounterNotification} from '@/shared/notifications/counters'
import {phone} from '@/testing/doubles/phone'
import {perform, renderApp} from '@/testing/renderApp'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {NetworkErrorScreen} from './NetworkErrorScreen'

const sandbox = setUpSandbox()

test('it comes with a lost network, and goes only when the internet is reached', async () => {
  // Cuts every request, so that no answer can take the screen away and only the reported network
  // counts.
  sandbox.fail({path: '*', cut: true})
  await render(<NetworkErrorScreen />)

  // The rows build on each other. An unreachable internet doesn't bring the screen up in the first
  // row, but keeps it up in the fourth, because the network was lost in between. An unknown
  // reachability (null) keeps it up too.
  for (const [isConnected, isInternetReachable, isShown] of [
    [true, false, false],
    [false, false, true],
    [true, null, true],
    [true, false, true],
    [true, true, false],
  ] as const) {
    await act(async () => phone.setNetwork({isConnected, isInternetReachable}))
    expect(screen.queryByText('Ooooppss') !== null).toBe(isShown)
  }
})

test('an answer that left the server before the network was lost does not take it away', async () => {
  await render(<NetworkErrorScreen />)
  await act(async () => phone.setNetwork({isConnected: false, isInternetReachable: false}))

  // The sandbox still answers although the phone reports no network, which stands for the late
  // answer.
  await act(() => send(apiClient, {path: STORE_COUNTER_NOTIFICATION}))
  expect(screen.getByText('Ooooppss')).toBeOnTheScreen()
})

test('a retry blocks its button, and ends with a message', async () => {
  phone.network = {isConnected: false, isInternetReachable: false}
  // Holding the request keeps the retry running long enough to see the disabled button. After the
  // release the request is cut, and the retry ends.
  const counters = sandbox.fail({path: STORE_COUNTER_NOTIFICATION, hold: true, cut: true})
  await render(<NetworkErrorScreen />)

  await fireEvent.press(await screen.findByText('Coba Lagi'))
  await waitFor(() => expect(sandbox.requestsTo(STORE_COUNTER_NOTIFICATION)).toHaveLength(1))
  expect(screen.getByRole('button', {name: 'Coba Lagi'})).toBeDisabled()

  counters.release()
  await screen.findByText('Koneksi tidak ditemukan, harap periksa kembali koneksi.')
  expect(screen.getByRole('button', {name: 'Coba Lagi'})).toBeEnabled()
})

// With false nothing is pressed, so the app has to send a request of its own accord. With null the
// test presses the button to cause one.
test.each([
  ['by itself', false],
  ['after "Coba Lagi"', null],
])('any answer of the API takes it away, %s', async (_, isInternetReachable) => {
  phone.network = {isConnected: false, isInternetReachable: false}
  // Even a 404 shows that the server was reached, so the answer needn't be a success.
  sandbox.fail({path: '*', status: 404})
  await render(<NetworkErrorScreen />)
  const retry = await screen.findByText('Coba Lagi')

  await act(async () => phone.setNetwork({isConnected: true, isInternetReachable}))
  if (isInternetReachable === null) await fireEvent.press(retry)
  await waitFor(() => expect(screen.queryByText('Ooooppss')).toBeNull())
})

test('after a retry in vain, the badges return with the connection', async () => {
  signInAs('buyer')
  phone.network = {isConnected: false, isInternetReachable: false}
  const outage = sandbox.fail({path: '*', cut: true})
  await render(<NetworkErrorScreen />)
  await fireEvent.press(await screen.findByText('Coba Lagi'))
  await screen.findByText('Koneksi tidak ditemukan, harap periksa kembali koneksi.')

  // Requests must work again before the phone reports the connection, because that report is what
  // sends them.
  outage.release()
  await act(async () => phone.setNetwork({isConnected: true, isInternetReachable: true}))
  await waitFor(() => expect(readCell(aCounterNotification)).toMatchObject({counter_cart: 5}))
})

// The list "lost" never got its first page, whereas "long" has one page and fails on the second.
test('the returning connection brings what never came, and leaves every list that has rows', async () => {
  const asked: string[] = []
  let isDown = true
  const listOf = (name: string) => ({
    key: [name] as const,
    async fetchPage(page: number) {
      asked.push(name + page)
      // While down, only the first page of "long" arrives. Every other call gives undefined, which
      // counts as a failure.
      return isDown && name + page !== 'long1' ? undefined : {status: true, data: [name], page: 2}
    },
  })
  await render(<NetworkErrorScreen />)
  await renderHook(() => usePagedList(listOf('lost')))
  const {result} = await renderHook(() => usePagedList(listOf('long')))
  await waitFor(() => expect(result.current.hasNextPage).toBe(true))
  await act(async () => result.current.fetchNextPage())
  await waitFor(() => expect(result.current.nextPageFailed).toBe(true))

  await act(async () => phone.setNetwork({isConnected: false, isInternetReachable: false}))
  isDown = false
  await act(async () => phone.setNetwork({isConnected: true, isInternetReachable: true}))
  // The last entry is the only request after the reconnection. "long2" isn't asked again and its
  // failure stays, so that the member's list is left as it was.
  expect(asked).toEqual(['lost1', 'long1', 'long2', 'lost1'])
  expect(result.current.nextPageFailed).toBe(true)
})

test.each(['Cart', 'Wishlist', 'Profile'] as const)(
  'the returning connection loads a failed %s again',
  async route => {
    await renderApp({as: 'buyer'})
    // The outage begins after the app has started, so it hits the requests of the opened screen
    // and not those of the start.
    const outage = sandbox.fail({path: '*', cut: true})
    await perform(() => pushRoute(route))
    await screen.findByText(GENERAL_FAILURE)

    await perform(() => phone.setNetwork({isConnected: false, isInternetReachable: false}))
    outage.release()
    await perform(() => phone.setNetwork({isConnected: true, isInternetReachable: true}))
    await waitFor(() => expect(screen.queryByText(GENERAL_FAILURE)).toBeNull())
  },
)
