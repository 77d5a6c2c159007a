/**
 * Tells by exact match whether a push type is the hub's; a missing type isn't.
 */
const HUB_KINDS = [
  'razur_reaction',
  'razur_comment',
  'razur_delete',
  'razur_follow',
  'razur_mention',
  'razur_pending',
  'razur_rejected',
]

export const isHubKind = (type = '') => HUB_KINDS.includes(type)
