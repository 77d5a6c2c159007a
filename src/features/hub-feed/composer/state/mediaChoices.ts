import {validateImageFormat} from '@/core/format/files'
import {readCell, resetCell, writeCell} from '@/core/state/cells'
import type {PickedFile} from '@/platform/mediaPicker/contract'

import type {PreviewData} from '../../linkPreview/previewData'
import {aInputVideo, aIsUploadTimelineImage, aPostMedia} from './createPostState'
import {MOST_PHOTOS, photosOf, videosOf, type FormMedia} from './rules'

// A post carries photos or one video. The form keeps both kinds, and the mode says which is meant.

/** Returns false when a file was left out for its format. */
export function addPhotos(files: PickedFile[]) {
  const picked = files
    .filter(({name}) => validateImageFormat(name))
    .map(({uri, name}) => ({type: 'Image', url: uri, name}))
  writeCell(aPostMedia, media => [
    ...videosOf(media),
    ...[...photosOf(media), ...picked].slice(0, MOST_PHOTOS),
  ])
  return picked.length === files.length
}

export function removePhoto(photo: FormMedia) {
  const others = photosOf(readCell(aPostMedia)).filter(each => each !== photo)
  writeCell(aPostMedia, others)
  if (others.length === 0) leavePhotoMode()
}

export function erasePhotos() {
  writeCell(aPostMedia, videosOf)
  leavePhotoMode()
}

const leavePhotoMode = () =>
  writeCell(aIsUploadTimelineImage, readCell(aInputVideo) ? false : undefined)

/** A link that counts as a video joins the post, and takes the place of what was typed. */
export function takePreview({video, link, image}: PreviewData = {}) {
  const videos = video && link ? [{type: 'Video', url: link, meta: image?.url ?? ''}] : []
  writeCell(aPostMedia, media => [...photosOf(media), ...videos])
  if (video && link) writeCell(aInputVideo, link)
}

export function eraseVideo() {
  writeCell(aPostMedia, photosOf)
  writeCell(aIsUploadTimelineImage, readCell(aPostMedia).length > 0 || undefined)
  resetCell(aInputVideo)
}
