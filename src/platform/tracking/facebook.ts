import {AppEventsLogger, Settings} from 'react-native-fbsdk-next'

import {toTexts} from '../common/json'
import type {EventParams, SocialEventsService} from './contract'

/** The library takes only texts and numbers, so lists and records are sent as JSON. */
function toFlatParams(params: EventParams) {
  const flat: Record<string, string | number> = toTexts(params)
  for (const [name, value] of Object.entries(params)) {
    if (typeof value === 'number' && Number.isFinite(value)) flat[name] = value
  }
  return flat
}

export const facebookEvents: SocialEventsService = {
  initialize: async () => Settings.initializeSDK(),
  logEvent: async (name, params) => AppEventsLogger.logEvent(name, toFlatParams(params)),
  setUserId: async id => AppEventsLogger.setUserID(id),
}
