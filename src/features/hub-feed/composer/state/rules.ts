import {isSameText} from '@/core/format/text'

import {wordsOf} from '../../mentions/markup'
import type {TimelineMedia, TimelinePost} from '../../state/types'
import type {PostFeedRequest} from './postFeedApi'

export const MOST_PHOTOS = 5
export const MOST_LETTERS = 1000

/** Only a photo that was picked on this phone has a `name`. */
export type FormMedia = TimelineMedia & {name?: string}

type StoredPost = Pick<TimelinePost, 'description' | 'media_list'>

/** What is known about a draft that was sent but got no answer. */
export type UnansweredTry = {
  /** The new photos and the video link that were sent, as one text from `newMediaKeyOf`. */
  media: string
  /**
   * For a new post: the ids of the member's posts from before the first try. If the next try finds a
   * newer post like this draft, it doesn't send a second one.
   */
  before?: string[]
}

/** All that a member has put into a composer. */
export type PostDraft = {
  /** The edited post without the member's changes. Null for a new post. */
  stored: StoredPost | null
  /** The text of the post, in which mentions are markup (`mentions/markup.ts`). */
  text: string
  /** May hold photos and a video at the same time. `isPhotoMode` says which kind is sent. */
  media: FormMedia[]
  /** True: photos. False: a video link. Absent until the member chooses. */
  isPhotoMode: boolean | undefined
  videoField: string
  /** Set if a try to send the draft got no answer. The server may have saved the post. */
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

/** The draft with which an edit begins. */
export function draftOf({description: sent, media_list}: StoredPost): PostDraft {
  // With the server's "\r\n" instead of "\n", an unedited text would count as changed.
  const description = sent.replaceAll('\r\n', '\n')
  return {
    stored: {description, media_list},
    text: description && `${description} `,
    media: media_list,
    isPhotoMode: modeOf(media_list),
    videoField: videoLinkOf(media_list),
  }
}

/** Updates the draft to the server's current post, except for what the member has changed. */
export function renewedDraft(draft: PostDraft, post: StoredPost): PostDraft {
  const fresh = draftOf(post)
  const hasArrived = draft.unanswered?.media === newMediaKeyOf(draft) && isStored(draft, post)
  if (!draft.stored || hasArrived) return fresh

  const text = hasOwnText(draft) ? draft.text : fresh.text
  if (!hasOwnMedia(draft)) return {...fresh, text, unanswered: draft.unanswered}

  const added = draft.media.filter(({image_id}) => !image_id)
  const removedIds = idsMissingFrom(draft.media, draft.stored.media_list)
  // After a lost answer, the server's post may already contain the added photos. Those copies are
  // dropped, since the next save sends the photos again.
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

const chosenMediaOf = ({media, isPhotoMode, videoField}: PostDraft) => ({
  photos: isPhotoMode ? photosOf(media) : [],
  // Without `!videoField`, a link that was just deleted could still be sent.
  videos: isPhotoMode || !videoField ? [] : videosOf(media),
})

/**
 * A post has photos or a video. So a request that sends one kind also deletes the saved media of
 * the other.
 */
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

/**
 * Whether the post's text has changed on the server since `before`, and saving `renewed` would
 * overwrite the newer text.
 */
export const replacesNewerText = (before: PostDraft, renewed: PostDraft) =>
  before.stored !== null &&
  before.stored.description !== renewed.stored?.description &&
  hasOwnText(renewed)

/** Whether the post on the server has the text and the media of this draft. */
export const isStored = (draft: PostDraft, {description = '', media_list}: Partial<StoredPost>) =>
  isSameText(description, wordsOf(draft.text).description) && hasMediaOf(draft, media_list)

/**
 * Compares only the number of media and the deleted ids, since the server gives photos new URLs.
 */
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

/** The new photos and the video link that a draft sends, as one text to compare drafts by. */
export function newMediaKeyOf(draft: PostDraft) {
  const {photos, videos} = mediaRequestOf(draft)
  return [...photos, ...videos].map(({uri}) => uri).join()
}

function changesMedia(draft: PostDraft) {
  const {photos, deletedPhotoIds, videos} = mediaRequestOf(draft)
  // The link preview creates a new object for the same video, so the links are compared.
  const changesVideo = (videos[0]?.uri ?? '') !== videoLinkOf(draft.stored?.media_list)
  return photos.length > 0 || deletedPhotoIds.length > 0 || changesVideo
}

export function canBePosted(draft: PostDraft) {
  const {text, media, isPhotoMode, videoField, stored} = draft
  const {description} = wordsOf(text)
  const isLinkSettled = isPhotoMode || !videoField || videoField === videoLinkOf(media)
  // After a lost answer, the server may have saved the changes that the member has since undone.
  const isNews =
    draft.unanswered !== undefined || description !== stored?.description || changesMedia(draft)
  return description !== '' && isLinkSettled && isNews
}

/** Whether leaving would lose anything, even a draft that can't be posted yet. */
export const hasWorkToLose = (draft: PostDraft) => hasOwnText(draft) || hasOwnMedia(draft)

const hasOwnText = ({text, stored}: PostDraft) => text.trim() !== (stored?.description.trim() ?? '')

const hasOwnMedia = (draft: PostDraft) =>
  draft.videoField !== videoLinkOf(draft.stored?.media_list) ||
  draft.media.some(({name}) => name) ||
  changesMedia(draft)

/** Line breaks don't count as letters, so each one lets the field accept one more character. */
export function lengthOf({text}: PostDraft) {
  const {description_plain_text: plainText} = wordsOf(text)
  const lineBreaks = plainText.split('\n').length - 1
  return {letters: plainText.length - lineBreaks, limit: MOST_LETTERS + lineBreaks}
}
