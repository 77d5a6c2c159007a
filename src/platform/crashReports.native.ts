/*
 * Picks the crash reporter once, at load: Firebase's if available, otherwise HTTP.
 */
import type {CrashReports} from './contracts/crashReports'
import {httpCrashReports} from './http/tracking'
import {loadVendor} from './vendors/load'

export const crashReports: CrashReports =
  loadVendor.crashes()?.firebaseCrashReports ?? httpCrashReports
