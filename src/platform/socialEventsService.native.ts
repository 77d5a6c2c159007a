/*
 * Picks Facebook's events once, at load, or HTTP in builds without that vendor.
 */
import type {SocialEventsService} from './contracts/tracking'
import {httpSocialEvents} from './http/tracking'
import {loadVendor} from './vendors/load'

export const socialEventsService: SocialEventsService =
  loadVendor.facebook()?.facebookEvents ?? httpSocialEvents
