import type {BannerTarget} from '@/core/navigation/bannerTarget'
import {directNavigationBanner} from '@/core/navigation/directNavigationBanner'
import {openURL} from '@/core/openURL'

/** Opens a link outside the app, or says that it can't. Tells whether it opened. */
export const openOutsideLink = (link = '') => openURL(link, 'Tidak bisa membuka link')

/** Opens a banner's screen in the app when it names one, and else its outside link. */
export async function openBanner(banner: BannerTarget, link: string | undefined) {
  if (!banner.banner_screen_name) return openOutsideLink(link)

  directNavigationBanner({item: banner})
  return true
}
