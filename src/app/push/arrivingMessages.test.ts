import {renderHook, waitFor} from '@testing-library/react-native'

import {MP_EVENT_UNREAD, STORE_COUNTER_NOTIFICATION} from '@/core/api/endpoints'
import {CORE_UPLOADS} from '@/core/environment'
import {queryClient} from '@/core/query/queryClient'
import {readCell, writeCell} from '@/core/state/cells'
import {afLiveMessages, aOpenConversations} from '@/features/chat/conversationState'
import {aLastChat, aRefetchEvent} from '@/features/chat/inboxState'
import {aOpenComplaintItemId, complaintChatKey} from '@/features/orders/complaintChat/liveChat'
import {aRefetchTransaction} from '@/features/orders/state'
import {
  aReloadListNotifMarket,
  aReloadListNotifRaZur,
  aReloadListUpdate,
} from '@/features/notifications/reloadRequests'
import {phone} from '@/testing/doubles/phone'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {usePushMessages} from './usePushMessages'

const sandbox = setUpSandbox()

beforeEach(async () => {
  signInAs('buyer')
  await renderHook(usePushMessages)
})

const sent = (path: string) =>
  waitFor(() => {
    expect(sandbox.requestsTo(path)).not.toEqual([])
    return sandbox.requestsTo(path)[0]
  })

async function arrive(data: Record<string, string>, body = 'Isi') {
  sandbox.push({title: 'Judul', body, data})
  await sent(STORE_COUNTER_NOTIFICATION)
}

const toggles = {
  aReloadListNotifRaZur,
  aReloadListNotifMarket,
  aReloadListUpdate,
  aRefetchTransaction,
}

test.each<[Record<string, string>, string[], number]>([
  [{type: 'razur_comment', extraData: '5'}, ['aReloadListNotifRaZur'], 1],
  [{type: 'razur_follow'}, ['aReloadListNotifRaZur'], 0],
  [
    {type: 'update_transaction', extraData: 'INV1'},
    ['aReloadListNotifMarket', 'aRefetchTransaction'],
    1,
  ],
  [{type: 'promo', extraData: 'x'}, ['aReloadListUpdate'], 0],
])('in front, %j reloads %j and shows %i notifications', async (data, reloaded, shown) => {
  await arrive(data)

  const switchedOn = Object.entries(toggles).filter(([, toggle]) => readCell(toggle))
  expect(switchedOn.map(([name]) => name)).toEqual(reloaded)
  expect(phone.notifications).toMatchObject(
    Array(shown).fill({content: {title: 'Judul', body: 'Isi'}}),
  )
})

test.each(['active', 'background'] as const)('an event is marked new when %s', async appState => {
  phone.setAppState(appState)
  await arrive({type: 'event', event_id: '3'})

  expect((await sent(MP_EVENT_UNREAD))?.query).toEqual({id: '3', type: 'event-market'})
  await waitFor(() => expect(readCell(aRefetchEvent)).toBe(appState === 'active'))
})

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

test.each([
  ['11', '11', true],
  ['11', '12', false],
  [null, '11', false],
])('the complaint of item %s takes a message on item %s: %s', async (open, t_d_id, isTaken) => {
  writeCell(aOpenComplaintItemId, open)
  queryClient.setQueryData(complaintChatKey('11'), {status: true, data: []})

  await arrive({type: 'moderation', t_d_id, url: 'a.jpg'}, 'Pesan gambar atau video baru.')

  const attachment = {resolusi: '', resolusi_image: `${CORE_UPLOADS}/moderation/a.jpg`}
  expect(queryClient.getQueryData(complaintChatKey('11'))).toMatchObject({
    data: isTaken ? [attachment] : [],
  })
})
