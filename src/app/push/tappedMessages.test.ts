/*
 * Pushes messages marked as opened into the sandboxed app and checks which screen comes up, with
 * which params. The first test runs from the push data through the link to the route, then taps
 * again to see that nothing is stacked twice. The second counts how often the lists of notices
 * reload when a message arrives in the background, the app returns and the message is tapped.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'

import {MP_CHAT_READ, STORE_NOTIFICATION} from '@/core/api/endpoints'
import {pushRoute} from '@/core/navigation/openRoute'
import {delay} from '@/core/timing'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {phone} from '@/testing/doubles/phone'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {settle} from '@/testing/settle'

const sandbox = setUpSandbox()

/**
 * The receiver's side decides which id is the store's. For a member the sender 1 is the store, so
 * receiverid is 1 and memberid 2; for a store it is the other way round.
 */
const chat = {type: 'chat', chat_id: '4', sender_id: '1', receiver_id: '2'}
const order = {type: 'update_transaction', transaction_code: 'INV/1'}
/**
 * Slash, question mark, equals sign, hash and percent all mean something in a link. Without
 * escaping, this text would be cut short or would replace the real receiverid with 99.
 */
const body = 'ya/tidak?receiverid=99 #1 100%'

// Each row holds the push data, the expected route and its params. The follow without clickable_id
// has no first segment, so its link carries no path and leads to the list of notifications.
test.each<[Record<string, string>, string, object?]>([
  [{type: 'razur_mention', clickable_id: '5'}, 'Comment', {timelineId: '5'}],
  [{type: 'razur_follow', clickable_id: '8'}, 'Profile', {memberId: '8'}],
  [{type: 'razur_follow'}, 'Notification', undefined],
  [order, 'TrasactionDetail', {id_pesanan: 'INV/1'}],
  [{...order, receiver_type: 'store'}, 'TransactionDetailStore', {id_pesanan: 'INV/1'}],
  [
    {...chat, receiver_type: 'member', body},
    'ChatDetail',
    {receiverid: '1', memberid: '2', type: 'member', lastMessage: body},
  ],
  [
    {...chat, receiver_type: 'store'},
    'ChatDetail',
    {receiverid: '2', memberid: '1', type: 'store'},
  ],
  [{type: 'moderation', t_d_id: '11'}, 'ComplaintChat', {transaction_id: '11', name: 'K/7'}],
])('a tap on %j opens %s', async (data, route, params) => {
  await renderApp({as: 'seller'})

  // The complaint code is read from the title: the text after the hash, up to the next space or
  // hash. Both "# K/7 selesai" and "#K/7#baru" give K/7.
  await perform(() => sandbox.push({title: 'Komplain # K/7 selesai', data, opened: true}))

  await routeOpens(route, params)
  // Tapped once more, it opens no second copy.
  await perform(() => sandbox.push({title: 'Komplain #K/7#baru', data, opened: true}))
  // Leaves time for a second copy to appear. If there were one, a single press of the back key
  // would uncover the first copy instead of Marketplace.
  await act(() => delay(700))
  await pressBackKey()
  expect(currentRoute().name).toBe('Marketplace')

  const markedRead = sandbox.requestsTo(MP_CHAT_READ).map(request => request.body)
  const read = {id: '4', type: data.receiver_type}
  // Two taps mark the chat as read twice, although the second opens no screen. Other kinds send no
  // such request.
  expect(markedRead).toEqual(data.type === 'chat' ? [read, read] : [])
})

test.each(['razur_comment', 'update_transaction'])(
  'a %s that comes and is tapped in the background loads each open list of notices once',
  async type => {
    await renderApp({as: 'seller'})
    await perform(() => pushRoute('Notification'))
    await fireEvent.press(await screen.findByRole('tab', {name: /^Market/}))
    await settle(sandbox)
    // Drops the requests that opening the two tabs made, so that the count below covers just the
    // push and the tap.
    sandbox.requests.length = 0

    const data = {type, clickable_id: '5', transaction_code: 'INV/1'}
    await perform(() => phone.setAppState('background'))
    await perform(() => sandbox.push({title: 'A', data}))
    await perform(() => phone.setAppState('active'))
    await perform(() => sandbox.push({title: 'A', data, opened: true}))
    await settle(sandbox)

    const firstPages = sandbox
      .requestsTo(STORE_NOTIFICATION)
      .filter(({query}) => query.page === '1')
      .map(({query}) => `${query.type_notification} ${query.type}`)
    // Arrival, return to the app and tap could each reload the lists, yet each list asks for its
    // first page once. Sorted, since the order of the two requests doesn't matter.
    expect(firstPages.sort()).toEqual(['nu-hub All', 'nu-market All'])
  },
)
