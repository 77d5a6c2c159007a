/*
 * Web builds send social events over HTTP, without a vendor library.
 */
import type {SocialEventsService} from './contracts/tracking'
import {httpSocialEvents} from './http/tracking'

export const socialEventsService: SocialEventsService = httpSocialEvents
