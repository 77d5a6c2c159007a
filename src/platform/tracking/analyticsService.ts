/*
 * Web builds send analytics over HTTP, without a vendor library.
 */
import type {AnalyticsService} from './contract'
import {httpAnalytics} from './http'

export const analyticsService: AnalyticsService = httpAnalytics
