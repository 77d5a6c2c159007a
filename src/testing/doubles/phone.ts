/*
 * Keeps one mutable record of a pretend phone: its stores, clipboard, network, app state and
 * notifications. The native doubles read and write its fields, while a test calls its setters,
 * which change a field first and then tell the listeners of the matching event. `connectServices`
 * puts a sandbox behind its `fetch`.
 */
import type {NotificationRequestInput, NotificationResponse} from 'expo-notifications'
import type {AppStateStatus} from 'react-native'

import {createListeners} from '@/platform/common/listeners'
import type {NetworkState} from '@/platform/network/contract'

type Fetch = (url: string, init?: RequestInit) => Response | Promise<Response>

const noServer: Fetch = () => Promise.reject(new TypeError('Network request failed'))

/**
 * A function rather than a constant, so each reset gets new maps and a new list, and nothing
 * stored by one test reaches the next.
 */
const factoryState = () => ({
  plainStore: new Map<string, string>(),
  secureStore: new Map<string, string>(),
  clipboard: '',
  appState: 'active' as AppStateStatus,
  network: {isConnected: true, isInternetReachable: true} as NetworkState,
  isKeyboardOpen: false,
  launchLink: null as string | null,
  allowsNotifications: true,
  notifications: [] as NotificationRequestInput[],
  lastTap: null as NotificationResponse | null,
  /** Answers `fetch` in tests of the platform; tests of the app use `setUpSandbox`. */
  fetch: noServer,
})

function createPhone() {
  const state = factoryState()
  const events = {
    appState: createListeners<AppStateStatus>(),
    network: createListeners<NetworkState>(),
    keyboard: createListeners<boolean>(),
    link: createListeners<{url: string}>(),
    tap: createListeners<NotificationResponse>(),
  }

  // `Object.assign` returns `state` itself, so what the setters write to `state` is what others
  // read from `phone`.
  return Object.assign(state, {
    events,
    // Overwrites the fields in place, so references to `phone` stay valid. `events` isn't among
    // these fields: listeners stay subscribed, and they aren't told of the reset.
    reset: () => void Object.assign(state, factoryState()),
    setAppState(appState: AppStateStatus) {
      state.appState = appState
      events.appState.tell(appState)
    },
    setNetwork(network: NetworkState) {
      state.network = network
      events.network.tell(network)
    },
    setKeyboardOpen(isOpen: boolean) {
      state.isKeyboardOpen = isOpen
      events.keyboard.tell(isOpen)
    },
    receiveLink: (url: string) => events.link.tell({url}),
    tapNotification(request: NotificationRequestInput | undefined) {
      state.lastTap = {notification: {request}} as NotificationResponse
      events.tap.tell(state.lastTap)
    },
  })
}

declare global {
  var testPhone: ReturnType<typeof createPhone> | undefined
}

/**
 * The state of the phone that all native doubles share. It survives `jest.resetModules()`, with
 * which tests restart the app.
 */
export const phone = (globalThis.testPhone ??= createPhone())
