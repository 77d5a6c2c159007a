/*
 * Sends attribution through the HTTP adapter, without trying to load a vendor's library.
 */
import type {AttributionService} from './contracts/tracking'
import {httpAttribution} from './http/tracking'

export const attributionService: AttributionService = httpAttribution
