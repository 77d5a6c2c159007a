/*
 * Lets members add, edit and delete their own hub posts. Adding and editing read the whole form
 * and check the media before they touch a post, so a refused request leaves the posts as they
 * were. A new post then goes to those it mentions and to the members whom the sandbox plays.
 * Editing and deleting first pass through `ownPost`.
 */
import type {Member} from '../account/member.ts'
import {createArea, type Call} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {serverTime} from '../frame/formats.ts'
import {openForm, type Form} from '../frame/lists.ts'
import {readUrlEncoded} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {keepPicture} from '../media/uploads.ts'
import type {State} from '../state.ts'
import {letMembersRespond} from './audience.ts'
import {createPost, publicPost, type Media} from './model.ts'
import {mediaRecord} from './views.ts'
import {readWords, tellMentioned} from './words.ts'

const MOST_PHOTOS = 5

export const postingRoutes = createArea()

postingRoutes.post('/feed/add', c => {
  const {state} = c.var
  const author = requireMember(c)
  const form = openForm(c)
  const {words, mentionedIds} = readWords(form)
  const media = readMedia(c, form)
  form.finish()
  checkMedia(media)

  const id = state.hubFeed.nextId()
  const post = createPost({id, authorId: author.id, created: serverTime(), ...words, media})
  // Put in front, because `posts` holds the newest first.
  state.hubFeed.posts.unshift(post)
  tellMentioned(state, {author, post, mentionedIds})
  letMembersRespond(state, post)
  return ok(c, {id}, 'Postingan berhasil dibuat')
})

postingRoutes.post('/feed/update', c => {
  const {state} = c.var
  const author = requireMember(c)
  const form = openForm(c)
  const post = ownPost(state, author, form.text('id'))
  const {words, mentionedIds} = readWords(form)
  const added = readMedia(c, form)
  const deletedIds = [...form.texts('deletedimage'), ...form.texts('deletedvideo')]
  form.finish()
  // One id that is not on this post refuses the whole edit, before anything is removed.
  if (deletedIds.some(id => !post.media.some(media => media.id === id))) {
    refuse('Media tidak ditemukan')
  }

  // With every edit, the app sends an unchanged video again. It must not be added twice.
  const kept = post.media.filter(media => !deletedIds.includes(media.id))
  // Only kept media are compared. If the post keeps video A and the app sends A again, the list
  // still has one entry; if A is deleted in the same request, the one sent counts as new.
  const media = [...kept, ...added.filter(({url}) => !kept.some(each => isAt(c, each, url)))]
  checkMedia(media)

  // Must come before `Object.assign`, which overwrites the earlier text that is passed here.
  tellMentioned(state, {author, post, mentionedIds, earlierText: post.text})
  // Changes the post in place, so its reactions, comments and shares stay.
  Object.assign(post, words, {media, isEdited: true})
  const saved = {image: savedMedia(c, media, 'Image'), video: savedMedia(c, media, 'Video')}
  return ok(c, {id: post.id, description: post.text, ...saved}, 'Postingan berhasil diubah')
})

postingRoutes.post('/feed/delete', c => {
  const {state} = c.var
  const post = ownPost(state, requireMember(c), readUrlEncoded(c, ['id']).id)
  // Responses still waiting for this post look it up by id, no longer find it, and do nothing.
  state.hubFeed.posts = state.hubFeed.posts.filter(each => each !== post)
  return ok(c, {id: post.id}, 'Postingan berhasil dihapus')
})

/**
 * Goes through `publicPost`, so even the author cannot edit or delete a post that is hidden, under
 * review or removed.
 */
function ownPost(state: State, member: Member, id: string) {
  const post = publicPost(state, id)
  return post.authorId === member.id ? post : refuse('Ini bukan postingan kamu')
}

function readMedia(c: Call, form: Form): Media[] {
  const {nextId} = c.var.state.hubFeed
  const photos = form.files('image').map(photo => keepPicture(c, photo))
  const videos = form.texts('video')
  const thumbnails = form.texts('video_meta')
  // Videos and thumbnails are paired by position, so the two lists must be equally long.
  if (thumbnails.length !== videos.length) refuse('Each "video" needs its "video_meta"', 400)

  return [
    ...photos.map((url): Media => ({id: nextId(), type: 'Image', url})),
    ...videos.map((url, at): Media => ({
      id: nextId(),
      type: 'Video',
      url,
      thumbnail: thumbnails[at],
    })),
  ]
}

/**
 * A video must stand alone: five photos pass, but one video with one photo makes two and is
 * refused. An edit counts the kept media too.
 */
function checkMedia(media: Media[]) {
  const hasVideo = media.some(({type}) => type === 'Video')
  if (media.length > (hasVideo ? 1 : MOST_PHOTOS)) refuse('Maksimal 5 foto atau 1 video')
}

/**
 * Compares with the URL that `mediaRecord` gives the app, since that is the one the app sends
 * back, and not with the stored one.
 */
const isAt = (c: Call, media: Media, url: string) => mediaRecord(c, media).url === url

const savedMedia = (c: Call, media: Media[], type: Media['type']) =>
  media
    .filter(each => each.type === type)
    .map(each => mediaRecord(c, each))
    .map(({image_id, url, meta}) => ({image_id: Number(image_id), image_url: url, meta}))
