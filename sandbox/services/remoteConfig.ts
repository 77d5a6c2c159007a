export const SWITCHES_ON = [
  'CHANGE_LANGUAGE',
  'CONNECT_WALLET',
  'DOVIVIZ',
  'DOVIVIZ_MENU',
  'GENERATE_TOKEN',
  'GOOGLE_SIGN_IN_BUTTON',
  'INSTANT_FILTER',
  'KILAT_FILTER',
  'MENU_FANPAGE',
  'MENU_GROUP',
  'MENU_LAUNCHPAD',
  'MENU_LEVELING',
  'MENU_NEW_DASHBOARD',
  'MENU_NFT',
  'MENU_TEAM',
  'NEW_PROMO_CODE',
  'QUELLIP',
  'RAZUR_NOTIFICATION',
  'REVAMP_BRANDS',
  'REVAMP_CART',
  'REVAMP_EDIT_PROFILE_TIMELINE',
  'REVAMP_MARKETPLACE',
  'REVAMP_NOTIFICATION',
  'REVAMP_PRODUCT',
  'REVAMP_STORE',
  'SELLER_CONFIG',
  'SETTING_BADGES',
  'SETTING_NFT_MARKETPLACE',
  'SETTING_NOTIFICATION',
  'SHOW_BRAND_BANNER',
  'TIMELINE_YOUTUBE_VIDEO',
  'VERSION_GUIDE_STATUS',
]

export const SWITCHES_OFF = [
  // A store's opening hours can't be saved: the server has no endpoint for them.
  'SETTING_OPERATIONAL',
  // If this switch were on, nobody would see the app's own checkout.
  'WEB_PAYMENT',
]

/**
 * Each switch in the opposite position of its default. Tests run once with the defaults and once
 * with these values, so that they see every switch both on and off.
 */
export const FLIPPED_SWITCHES = Object.fromEntries([
  ...SWITCHES_ON.map(name => [name, false]),
  ...SWITCHES_OFF.map(name => [name, true]),
])

/**
 * Every key that the app reads. The newer screens and all features are on, and no update is forced.
 */
const defaultRemoteConfig = (origin: string): Record<string, string> => ({
  ...Object.fromEntries(SWITCHES_ON.map(name => [name, 'true'])),
  ...Object.fromEntries(SWITCHES_OFF.map(name => [name, 'false'])),
  MIN_APP_VERSION: '0.0.0',
  HELP_CENTER_URL: `${origin}/web/help`,
  HUB_COMING_SOON_URL: `${origin}/web/about-us`,
  REDISION_GUIDE: `${origin}/web/fees`,
  STORE_URL: `${origin}/web/download`,
  VERSION_GUIDE: `${origin}/web/about-us`,
})

export type RemoteValues = Record<string, string | number | boolean>

export function createRemoteConfig() {
  const changed = new Map<string, string>()
  return {
    read: (origin: string) => ({...defaultRemoteConfig(origin), ...Object.fromEntries(changed)}),
    set(values: RemoteValues) {
      for (const [name, value] of Object.entries(values)) changed.set(name, String(value))
    },
  }
}
