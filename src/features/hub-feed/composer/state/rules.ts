import type {HubWords} from '../../mentions/markup'
import type {TimelineMedia, TimelinePost} from '../../state/types'
import type {PostFeedRequest} from './postFeedApi'

export const MOST_PHOTOS = 5
export const MOST_LETTERS = 1000

/** Only a photo that was picked on this phone has a `name`. */
export type FormMedia = TimelineMedia & {name?: string}

export type PostForm = HubWords & {media_list: FormMedia[]}

export type Draft = {
  form: PostForm
  /** True: photos. False: a video link. Absent until the member chooses. */
  isPhotoMode: boolean | undefined
  videoField: string
  /** The post that is being edited. */
  stored: Pick<TimelinePost, 'description' | 'media_list'> | null
}

export const photosOf = (media: FormMedia[]) => media.filter(({type}) => type === 'Image')
export const videosOf = (media: FormMedia[]) => media.filter(({type}) => type === 'Video')
export const videoLinkOf = (media: FormMedia[] = []) => videosOf(media)[0]?.url ?? ''

/** The mode in which an edit opens. */
export function modeOf([first]: TimelineMedia[]) {
  if (first?.type === 'Image') return true
  return first?.type === 'Video' ? false : undefined
}

/** Only the media of the chosen mode travel, and what is stored of the other kind is deleted. */
export function requestOf({form, isPhotoMode, videoField, stored}: Draft): PostFeedRequest {
  const {media_list, ...words} = form
  const photos = isPhotoMode ? photosOf(media_list) : []
  // The form holds a link for some seconds after its field was emptied.
  const videos = isPhotoMode || !videoField ? [] : videosOf(media_list)

  return {
    ...words,
    photos: photos.flatMap(({url, name}) => (name ? [{uri: url, name, type: 'image/jpeg'}] : [])),
    videos: videos.map(({url, meta = ''}) => ({uri: url, meta})),
    deletedPhotoIds: idsMissingFrom(photos, photosOf(stored?.media_list ?? [])),
    deletedVideoIds: idsMissingFrom(videos, videosOf(stored?.media_list ?? [])),
  }
}

const idsMissingFrom = (kept: FormMedia[], stored: TimelineMedia[]) =>
  stored.flatMap(({image_id}) =>
    image_id && !kept.some(media => media.image_id === image_id) ? [image_id] : [],
  )

/** A video is told by its link, since the preview makes a new item of the same one. */
function changesMedia(draft: Draft) {
  const {photos, deletedPhotoIds, videos} = requestOf(draft)
  const changesVideo = (videos[0]?.uri ?? '') !== videoLinkOf(draft.stored?.media_list)
  return photos.length > 0 || deletedPhotoIds.length > 0 || changesVideo
}

export function canBePosted(draft: Draft) {
  const {form, isPhotoMode, videoField, stored} = draft
  const isLinkSettled = isPhotoMode || !videoField || videoField === videoLinkOf(form.media_list)
  const isNews = form.description !== stored?.description || changesMedia(draft)
  return form.description !== '' && isLinkSettled && isNews
}

/** Whether leaving would lose anything, be it fit to post or not. */
export function differsFromStart(draft: Draft, typedText: string) {
  const {form, videoField, stored} = draft
  return (
    typedText.trim() !== (stored?.description.trim() ?? '') ||
    videoField !== videoLinkOf(stored?.media_list) ||
    form.media_list.some(({name}) => name) ||
    changesMedia(draft)
  )
}

/** Line breaks are free: they are not counted, and the box takes that many more. */
export function lengthOf(plainText: string) {
  const lineBreaks = plainText.split('\n').length - 1
  return {letters: plainText.length - lineBreaks, limit: MOST_LETTERS + lineBreaks}
}
