/*
 * Picks Firebase or HTTP for crash reports at load, and in development also prints each recorded
 * error to the console.
 */
import {loadVendor} from '../common/loadVendors'
import {httpCrashReports} from '../tracking/http'
import type {CrashReports} from './contract'

const service = loadVendor.crashes()?.firebaseCrashReports ?? httpCrashReports

export const crashReports: CrashReports = {
  ...service,
  recordError(error, details) {
    if (__DEV__) console.error(error, details)
    return service.recordError(error, details)
  },
}
