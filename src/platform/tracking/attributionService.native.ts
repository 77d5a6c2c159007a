/*
 * Picks AppsFlyer attribution once, at load, or HTTP in builds without that vendor.
 */
import {loadVendor} from '../common/loadVendors'
import type {AttributionService} from './contract'
import {httpAttribution} from './http'

export const attributionService: AttributionService =
  loadVendor.appsFlyer()?.appsFlyerAttribution ?? httpAttribution
