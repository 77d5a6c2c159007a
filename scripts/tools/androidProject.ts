import {runExpo} from './expo.ts'
import {variablesForRelease} from './settings.ts'

/**
 * Generates `android/` anew with the settings of a release. Expo would keep an existing folder,
 * even one with older settings or one that a failure left half finished.
 */
export async function makeAndroidProject() {
  console.log('Making android/ …')
  try {
    await runExpo(['prebuild', '--platform', 'android', '--clean', '--no-install'], {
      ...variablesForRelease(),
      CI: '1',
      __EXPO_CONFIG_MODE: 'production',
    })
  } catch (error) {
    console.error(error instanceof Error ? error.message : error)
    process.exit(1)
  }
}
