/*
 * Answers the feed's read requests: the list of posts, one post, and a gallery of single media
 * items. Each handler first takes the viewer from the session, then selects from the posts in the
 * shared state and shapes the result as response records. Filters run before paging, so a page is
 * cut from the posts that the viewer may get in that list.
 */
import {createArea, type Call} from '../frame/area.ts'
import {ok} from '../frame/envelope.ts'
import {pageOf} from '../frame/paging.ts'
import {oneOf, readQuery} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {findPost} from './model.ts'
import {mediaRecord, postRecord} from './views.ts'

export const readingRoutes = createArea()

// Just a missing `id` selects the list. An empty one still goes to showPost.
readingRoutes.get('/feed/list', c => (c.req.query('id') === undefined ? listPosts(c) : showPost(c)))

/** A post that is not public is listed for its author only. */
function listPosts(c: Call) {
  const viewer = requireMember(c)
  const query = readQuery(c, ['page', 'limit', 'memberid'])
  const posts = c.var.state.hubFeed.posts
    .filter(post => query.memberid === '' || post.authorId === query.memberid)
    .filter(post => post.standing === 'public' || post.authorId === viewer.id)
  return ok(
    c,
    pageOf(posts, query).map(post => postRecord(c, viewer, post)),
  )
}

/** For a post that doesn't exist, the server answers with success and an empty list. */
function showPost(c: Call) {
  const viewer = requireMember(c)
  const post = findPost(c.var.state, readQuery(c, ['id']).id)
  return ok(c, post ? postRecord(c, viewer, post) : [])
}

readingRoutes.get('/feed/gallery', c => {
  const viewer = requireMember(c)
  const query = readQuery(c, ['type', 'page', 'limit', 'memberid'])
  const type = oneOf(query, 'type', ['foto', 'video']) === 'foto' ? 'Image' : 'Video'
  // An empty `memberid` means the viewer. Unlike in the list, even the author's own posts are left
  // out here unless they are public.
  const items = c.var.state.hubFeed.posts
    .filter(post => post.authorId === (query.memberid || viewer.id) && post.standing === 'public')
    .flatMap(post => post.media.filter(media => media.type === type).map(media => ({post, media})))

  // Pages count media, not posts: a post with five photos gives five rows that share one
  // `id_feed`.
  const rows = pageOf(items, query).map(({post, media}) => {
    const {url, meta} = mediaRecord(c, media)
    const {id, plainText, created} = post
    return {id_feed: id, url, meta, description_plain_text: plainText, feed_created: created}
  })
  return ok(c, rows)
})
