/*
 * Web builds send attribution events over HTTP, without a vendor library.
 */
import type {AttributionService} from './contract'
import {httpAttribution} from './http'

export const attributionService: AttributionService = httpAttribution
