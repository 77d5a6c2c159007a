/*
 * Shapes posts, comments and media into the records that the app receives. Posts and comments
 * share the fields about the text and its author, and each adds its own. A post's record depends
 * on the viewer, because it tells whether that member has reacted to it or reported it.
 */
import type {Member} from '../account/member.ts'
import {categoryOf, uuidOf} from '../account/profileRecord.ts'
import {memberWithId} from '../account/state.ts'
import {addressOf, type Call} from '../frame/area.ts'
import {STANDINGS, type Comment, type Media, type Post, type Words} from './model.ts'
import {kindRecord, REACTION_KINDS, reactionSummary} from './reactions.ts'

/**
 * A missing flag counts as false and gives '0'.
 */
const flagText = (isSo = false) => (isSo ? '1' : '0')

/**
 * Paths that start with a slash get the server's address in front. Other URLs stay as they are,
 * and a missing one becomes an empty string.
 */
const wholeAddress = (c: Call, url = '') => (url.startsWith('/') ? addressOf(c, url) : url)

export const mediaRecord = (c: Call, {id, type, url, thumbnail}: Media) => ({
  image_id: id,
  type,
  url: wholeAddress(c, url),
  meta: wholeAddress(c, thumbnail),
})

function writingFields(c: Call, writing: Words & {id: string; authorId: string}) {
  const author = memberWithId(c.var.state, writing.authorId)
  return {
    id: writing.id,
    description: writing.text,
    description_plain_text: writing.plainText,
    member: author.name,
    member_id: author.id,
    member_uuid: uuidOf(author),
    member_code: author.memberCode,
    member_username: author.username,
    member_photo: addressOf(c, author.photo),
    member_category: categoryOf(author),
  }
}

export function postRecord(c: Call, viewer: Member, post: Post) {
  // Without a reaction from the viewer, `kind` and `own` are undefined. The type is then null,
  // while the name and the icon are empty strings.
  const kind = REACTION_KINDS.find(({id}) => id === post.reactions.get(viewer.id))
  const own = kind && kindRecord(c, kind)

  return {
    ...writingFields(c, post),
    status: post.isEdited ? 'Diedit' : 'Aktif',
    status_code: STANDINGS[post.standing],
    reason_deleted: post.removalReason ?? '',
    reaction_status_by_member: own !== undefined,
    reaction_type_by_member: own?.id ?? null,
    reaction_name_by_member: own?.name ?? '',
    reaction_icon_by_member: own?.image ?? '',
    reaction_count: post.reactions.size,
    reaction_list: reactionSummary(c, post),
    media_list: post.media.map(media => mediaRecord(c, media)),
    comment_count: post.comments.length,
    share_count: post.shares,
    share_url: addressOf(c, '/web/hub'),
    feed_created: post.created,
    is_report: flagText(post.reports.some(report => report.memberId === viewer.id)),
  }
}

/**
 * An edited comment is marked by '1' in `status_comment`; its `status` doesn't change. A post
 * shows the edit in `status` instead.
 */
export const commentRecord = (c: Call, comment: Comment) => ({
  ...writingFields(c, comment),
  comment_created: comment.created,
  status: 'Aktif',
  status_comment: flagText(comment.isEdited),
})
