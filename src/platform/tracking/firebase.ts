/*
 * Hands analytics calls to Firebase, on one instance obtained as the module loads. The methods are
 * `async`, so an error thrown by the library reaches callers as a rejected promise.
 */
import * as Analytics from '@react-native-firebase/analytics'

import type {AnalyticsService} from './contract'

const analytics = Analytics.getAnalytics()

export const firebaseAnalytics: AnalyticsService = {
  logEvent: async (name, params) => Analytics.logEvent(analytics, name, params),
  logScreenView: async name =>
    Analytics.logScreenView(analytics, {screen_name: name, screen_class: name}),
  setUserId: async id => Analytics.setUserId(analytics, id),
  setUserProperties: async properties => Analytics.setUserProperties(analytics, properties),
}
