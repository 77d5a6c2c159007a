import {validateImageFormat} from '@/core/format/files'
import {readCell} from '@/core/state/cells'
import type {PickedFile} from '@/platform/mediaPicker/contract'

import type {PreviewData} from '../../linkPreview/previewData'
import {afPostDraft, changeDraft} from './postDraft'
import {MOST_PHOTOS, photosOf, videosOf, type FormMedia} from './rules'

// A post has photos or one video. The draft keeps both kinds, and `isPhotoMode` says which is sent.

const readDraft = (postId: string) => readCell(afPostDraft(postId))

/** Returns false if a file was left out because of its format. */
export function addPhotos(postId: string, files: PickedFile[]) {
  const {media} = readDraft(postId)
  const picked = files
    .filter(({name}) => validateImageFormat(name))
    .map(({uri, name}) => ({type: 'Image', url: uri, name}))
  const photos = [...photosOf(media), ...picked].slice(0, MOST_PHOTOS)
  changeDraft(postId, {media: [...videosOf(media), ...photos]})
  return picked.length === files.length
}

export function removePhoto(postId: string, photo: FormMedia) {
  const {media, videoField, isPhotoMode} = readDraft(postId)
  const others = photosOf(media).filter(each => each !== photo)
  const mode = others.length > 0 ? isPhotoMode : modeWithoutPhotos(videoField)
  changeDraft(postId, {media: others, isPhotoMode: mode})
}

export function erasePhotos(postId: string) {
  const {media, videoField} = readDraft(postId)
  changeDraft(postId, {media: videosOf(media), isPhotoMode: modeWithoutPhotos(videoField)})
}

const modeWithoutPhotos = (videoField: string) => (videoField ? false : undefined)

/** Updates the draft's video with what the link preview has found. */
export function takePreview(postId: string, {video, link, image}: PreviewData = {}) {
  const {media, videoField, stored} = readDraft(postId)
  const photos = photosOf(media)
  if (video && link) {
    const found = {type: 'Video', url: link, meta: image?.url ?? ''}
    return changeDraft(postId, {media: [...photos, found], videoField: link})
  }

  // An edited post keeps its video, even if the video's page no longer exists.
  const kept = videosOf(stored?.media_list ?? []).filter(({url}) => url === videoField)
  changeDraft(postId, {media: [...photos, ...kept]})
}

export function eraseVideo(postId: string) {
  const photos = photosOf(readDraft(postId).media)
  changeDraft(postId, {media: photos, isPhotoMode: photos.length > 0 || undefined, videoField: ''})
}
