import type {HubNotification} from './types'

/**
 * What each kind of push is about. This folder's README lists the other places to change for a new
 * kind.
 */
const SUBJECTS = {
  razur_reaction: 'post',
  razur_comment: 'post',
  razur_delete: 'post',
  razur_mention: 'post',
  razur_pending: 'post',
  razur_rejected: 'post',
  razur_follow: 'follower',
  update_transaction: 'order',
  event: 'event',
  chat: 'chat',
  moderation: 'complaint',
} as const

type PushKind = keyof typeof SUBJECTS
export type HubKind = Extract<PushKind, `razur_${string}`>

export type PushSubject = (typeof SUBJECTS)[PushKind]
export type HubSubject = (typeof SUBJECTS)[HubKind]

const isKnown = (kind: string): kind is PushKind => Object.hasOwn(SUBJECTS, kind)

/** Undefined for a kind that is newer than this version of the app. */
export const pushSubjectOf = (kind = ''): PushSubject | undefined =>
  isKnown(kind) ? SUBJECTS[kind] : undefined

export const hubSubjectOf = (kind: HubKind): HubSubject => SUBJECTS[kind]

/**
 * The kind of push that belongs to a row of the hub's notifications. Rows say "deleted" where
 * pushes say "delete".
 */
export function hubKindOf({
  clickable_type,
}: Pick<HubNotification, 'clickable_type'>): HubKind | undefined {
  const rowKind = clickable_type.toLowerCase()
  const kind = `razur_${rowKind === 'deleted' ? 'delete' : rowKind}` as const
  return isKnown(kind) ? kind : undefined
}
