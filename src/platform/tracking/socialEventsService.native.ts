/*
 * Picks Facebook's events once, at load, or HTTP in builds without that vendor.
 */
import {loadVendor} from '../common/loadVendors'
import type {SocialEventsService} from './contract'
import {httpSocialEvents} from './http'

export const socialEventsService: SocialEventsService =
  loadVendor.facebook()?.facebookEvents ?? httpSocialEvents
