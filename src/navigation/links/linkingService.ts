import {pushSubjectOf, type PushSubject} from '@/features/notifications/pushKinds'

import {getUriScheme} from './appLinkPaths'
import {receiveLink} from './linkDoor'

export type PushTarget = {
  type?: string
  /**
   * What the screen needs, such as an order's id: segments from `escapeLinkSegment`, joined by "/".
   */
  extraData?: string | null
}

type PathOf = (data: string | null | undefined) => string | undefined

const NOTICES = 'notification'

/**
 * The path of a screen that needs data, such as an order's id. If the push contains none, nothing
 * opens.
 */
const page =
  (path: string): PathOf =>
  data =>
    data ? `${path}/${data}` : undefined

const PATHS: Record<PushSubject, PathOf> = {
  post: data => (data ? `comment/${data}/true` : NOTICES),
  follower: data => (data ? `dashboardprofile/${data}/true` : NOTICES),
  order: page('update_transaction'),
  event: () => NOTICES,
  chat: page('chat'),
  complaint: page('complaintchat'),
}

/** `tappedMessages` sets these types, to open a sale or a single conversation. */
const PRECISE_PATHS = new Map([
  ['update_transaction_store', page('update_transaction_store')],
  ['chatdetail', page('chatdetail')],
])

/** Opens the screen that a tapped push message is about. */
export function linkingService(target: PushTarget) {
  const path = pathOf(target)
  if (path) receiveLink('app', `${getUriScheme}/${path}`)
}

function pathOf({type = '', extraData}: PushTarget) {
  const subject = pushSubjectOf(type)
  const path = subject ? PATHS[subject] : PRECISE_PATHS.get(type)
  return path ? path(extraData) : NOTICES
}
