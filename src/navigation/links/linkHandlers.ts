import {directNavigationBanner} from '@/core/navigation/directNavigationBanner'
import {directNotification} from '@/core/navigation/directNotification'
import {openNotified} from '@/core/navigation/openNotified'
import {openDestination, popToMainTabs} from '@/core/navigation/openRoute'
import {isOwnAddress} from '@/platform/links/ownAddresses'
import {urlOpener} from '@/platform/links/urlOpener'

import {matchPath, segmentsOf} from './appLinkPaths'
import {decodeLinkSegment} from './linkSegments'

const APP_LINK_DELAY_MS = 500

/** Opens a link of the app's own scheme. */
function openAppLink(url: string) {
  const segments = segmentsOf(url)
  const destination = matchPath(segments)
  const [type, typeValue] = segments

  if (!destination) void directNotification({type, typeValue, timeout: APP_LINK_DELAY_MS})
  else if (destination.name === 'MainTabStack') popToMainTabs()
  // Screens with parameters, such as a chat, may open above one another. Others, such as the cart,
  // open only once.
  else if (destination.params) openNotified(destination)
  else openDestination(destination)
}

function openSharedLink(url: string) {
  const {type, value} = queryOf(url) ?? {}
  // Sellers share the plain web address of their store, to which a messenger may add a query.
  const slug = /^[^?#]*\/store\/([^/?#]+)/.exec(url)?.[1]
  if (type && value) void directNotification({type, typeValue: value})
  else if (!type && slug)
    void directNotification({type: 'store', typeValue: decodeLinkSegment(slug)})
}

function openMarketingLink(url: string) {
  const query = queryOf(url)
  if (!query) return

  if (query.type === 'brand_detail') {
    directNavigationBanner({
      item: {
        banner_screen_name: 'BrandDetail',
        banner_screen_value: query.brand,
        banner_screen_detail: '',
        banner_screen_additional: query,
      },
    })
  } else if (query.type === 'cart') void directNotification({type: 'cart'})
  // Any website or app can send such a link, so only URLs on our own hosts open.
  else if (isOwnAddress(url)) void urlOpener.tryOpen(url)
}

/** Reads the query of the last URL, since a link can contain another link. */
function queryOf(url: string): Partial<Record<string, string>> | undefined {
  const query = url.split('://').at(-1)?.split('?')[1]
  // Not `URLSearchParams`, which would turn the "+" in a store's address into a space.
  return query === undefined
    ? undefined
    : Object.fromEntries(query.split('&').map(pair => pair.split('=').map(decodeLinkSegment)))
}

export const linkHandlers = {app: openAppLink, shared: openSharedLink, marketing: openMarketingLink}

export type LinkKind = keyof typeof linkHandlers
