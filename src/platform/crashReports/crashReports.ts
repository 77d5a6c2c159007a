import {httpCrashReports} from '../tracking/http'
import type {CrashReports} from './contract'

export const crashReports: CrashReports = {
  ...httpCrashReports,
  recordError(error, details) {
    // The page hears of it as of an uncaught error, and so does a journey, which then fails.
    globalThis.reportError?.(error)
    return httpCrashReports.recordError(error, details)
  },
}
