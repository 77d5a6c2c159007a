const {createHash} = require('node:crypto')
const {globSync, readFileSync} = require('node:fs')
const path = require('node:path')
const {getDefaultConfig} = require('expo/metro-config')

const fromRoot = (...parts) => path.resolve(__dirname, ...parts)

// Each checkout has its own cache. By default, all checkouts on a machine would share one.
process.env.EXPO_METRO_CACHE_OUTPUT_DIR ??= fromRoot('.cache', 'metro')

// By now, Expo has read `.env`, unless EXPO_NO_DOTENV is set. `npm run dev` sets it. With `npx expo
// start`, a developer would work on the real server.
if (process.env.NODE_ENV === 'development' && !process.env.EXPO_NO_DOTENV) {
  throw new Error(
    'Use `npm run dev`. With `npx expo start`, the app would talk to the server in .env.',
  )
}

const config = getDefaultConfig(__dirname)

// Metro notices a changed source, Babel configuration or EXPO_PUBLIC_ variable. It does not notice
// our own Babel plugins, or the app's configuration, which is compiled into expo-constants.
config.cacheVersion = globSync(
  ['scripts/babel/*.js', 'app.config.ts', 'src/platform/appIdentity.json'],
  {cwd: __dirname},
)
  .sort()
  .reduce((hash, file) => hash.update(readFileSync(fromRoot(file))), createHash('sha1'))
  .digest('hex')

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
})

// Tools write to these folders. Metro must not search them, or reload the app when they change.
const escapedRoot = (__dirname + path.sep).replace(/[^\w]/g, '\\$&')
config.resolver.blockList.push(
  new RegExp(`^${escapedRoot}(\\.cache|dist|dist-[\\w-]+|test-results)([\\\\/]|$)`),
)

// Without this, Metro would put the `.env` files into development builds, even with EXPO_NO_DOTENV.
config.resolver.blockList.push(new RegExp(`^${escapedRoot}\\.env`))

// Libraries for phones only. Together they weigh a megabyte, and a single import in shared code
// would add them to the web build.
const PHONE_ONLY =
  /^(react-native-(reanimated|worklets|gesture-handler|keyboard-controller|pager-view|zoom-toolkit|webview)|@react-native-masked-view|expo-(image-picker|image-manipulator|media-library|video|system-ui))(\/|$)/

// Expo always builds from index.ts. For the gallery and the bench, the file named here takes its
// place, and may itself import index.ts.
const otherEntry = process.env.NUVEXA_ENTRY

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (platform === 'web' && PHONE_ONLY.test(moduleName)) {
    throw new Error(
      `${moduleName} is for phones only: give ${context.originModulePath} a web twin.`,
    )
  }
  const resolved = context.resolveRequest(context, moduleName, platform)
  const isSwapped =
    otherEntry &&
    resolved.filePath === fromRoot('index.ts') &&
    context.originModulePath !== fromRoot(otherEntry)
  return isSwapped ? {...resolved, filePath: fromRoot(otherEntry)} : resolved
}

module.exports = config
