/* eslint-disable @typescript-eslint/no-require-imports -- an import would load every vendor */
import {settings} from '../settings'

/**
 * A vendor's library throws as it loads when its native half is not linked, and that half is
 * linked only when the build has the vendor's credentials.
 */
const loader =
  <Adapters>(vendor: keyof typeof settings.vendors, load: () => Adapters) =>
  () => {
    try {
      return settings.vendors[vendor] ? load() : undefined
    } catch (error) {
      console.warn(`The ${vendor} library did not start`, error)
      return undefined
    }
  }

/** Each gives a vendor's adapters, or nothing in a build without that vendor. */
export const loadVendor = {
  analytics: loader<typeof import('./analytics')>('firebase', () => require('./analytics')),
  crashes: loader<typeof import('./crashes')>('firebase', () => require('./crashes')),
  documents: loader<typeof import('./documents')>('firebase', () => require('./documents')),
  messaging: loader<typeof import('./messaging')>('firebase', () => require('./messaging')),
  config: loader<typeof import('./config')>('firebase', () => require('./config')),
  google: loader<typeof import('./google')>('googleSignIn', () => require('./google')),
  appsFlyer: loader<typeof import('./appsFlyer')>('appsFlyer', () => require('./appsFlyer')),
  facebook: loader<typeof import('./facebook')>('facebook', () => require('./facebook')),
}
