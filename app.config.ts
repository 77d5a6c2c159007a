import assert from 'node:assert'
import {readFileSync} from 'node:fs'
import {join} from 'node:path'
import {parseEnv} from 'node:util'
import type {ExpoConfig} from 'expo/config'

/* eslint-disable @typescript-eslint/no-require-imports -- Expo evaluates this file as CommonJS */
const identity: typeof import('./src/platform/appIdentity.json') = require('./src/platform/appIdentity.json')
const {vendorsOf} = require('./scripts/android/vendors')
/* eslint-enable @typescript-eslint/no-require-imports */

type Plugin = NonNullable<ExpoConfig['plugins']>[number]

const BACKGROUND = '#161B28'
const FONT_FACES = ['Light', 'Regular', 'Medium', 'SemiBold', 'Bold']
/** The store's limit. */
const HIGHEST_VERSION_CODE = 2_100_000_000
const OPENED_SCHEMES = ['https', 'http', 'mailto', 'tel', 'market', 'whatsapp']

const {env} = process
const vendors: Record<string, boolean> = vendorsOf(env)

/** The sandbox answers over plain HTTP. */
const isForRealServer = Boolean(env.EXPO_PUBLIC_API_HOST?.startsWith('https://'))
checkHosts()
if (isForRealServer) checkPaymentKeys()

const when = (condition: boolean | undefined, ...plugins: Plugin[]) => (condition ? plugins : [])

function checkHosts() {
  for (const [name, host] of Object.entries(env)) {
    const isValid = !/^EXPO_PUBLIC_\w+_HOST$/.test(name) || !host || /^https?:\/\//.test(host)
    assert(isValid, `${name} has to begin with https:// or http://.`)
  }
}

/** A real server refuses every payment that is signed with the sandbox's keys, or with none. */
function checkPaymentKeys() {
  const sandbox = parseEnv(readFileSync(join(__dirname, '.env.example'), 'utf8'))
  const missing = ['EXPO_PUBLIC_TOPUP_KEY', 'EXPO_PUBLIC_HAND_OFF_KEY'].filter(
    name => !env[name] || env[name] === sandbox[name],
  )
  // Of a failed assertion Expo prints the message alone, without a stack.
  assert(
    missing.length === 0,
    `${env.EXPO_PUBLIC_API_HOST} needs its own ${missing.join(' and ')}: set them in .env.`,
  )
}

/** Short links open the app; the scheme's own filter comes from `scheme`. */
function shortLinkFilters() {
  if (!env.EXPO_PUBLIC_DEEP_LINK?.startsWith('https://')) return []
  const {hostname, pathname} = new URL(env.EXPO_PUBLIC_DEEP_LINK)
  return [
    {
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: [{scheme: 'https', host: hostname, pathPrefix: pathname}],
    },
  ]
}

function updates(): ExpoConfig['updates'] {
  if (!env.UPDATE_URL) return {enabled: false}
  assert(
    env.EXPO_PUBLIC_UPDATE_KEY && env.UPDATE_CERTIFICATE_FILE,
    'UPDATE_URL needs EXPO_PUBLIC_UPDATE_KEY and UPDATE_CERTIFICATE_FILE.',
  )
  return {
    url: env.UPDATE_URL,
    requestHeaders: {'expo-channel-name': env.EXPO_PUBLIC_UPDATE_KEY},
    // Downloaded code runs only with our signature.
    codeSigningCertificate: env.UPDATE_CERTIFICATE_FILE,
    codeSigningMetadata: {keyid: 'main', alg: 'rsa-v1_5-sha256'},
    // The app checks by itself, at start and on every return to the front.
    checkAutomatically: 'ON_ERROR_RECOVERY',
  }
}

/** Android takes an update only with a higher number: "1.2.3" gives 10203, and "2.0" 20000. */
function versionCodeOf(version: string) {
  const chosen = env.ANDROID_VERSION_CODE
  if (chosen) {
    const isValid = /^[1-9]\d*$/.test(chosen) && Number(chosen) <= HIGHEST_VERSION_CODE
    assert(isValid, `ANDROID_VERSION_CODE is no whole number from 1 to ${HIGHEST_VERSION_CODE}.`)
    return Number(chosen)
  }
  const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number)
  return (major * 100 + minor) * 100 + patch
}

const config: ExpoConfig = {
  name: identity.name,
  slug: 'nuvexa',
  version: identity.version,
  scheme: identity.scheme,
  platforms: ['android', 'web'],
  orientation: 'portrait',
  // Whatever the phone's own mode: in light mode Android would draw a white bar under the app.
  userInterfaceStyle: 'dark',
  backgroundColor: BACKGROUND,
  icon: './assets/app/icon.png',
  // Granular: what lazy areas share is loaded with them. By default it is loaded at the start.
  experiments: {reactCompiler: true, chunking: {mode: 'granular'}},
  runtimeVersion: {policy: 'appVersion'},
  updates: updates(),
  extra: {updateDescription: env.UPDATE_DESCRIPTION},

  android: {
    package: identity.androidPackage,
    versionCode: versionCodeOf(identity.version),
    adaptiveIcon: {foregroundImage: './assets/app/adaptiveIcon.png', backgroundColor: BACKGROUND},
    googleServicesFile: env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE || undefined,
    intentFilters: shortLinkFilters(),
    permissions: ['INTERNET', 'ACCESS_NETWORK_STATE', 'POST_NOTIFICATIONS', 'VIBRATE'],
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
    ],
  },

  web: {
    output: 'single',
    lang: 'id',
    favicon: './assets/app/favicon.png',
    themeColor: BACKGROUND,
  },

  plugins: [
    // Android knows an embedded font by the name of its file.
    ['expo-font', {fonts: FONT_FACES.map(face => `./assets/fonts/Rajdhani-${face}.ttf`)}],
    [
      'expo-splash-screen',
      {image: './assets/app/splash.png', imageWidth: 180, backgroundColor: BACKGROUND},
    ],
    ['expo-notifications', {icon: './assets/app/notification.png'}],
    'expo-secure-store',
    [
      'expo-image-picker',
      {
        photosPermission: `${identity.name} membuka galeri untuk foto dan video yang kamu unggah.`,
        cameraPermission: `${identity.name} memakai kamera untuk mengambil foto dan video bukti.`,
        // The phone's camera app records the sound of a video, with a permission of its own.
        microphonePermission: false,
      },
    ],
    // The app saves pictures and opens the system's picker; neither needs a right to read the gallery.
    ['expo-media-library', {granularPermissions: []}],
    ['expo-video', {supportsBackgroundPlayback: false, supportsPictureInPicture: false}],
    [
      './scripts/android/withManifest',
      {
        openedSchemes: OPENED_SCHEMES,
        allowsPlainHttp: !isForRealServer,
        // Its library brings backup rules of its own; ours keep the secure store out of backups.
        overridesBackupRules: vendors.appsFlyer,
      },
    ],
    './scripts/android/withMainApplication',
    './scripts/android/withMainActivity',
    './scripts/android/withLicences',
    ...when(vendors.firebase, '@react-native-firebase/app', '@react-native-firebase/crashlytics'),
    ...when(vendors.facebook, [
      'react-native-fbsdk-next',
      {
        appID: env.EXPO_PUBLIC_FACEBOOK_APP_ID,
        clientToken: env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN,
        displayName: identity.name,
        scheme: `fb${env.EXPO_PUBLIC_FACEBOOK_APP_ID}`,
      },
    ]),
  ],
}

export default config
