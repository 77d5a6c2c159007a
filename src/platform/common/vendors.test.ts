/**
 * Loads ports one at a time, with a double for the vendor's library, and checks what passes
 * between the two. `portOn` builds a fresh port for a given set of environment variables, so
 * credentials decide in each test whether the library is used. The doubles record the calls they
 * get, or answer as the vendor would, with failures among the answers. The tests then compare the
 * vendor's side with the app's side: argument names, converted values, and errors that are
 * swallowed or passed on.
 */
const FIREBASE = {EXPO_PUBLIC_GOOGLE_SERVICES_FILE: './google-services.json'}
const GOOGLE = {EXPO_PUBLIC_GOOGLE_CLIENT_ID: 'test.apps.googleusercontent.com'}
const FACEBOOK = {EXPO_PUBLIC_FACEBOOK_APP_ID: '1', EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN: 'test'}

type Ports = typeof import('../tracking/analyticsService') &
  typeof import('../tracking/attributionService') &
  typeof import('../cloudDocuments/cloudDocuments') &
  typeof import('../crashReports/crashReports') &
  typeof import('../googleSignIn/googleSignIn') &
  typeof import('../push/push') &
  typeof import('../remoteConfig/remoteConfigService') &
  typeof import('../tracking/socialEventsService')

/** Ports that are in a folder of another name. */
const FOLDERS: Partial<Record<keyof Ports, string>> = {
  analyticsService: 'tracking',
  attributionService: 'tracking',
  socialEventsService: 'tracking',
  remoteConfigService: 'remoteConfig',
}

/**
 * Loads a port as a build with these environment variables does, with `double` in place of the
 * vendor's library.
 */
function portOn<Name extends keyof Ports>(
  name: Name,
  variables: Record<string, string>,
  library: string,
  double: () => object,
): Ports[Name] {
  // Ports pick their vendor while their module loads. Without the reset, the second `crashReports`
  // below would be the first one again, chosen without credentials.
  jest.resetModules()
  // Unlike `jest.mock`, `doMock` isn't hoisted, so it can use the arguments. It affects only
  // modules required after it.
  jest.doMock(library, double)
  Object.assign(process.env, variables)
  // The folder defaults to the port's own name: `push` loads `../push/push`, while
  // `analyticsService` loads `../tracking/analyticsService`.
  const port = jest.requireActual(`../${FOLDERS[name] ?? name}/${name}`)[name]
  // The variables exist only during the load, so a port must read them then. Left in place, they
  // would give credentials to the next port.
  Object.keys(variables).forEach(variable => delete process.env[variable])
  return port
}

test('a library is not loaded without credentials, and one that fails stops nothing', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {})
  // Jest runs this factory only when the library is required, so its calls show whether a port
  // tried to load it.
  const load = jest.fn(() => {
    throw new Error('Native module not found')
  })

  portOn('crashReports', {}, '@react-native-firebase/crashlytics', load)
  expect(load).not.toHaveBeenCalled()

  const reports = portOn('crashReports', FIREBASE, '@react-native-firebase/crashlytics', load)
  expect(load).toHaveBeenCalled()
  // The port still answers after the failed load, because it falls back to the HTTP reports.
  await expect(reports.setAttributes({})).resolves.toBeUndefined()
  warn.mockRestore()
})

test('crash attributes and screen views reach Firebase', async () => {
  const [setAttributes, logScreenView] = [jest.fn(), jest.fn()]

  await portOn('crashReports', FIREBASE, '@react-native-firebase/crashlytics', () => ({
    // A plain text serves as the handle, so the assertion can see that it is passed on as the
    // first argument.
    getCrashlytics: () => 'crashes',
    setAttributes,
  })).setAttributes({brand: 'contoh'})
  await portOn('analyticsService', FIREBASE, '@react-native-firebase/analytics', () => ({
    getAnalytics: () => 'analytics',
    logScreenView,
  })).logScreenView('Cart')

  expect(setAttributes).toHaveBeenCalledWith('crashes', {brand: 'contoh'})
  expect(logScreenView).toHaveBeenCalledWith('analytics', {
    screen_name: 'Cart',
    screen_class: 'Cart',
  })
})

test("Firebase's configuration gets the interval, and its failure reaches the caller", async () => {
  // The double hands out this same object on every call, so settings that the service puts on it
  // can be read here.
  const config = {}
  const service = portOn(
    'remoteConfigService',
    FIREBASE,
    '@react-native-firebase/remote-config',
    () => ({
      getRemoteConfig: () => config,
      fetchAndActivate: () => Promise.reject(new Error('Throttled')),
    }),
  )

  service.setMinimumFetchIntervalMs(1800)

  // The number arrives unchanged under Firebase's name for it: both sides count in milliseconds.
  expect(config).toMatchObject({settings: {minimumFetchIntervalMillis: 1800}})
  await expect(service.fetchAndActivate()).rejects.toThrow('Throttled')
})

test("Firebase's documents come out as plain fields, or null", async () => {
  class Timestamp {
    /**
     * Time 0 makes the expected text below the start of 1970 in UTC.
     */
    toDate = () => new Date(0)
  }
  const stored: Record<string, object> = {M1: {online: false, last_online: new Timestamp()}}
  const documents = portOn('cloudDocuments', FIREBASE, '@react-native-firebase/firestore', () => ({
    Timestamp,
    getFirestore: jest.fn(),
    // The id itself serves as the document reference, so `getDoc` can look it up in `stored`. "M2"
    // has no entry, so its `data()` is undefined, which the port must turn into null.
    doc: (_database: unknown, _collection: string, id: string) => id,
    getDoc: async (id: string) => ({data: () => stored[id]}),
  }))

  expect(await documents.read('online-status', 'M1')).toEqual({
    online: false,
    last_online: '1970-01-01T00:00:00.000Z',
  })
  expect(await documents.read('online-status', 'M2')).toBeNull()
})

test("Firebase's background messages are taken from load on, and wait for the handler", async () => {
  const setBackgroundMessageHandler = jest.fn()
  const push = portOn('push', FIREBASE, '@react-native-firebase/messaging', () => ({
    getMessaging: jest.fn(),
    setBackgroundMessageHandler,
  }))
  // Takes the handler that the port registered while loading, before anyone subscribed. If it had
  // registered none, this line would throw.
  const [[, deliver]] = setBackgroundMessageHandler.mock.calls
  const handled: unknown[] = []
  push.onMessageInBackground(async message => {
    // The message is recorded one timer turn late. `handled` is therefore filled in time only if
    // `deliver` waits for the handler's promise.
    await new Promise(resolve => setTimeout(resolve))
    handled.push(message)
  })

  await deliver({messageId: '1', notification: {title: 'Promo'}, data: {type: 'event'}})

  expect(handled).toEqual([{notification: {title: 'Promo'}, data: {type: 'event'}}])
})

test("Firebase's tapped push is opened once, though the next first screen is offered it again", async () => {
  const tapped = {messageId: '1', data: {type: 'event'}}
  // Replaced by the port's own listener once it subscribes, so calling `tap` acts as the user's
  // tap.
  let tap = (_message: object) => {}
  const push = portOn('push', FIREBASE, '@react-native-firebase/messaging', () => ({
    getMessaging: jest.fn(),
    setBackgroundMessageHandler: jest.fn(),
    onNotificationOpenedApp: (_messaging: unknown, listener: typeof tap) => (tap = listener),
    getInitialNotification: async () => tapped,
  }))
  const opened = jest.fn()
  push.onOpened(opened)

  tap(tapped)

  expect(opened).toHaveBeenCalledWith({data: {type: 'event'}})
  // `getInitialNotification` still offers the same message, but the tap has already opened it, so
  // the port must answer null.
  expect(await push.getInitialMessage()).toBeNull()
})

/**
 * Google may leave both of these null; the port's account has "" in their place.
 */
const ACCOUNT = {serverAuthCode: null, user: {email: 'sari@contoh.test', name: null}}

// Each row holds the library's `signIn` and the outcome expected from it. The two rejections
// differ only in their code: "busy" equals the double's `IN_PROGRESS`, and the other code matches
// nothing, so it counts as failed.
test.each([
  [
    async () => ({type: 'success', data: ACCOUNT}),
    {outcome: 'signedIn', account: {serverAuthCode: '', email: 'sari@contoh.test', name: ''}},
  ],
  [async () => ({type: 'cancelled'}), {outcome: 'cancelled'}],
  [() => Promise.reject({code: 'busy'}), {outcome: 'inProgress'}],
  [() => Promise.reject({code: 'no Play services'}), {outcome: 'failed'}],
])("Google's answer %# becomes an outcome", async (signIn, expected) => {
  const configure = jest.fn()
  const google = portOn(
    'googleSignIn',
    GOOGLE,
    '@react-native-google-signin/google-signin',
    () => ({
      GoogleSignin: {configure, hasPlayServices: async () => true, signIn},
      isErrorWithCode: () => true,
      statusCodes: {IN_PROGRESS: 'busy'},
    }),
  )

  expect(await google.signIn()).toEqual(expected)
  // The configuration is made while the port loads. Google gives a `serverAuthCode` only with
  // offline access.
  expect(configure).toHaveBeenCalledWith(
    expect.objectContaining({
      webClientId: GOOGLE.EXPO_PUBLIC_GOOGLE_CLIENT_ID,
      offlineAccess: true,
    }),
  )
})

test("an attribution event doesn't wait for the vendor's server", async () => {
  // This `logEvent` never settles. A port that awaited it would hang here until the test timed
  // out.
  const library = {initSdk: async () => '', logEvent: jest.fn(() => new Promise(() => {}))}
  const variables = {EXPO_PUBLIC_APPSFLYER_KEY: 'test'}

  await portOn('attributionService', variables, 'react-native-appsflyer', () => ({
    default: library,
  })).logEvent({name: 'buyNow', canonicalIdentifier: 'x', currency: 'IDR', customData: {id: '7'}})

  // The custom data is spread into the top level, and `currency` goes out as `af_currency`.
  expect(library.logEvent).toHaveBeenCalledWith(
    'buyNow',
    expect.objectContaining({id: '7', af_currency: 'IDR'}),
  )
})

test('the social network gets texts and numbers only', async () => {
  const logEvent = jest.fn()

  await portOn('socialEventsService', FACEBOOK, 'react-native-fbsdk-next', () => ({
    AppEventsLogger: {logEvent},
  })).logEvent('purchase', {value: 5, items: [{id: '1'}], coupon: null})

  // The number stays as it is, the list becomes JSON text, and the null coupon is dropped.
  expect(logEvent).toHaveBeenCalledWith('purchase', {value: 5, items: '[{"id":"1"}]'})
})
