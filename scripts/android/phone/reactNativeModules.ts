/*
 * Builds the object through which React Native finds its native modules. Most entries only give
 * the constants that the app reads, but some do real work: `Networking` passes requests to `ask`
 * and gives the results back as events, and `RNCAsyncStorage` works on the phone's `storage`
 * through callbacks. The worklet libraries are installed by writing a proxy into the app's
 * globals.
 */
import type {Ask} from './startPhone.ts'
import {measuring} from './viewTree.ts'

type Tell = (...values: unknown[]) => void
type NativeModule = Record<string, unknown>
type RequestData = {string?: string; formData?: {fieldName: string; string?: string}[]}

interface Phone {
  /**
   * The app's own global object and not a copy, since the modules write to it.
   */
  globals: NativeModule
  storage: Map<string, string>
  ask: Ask
  sendEvent: (name: string, value: unknown) => void
}

/**
 * In density-independent units: at scale 2, this is a screen of 780 by 1688 pixels.
 */
const display = {width: 390, height: 844, scale: 2, fontScale: 1}

/**
 * Worklets run on a thread of Android's, which doesn't exist here. So they are accepted, but never
 * run.
 */
const worklets = new Proxy<NativeModule>(
  {getStaticFeatureFlag: () => false},
  {get: (target, name) => Reflect.get(target, name) ?? (() => ({}))},
)

/**
 * A part without a string counts as a file, and the words "a file" are sent in its place. Without
 * form data, the result is the string, or undefined for a request that has no body.
 */
function bodyOf({string, formData}: RequestData) {
  if (!formData) return string
  const form = new FormData()
  for (const part of formData) form.append(part.fieldName, part.string ?? 'a file')
  return form
}

const createModules = ({globals, storage, ask, sendEvent}: Phone) => ({
  AppState: {getConstants: () => ({initialAppState: 'active'})},
  BlobModule: {getConstants: () => ({})},
  DeviceEventManager: {},
  DeviceInfo: {getConstants: () => ({Dimensions: {window: display, screen: display}})},
  ExceptionsManager: {},
  I18nManager: {getConstants: () => ({isRTL: false})},
  ImageLoader: {},
  IntentAndroid: {},
  KeyboardController: {getConstants: () => ({})},
  NativeAnimatedModule: {
    // Without this function, React Native calls the others one by one, and not as a batch.
    queueAndExecuteBatchedOperations: undefined,
    // Nothing moves, but the end is still told, in a later turn, so code that waits for an
    // animation goes on.
    startAnimatingNode: (_id: number, _node: number, _config: object, end: Tell) =>
      setTimeout(() => end({finished: true})),
  },
  NativeDOMCxx: {...measuring, linkRootNode: () => ({})},
  NativeIdleCallbacksCxx: {
    // The time left never shrinks, so idle work that stops when time runs out can finish in one
    // go.
    requestIdleCallback: (callback: Tell) =>
      setTimeout(() => callback({didTimeout: false, timeRemaining: () => 10})),
  },
  NativeMicrotasksCxx: {queueMicrotask},
  NativePerformanceCxx: {now: () => performance.now()},
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, {get: () => () => undefined, has: () => true}),
  Networking: {
    async sendRequest(
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      data: RequestData,
    ) {
      const answer = await ask(url, {method, headers, body: bodyOf(data)})
      // Of several headers with one name, only the last is kept.
      const given = Object.fromEntries(answer.headers)
      // React Native matches these events to the request by `id`, and needs the completion last.
      // Its null means that there was no error, and its false that no time limit was passed.
      sendEvent('didReceiveNetworkResponse', [id, answer.status, given, url])
      sendEvent('didReceiveNetworkData', [id, new TextDecoder().decode(answer.bytes)])
      sendEvent('didCompleteNetworkResponse', [id, null, false])
    },
  },
  PlatformConstants: {getConstants: () => ({Version: 35, reactNativeVersion: {}})},
  RNCAsyncStorage: {
    multiGet(keys: string[], tell: Tell) {
      // `??` turns only a missing key into null, so a stored empty string stays as it is.
      const pairs = keys.map(key => [key, storage.get(key) ?? null])
      tell(null, pairs)
    },
    multiSet(pairs: [string, string][], tell: Tell) {
      for (const [key, value] of pairs) storage.set(key, value)
      tell(null)
    },
    multiRemove(keys: string[], tell: Tell) {
      for (const key of keys) storage.delete(key)
      tell(null)
    },
    getAllKeys: (tell: Tell) => tell(null, [...storage.keys()]),
  },
  RNCNetInfo: {getCurrentState: async () => ({type: 'wifi', isConnected: true})},
  RNCWebViewModule: {},
  RNGestureHandlerModule: {},
  RNSModule: {},
  ReanimatedModule: {
    // The assignment's value is the proxy, which is truthy, so this also returns true as the sign
    // of success.
    installTurboModule: () => Boolean((globals.__reanimatedModuleProxy = worklets)),
  },
  SoundManager: {},
  SourceCode: {getConstants: () => ({scriptURL: 'assets://index.android.bundle'})},
  WorkletsModule: {
    installTurboModule: () => Boolean((globals.__workletsModuleProxy = worklets)),
  },
})

const fillIn = (module: NativeModule) =>
  new Proxy(module, {
    // Tests with `in` and not for undefined, because `queueAndExecuteBatchedOperations` is listed
    // as undefined and has to stay so. A function in its place would make React Native send
    // batches.
    get: (target, name) => (name in target ? Reflect.get(target, name) : async () => null),
  })

/**
 * Imitates the native modules of React Native and of the libraries that the app uses. A function
 * that is missing here returns a promise of null.
 */
export const createReactNativeModules = (phone: Phone) =>
  Object.fromEntries(
    Object.entries<NativeModule>(createModules(phone)).map(([name, module]) => [
      name,
      fillIn(module),
    ]),
  )
