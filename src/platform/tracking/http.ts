/*
 * Implements the tracking and crash report contracts without vendor libraries, by passing events
 * to `postEvent`. Changes of user travel as events in the same queue, so they keep their place
 * among the others. A resolved promise means queued or dropped, not delivered.
 */
import type {CrashReports} from '../crashReports/contract'
import type {AnalyticsService, AttributionService, SocialEventsService} from './contract'
import {postEvent} from './postEvent'

export const httpAnalytics: AnalyticsService = {
  logEvent: (name, params) => postEvent('analytics', name, params),
  logScreenView: name =>
    postEvent('analytics', 'screen_view', {screen_name: name, screen_class: name}),
  setUserId: id => postEvent('analytics', 'set_user_id', {id}),
  setUserProperties: properties => postEvent('analytics', 'set_user_properties', properties),
}

export const httpAttribution: AttributionService = {
  // The name is sent separately, so only the identifier, currency and custom data become
  // parameters.
  logEvent: ({name, ...details}) => postEvent('attribution', name, details),
  setIdentity: id => postEvent('attribution', 'set_identity', {id}),
  logOut: () => postEvent('attribution', 'log_out'),
}

export const httpSocialEvents: SocialEventsService = {
  initialize: async () => {},
  logEvent: (name, params) => postEvent('social', name, params),
  setUserId: id => postEvent('social', 'set_user_id', {id}),
}

export const httpCrashReports: CrashReports = {
  setAttributes: attributes => postEvent('crash', 'set_attributes', attributes),
  // Message and stack are picked out by hand because JSON leaves out these properties of an
  // `Error`.
  recordError: ({message, stack = ''}, details) =>
    postEvent('crash', 'error', {message, stack, details}),
}
