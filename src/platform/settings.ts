/*
 * Reads the build's environment variables into one `settings` object and fills in defaults for the
 * gaps. Hosts fall back in a chain: the API host to the page's origin or a local address, the web
 * and services hosts to paths under the API host, and the website to the web host. The constants
 * therefore have to be computed in this order, before the object that reuses them. The `vendors`
 * flags come from the credentials themselves, so no separate switch has to agree with them.
 */
import {Platform} from 'react-native'

const SANDBOX_ORIGIN = 'http://127.0.0.1:4173'
const GOOGLE_CLIENT_ID_SUFFIX = '.apps.googleusercontent.com'

/**
 * `||` makes an empty variable count as unset. All trailing slashes go, so that a path can be
 * appended: `host//` becomes `host`, and the web host then `host/web`.
 */
const address = (given: string | undefined, fallback: string) =>
  (given || fallback).replace(/\/+$/, '')

// The bundler replaces `process.env.EXPO_PUBLIC_*` only where it is spelt out in full.
const pageOrigin = Platform.OS === 'web' ? window.location.origin : SANDBOX_ORIGIN
const apiHost = address(process.env.EXPO_PUBLIC_API_HOST, pageOrigin)
const webHost = address(process.env.EXPO_PUBLIC_WEB_HOST, `${apiHost}/web`)
const servicesHost = address(process.env.EXPO_PUBLIC_SERVICES_HOST, `${apiHost}/services`)
/**
 * With only the API host set, to `host`, this is `host/web`, and the community page becomes
 * `host/web/community`.
 */
const websiteUrl = address(process.env.EXPO_PUBLIC_WEBSITE_URL, webHost)
const googleClientId = process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID ?? ''
const appsFlyerKey = process.env.EXPO_PUBLIC_APPSFLYER_KEY ?? ''

/** `.env.example` explains each setting. */
export const settings = {
  env: process.env.EXPO_PUBLIC_ENV || 'production',

  apiHost,
  webHost,
  marketHost: address(process.env.EXPO_PUBLIC_MARKET_HOST, `${apiHost}/market`),
  arenaHost: address(process.env.EXPO_PUBLIC_ARENA_HOST, `${apiHost}/arena`),
  servicesHost,
  reachabilityUrl: process.env.EXPO_PUBLIC_REACHABILITY_URL || `${servicesHost}/ping`,

  deepLink: address(process.env.EXPO_PUBLIC_DEEP_LINK, ''),
  topupKey: process.env.EXPO_PUBLIC_TOPUP_KEY ?? '',
  handOffKey: process.env.EXPO_PUBLIC_HAND_OFF_KEY ?? '',
  updateKey: process.env.EXPO_PUBLIC_UPDATE_KEY ?? '',
  googleClientId,
  appsFlyerKey,

  websiteUrl,
  careersUrl: address(process.env.EXPO_PUBLIC_CAREERS_URL, websiteUrl),
  communityUrl: process.env.EXPO_PUBLIC_COMMUNITY_URL || `${websiteUrl}/community`,
  launchpadUrl: process.env.EXPO_PUBLIC_LAUNCHPAD_URL || `${websiteUrl}/launchpad`,
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@nuvexa.example',
  supportPhone: process.env.EXPO_PUBLIC_SUPPORT_PHONE || '6280000000000',

  /** The vendors linked into a phone build. `scripts/android/vendors.js` has the same rules. */
  vendors: {
    firebase: Boolean(process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE),
    googleSignIn: googleClientId.endsWith(GOOGLE_CLIENT_ID_SUFFIX),
    appsFlyer: Boolean(appsFlyerKey),
    facebook: Boolean(
      process.env.EXPO_PUBLIC_FACEBOOK_APP_ID && process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN,
    ),
  },
}
