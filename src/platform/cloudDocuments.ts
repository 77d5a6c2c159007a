/*
 * Serves documents through the HTTP adapter, without trying to load a vendor's library.
 */
import type {CloudDocuments} from './contracts/cloudDocuments'
import {httpCloudDocuments} from './http/cloudDocuments'

export const cloudDocuments: CloudDocuments = httpCloudDocuments
