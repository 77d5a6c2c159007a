// Generates the Android project in a temporary folder: once without and once with the settings of
// outside services, such as Firebase. Then it looks for mistakes that would otherwise only show on
// a phone.
import assert from 'node:assert/strict'
import {execFileSync, spawnSync} from 'node:child_process'
import fs from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import {isSetting, refuseCutKeys, variablesForSandbox} from './settings.ts'

const ROOT = path.join(import.meta.dirname, '../..')
const EXPO_BIN = path.join(ROOT, 'node_modules/expo/bin')
const INPUTS = [
  '.env.example',
  'package.json',
  'package-lock.json',
  'app.config.ts',
  'react-native.config.js',
  'assets/LICENSES.txt',
  'assets/app',
  'assets/fonts',
  'scripts',
  'src/platform/appIdentity.json',
]
const BASE_ACTIVITY =
  'node_modules/react-native/ReactAndroid/src/main/java/com/facebook/react/ReactActivity.java'
const VENDOR_LIBRARY = /firebase|google-signin|appsflyer|fbsdk/

const VENDOR_SETTINGS = {
  EXPO_PUBLIC_API_HOST: 'https://api.nuvexa.example',
  EXPO_PUBLIC_TOPUP_KEY: 'check',
  EXPO_PUBLIC_HAND_OFF_KEY: 'check',
  EXPO_PUBLIC_DEEP_LINK: 'https://link.nuvexa.example',
  EXPO_PUBLIC_GOOGLE_SERVICES_FILE: './google-services.json',
  EXPO_PUBLIC_GOOGLE_CLIENT_ID: 'check.apps.googleusercontent.com',
  EXPO_PUBLIC_APPSFLYER_KEY: 'check',
  EXPO_PUBLIC_FACEBOOK_APP_ID: '1',
  EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN: 'check',
  EXPO_PUBLIC_UPDATE_KEY: 'check',
  UPDATE_URL: 'https://updates.nuvexa.example',
  UPDATE_CERTIFICATE_FILE: './certificate.pem',
  ANDROID_VERSION_CODE: '20250131',
}

const identity = JSON.parse(
  fs.readFileSync(path.join(ROOT, 'src/platform/appIdentity.json'), 'utf8'),
)

/** With any of these settings, a build must stop and say what is wrong. */
const REFUSED_SETTINGS = [
  {
    settings: {
      EXPO_PUBLIC_API_HOST: 'https://api.nuvexa.example',
      EXPO_PUBLIC_TOPUP_KEY: 'sandboxsandboxsandboxsandbox0000',
    },
    message: 'set EXPO_PUBLIC_TOPUP_KEY and EXPO_PUBLIC_HAND_OFF_KEY in .env.',
  },
  {
    settings: {EXPO_PUBLIC_SERVICES_HOST: 'services.nuvexa.example'},
    message: 'EXPO_PUBLIC_SERVICES_HOST has to begin with https:// or http://.',
  },
  {settings: {ANDROID_VERSION_CODE: '1.2.3'}, message: 'ANDROID_VERSION_CODE is no whole number'},
]

/** Payment keys as they may stand in `.env`. Expo would change the first ones. */
const CHANGED_KEYS = ['ab$cd', "'ab$cd'", 'ab#cd', '"ab#c"d"', '${OTHER}']
const KEPT_KEYS = ['ab\\$cd', "'ab#cd'", 'a+b/c=', 'abcd # a comment']

const cleanEnv: NodeJS.ProcessEnv = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  CI: '1',
}
for (const name of Object.keys(cleanEnv)) {
  if (isSetting(name) || name === 'EXPO_NO_DOTENV') Reflect.deleteProperty(cleanEnv, name)
}

type Project = ReturnType<typeof makeProject>

function makeProject(folder: string, settings: Record<string, string>) {
  const inFolder = (file: string) => path.join(folder, file)
  for (const input of INPUTS) fs.cpSync(path.join(ROOT, input), inFolder(input), {recursive: true})
  fs.symlinkSync(path.join(ROOT, 'node_modules'), inFolder('node_modules'), 'junction')
  fs.writeFileSync(inFolder('google-services.json'), '{}')
  fs.writeFileSync(inFolder('certificate.pem'), 'check')
  // These settings are written to `.env`, as a developer does it, and not passed as variables. So
  // this also checks that the step which links the libraries reads that file.
  const lines = Object.entries(settings).map(([name, value]) => `${name}=${value}\n`)
  fs.writeFileSync(inFolder('.env'), lines.join(''))

  const run = (tool: string, args: string[], variables?: Record<string, string>) =>
    execFileSync(process.execPath, [path.join(EXPO_BIN, tool), ...args], {
      cwd: folder,
      env: {...cleanEnv, ...variables},
      encoding: 'utf8',
      stdio: 'pipe',
    })

  run('cli', ['prebuild', '--no-install', '--platform', 'android'])
  const linking = run('autolinking', ['react-native-config', '--platform', 'android', '--json'])
  const read = (file: string) => fs.readFileSync(inFolder(`android/app/${file}`), 'utf8')

  return {
    manifest: read('src/main/AndroidManifest.xml'),
    strings: read('src/main/res/values/strings.xml'),
    colors: read('src/main/res/values/colors.xml'),
    gradle: read('build.gradle'),
    start: read('src/main/java/com/nuvexa/apps/MainApplication.kt'),
    activity: read('src/main/java/com/nuvexa/apps/MainActivity.kt'),
    preparation: read('src/main/java/com/nuvexa/apps/PrepareApp.kt'),
    fonts: fs.readdirSync(inFolder('android/app/src/main/assets/fonts')),
    licences: read('src/main/assets/LICENSES.txt'),
    libraries: Object.keys(JSON.parse(linking).dependencies),
    configForSandbox: run('cli', ['config', '--json'], variablesForSandbox()),
  }
}

function has(text: string, expected: string) {
  assert.ok(text.includes(expected), `Missing ${expected} in:\n${text}`)
}

const elements = (xml: string, tag: string) =>
  xml.match(new RegExp(`<${tag}[ >][^]*?</${tag}>`, 'g'))?.join('\n') ?? ''

function checkEveryBuild(project: Project) {
  const {manifest, strings, colors, gradle, fonts, libraries, licences} = project
  const {start, preparation, activity} = project
  has(strings, '<string name="app_name">Nuvexa</string>')
  assert.match(strings, /expo_system_ui_user_interface_style[^>]*>dark</)
  // The app makes room for the keyboard by itself. In any other mode, Android would also move the
  // whole window.
  has(manifest, 'android:windowSoftInputMode="adjustResize"')
  assert.match(gradle, /applicationId ['"]com\.nuvexa\.apps['"]/)
  has(colors, '<color name="activityBackground">#161B28</color>')
  has(elements(manifest, 'intent-filter'), 'android:scheme="nuvexa"')
  for (const scheme of ['https', 'http', 'mailto', 'tel', 'market', 'whatsapp']) {
    has(elements(manifest, 'queries'), `android:scheme="${scheme}"`)
  }
  for (const permission of ['INTERNET', 'ACCESS_NETWORK_STATE', 'POST_NOTIFICATIONS', 'VIBRATE']) {
    has(manifest, `<uses-permission android:name="android.permission.${permission}"/>`)
  }
  has(manifest, 'SYSTEM_ALERT_WINDOW" tools:node="remove"')
  // App stores refuse an app that asks for the whole gallery.
  assert.doesNotMatch(manifest, /READ_MEDIA_(IMAGES|VIDEO|AUDIO)/)
  // If the app required a camera, app stores would hide it from devices without one.
  for (const feature of ['camera', 'camera.autofocus']) {
    has(
      manifest,
      `<uses-feature android:name="android.hardware.${feature}" android:required="false"/>`,
    )
  }
  has(manifest, 'android:supportsRtl="false"')
  assert.match(manifest, /tools:replace="[^"]*android:supportsRtl\b/)
  // `prepareApp` chooses the dark mode and the HTTP client. It must run before `loadReactNative`
  // starts the libraries, which create the first window and their HTTP clients.
  assert.match(start, /super\.onCreate\(\)[^]+\n *prepareApp\(\)\n[^]+loadReactNative\(this\)/)
  has(preparation, 'AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_YES)')
  has(preparation, 'OkHttpClientProvider.setOkHttpClientFactory')
  // When a link opens the app after Android has ended it, the libraries must find that link in the
  // intent, and not an older one.
  has(activity, 'import android.content.Intent\n')
  assert.match(activity, /intent = Intent\(Intent\.ACTION_MAIN\)\n[^]+super\.onCreate\(/)
  assert.match(activity, /setIntent\(intent\)\n *super\.onNewIntent\(intent\)/)
  // The Kotlin code is not compiled here. So check that the base class still has the methods that
  // our activity overrides.
  const baseActivity = fs.readFileSync(path.join(ROOT, BASE_ACTIVITY), 'utf8')
  has(baseActivity, 'void onCreate(Bundle savedInstanceState)')
  has(baseActivity, 'void onNewIntent(Intent intent)')
  has(manifest, 'android:dataExtractionRules="@xml/secure_store_data_extraction_rules"')
  for (const face of ['Light', 'Regular', 'Medium', 'SemiBold', 'Bold']) {
    has(fonts.join(), `Rajdhani-${face}.ttf`)
  }
  for (const library of ['async-storage', 'keyboard-controller', 'masked-view', 'pager-view']) {
    has(libraries.join(), library)
    has(licences, library)
  }
}

const vendorLibraries = ({libraries}: Project) =>
  libraries.filter(name => VENDOR_LIBRARY.test(name))

function checkWithoutVendors(project: Project) {
  assert.deepEqual(vendorLibraries(project), [])
  assert.doesNotMatch(project.gradle + project.manifest, /google-services|com\.facebook\.sdk/)
  const [major = 0, minor = 0, patch = 0] = identity.version.split('.').map(Number)
  has(project.gradle, `versionCode ${major * 10_000 + minor * 100 + patch}\n`)
  has(project.manifest, 'android:usesCleartextTraffic="true"')
  has(project.manifest, 'updates.ENABLED" android:value="false"')
}

function checkWithVendors(project: Project) {
  const {dependencies} = JSON.parse(fs.readFileSync(path.join(ROOT, 'package.json'), 'utf8'))
  const installed = Object.keys(dependencies).filter(name => VENDOR_LIBRARY.test(name))
  assert.deepEqual(vendorLibraries(project).sort(), installed.sort())
  has(project.gradle, 'versionCode 20250131\n')
  has(project.gradle, 'com.google.gms.google-services')
  has(project.gradle, 'com.google.firebase.crashlytics')
  has(project.manifest, 'com.facebook.sdk.ApplicationId')
  has(project.manifest, 'android:usesCleartextTraffic="false"')
  has(project.manifest, 'updates.CODE_SIGNING_CERTIFICATE')
  has(elements(project.manifest, 'intent-filter'), 'android:host="link.nuvexa.example"')
  // Tests and `npm start` must not reach the real server that `.env` names.
  assert.doesNotMatch(project.configForSandbox, /nuvexa\.example/)
}

function checkRefusedSettings() {
  for (const {settings, message} of REFUSED_SETTINGS) {
    const {status, stderr} = spawnSync(process.execPath, [path.join(EXPO_BIN, 'cli'), 'config'], {
      cwd: ROOT,
      env: {...cleanEnv, EXPO_NO_DOTENV: '1', ...settings},
      encoding: 'utf8',
    })
    assert.notEqual(status, 0, `Accepted ${JSON.stringify(settings)}`)
    has(stderr, message)
  }
}

function checkPaymentKeys() {
  const check = (key: string) => () => refuseCutKeys(`EXPO_PUBLIC_TOPUP_KEY=${key}\nOTHER=ef`)
  for (const key of CHANGED_KEYS) assert.throws(check(key), /EXPO_PUBLIC_TOPUP_KEY/, key)
  for (const key of KEPT_KEYS) assert.doesNotThrow(check(key), key)
}

const builds = [
  {name: 'without credentials', settings: {}, check: checkWithoutVendors},
  {name: 'with every vendor', settings: VENDOR_SETTINGS, check: checkWithVendors},
]

checkRefusedSettings()
checkPaymentKeys()
for (const {name, settings, check} of builds) {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'nuvexa-android-'))
  try {
    const project = makeProject(folder, settings)
    checkEveryBuild(project)
    check(project)
    console.log(`The Android project ${name} is sound.`)
  } finally {
    fs.rmSync(folder, {recursive: true, force: true})
  }
}
