import {wordsOf} from '../../mentions/markup'
import type {TimelineMedia, TimelinePost} from '../../state/types'
import type {PostFeedRequest} from './postFeedApi'

export const MOST_PHOTOS = 5
export const MOST_LETTERS = 1000

/** Only a photo that was picked on this phone has a `name`. */
export type FormMedia = TimelineMedia & {name?: string}

/** All that a member has put into a composer. */
export type PostDraft = {
  /** The text box, in mention markup. */
  text: string
  /** Photos and a video link side by side; the mode says which kind is sent. */
  media: FormMedia[]
  /** True: photos. False: a video link. Absent until the member chooses. */
  isPhotoMode: boolean | undefined
  videoField: string
  /** When the first try to send it went out whose answer was lost. */
  lostAt?: number
}

export const EMPTY_DRAFT: PostDraft = {text: '', media: [], isPhotoMode: undefined, videoField: ''}

type StoredPost = Pick<TimelinePost, 'description' | 'media_list'>

/** A draft beside the post that it changes, if it does. */
export type Draft = PostDraft & {stored: StoredPost | null}

export const photosOf = (media: FormMedia[]) => media.filter(({type}) => type === 'Image')
export const videosOf = (media: FormMedia[]) => media.filter(({type}) => type === 'Video')
export const videoLinkOf = (media: FormMedia[] = []) => videosOf(media)[0]?.url ?? ''

/** An edit begins with what is stored. */
export const draftOf = ({description, media_list}: StoredPost): PostDraft => ({
  text: description && `${description} `,
  media: media_list,
  isPhotoMode: modeOf(media_list),
  videoField: videoLinkOf(media_list),
})

function modeOf([first]: TimelineMedia[]) {
  if (first?.type === 'Image') return true
  return first?.type === 'Video' ? false : undefined
}

export const requestOf = (draft: Draft): PostFeedRequest => ({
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
function mediaRequestOf(draft: Draft) {
  const {stored} = draft
  const {photos, videos} = chosenMediaOf(draft)

  return {
    photos: photos.flatMap(({url, name}) => (name ? [{uri: url, name, type: 'image/jpeg'}] : [])),
    videos: videos.map(({url, meta = ''}) => ({uri: url, meta})),
    deletedPhotoIds: idsMissingFrom(photos, photosOf(stored?.media_list ?? [])),
    deletedVideoIds: idsMissingFrom(videos, videosOf(stored?.media_list ?? [])),
  }
}

/** Whether a stored post has the media of this draft, as far as the server's copies can tell. */
export function hasMediaOf(draft: Draft, {media_list}: StoredPost) {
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

/** A video is told by its link, since the preview makes a new item of the same one. */
function changesMedia(draft: Draft) {
  const {photos, deletedPhotoIds, videos} = mediaRequestOf(draft)
  const changesVideo = (videos[0]?.uri ?? '') !== videoLinkOf(draft.stored?.media_list)
  return photos.length > 0 || deletedPhotoIds.length > 0 || changesVideo
}

export function canBePosted(draft: Draft) {
  const {text, media, isPhotoMode, videoField, stored} = draft
  const {description} = wordsOf(text)
  const isLinkSettled = isPhotoMode || !videoField || videoField === videoLinkOf(media)
  const isNews = description !== stored?.description || changesMedia(draft)
  return description !== '' && isLinkSettled && isNews
}

/** Whether leaving would lose anything, be it fit to post or not. */
export const hasWorkToLose = (draft: Draft) =>
  draft.text.trim() !== (draft.stored?.description.trim() ?? '') ||
  draft.videoField !== videoLinkOf(draft.stored?.media_list) ||
  draft.media.some(({name}) => name) ||
  changesMedia(draft)

/** Line breaks are free: they are not counted, and the box takes that many more. */
export function lengthOf({text}: PostDraft) {
  const {description_plain_text: plainText} = wordsOf(text)
  const lineBreaks = plainText.split('\n').length - 1
  return {letters: plainText.length - lineBreaks, limit: MOST_LETTERS + lineBreaks}
}
