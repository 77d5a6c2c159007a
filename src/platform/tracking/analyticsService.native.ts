/*
 * Picks Firebase analytics once, at load, or HTTP in builds without it.
 */
import {loadVendor} from '../common/loadVendors'
import type {AnalyticsService} from './contract'
import {httpAnalytics} from './http'

export const analyticsService: AnalyticsService =
  loadVendor.analytics()?.firebaseAnalytics ?? httpAnalytics
