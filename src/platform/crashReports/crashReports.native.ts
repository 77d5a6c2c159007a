import {loadVendor} from '../common/loadVendors'
import {httpCrashReports} from '../tracking/http'
import type {CrashReports} from './contract'

export const crashReports: CrashReports =
  loadVendor.crashes()?.firebaseCrashReports ?? httpCrashReports
