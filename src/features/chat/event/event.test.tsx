/*
 * Runs the event page inside the whole app, signed in as a buyer, against a sandbox server. The
 * tests cover counting a visit, leading on to the target, finding an event by its id alone and an
 * event that has no URL.
 */
import {fireEvent, screen} from '@testing-library/react-native'

import {MP_EVENT_CLICK} from '@/core/api/endpoints'
import {pushRoute} from '@/core/navigation/openRoute'
import {perform, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

const sandbox = setUpSandbox()
jest.setTimeout(60_000)

beforeEach(() => renderApp({as: 'buyer'}))

test('a visit is counted, and leads to the target even when the count fails', async () => {
  sandbox.fail({path: MP_EVENT_CLICK, status: 500})
  // With no title in the route, the event has to be found through the inbox list.
  await perform(() => pushRoute('EventDetail', {id: '71'}))
  await screen.findByText('diskon hingga 40%')

  await fireEvent.press(screen.getByText('Kunjungi'))

  await routeOpens('BrandDetail', {brandName: 'Mobara Arena'})
  expect(sandbox.requestsTo(MP_EVENT_CLICK)).toMatchObject([{body: {id: '71'}}])
})

test('a visit to an event without an id leads on, and is not counted for another', async () => {
  const target = {banner_screen_name: 'brandDetail', banner_screen_value: '101'}
  // The title skips the list, and 'a' merely has to be non-empty for the button to show, since the
  // screen name decides the target.
  await perform(() => pushRoute('EventDetail', {id: '', title: 'A', eventUrl: 'a', ...target}))
  await fireEvent.press(await screen.findByText('Kunjungi'))
  await routeOpens('BrandDetail')
  expect(sandbox.requestsTo(MP_EVENT_CLICK)).toEqual([])
})

test('an event that is older than the newest page is found all the same', async () => {
  const {events} = sandbox.state.chat
  // Five copies of the list go in front: with 4 events, 20 newer ones would precede the originals.
  const newer = [1, 2, 3, 4, 5].flatMap(turn =>
    events.map(event => ({...event, id: `${turn}-${event.id}`})),
  )
  events.unshift(...newer)
  await perform(() => pushRoute('EventDetail', {id: '71'}))
  await screen.findByText('diskon hingga 40%')
})

test('an event without an address leads nowhere, and its text is read as HTML', async () => {
  const event = {
    id: '71',
    title: 'Gajian',
    description: '<p style="color:red">Diskon &amp; hadiah</p>',
    eventUrl: '',
  }
  // Even with a screen name, the empty `eventUrl` keeps the banner disabled.
  await perform(() => pushRoute('EventDetail', {...event, banner_screen_name: 'store'}))

  await screen.findByText('Diskon & hadiah')
  expect(screen.getByLabelText('Buka event')).toBeDisabled()
  expect(screen.queryByText('Kunjungi')).toBeNull()
})
