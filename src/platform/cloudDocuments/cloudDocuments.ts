/*
 * Serves documents through the HTTP adapter, without trying to load a vendor's library.
 */
import type {CloudDocuments} from './contract'
import {httpCloudDocuments} from './http'

export const cloudDocuments: CloudDocuments = httpCloudDocuments
