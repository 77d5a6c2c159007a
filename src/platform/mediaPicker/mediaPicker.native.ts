import {ImageManipulator, SaveFormat} from 'expo-image-manipulator'
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerAsset,
  type ImagePickerResult,
  type MediaType,
} from 'expo-image-picker'
import {requestPermissionsAsync, saveToLibraryAsync} from 'expo-media-library/legacy'

import type {CameraOptions, MediaKind, MediaPicker, PickedFile, PickOptions, Size} from './contract'
import {
  JPEG_QUALITY,
  needsRedrawing,
  prepareEach,
  redrawnName,
  redrawnType,
  tidyName,
} from './pickedFiles'

const MEDIA_TYPES: Record<MediaKind | 'mixed', MediaType[]> = {
  photo: ['images'],
  video: ['videos'],
  mixed: ['images', 'videos'],
}

export const mediaPicker: MediaPicker = {
  fromGallery: ({kind = 'photo', limit = 1, ...options} = {}) =>
    filesOf(
      launchImageLibraryAsync({
        mediaTypes: MEDIA_TYPES[kind],
        allowsMultipleSelection: limit > 1,
        selectionLimit: limit,
      }),
      options,
    ),

  fromCamera: (options = {}) => filesOf(shoot(options), options),

  async askForCamera() {
    await requestCameraPermissionsAsync().catch(() => undefined)
  },
}

async function shoot({kind = 'photo', onCameraFailed}: CameraOptions) {
  const result = await launchCameraAsync({mediaTypes: MEDIA_TYPES[kind]}).catch(onCameraFailed)
  const shot = result?.assets?.[0]
  // The member can use the picture even if the phone can't save it to the gallery.
  if (shot) keepInPhotos(shot.uri).catch(() => undefined)
  return result
}

async function keepInPhotos(uri: string) {
  // Asks only to write. From Android 13 on, that shows no prompt.
  await requestPermissionsAsync(true, [])
  await saveToLibraryAsync(uri)
}

async function filesOf(picking: Promise<ImagePickerResult | void>, options: PickOptions) {
  const {bound} = options
  const result = await picking.catch(() => undefined)

  async function prepare(asset: ImagePickerAsset) {
    const file = await describe(asset)
    return needsRedrawing(file, bound) ? redraw(file, bound) : file
  }
  return prepareEach(result?.assets ?? [], prepare, options)
}

/** Adds the name, type and size if the app that provided the file doesn't tell them. */
async function describe(asset: ImagePickerAsset): Promise<PickedFile> {
  const {uri, width, height} = asset
  const type = asset.mimeType ?? (asset.type === 'video' ? 'video/mp4' : 'image/jpeg')
  const name = tidyName(asset.fileName || uri.replace(/^.*\//, ''), type)
  const sizeBytes = asset.fileSize ?? (await measure(uri))
  return {isNew: true, uri, name, type, sizeBytes, width, height}
}

/** An unknown size counts as 0: forms then accept the file, and the server decides. */
const measure = (uri: string) =>
  fetch(uri)
    .then(async response => (await response.blob()).size)
    .catch(() => 0)

async function redraw(file: PickedFile, bound?: Size): Promise<PickedFile> {
  const type = redrawnType(file)
  // The size is limited while the picture is decoded: a camera's whole picture takes some 50 MB of
  // memory.
  const context = ImageManipulator.manipulate(file.uri, {
    maxWidth: bound?.width,
    maxHeight: bound?.height,
  })
  const image = await context.renderAsync()
  try {
    const format = type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG
    // The library doesn't tell the file's size, so it is computed from the Base64 text.
    const saved = await image.saveAsync({format, compress: JPEG_QUALITY, base64: true})
    const {uri, width, height, base64 = ''} = saved
    const sizeBytes = Math.floor((base64.replace(/=+$/, '').length * 3) / 4)
    return {isNew: true, uri, name: redrawnName(file), type, sizeBytes, width, height}
  } finally {
    image.release()
    context.release()
  }
}
