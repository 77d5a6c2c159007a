import {isPostKind} from '@/features/notifications/hubKinds'

import {getUriScheme} from './appLinkPaths'
import {receiveLink} from './linkDoor'

export type PushTarget = {
  type?: string
  /** The rest of the path: segments made by `escapeLinkSegment`, joined by "/". */
  extraData?: string | null
}

/** These kinds open nothing without their data. */
const DATA_PATHS = new Map([
  ['update_transaction', 'update_transaction'],
  ['update_transaction_store', 'update_transaction_store'],
  ['chat', 'chat'],
  ['chatdetail', 'chatdetail'],
  ['moderation', 'complaintchat'],
])

/** Opens the screen that a tapped push message is about. */
export function linkingService(target: PushTarget) {
  const path = pathOf(target)
  if (path) receiveLink('app', `${getUriScheme}/${path}`)
}

function pathOf({type = '', extraData}: PushTarget) {
  const dataPath = DATA_PATHS.get(type)
  if (dataPath) return extraData ? `${dataPath}/${extraData}` : undefined
  if (extraData && isPostKind(type)) return `comment/${extraData}/true`
  if (extraData && type === 'razur_follow') return `dashboardprofile/${extraData}/true`
  return 'notification'
}
