import * as Application from 'expo-application'
import * as Hardware from 'expo-device'

import appIdentity from '../appIdentity.json'
import type {Device} from './contract'

const UNKNOWN = 'unknown'

const model = Hardware.modelName ?? UNKNOWN
const osVersion = Hardware.osVersion ?? UNKNOWN

/** Removes what Android refuses in a header, such as the Chinese letters of a model's name. */
const printableAscii = (text: string) => text.replace(/[^\x20-\x7e]/g, '')

// Sent to the server. Imitates the user agent of the phone's web view, since no library can read
// that one while the app starts (see docs/workarounds.md).
const userAgent = printableAscii(
  `Mozilla/5.0 (Linux; Android ${osVersion}; ${model} Build/${Hardware.osBuildId ?? UNKNOWN}; wv) ` +
    'AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Mobile Safari/537.36',
)

export const device: Device = {
  id: Application.getAndroidId(),
  manufacturer: Hardware.manufacturer ?? UNKNOWN,
  brand: Hardware.brand ?? UNKNOWN,
  model,
  os: 'Android',
  osVersion,
  appVersion: Application.nativeApplicationVersion ?? appIdentity.version,
  userAgent,
  canSetUserAgent: true,
}
