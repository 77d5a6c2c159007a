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
/** The highest version code that the app store accepts. */
const HIGHEST_VERSION_CODE = 2_100_000_000
const OPENED_SCHEMES = ['https', 'http', 'mailto', 'tel', 'market', 'whatsapp']

const {env} = process
const vendors: Record<string, boolean> = vendorsOf(env)

/** The sandbox answers over plain HTTP, a real server over HTTPS. */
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
  // Expo prints only the message of a failed assertion, without a stack trace.
  assert(
    missing.length === 0,
    `${env.EXPO_PUBLIC_API_HOST} has payment keys of its own: set ${missing.join(' and ')} in .env.`,
  )
}

/** Lets links on the short-link domain open the app. For `nuvexa://` links, `scheme` is enough. */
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
    // The app runs downloaded code only if it carries our signature.
    codeSigningCertificate: env.UPDATE_CERTIFICATE_FILE,
    codeSigningMetadata: {keyid: 'main', alg: 'rsa-v1_5-sha256'},
    // After a crash, Expo looks for an update. Otherwise the app does so itself, at its start and
    // whenever it comes to the front.
    checkAutomatically: 'ON_ERROR_RECOVERY',
  }
}

/**
 * Android installs an update only if this number is higher than the installed one. "1.2.3" gives
 * 10203.
 */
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
  // The app is always dark. In light mode, Android would draw a white bar below it.
  userInterfaceStyle: 'dark',
  backgroundColor: BACKGROUND,
  icon: './assets/app/icon.png',
  // "granular": in a browser, code that several areas share is loaded with the first of them that
  // is opened. By default, it would be loaded at the start.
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
    // On Android, the app uses these fonts by the names of their files.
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
        // Videos are recorded by the phone's camera app, which has its own microphone permission.
        microphonePermission: false,
      },
    ],
    // The app only saves pictures and opens the system's picker. Neither needs the permission to
    // read the gallery.
    ['expo-media-library', {granularPermissions: []}],
    ['expo-video', {supportsBackgroundPlayback: false, supportsPictureInPicture: false}],
    [
      './scripts/android/withManifest',
      {
        openedSchemes: OPENED_SCHEMES,
        allowsPlainHttp: !isForRealServer,
        // AppsFlyer's library brings its own backup rules. Those of expo-secure-store must win,
        // since they keep the stored secrets out of backups.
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
