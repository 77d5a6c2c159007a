/*
 * Holds the rows of the account menus as plain data and turns a pressed row into its action. A row
 * either runs a function, mostly to open a web address, or names a route that is pushed. The lists
 * are built once when the module loads, so `toggle` values here are fixed, and conditions that
 * change at run time have to be applied where the rows are drawn.
 */
import {CORE_WEB} from '@/core/environment'
import {pushDestination} from '@/core/navigation/openRoute'
import type {RouteName} from '@/core/navigation/routes'
import {urlOpener} from '@/platform/links/urlOpener'
import {settings} from '@/platform/settings'
import {images, type ImageKey} from '@/ui/theme/images'

/** One row of an account menu. It has one action: `onPress`, `nav` or `navProfile`. */
export type MenuEntry = {
  title: string
  logo: (typeof images)[ImageKey]
  /** When false, the row is hidden. */
  toggle: boolean
  /**
   * Takes precedence over both route fields.
   */
  onPress?: () => void
  nav?: RouteName
  /** Like `nav`, but the burger menu closes itself first. */
  navProfile?: RouteName
  /** No separator is drawn under the row. */
  isLastItem?: boolean
}

/**
 * Checks `onPress` first, then `navProfile`, then `nav`, and does nothing for a row without an
 * action. "Lihat Profile" has only `navProfile`, so it pushes `Profile`. Closing the burger menu
 * isn't done here, so whoever draws the row has to do it.
 */
export function openMenuEntry({onPress, navProfile, nav}: MenuEntry) {
  const name = navProfile ?? nav
  if (onPress) onPress()
  else if (name) pushDestination({name})
}

/**
 * Returns a handler, so nothing opens while the lists are being built. The handler drops the
 * promise, so the caller can't wait for the result.
 */
const opens = (url: string) => () => void urlOpener.tryOpen(url)

/**
 * The first two rows close the burger menu. The settings row uses `nav`, so the menu stays beneath
 * the page it opens.
 */
export const menusAccount: readonly MenuEntry[] = [
  {title: 'Lihat Profile', logo: images.iconPeopleAlt, toggle: true, navProfile: 'Profile'},
  {title: 'Toko Saya', logo: images.iconBagGrey, toggle: true, navProfile: 'StoreStack'},
  {
    title: 'Pengaturan',
    logo: images.iconSettingDarkGrey,
    toggle: true,
    nav: 'SettingMenu',
    isLastItem: true,
  },
]

/**
 * These routes are where a member normally lands. For a newcomer, "Edit Profile" is expected to
 * end at `OnboardingHub` instead, as is "Rovado Zuv" in the next list.
 */
export const menusSettingInformation: readonly MenuEntry[] = [
  {title: 'Edit Profile', logo: images.iconProfileDarkGrey, toggle: true, nav: 'EditProfile'},
  {title: 'Notifikasi', logo: images.iconBagGrey, toggle: true, nav: 'NotificationSetting'},
  {title: 'Keamanan', logo: images.iconUnlockDarkGrey, toggle: true, nav: 'ChangePassword'},
  {title: 'Badges', logo: images.iconBadgesOff, toggle: true, nav: 'BadgesSetting'},
]

export const menusSettingAdvanced: readonly MenuEntry[] = [
  {title: 'Rovado Zuv', logo: images.iconHubOff, toggle: true, nav: 'SocialHubSetting'},
  {
    title: 'Marketplace',
    logo: images.iconMarketplaceDarkGrey,
    toggle: true,
    nav: 'MarketplaceSetting',
  },
  {
    title: 'NFT Marketplace',
    logo: images.iconLockPurple,
    toggle: true,
    nav: 'MarketplaceNftSetting',
  },
]

/**
 * The `map` swaps each `url` for an `onPress` and marks the row as shown. "Tentang Kami" ends up
 * with a title, a logo, `toggle: true` and a handler that opens `/about-us` under `CORE_WEB`.
 */
export const menusCompany: readonly MenuEntry[] = [
  {title: 'Tentang Kami', logo: images.logoGrey, url: `${CORE_WEB}/about-us`},
  {title: 'Karir', logo: images.iconBook, url: `${settings.careersUrl}/career/`},
  {title: 'Komunitas', logo: images.iconDiscord, url: settings.communityUrl},
  {title: 'Kebijakan Privacy', logo: images.iconShieldShare, url: `${CORE_WEB}/privacy-policy`},
  {
    title: 'Syarat Ketentuan',
    logo: images.iconAlertCircleGrey,
    url: `${CORE_WEB}/terms-conditions`,
  },
].map(({url, ...row}) => ({...row, toggle: true, onPress: opens(url)}))

/**
 * `isLastItem` sits on "Do Ruvid" because the row after it is hidden, which makes it the last one
 * drawn. "Do Viviz" can still be missing despite its `toggle`, when the `DOVIVIZ_MENU` switch is
 * off.
 */
export const menusOtherProducts: readonly MenuEntry[] = [
  {
    title: '$NXA Token',
    logo: images.logoNXAToken,
    toggle: true,
    onPress: opens(`${settings.websiteUrl}/token`),
  },
  {
    title: 'Re Zoru',
    logo: images.iconGlobe,
    toggle: false,
    onPress: opens(`${settings.websiteUrl}/news`),
  },
  {title: 'Do Viviz', logo: images.iconArenaOff, toggle: true, nav: 'ArenaNavigator'},
  {
    title: 'Nu Launchpad',
    logo: images.logoNuLaunchpad,
    toggle: true,
    onPress: opens(settings.launchpadUrl),
  },
  {
    title: 'Do Ruvid',
    logo: images.logoNuGoods,
    toggle: true,
    onPress: opens(`${settings.websiteUrl}/goods`),
    isLastItem: true,
  },
  {title: 'Za Zer Eveveva', logo: images.logoNuNews, toggle: false, onPress: () => {}},
]
