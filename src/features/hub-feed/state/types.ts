import {each, id, idOrNone, list, number, optionalText, record, text, yesNo} from '@/core/api/shape'
import type {Shape, Shaped} from '@/core/api/shape'

const mediaShape = record({
  /** "Image" or "Video". */
  type: text,
  url: text,
  /** Missing until the server has stored the photo or the video. */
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
  /** The text of the post, in which mentions are markup (`mentions/markup.ts`). */
  description: text,
  ...each(text, 'description_plain_text', 'feed_created', 'share_url'),
  ...each(text, 'member', 'member_id', 'member_photo', 'member_category'),
  member_uuid: optionalText,
  /** "Diedit" after an edit. */
  status: text,
  /**
   * "2": under review. "4": removed by an admin, for `reason_deleted`. "5": hidden after many
   * reports.
   */
  ...each(text, 'status_code', 'reason_deleted'),
  /** The viewer's own reaction; the type is "" when there is none. */
  reaction_type_by_member: idOrNone,
  ...each(text, 'reaction_name_by_member', 'reaction_icon_by_member'),
  ...each(number, 'reaction_count', 'comment_count', 'share_count'),
  reaction_list: list(reactionSummaryShape),
  media_list: list(mediaShape),
  /** Whether the viewer has reported the post. */
  is_report: yesNo,
})

export type TimelinePost = Shaped<typeof postShape> & {
  /**
   * The viewer has just reported the post. Its card says thank you until a feed loads the post
   * again.
   */
  reported?: boolean
}

/** A post as one answer of the server describes it. Some fields may be missing. */
export type SentPost = Pick<TimelinePost, 'id'> & Partial<TimelinePost>

/**
 * Keeps only the fields that the server has sent: the defaults of `postShape` would replace values
 * that the app knows.
 */
export const sentPostShape: Shape<SentPost> = {
  read(sent, misfits) {
    const post: SentPost | undefined = postShape.read(sent, misfits)
    if (!post) return undefined
    const sentFields = Object.entries(post).filter(([name]) => Object.hasOwn(sent as object, name))
    return {...(Object.fromEntries(sentFields) as Partial<TimelinePost>), id: post.id}
  },
}
