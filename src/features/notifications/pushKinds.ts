import type {HubNotification} from './types'

/**
 * Every kind of push that the app knows, and what it is about. Whoever acts by that has a table with
 * a place for each subject. So a new kind goes in here first: if its subject is new too, the type
 * check names those tables, and the README what else there is to do.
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

/** Nothing for a kind that the server has learnt after this version of the app. */
export const pushSubjectOf = (kind = ''): PushSubject | undefined =>
  isKnown(kind) ? SUBJECTS[kind] : undefined

export const hubSubjectOf = (kind: HubKind): HubSubject => SUBJECTS[kind]

/** The push kind of a row of the hub's notifications. A row says "deleted" for a push's "delete". */
export function hubKindOf({
  clickable_type,
}: Pick<HubNotification, 'clickable_type'>): HubKind | undefined {
  const rowKind = clickable_type.toLowerCase()
  const kind = `razur_${rowKind === 'deleted' ? 'delete' : rowKind}` as const
  return isKnown(kind) ? kind : undefined
}
