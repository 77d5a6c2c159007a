// Makes the Android project anew and builds a release APK. Gradle bundles the app with the first
// `node` on the PATH, which under an npm script is the project's own, new enough for Expo.
import {spawnSync} from 'node:child_process'
import {join} from 'node:path'
import {PROJECT_ROOT, runExpo} from './expo.ts'
import {sandboxKeys} from './sandboxKeys.ts'

const isWindows = process.platform === 'win32'

console.log('Making android/ …')
await runExpo(['prebuild', '--platform', 'android', '--clean', '--no-install'], {CI: '1'})

// A daemon that is already running would look for `node` on the PATH that it was started with.
const gradle = spawnSync(
  isWindows ? 'gradlew.bat' : './gradlew',
  // The other two kinds of processor are those of emulators.
  ['assembleRelease', '--no-daemon', '-PreactNativeArchitectures=armeabi-v7a,arm64-v8a'],
  {
    cwd: join(PROJECT_ROOT, 'android'),
    env: {...process.env, ...sandboxKeys('production')},
    stdio: 'inherit',
    shell: isWindows,
  },
)

if (gradle.status === 0) console.log('android/app/build/outputs/apk/release/app-release.apk')
else process.exitCode = 1
