import {httpCrashReports} from '../tracking/http'
import type {CrashReports} from './contract'

export const crashReports: CrashReports = httpCrashReports
