/*
 * Picks the AppsFlyer adapter if its library loads, and the HTTP adapter otherwise.
 */
import type {AttributionService} from './contracts/tracking'
import {httpAttribution} from './http/tracking'
import {loadVendor} from './vendors/load'

export const attributionService: AttributionService =
  loadVendor.appsFlyer()?.appsFlyerAttribution ?? httpAttribution
