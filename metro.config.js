const {createHash} = require('node:crypto')
const {globSync, readFileSync} = require('node:fs')
const path = require('node:path')
const {getDefaultConfig} = require('expo/metro-config')

const fromRoot = (...parts) => path.resolve(__dirname, ...parts)

// Each checkout keeps its own cache, in place of one for the whole machine.
process.env.EXPO_METRO_CACHE_OUTPUT_DIR ??= fromRoot('.cache', 'metro')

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

// What tools write must neither be crawled nor set off a hot reload.
const escapedRoot = (__dirname + path.sep).replace(/[^\w]/g, '\\$&')
config.resolver.blockList.push(
  new RegExp(`^${escapedRoot}(\\.cache|dist|dist-[\\w-]+|test-results)([\\\\/]|$)`),
)

// In development Metro bundles the `.env` files, even when EXPO_NO_DOTENV keeps Expo from reading them.
config.resolver.blockList.push(new RegExp(`^${escapedRoot}\\.env`))

// They weigh a megabyte together, and one careless import would bring them into the browser.
const PHONE_ONLY =
  /^(react-native-(reanimated|worklets|gesture-handler|keyboard-controller|pager-view|zoom-toolkit|webview)|@react-native-masked-view|expo-(image-picker|image-manipulator|media-library|video|system-ui))(\/|$)/

// Expo knows one entry. The gallery and the bench's apps take its place for a build of their own,
// and may import it.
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
