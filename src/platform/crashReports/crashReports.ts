import {httpCrashReports} from '../tracking/http'
import type {CrashReports} from './contract'

export const crashReports: CrashReports = {
  ...httpCrashReports,
  recordError(error, details) {
    // Raises the browser's "error" event, so that a journey (a test in a real browser) fails.
    globalThis.reportError?.(error)
    return httpCrashReports.recordError(error, details)
  },
}
