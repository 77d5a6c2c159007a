/*
 * Lets the member choose photos or videos through a hidden file input and turns each into a
 * `PickedFile`. `choose` waits for the input, then `prepare` gives the file an object URL,
 * measures it and, where `needsRedrawing` says so, replaces it with a copy drawn on a canvas. The
 * URL in a returned file isn't revoked here, so it stays usable for showing and uploading.
 */
import type {MediaPicker, PickedFile, Size} from './contract'
import {
  fitted,
  JPEG_QUALITY,
  needsRedrawing,
  prepareEach,
  redrawnName,
  redrawnType,
  tidyName,
} from './pickedFiles'

const ACCEPTED = {photo: 'image/*', video: 'video/*', mixed: 'image/*,video/*'}
const VIDEO_WAIT_MS = 3000

export const mediaPicker: MediaPicker = {
  async fromGallery({kind = 'photo', limit = 1, ...options} = {}) {
    const files = await choose({accept: ACCEPTED[kind], multiple: limit > 1})
    // The input's `multiple` sets no maximum, so files beyond `limit` are cut off here.
    return prepareEach(files.slice(0, limit), file => prepare(file, options.bound), options)
  },

  // In a phone's browser this opens the camera. On a computer it opens the dialog for choosing a
  // file.
  async fromCamera({kind = 'photo', ...options} = {}) {
    const files = await choose({accept: ACCEPTED[kind], capture: 'environment'})
    return prepareEach(files, file => prepare(file, options.bound), options)
  },

  async askForCamera() {},
}

function choose(options: {accept: string; multiple?: boolean; capture?: string}) {
  const input = Object.assign(
    document.createElement('input'),
    {type: 'file', hidden: true},
    options,
  )
  document.body.append(input)

  return new Promise<File[]>(resolve => {
    // Cancelling must settle the promise too, or the caller would wait forever. The input is new
    // each time, so its list is then empty.
    input.onchange = input.oncancel = () => {
      resolve(Array.from(input.files ?? []))
      input.remove()
    }
    input.click()
  })
}

async function prepare(chosen: File, bound?: Size): Promise<PickedFile> {
  const type = chosen.type || 'application/octet-stream'
  const uri = URL.createObjectURL(chosen)
  const name = tidyName(chosen.name, type)
  const facts = {isNew: true, uri, name, type, sizeBytes: chosen.size} as const
  if (type.startsWith('video/')) return {...facts, ...(await measureVideo(uri))}

  const picture = Object.assign(new Image(), {src: uri})
  // Rejects for a picture that the browser can't decode. The natural size is known only after
  // this.
  await picture.decode()
  const file = {...facts, width: picture.naturalWidth, height: picture.naturalHeight}
  if (!needsRedrawing(file, bound)) return file

  const size = fitted(file, bound)
  const blob = await redraw(picture, size, redrawnType(file))
  // The picture has been drawn by now, so the original's URL can go. The returned file gets one
  // for the new blob.
  URL.revokeObjectURL(uri)
  return {
    ...size,
    isNew: true,
    uri: URL.createObjectURL(blob),
    name: redrawnName(file),
    type: blob.type,
    sizeBytes: blob.size,
  }
}

function redraw(picture: HTMLImageElement, size: Size, type: string) {
  const canvas = Object.assign(document.createElement('canvas'), size)
  const pen = canvas.getContext('2d')
  if (!pen) throw new Error('The browser refused to draw')
  pen.imageSmoothingQuality = 'high'
  pen.drawImage(picture, 0, 0, size.width, size.height)

  return new Promise<Blob>((resolve, reject) => {
    // `toBlob` tells of a failure by passing null, not by throwing.
    const finish = (blob: Blob | null) => (blob ? resolve(blob) : reject(new Error('No picture')))
    canvas.toBlob(finish, type, JPEG_QUALITY)
  })
}

/** A video that this browser can't play counts as square, and can still be uploaded. */
function measureVideo(src: string) {
  const video = Object.assign(document.createElement('video'), {preload: 'metadata', src})
  return new Promise<Size>(resolve => {
    const finish = () => resolve({width: video.videoWidth || 1, height: video.videoHeight || 1})
    video.onloadedmetadata = video.onerror = finish
    // Ends the wait if neither event comes. After an event this call changes nothing, as a promise
    // settles only once.
    setTimeout(finish, VIDEO_WAIT_MS)
  })
}
