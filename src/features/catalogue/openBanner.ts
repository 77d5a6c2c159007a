import type {BannerTarget} from '@/core/navigation/bannerTarget'
import {directNavigationBanner} from '@/core/navigation/directNavigationBanner'
import {openURL} from '@/core/openURL'

/**
 * Opens a link outside the app, or shows a snackbar when that fails. Returns whether the link
 * opened.
 */
export const openOutsideLink = (link = '') => openURL(link, 'Tidak bisa membuka link')

export async function openBanner(banner: BannerTarget, link: string | undefined) {
  if (!banner.banner_screen_name) return openOutsideLink(link)

  directNavigationBanner({item: banner})
  return true
}
