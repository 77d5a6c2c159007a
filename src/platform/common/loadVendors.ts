/* eslint-disable @typescript-eslint/no-require-imports -- an import would load every vendor */
import {settings} from '../settings'

/**
 * Loads the library of a vendor, such as Firebase, only if the build has the vendor's credentials.
 * Otherwise its native half is missing, and loading would throw.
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

/** Each function returns a vendor's adapters, or undefined in a build without that vendor. */
export const loadVendor = {
  analytics: loader<typeof import('../tracking/firebase')>('firebase', () =>
    require('../tracking/firebase'),
  ),
  crashes: loader<typeof import('../crashReports/firebase')>('firebase', () =>
    require('../crashReports/firebase'),
  ),
  documents: loader<typeof import('../cloudDocuments/firebase')>('firebase', () =>
    require('../cloudDocuments/firebase'),
  ),
  messaging: loader<typeof import('../push/firebase')>('firebase', () =>
    require('../push/firebase'),
  ),
  config: loader<typeof import('../remoteConfig/firebase')>('firebase', () =>
    require('../remoteConfig/firebase'),
  ),
  google: loader<typeof import('../googleSignIn/google')>('googleSignIn', () =>
    require('../googleSignIn/google'),
  ),
  appsFlyer: loader<typeof import('../tracking/appsFlyer')>('appsFlyer', () =>
    require('../tracking/appsFlyer'),
  ),
  facebook: loader<typeof import('../tracking/facebook')>('facebook', () =>
    require('../tracking/facebook'),
  ),
}
