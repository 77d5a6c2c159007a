/*
 * Picks Firebase's analytics if its library loads, and the HTTP adapter otherwise.
 */
import type {AnalyticsService} from './contracts/tracking'
import {httpAnalytics} from './http/tracking'
import {loadVendor} from './vendors/load'

export const analyticsService: AnalyticsService =
  loadVendor.analytics()?.firebaseAnalytics ?? httpAnalytics
