/*
 * Queues engagement events for the HTTP service. `source` is spread last, so it replaces a
 * `source` within `params`.
 */
import type {EngagementService} from './contract'
import {postEvent} from './postEvent'

export const engagementService: EngagementService = {
  logEvent: (name, source, params) => postEvent('engagement', name, {...params, source}),
  setUserId: id => postEvent('engagement', 'set_user_id', {id}),
  clearUser: () => postEvent('engagement', 'clear_user'),
}
