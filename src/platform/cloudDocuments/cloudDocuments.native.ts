/*
 * Picks Firebase's documents if its library loads, and the HTTP adapter otherwise.
 */
import {loadVendor} from '../common/loadVendors'
import type {CloudDocuments} from './contract'
import {httpCloudDocuments} from './http'

export const cloudDocuments: CloudDocuments =
  loadVendor.documents()?.firebaseDocuments ?? httpCloudDocuments
