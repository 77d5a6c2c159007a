import type {HubNotification} from './types'

const POST_KINDS = [
  'razur_reaction',
  'razur_comment',
  'razur_delete',
  'razur_mention',
  'razur_pending',
  'razur_rejected',
]

export const isPostKind = (type = '') => POST_KINDS.includes(type)

/** Something happened in the hub: to a post, or somebody followed the member. */
export const isHubKind = (type = '') => isPostKind(type) || type === 'razur_follow'

/** The push kind of a row of the hub's notifications. A row says "deleted" for a push's "delete". */
export function hubKindOf({clickable_type}: Pick<HubNotification, 'clickable_type'>) {
  const rowKind = clickable_type.toLowerCase()
  return `razur_${rowKind === 'deleted' ? 'delete' : rowKind}`
}
