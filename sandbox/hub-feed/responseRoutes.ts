/*
 * Handles what members do in response to a post: reactions, shares and comments. Handlers that
 * change something get their post through publicPost, check the input, and then change the post in
 * the shared state directly. Answers are built after the change, so their counts and texts are the
 * new ones. Notices go out through the helpers for reactions, comments and mentions.
 */
import {createArea} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {openForm} from '../frame/lists.ts'
import {pageOf} from '../frame/paging.ts'
import {oneOf, readMultipart, readQuery, readUrlEncoded} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import type {State} from '../state.ts'
import {findPost, publicPost} from './model.ts'
import {kindRecord, REACTION_KINDS, reactionSummary} from './reactions.ts'
import {addComment, toggleReaction} from './responses.ts'
import {commentRecord} from './views.ts'
import {readWords, tellMentioned} from './words.ts'

export const responseRoutes = createArea()

responseRoutes.get('/reaction', c => {
  requireMember(c)
  return ok(
    c,
    REACTION_KINDS.map(kind => kindRecord(c, kind)),
  )
})

/**
 * Sending the same reaction a second time removes it. The answer names the reaction in both cases.
 */
responseRoutes.post('/feed/likedmobile', c => {
  const member = requireMember(c)
  const {id, type} = readUrlEncoded(c, ['id', 'type'])
  const post = publicPost(c.var.state, id)
  // Checked before the toggle, so an unknown kind is never stored on the post.
  const kind = REACTION_KINDS.find(each => each.id === type) ?? refuse('Reaksi tidak ditemukan')
  toggleReaction(c.var.state, member, post, type)

  const totals = {total_count: post.reactions.size, reaction_list: reactionSummary(c, post)}
  // The order matters: kindRecord also has an `id`, that of the kind, and the post's id must
  // replace it. The kind's id is still sent as `type`.
  return ok(c, {...kindRecord(c, kind), id, type, ...totals})
})

responseRoutes.post('/feed/shared', c => {
  requireMember(c)
  const fields = readMultipart(c, ['id', 'type'])
  // Called for its check alone. The result isn't needed, because one value is allowed.
  oneOf(fields, 'type', ['feed'])
  const post = publicPost(c.var.state, fields.id)
  post.shares += 1
  return ok(c, {share_count: post.shares})
})

responseRoutes.get('/comment', c => {
  requireMember(c)
  const query = readQuery(c, ['page', 'limit', 'feedid'])
  // An unknown post gives an empty list here, not a refusal.
  const comments = findPost(c.var.state, query.feedid)?.comments ?? []
  return ok(
    c,
    pageOf(comments, query).map(comment => commentRecord(c, comment)),
  )
})

responseRoutes.post('/feed/comment', c => {
  const {state} = c.var
  const author = requireMember(c)
  const form = openForm(c)
  const post = publicPost(state, form.text('id'))
  const {words, mentionedIds} = readWords(form)
  form.finish()

  const comment = addComment(state, author, post, words)
  tellMentioned(state, {author, post, mentionedIds})
  const data = {id: post.id, commentid: comment.id, description: comment.text}
  return ok(c, data, 'Berhasil menambahkan komentar')
})

responseRoutes.post('/feed/commentupdate', c => {
  const author = requireMember(c)
  const form = openForm(c)
  const {post, comment} = knownComment(c.var.state, form.text('id'))
  const {words, mentionedIds} = readWords(form)
  form.finish()
  // Comes before the notices and the edit, so a refused request changes nothing.
  if (comment.authorId !== author.id) refuse('Ini bukan komentar kamu')

  // Must run before the new words are assigned, while `comment.text` is still the earlier text.
  // Afterwards each mention would count as an old one and nobody would be notified.
  tellMentioned(c.var.state, {author, post, mentionedIds, earlierText: comment.text})
  Object.assign(comment, words, {isEdited: true})
  return ok(c, {id: comment.id, description: comment.text}, 'Komentar berhasil diubah')
})

responseRoutes.post('/feed/commentdelete', c => {
  const member = requireMember(c)
  const {post, comment} = knownComment(c.var.state, readMultipart(c, ['id']).id)
  // Both the comment's writer and the author of the post may delete it.
  if (![comment.authorId, post.authorId].includes(member.id)) refuse('Ini bukan komentar kamu')

  post.comments = post.comments.filter(each => each !== comment)
  return ok(c, {id: comment.id}, 'Berhasil menghapus komentar')
})

/**
 * A request names a comment without its post, so all posts are searched until one has it. The post
 * then goes through publicPost, as it does for the other changes.
 */
function knownComment(state: State, id: string) {
  for (const post of state.hubFeed.posts) {
    const comment = post.comments.find(each => each.id === id)
    if (comment) return {post: publicPost(state, post.id), comment}
  }
  return refuse('Komentar tidak ditemukan')
}
