/*
 * Imitates the native side of Expo in Node. The listed modules are small stubs, and `fillIn` wraps
 * each of them so that many names that aren't listed still give something usable. Requests go
 * through `ask`: a `NativeRequest` puts the answer into the `NativeResponse` that it was built
 * with, and the app reads the status, headers and body from there. Stored secrets last as long as
 * the object that one call of `createExpo` returns.
 */
import type {Answer, Ask} from './startPhone.ts'

type Listener = (...values: unknown[]) => void

class EventEmitter {
  private readonly listeners = new Map<string, Set<Listener>>()

  addListener(event: string, listener: Listener) {
    const listeners = this.listeners.get(event) ?? new Set()
    // `add` returns the set itself, so this stores a new set or puts the same one back. A function
    // that is added twice for one event is kept once, and the first `remove` drops it.
    this.listeners.set(event, listeners.add(listener))
    return {remove: () => this.removeListener(event, listener)}
  }
  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener)
  }
  removeAllListeners(event: string) {
    this.listeners.delete(event)
  }
}

class SharedObject extends EventEmitter {
  release() {}
}

class VideoPlayer extends SharedObject {
  play() {}
  pause() {}
}

class NativeResponse extends SharedObject {
  /**
   * Undefined until the request is answered. Until then the getters give undefined too, and `text`
   * gives an empty string.
   */
  answer?: Answer
  get status() {
    return this.answer?.status
  }
  get _rawHeaders() {
    return this.answer?.headers
  }
  async text() {
    return new TextDecoder().decode(this.answer?.bytes)
  }
  async startStreaming() {
    // The whole body has arrived by now, so it is given in one piece.
    return this.answer?.bytes
  }
  cancelStreaming() {}
}

function createModules(ask: Ask): Record<string, object> {
  const secrets = new Map<string, string>()

  class NativeRequest extends SharedObject {
    private readonly response: NativeResponse
    constructor(response: NativeResponse) {
      super()
      this.response = response
    }
    async start(url: string, init: RequestInit, body: BodyInit | null) {
      // The answer is in place before the promise resolves, so whoever awaits `start` can read the
      // response at once.
      this.response.answer = await ask(url, {...init, body})
    }
    cancel() {}
  }

  return {
    ExpoApplication: {nativeApplicationVersion: '1.0.0', androidId: 'a1b2c3d4e5f60718'},
    ExpoAsset: {},
    ExpoClipboard: {},
    ExpoCrypto: {digest: async () => new ArrayBuffer(32)},
    ExpoCryptoAES: {},
    ExpoDevice: {isDevice: true},
    ExpoFetchModule: {NativeRequest, NativeResponse},
    ExpoFontLoader: {getLoadedFonts: () => []},
    ExpoImage: {prefetch: async () => true},
    ExpoImageManipulator: {},
    ExpoMediaLibrary: {},
    ExpoNotificationChannelManager: {},
    ExpoNotificationPermissionsModule: {getPermissionsAsync: async () => ({granted: true})},
    ExpoNotificationScheduler: {},
    ExpoNotificationsEmitter: {getLastNotificationResponse: () => null},
    ExpoNotificationsHandlerModule: {},
    ExpoPushTokenManager: {},
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      // The value comes before the key here, the other way round than in `Map.set`.
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
    ExpoSplashScreen: {setOptions() {}, hide() {}},
    ExpoSystemUI: {},
    ExpoUpdates: {isEnabled: false},
    ExpoVideo: {VideoPlayer},
    ExponentConstants: {manifest: '{}'},
    ExponentImagePicker: {},
  }
}

/**
 * Gives a module the classes and functions that are missing above, so that the app can still call
 * them. The name tells which it is: Expo's classes begin with a capital, and its functions that
 * return a promise end in "Async".
 */
const fillIn = (module: object) =>
  new Proxy(Object.assign(new EventEmitter(), module), {
    get(target, name) {
      // `in` finds inherited names too, so `addListener` comes from the emitter. Symbols leave
      // here because they have no `endsWith`.
      if (name in target || typeof name === 'symbol') return Reflect.get(target, name)
      if (name.endsWith('Async')) return async () => null
      // `ImageRef` gives a class, while `getItem` and `URL` give undefined. Each read makes
      // another class, so two reads of one name are not equal.
      return /^[A-Z][a-z]/.test(name) ? class extends SharedObject {} : undefined
    },
  })

/** The global `expo`, with the native modules that the app uses. */
export const createExpo = (ask: Ask) => ({
  EventEmitter,
  NativeModule: EventEmitter,
  SharedObject,
  SharedRef: SharedObject,
  modules: Object.fromEntries(
    Object.entries(createModules(ask)).map(([name, module]) => [name, fillIn(module)]),
  ),
  getViewConfig: () => ({validAttributes: {}, directEventTypes: {}}),
})
