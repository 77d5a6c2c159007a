/*
 * Sends crash reports over HTTP, without loading any vendor's library.
 */
import type {CrashReports} from './contracts/crashReports'
import {httpCrashReports} from './http/tracking'

export const crashReports: CrashReports = httpCrashReports
