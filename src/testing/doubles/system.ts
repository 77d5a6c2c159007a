/*
 * Answers for the phone's system modules from the shared `phone`. Reads look a field up at the
 * time of the call, so a test can change it midway, and subscriptions go straight to the phone's
 * event lists. What has no field there gets a fixed answer.
 */
import type {NotificationRequestInput} from 'expo-notifications'

import type {Subscribe} from '@/platform/common/listeners'

import {phone} from './phone'

/**
 * Subscribes only for the one event type that the double can emit. Another type, such as "blur" on
 * `appStateDouble`, gets a subscription whose `remove` does nothing.
 */
const emitterOf =
  <Value>(subscribe: Subscribe<Value>, emits: string) =>
  (type: string, listener: (value: Value) => void) => ({
    remove: type === emits ? subscribe(listener) : () => {},
  })

export const appStateDouble = {
  // A getter, so the value is current at each access. It needs `mockDefault`, which keeps this
  // object; the spread in `mockDouble` would read it once and freeze the result.
  get currentState() {
    return phone.appState
  },
  addEventListener: jest.fn(emitterOf(phone.events.appState.add, 'change')),
}

export const linkingDouble = {
  getInitialURL: jest.fn(async () => phone.launchLink),
  addEventListener: jest.fn(emitterOf(phone.events.link.add, 'url')),
  canOpenURL: jest.fn(async () => true),
  openURL: jest.fn(async () => {}),
  openSettings: jest.fn(async () => {}),
}

export const netInfoDouble = {
  configure: jest.fn(),
  fetch: async () => phone.network,
  addEventListener: phone.events.network.add,
}

export const notificationsDouble = {
  AndroidImportance: {NONE: 2, MIN: 3, LOW: 4, DEFAULT: 5, HIGH: 6, MAX: 7},
  requestPermissionsAsync: jest.fn(async () => ({granted: phone.allowsNotifications})),
  getPermissionsAsync: async () => ({granted: phone.allowsNotifications}),
  setNotificationHandler: jest.fn(),
  setNotificationChannelAsync: jest.fn(async () => null),
  // `push` returns the new length, so the first request gets the id "1" and the second "2". After
  // `phone.reset()` the list is empty and the ids start over.
  scheduleNotificationAsync: async (request: NotificationRequestInput) =>
    String(phone.notifications.push(request)),
  addNotificationResponseReceivedListener: (listener: (response: unknown) => void) => ({
    remove: phone.events.tap.add(listener),
  }),
  getLastNotificationResponse: () => phone.lastTap,
  clearLastNotificationResponse: () => void (phone.lastTap = null),
}

export const clipboardDouble = {
  setStringAsync: jest.fn(async (text: string) => {
    phone.clipboard = text
    return true
  }),
}

export const splashScreenDouble = {
  preventAutoHideAsync: jest.fn(async () => true),
  setOptions: jest.fn(),
  hideAsync: jest.fn(async () => {}),
}

export const updatesDouble = {
  isEnabled: false,
  isEmbeddedLaunch: true,
  manifest: {},
  checkForUpdateAsync: jest.fn(async () => ({isAvailable: false})),
  fetchUpdateAsync: jest.fn(async () => ({isNew: true})),
  reloadAsync: jest.fn(async () => {}),
}

export const applicationDouble = {
  nativeApplicationVersion: '1.0.0',
  getAndroidId: () => 'a1b2c3d4e5f60718',
}

export const deviceDouble = {
  manufacturer: 'Contoh',
  brand: 'contoh',
  modelName: 'Ponsel Satu',
  osVersion: '14',
  osBuildId: 'UP1A',
}
