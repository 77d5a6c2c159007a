/*
 * Picks Firebase's documents if its library loads, and the HTTP adapter otherwise.
 */
import type {CloudDocuments} from './contracts/cloudDocuments'
import {httpCloudDocuments} from './http/cloudDocuments'
import {loadVendor} from './vendors/load'

export const cloudDocuments: CloudDocuments =
  loadVendor.documents()?.firebaseDocuments ?? httpCloudDocuments
