/*
 * Passes attributes and survived errors to Crashlytics.
 */
import {getCrashlytics, log, recordError, setAttributes} from '@react-native-firebase/crashlytics'

import type {CrashReports} from './contract'

const crashlytics = getCrashlytics()

export const firebaseCrashReports: CrashReports = {
  async setAttributes(attributes) {
    await setAttributes(crashlytics, attributes)
  },
  async recordError(error, details) {
    // Logged first, since Crashlytics attaches to a report what was logged before it.
    log(crashlytics, details)
    recordError(crashlytics, error)
  },
}
