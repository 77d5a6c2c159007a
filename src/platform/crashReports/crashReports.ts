import {httpCrashReports} from '../tracking/http'
import type {CrashReports} from './contract'

export const crashReports: CrashReports = {
  ...httpCrashReports,
  recordError(error, details) {
    // Without this, browser tests would not notice the error.
    globalThis.reportError?.(error)
    return httpCrashReports.recordError(error, details)
  },
}
