/*
 * Posts engagement events over HTTP.
 */
import type {EngagementService} from './contracts/tracking'
import {postEvent} from './http/postEvent'

export const engagementService: EngagementService = {
  // `source` comes last, so it wins over a `source` in `params`.
  logEvent: (name, source, params) => postEvent('engagement', name, {...params, source}),
  setUserId: id => postEvent('engagement', 'set_user_id', {id}),
  clearUser: () => postEvent('engagement', 'clear_user'),
}
