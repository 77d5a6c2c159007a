/*
 * Sends pushes from simulated services to a simulated phone and checks which handler of `push`
 * hears them. Before each test, the three kinds of subscription start writing to one list,
 * `heard`, so comparing the whole list also proves that no other handler was called. App state,
 * tray and permission are set or read through `phone`.
 */
import {waitFor} from '@testing-library/react-native'
import * as Notifications from 'expo-notifications'

import {phone} from '@/testing/doubles/phone'
import {connectServices} from '@/testing/doubles/services'

import {localNotifier} from '../localNotifier/localNotifier'
import {push} from './push'

/**
 * `SENT` has the flat form in which the service sends a push; `MESSAGE` is the same push after
 * `toPushMessage` has moved the texts under `notification`.
 */
const SENT = {title: 'Toko A', body: 'Halo', data: {type: 'chat'}}
const MESSAGE = {notification: {title: 'Toko A', body: 'Halo'}, data: {type: 'chat'}}

let sandbox: ReturnType<typeof connectServices>
let heard: unknown[][]
let subscriptions: (() => void)[]

beforeEach(() => {
  sandbox = connectServices()
  heard = []
  subscriptions = [
    push.onOpened(message => heard.push(['opened', message])),
    push.onMessageInFront(message => heard.push(['in front', message])),
    push.onMessageInBackground(message => heard.push(['in background', message])),
  ]
})

const stopListening = () => subscriptions.forEach(unsubscribe => unsubscribe())
afterEach(stopListening)

test.each([
  ['in front', 'active', false],
  ['in background', 'background', false],
  ['opened', 'active', true],
] as const)('a message %s reaches that handler alone', async (way, appState, opened) => {
  phone.setAppState(appState)
  sandbox.push({...SENT, opened}, await push.getToken())

  await waitFor(() => expect(heard).toEqual([[way, MESSAGE]]))
  // Three subscriptions, but one request: they share a single event stream.
  expect(sandbox.requests).toHaveLength(1)
})

test('what is sent to a deleted token arrives no more', async () => {
  const oldToken = await push.getToken()
  await push.deleteToken()
  // Sent before the message that is awaited below, so it would show up in `heard` if the old token
  // still worked.
  sandbox.push({title: 'Lama'}, oldToken)
  sandbox.push(SENT, await push.getToken())

  await waitFor(() => expect(heard).toEqual([['in front', MESSAGE]]))
})

test('a message in the background is shown, and its tap opens it', async () => {
  phone.setAppState('background')
  sandbox.push(SENT)
  await waitFor(() => expect(phone.notifications).toHaveLength(1))

  phone.tapNotification(phone.notifications[0])

  // Looks at the last entry only, since the list already holds an `in background` one: a message
  // shown in the tray is also told to the background handlers.
  expect(heard.at(-1)).toEqual(['opened', MESSAGE])
  // `onOpened` has had this tap, so it must not count as the one that started the app.
  expect(await push.getInitialMessage()).toBeNull()
})

test('a tap that starts the app is handed out once', async () => {
  phone.setAppState('background')
  sandbox.push(SENT)
  await waitFor(() => expect(phone.notifications).toHaveLength(1))
  // With no subscriber left, nobody takes the tap when it happens, and it waits for
  // `getInitialMessage` as it would while the app is starting.
  stopListening()

  phone.tapNotification(phone.notifications[0])

  expect(await push.getInitialMessage()).toEqual(MESSAGE)
  expect(await push.getInitialMessage()).toBeNull()
})

test.each([true, false])('the permission is what the phone says: %s', async isAllowed => {
  phone.allowsNotifications = isAllowed
  expect(await push.requestPermission()).toBe(isAllowed)
  expect(await push.isPermitted()).toBe(isAllowed)
})

test('a local notification goes to a channel of high importance; its tap opens nothing', async () => {
  await localNotifier.configure()
  await localNotifier.createOrUpdateChannel({id: 'toko', description: 'Toko', importance: 4})
  await localNotifier.show({channelId: 'toko', title: 'Pesanan', message: 'Tiba', extraData: '1'})
  phone.tapNotification(phone.notifications[0])

  // Importance 4 has to reach Expo as `HIGH`, and the channel's id has to serve as its name, since
  // none was given.
  expect(Notifications.setNotificationChannelAsync).toHaveBeenCalledWith(
    'toko',
    expect.objectContaining({name: 'toko', importance: Notifications.AndroidImportance.HIGH}),
  )
  expect(phone.notifications).toMatchObject([
    {content: {title: 'Pesanan', body: 'Tiba'}, trigger: {channelId: 'toko'}},
  ])
  expect(heard).toEqual([])
})
