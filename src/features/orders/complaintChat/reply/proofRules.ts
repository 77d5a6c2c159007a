import type {UploadFile} from '@/core/api/envelope'
import type {PickedFile} from '@/platform/mediaPicker/contract'

const MB = 1024 * 1024
const VIDEO_TOO_LARGE = 'Video yang dipilih lebih besar dari 20 MB'

/** The videos that are accepted from the gallery, with the extension for their upload. */
const VIDEO_EXTENSIONS: Partial<Record<string, string>> = {
  'video/mp4': '.mp4',
  // Phones and browsers have different types for an mkv.
  'video/mkv': '.mkv',
  'video/x-matroska': '.mkv',
  'video/matroska': '.mkv',
}

type Judged = Pick<PickedFile, 'type' | 'sizeBytes'>

/** Why a file from the gallery is not accepted as a proof. Undefined if it is. */
export function galleryProblem({type, sizeBytes}: Judged) {
  if (type.includes('video/') && !VIDEO_EXTENSIONS[type]) {
    return 'Format yang diperbolehkan adalah gambar, mp4 dan mkv.'
  }
  if (type === 'video/mp4' && sizeBytes > 20 * MB) return VIDEO_TOO_LARGE
  if (type.includes('image') && sizeBytes > 2 * MB) {
    return 'Gambar yang dipilih lebih besar dari 2 MB'
  }
}

export const cameraVideoProblem = ({sizeBytes}: Judged) =>
  sizeBytes > 20 * MB ? VIDEO_TOO_LARGE : undefined

export const uploadOf = ({uri, name, type}: PickedFile): UploadFile => ({
  uri,
  name: name + (VIDEO_EXTENSIONS[type] ?? ''),
  type,
})
