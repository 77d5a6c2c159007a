import {each, id, idOrNone, list, number, optionalText, record, text, yesNo} from '@/core/api/shape'
import type {Shape, Shaped} from '@/core/api/shape'

const mediaShape = record({
  /** "Image" or "Video". */
  type: text,
  url: text,
  /** Absent until the server has stored it. */
  image_id: optionalText,
  /** The thumbnail of a video. */
  meta: optionalText,
})
export type TimelineMedia = Shaped<typeof mediaShape>

export const reactionSummaryShape = record({...each(text, 'name', 'image'), counter: number})
export type ReactionSummaryItem = Shaped<typeof reactionSummaryShape>

export const reactionKindShape = record({id, ...each(text, 'name', 'image')})
export type PostReactionKind = Shaped<typeof reactionKindShape>

export const postShape = record({
  id,
  /** In mention markup. */
  description: text,
  ...each(text, 'description_plain_text', 'feed_created', 'share_url'),
  ...each(text, 'member', 'member_id', 'member_photo', 'member_category'),
  member_uuid: optionalText,
  /** "Diedit" after an edit. */
  status: text,
  /** "4": removed by an admin, for `reason_deleted`. "5": hidden after many reports. */
  ...each(text, 'status_code', 'reason_deleted'),
  /** The viewer's own reaction; the type is "" when there is none. */
  reaction_type_by_member: idOrNone,
  ...each(text, 'reaction_name_by_member', 'reaction_icon_by_member'),
  ...each(number, 'reaction_count', 'comment_count', 'share_count'),
  reaction_list: list(reactionSummaryShape),
  media_list: list(mediaShape),
  /** The viewer has reported it. */
  is_report: yesNo,
})

export type TimelinePost = Shaped<typeof postShape> & {
  /** Reported a moment ago: its card says thank you until a feed brings the post anew. */
  reported?: boolean
}

/** What one answer says of a post. It may bring only some of the fields. */
export type SentPost = Pick<TimelinePost, 'id'> & Partial<TimelinePost>

/** A field that the server has left out is absent here, where `postShape` would make one up. */
export const sentPostShape: Shape<SentPost> = {
  read(sent, misfits) {
    const post: SentPost | undefined = postShape.read(sent, misfits)
    if (!post) return undefined
    const sentFields = Object.entries(post).filter(([name]) => Object.hasOwn(sent as object, name))
    return {...(Object.fromEntries(sentFields) as Partial<TimelinePost>), id: post.id}
  },
}
