import type {LinkingOptions} from '@react-navigation/native'

import type {RouteParams} from '@/core/navigation/routes'

/** A phone has no address bar, and its links come in through `links/linkDoor.ts`. */
export const linkingOptions: LinkingOptions<RouteParams> = {enabled: false, prefixes: []}

/** Nor can a page be loaded again. */
export const recordForReload = (_state: object) => {}
