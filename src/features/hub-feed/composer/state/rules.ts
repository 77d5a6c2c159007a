import {isSameText} from '@/core/format/text'

import {wordsOf} from '../../mentions/markup'
import type {TimelineMedia, TimelinePost} from '../../state/types'
import type {PostFeedRequest} from './postFeedApi'

export const MOST_PHOTOS = 5
export const MOST_LETTERS = 1000

/** Only a photo that was picked on this phone has a `name`. */
export type FormMedia = TimelineMedia & {name?: string}

type StoredPost = Pick<TimelinePost, 'description' | 'media_list'>

/** A draft that went out, and whose answer was lost. */
export type UnansweredTry = {
  /** What `newMediaOf` said of it by then. */
  media: string
  /** Of a new post: the member's newest posts before it, by their ids. */
  before?: string[]
}

/** All that a member has put into a composer. */
export type PostDraft = {
  /** The post that is edited, as it was when the edit began. */
  stored: StoredPost | null
  /** The text box, in mention markup. */
  text: string
  /** Photos and a video link side by side; the mode says which kind is sent. */
  media: FormMedia[]
  /** True: photos. False: a video link. Absent until the member chooses. */
  isPhotoMode: boolean | undefined
  videoField: string
  /** What is known of it after a lost answer, and lets the next try look for it. */
  unanswered?: UnansweredTry
}

export const EMPTY_DRAFT: PostDraft = {
  stored: null,
  text: '',
  media: [],
  isPhotoMode: undefined,
  videoField: '',
}

export const photosOf = (media: FormMedia[]) => media.filter(({type}) => type === 'Image')
export const videosOf = (media: FormMedia[]) => media.filter(({type}) => type === 'Video')
export const videoLinkOf = (media: FormMedia[] = []) => videosOf(media)[0]?.url ?? ''

/** An edit begins with what is stored. */
export function draftOf({description: sent, media_list}: StoredPost): PostDraft {
  // As a text field holds it, or an untouched text would count as changed.
  const description = sent.replaceAll('\r\n', '\n')
  return {
    stored: {description, media_list},
    text: description && `${description} `,
    media: media_list,
    isPhotoMode: modeOf(media_list),
    videoField: videoLinkOf(media_list),
  }
}

/**
 * An edit goes on from what the server has by now. All that the member has not changed is taken from
 * there, or old words would overwrite what was written on another device.
 */
export function renewedDraft(draft: PostDraft, post: StoredPost): PostDraft {
  const fresh = draftOf(post)
  const hasArrived = draft.unanswered?.media === newMediaOf(draft) && isStored(draft, post)
  if (!draft.stored || hasArrived) return fresh

  const text = hasOwnText(draft) ? draft.text : fresh.text
  if (!hasOwnMedia(draft)) return {...fresh, text, unanswered: draft.unanswered}

  const added = draft.media.filter(({image_id}) => !image_id)
  const removedIds = idsMissingFrom(draft.media, draft.stored.media_list)
  // What has come since a lost try are the server's copies of what was added here.
  const hasCopies = draft.unanswered && added.length > 0
  const copyIds = hasCopies ? idsMissingFrom(draft.stored.media_list, fresh.media) : []
  const droppedIds = [...removedIds, ...copyIds]
  const kept = fresh.media.filter(({image_id = ''}) => !droppedIds.includes(image_id))
  return {...draft, text, media: [...kept, ...added], stored: fresh.stored}
}

function modeOf([first]: TimelineMedia[]) {
  if (first?.type === 'Image') return true
  return first?.type === 'Video' ? false : undefined
}

export const requestOf = (draft: PostDraft): PostFeedRequest => ({
  ...wordsOf(draft.text),
  ...mediaRequestOf(draft),
})

/** Only the media of the chosen mode travel. */
const chosenMediaOf = ({media, isPhotoMode, videoField}: PostDraft) => ({
  photos: isPhotoMode ? photosOf(media) : [],
  // The draft holds a link for some seconds after its field was emptied.
  videos: isPhotoMode || !videoField ? [] : videosOf(media),
})

/** What is stored of the other kind is deleted. */
function mediaRequestOf(draft: PostDraft) {
  const {stored} = draft
  const {photos, videos} = chosenMediaOf(draft)

  return {
    photos: photos.flatMap(({url, name}) => (name ? [{uri: url, name, type: 'image/jpeg'}] : [])),
    videos: videos.map(({url, meta = ''}) => ({uri: url, meta})),
    deletedPhotoIds: idsMissingFrom(photos, photosOf(stored?.media_list ?? [])),
    deletedVideoIds: idsMissingFrom(videos, videosOf(stored?.media_list ?? [])),
  }
}

/** Whether the member's own words, begun before, stand against words that have come since. */
export const replacesNews = (before: PostDraft, renewed: PostDraft) =>
  before.stored !== null &&
  before.stored.description !== renewed.stored?.description &&
  hasOwnText(renewed)

/** Whether the server's copy of an edited post is what this draft was to make of it. */
export const isStored = (draft: PostDraft, {description = '', media_list}: Partial<StoredPost>) =>
  isSameText(description, wordsOf(draft.text).description) && hasMediaOf(draft, media_list)

/** Whether a stored post has the media of this draft, as far as the server's copies can tell. */
export function hasMediaOf(draft: PostDraft, media_list: TimelineMedia[] = []) {
  const {photos, videos} = chosenMediaOf(draft)
  const {deletedPhotoIds, deletedVideoIds} = mediaRequestOf(draft)
  const deletedIds = [...deletedPhotoIds, ...deletedVideoIds]
  return (
    media_list.length === photos.length + videos.length &&
    !media_list.some(({image_id}) => image_id && deletedIds.includes(image_id))
  )
}

const idsMissingFrom = (kept: FormMedia[], stored: TimelineMedia[]) =>
  stored.flatMap(({image_id}) =>
    image_id && !kept.some(media => media.image_id === image_id) ? [image_id] : [],
  )

/**
 * The photos and the link that a draft sends. The server's copies have other addresses: whether they are
 * these, only a draft that still sends the same can tell.
 */
export function newMediaOf(draft: PostDraft) {
  const {photos, videos} = mediaRequestOf(draft)
  return [...photos, ...videos].map(({uri}) => uri).join()
}

/** A video is told by its link, since the preview makes a new item of the same one. */
function changesMedia(draft: PostDraft) {
  const {photos, deletedPhotoIds, videos} = mediaRequestOf(draft)
  const changesVideo = (videos[0]?.uri ?? '') !== videoLinkOf(draft.stored?.media_list)
  return photos.length > 0 || deletedPhotoIds.length > 0 || changesVideo
}

export function canBePosted(draft: PostDraft) {
  const {text, media, isPhotoMode, videoField, stored} = draft
  const {description} = wordsOf(text)
  const isLinkSettled = isPhotoMode || !videoField || videoField === videoLinkOf(media)
  const isNews = description !== stored?.description || changesMedia(draft)
  return description !== '' && isLinkSettled && isNews
}

/** Whether leaving would lose anything, be it fit to post or not. */
export const hasWorkToLose = (draft: PostDraft) => hasOwnText(draft) || hasOwnMedia(draft)

const hasOwnText = ({text, stored}: PostDraft) => text.trim() !== (stored?.description.trim() ?? '')

const hasOwnMedia = (draft: PostDraft) =>
  draft.videoField !== videoLinkOf(draft.stored?.media_list) ||
  draft.media.some(({name}) => name) ||
  changesMedia(draft)

/** Line breaks are free: they are not counted, and the box takes that many more. */
export function lengthOf({text}: PostDraft) {
  const {description_plain_text: plainText} = wordsOf(text)
  const lineBreaks = plainText.split('\n').length - 1
  return {letters: plainText.length - lineBreaks, limit: MOST_LETTERS + lineBreaks}
}
