/*
 * Web builds send social events over HTTP, without a vendor library.
 */
import type {SocialEventsService} from './contract'
import {httpSocialEvents} from './http'

export const socialEventsService: SocialEventsService = httpSocialEvents
