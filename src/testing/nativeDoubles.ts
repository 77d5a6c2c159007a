// Doubles for the native modules that have no JavaScript form under Jest.
// A test reads and drives them through `phone`.
import {ReadableStream} from 'node:stream/web'
import 'react-native-gesture-handler/jestSetup'
import {phone} from './doubles/phone'

// Jest runs a factory again after `jest.resetModules()`, so each one loads its double itself.
const mockDouble = (file: string, name: string) => ({
  __esModule: true,
  ...jest.requireActual(`./doubles/${file}`)[name],
})
const mockDefault = (file: string, name: string) => ({
  __esModule: true,
  default: jest.requireActual(`./doubles/${file}`)[name],
})

jest.mock('@react-native-async-storage/async-storage', () =>
  mockDefault('storage', 'asyncStorageDouble'),
)
jest.mock('expo-secure-store', () => mockDouble('storage', 'secureStoreDouble'))
jest.mock('expo-crypto', () => mockDouble('crypto', 'cryptoDouble'))

jest.mock('react-native/Libraries/AppState/AppState', () => mockDefault('system', 'appStateDouble'))
jest.mock('react-native/Libraries/Linking/Linking', () => mockDefault('system', 'linkingDouble'))
jest.mock('@react-native-community/netinfo', () => mockDefault('system', 'netInfoDouble'))
jest.mock('expo-notifications', () => mockDouble('system', 'notificationsDouble'))
jest.mock('expo-clipboard', () => mockDouble('system', 'clipboardDouble'))
jest.mock('expo-splash-screen', () => mockDouble('system', 'splashScreenDouble'))
jest.mock('expo-updates', () => mockDouble('system', 'updatesDouble'))
jest.mock('expo-application', () => mockDouble('system', 'applicationDouble'))
jest.mock('react-native-keyboard-controller', () => mockDouble('keyboard', 'keyboardDouble'))
jest.mock('expo-device', () => mockDouble('system', 'deviceDouble'))

jest.mock('expo-media-library/legacy', () => mockDouble('media', 'mediaLibraryDouble'))
jest.mock('expo-image-picker', () => mockDouble('media', 'imagePickerDouble'))
jest.mock('expo-image-manipulator', () => mockDouble('media', 'imageManipulatorDouble'))
jest.mock('expo-video', () => mockDouble('media', 'videoDouble'))
// Jest has no UI thread to tie the gestures to.
jest.mock('react-native-worklets', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-worklets'),
  getUIRuntimeHolder: () => ({}),
}))

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
)
jest.mock('react-native-pager-view', () => mockDefault('pager', 'PagerDouble'))
jest.mock('react-native-webview', () => mockDouble('webView', 'webViewDouble'))
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const screen = {x: 0, y: 0, width: 390, height: 844}
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: () => screen,
    measureFirstChildLayout: () => screen,
    measureItemLayout: () => ({x: 0, y: 0, width: 100, height: 100}),
  }
})

// No test reaches a real server by accident.
globalThis.fetch = async (url, init) => phone.fetch(String(url), init)
// `Response` is Node's here, and it throws when a body made with Expo's streams is cancelled.
Object.assign(globalThis, {ReadableStream})
// React asks for the time very often. React Native's preset answers with a `jest.fn`, which is slow,
// since it records every call.
performance.now = Date.now

// The app ignores presses that follow each other too fast (`core/presses.ts`), but presses without
// a time always count. So tests need no pauses, and a test of double taps gives its presses a time.
jest.mock('@testing-library/react-native/dist/events/builders/common', () => {
  const builders = jest.requireActual('@testing-library/react-native/dist/events/builders/common')
  const buildTouchEvent = () => {
    const event = builders.buildTouchEvent()
    return {...event, nativeEvent: {...event.nativeEvent, timestamp: 0}}
  }
  return {...builders, buildTouchEvent}
})
