import type {LinkingOptions} from '@react-navigation/native'

import type {RouteParams} from '@/core/navigation/routes'

/** A phone has no address bar, and its links come in through `links/linkDoor.ts`. */
export const linkingOptions: LinkingOptions<RouteParams> = {enabled: false, prefixes: []}

/** Does nothing on a phone: only a browser can reload the page. */
export const recordForReload = (_state: object) => {}
