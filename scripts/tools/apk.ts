// npm run apk -- [Gradle task, in place of assembleRelease] [Gradle options]
// Generates the Android project anew and builds it. Gradle bundles the app with the first `node` on
// the PATH. In an npm script, that is the project's own, which is new enough for Expo.
import {spawnSync} from 'node:child_process'
import {existsSync} from 'node:fs'
import {join} from 'node:path'
import {makeAndroidProject} from './androidProject.ts'
import {PROJECT_ROOT} from './expo.ts'
import {carriesSandboxKeys, variablesForRelease} from './settings.ts'

const OUTPUTS: Record<string, string> = {
  assembleRelease: 'android/app/build/outputs/apk/release/app-release.apk',
  bundleRelease: 'android/app/build/outputs/bundle/release/app-release.aab',
}
const isWindows = process.platform === 'win32'

const given = process.argv.slice(2)
const namesTask = given[0] && !given[0].startsWith('-')
const [task = '', ...options] = namesTask ? given : ['assembleRelease', ...given]

// Gradle would report a missing SDK too, but only after Gradle itself has been downloaded.
const sdk = process.env.ANDROID_HOME || process.env.ANDROID_SDK_ROOT
if (!sdk || !existsSync(sdk)) {
  console.error('This needs the Android SDK: set ANDROID_HOME to its folder.')
  process.exit(1)
}

await makeAndroidProject()

// `--no-daemon`, because a Gradle daemon that is already running would bundle the app with the
// `node` that was on the PATH when the daemon started.
const gradle = spawnSync(
  isWindows ? 'gradlew.bat' : './gradlew',
  // The processors of phones. The other two kinds are only found in emulators.
  [task, '--no-daemon', '-PreactNativeArchitectures=armeabi-v7a,arm64-v8a', ...options],
  {
    cwd: join(PROJECT_ROOT, 'android'),
    env: {...process.env, ...variablesForRelease(), NODE_ENV: 'production'},
    stdio: 'inherit',
    shell: isWindows,
  },
)

if (gradle.status !== 0) process.exitCode = 1
else {
  if (OUTPUTS[task]) console.log(OUTPUTS[task])
  if (carriesSandboxKeys())
    console.log("It carries the sandbox's payment keys, so it can't pay elsewhere.")
}
