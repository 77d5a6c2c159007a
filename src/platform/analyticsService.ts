/*
 * Sends analytics through the HTTP adapter, without trying to load a vendor's library.
 */
import type {AnalyticsService} from './contracts/tracking'
import {httpAnalytics} from './http/tracking'

export const analyticsService: AnalyticsService = httpAnalytics
