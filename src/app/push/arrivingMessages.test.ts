/*
 * Checks what an arriving push message changes: lists that reload, notifications shown, and live
 * chats that take the message. Before each test a buyer signs in and the hook under test is
 * mounted without any screen. The tests then push a message through the sandbox and read the
 * effect from the request log, the cells, the query cache or the phone double.
 */
import {renderHook, waitFor} from '@testing-library/react-native'

import {
  MP_ANNOUNCMENT,
  MP_EVENT_LIST,
  MP_EVENT_UNREAD,
  STORE_COUNTER_NOTIFICATION,
  STORE_NOTIFICATION,
} from '@/core/api/endpoints'
import {CORE_UPLOADS} from '@/core/environment'
import {queryClient} from '@/core/query/queryClient'
import {usePagedList} from '@/core/query/usePagedList'
import {readCell, writeCell} from '@/core/state/cells'
import {afLiveMessages, aOpenConversations} from '@/features/chat/conversationState'
import {aLastChat, fetchListEvent} from '@/features/chat/inboxState'
import {aOpenComplaintItemId, complaintChatKey} from '@/features/orders/complaintChat/liveChat'
import {aRefetchTransaction} from '@/features/orders/state'
import {fetchListAnnoucment, hubList, marketLists} from '@/features/notifications/state'
import {phone} from '@/testing/doubles/phone'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'
import {answersDrawn} from '@/testing/settle'

import {usePushMessages} from './usePushMessages'

const sandbox = setUpSandbox()

beforeEach(async () => {
  signInAs('buyer')
  await renderHook(usePushMessages)
})

/**
 * Waits until the path has been requested and gives the first such request in the log, not the
 * latest.
 */
const sent = (path: string) =>
  waitFor(() => {
    expect(sandbox.requestsTo(path)).not.toEqual([])
    return sandbox.requestsTo(path)[0]
  })

/**
 * The request for the counters serves as the sign that the message was handled. If the log already
 * holds one, this doesn't wait.
 */
async function arrive(data: Record<string, string>, body = 'Isi') {
  sandbox.push({title: 'Judul', body, data})
  await sent(STORE_COUNTER_NOTIFICATION)
}

function useLists() {
  usePagedList(hubList)
  usePagedList(marketLists.buyer)
  usePagedList(marketLists.seller)
  usePagedList(fetchListAnnoucment())
  usePagedList(fetchListEvent())
}

/** The lists above whose first page was requested, once for each request. */
const loadedLists = () =>
  [STORE_NOTIFICATION, MP_ANNOUNCMENT, MP_EVENT_LIST].flatMap(path =>
    sandbox
      .requestsTo(path)
      .filter(({query}) => query.page === '1')
      .map(({query}) => query.type_notification ?? path),
  )

// An update of a transaction reloads two lists, the buyer's and the seller's. Both ask with the
// type "nu-market", so it is expected twice.
test.each<[Record<string, string>, string[], number]>([
  [{type: 'razur_comment', extraData: '5'}, ['nu-hub'], 1],
  [{type: 'razur_follow'}, ['nu-hub'], 0],
  [{type: 'update_transaction', extraData: 'INV1'}, ['nu-market', 'nu-market'], 1],
  [{type: 'promo', extraData: 'x'}, [MP_ANNOUNCMENT], 0],
  [{type: 'event', event_id: '3'}, [MP_EVENT_LIST], 0],
])('in front, %j reloads %j once and shows %i notifications', async (data, reloaded, shown) => {
  await renderHook(useLists)
  await answersDrawn(sandbox)
  // The first loading of the lists has to be over before the log is emptied. Otherwise its
  // requests would count as reloads.
  sandbox.requests.length = 0

  await arrive(data)

  await waitFor(() => expect(loadedLists()).toEqual(reloaded))
  await answersDrawn(sandbox)
  // Checked again once all answers are in, because a second, superfluous reload could come after
  // the first match.
  expect(loadedLists()).toEqual(reloaded)
  expect(readCell(aRefetchTransaction)).toBe(data.type === 'update_transaction')
  expect(phone.notifications).toMatchObject(
    Array(shown).fill({content: {title: 'Judul', body: 'Isi'}}),
  )
})

test.each(['active', 'background'] as const)('an event is marked new when %s', async appState => {
  // The state is set before the message arrives, since the handling may depend on it.
  phone.setAppState(appState)
  await arrive({type: 'event', event_id: '3'})
  expect((await sent(MP_EVENT_UNREAD))?.query).toEqual({id: '3', type: 'event-market'})
})

// The sender's number isn't enough: a message to a store comes from a member, so member 12 must
// not appear in the chat with store 12. The last chat is updated in all three cases.
test.each([
  ['store 12', {sender_id: '12', receiver_type: 'member'}, ['Isi']],
  ['store 13', {sender_id: '13', receiver_type: 'member'}, []],
  ['member 12', {sender_id: '12', receiver_type: 'store'}, []],
])('the chat with store 12 and a message from %s', async (_, data, texts) => {
  const conversation = {receiverid: '12', memberid: '7', type: 'member'} as const
  writeCell(aOpenConversations, [{conversation, newest: null}])

  await arrive({type: 'chat', ...data})

  expect(readCell(afLiveMessages(conversation)).map(live => live.message.chat)).toEqual(texts)
  expect(readCell(aLastChat)).toMatchObject({chat: 'Isi', ...data})
})

// The cache always holds the chat of item 11, so the last row shows that a cached chat takes
// nothing unless its complaint is open.
test.each([
  ['11', '11', true],
  ['11', '12', false],
  [null, '11', false],
])('the complaint of item %s takes a message on item %s: %s', async (open, t_d_id, isTaken) => {
  writeCell(aOpenComplaintItemId, open)
  queryClient.setQueryData(complaintChatKey('11'), {status: true, data: []})

  await arrive({type: 'moderation', t_d_id, url: 'a.jpg'}, 'Pesan gambar atau video baru.')

  // The file name from the message becomes a full address under the uploads. The text stays empty,
  // so the notification's wording doesn't appear as a chat message.
  const attachment = {resolusi: '', resolusi_image: `${CORE_UPLOADS}/moderation/a.jpg`}
  expect(queryClient.getQueryData(complaintChatKey('11'))).toMatchObject({
    data: isTaken ? [attachment] : [],
  })
})
