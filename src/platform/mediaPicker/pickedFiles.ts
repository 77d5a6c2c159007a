import type {PickedFile, PickOptions, Size} from './contract'

export const JPEG_QUALITY = 0.85

/** Scales a size down to fit the bound, keeping its proportions. */
export function fitted({width, height}: Size, bound?: Size): Size {
  const scale = bound ? Math.min(1, bound.width / width, bound.height / height) : 1
  const scaled = (length: number) => Math.max(1, Math.round(length * scale))
  return {width: scaled(width), height: scaled(height)}
}

/** Whether a photo has to be scaled down, or converted from HEIC, which few programs can show. */
export function needsRedrawing({type, width, height}: PickedFile, bound?: Size) {
  // A converted GIF would lose its animation, and be accepted by forms that refuse GIFs.
  if (!type.startsWith('image/') || type === 'image/gif') return false
  const isTooLarge = bound !== undefined && (width > bound.width || height > bound.height)
  return isTooLarge || /^image\/hei[cf]/.test(type)
}

/** A resized or converted photo's file type. A PNG stays a PNG, to keep transparent parts. */
export const redrawnType = ({type}: PickedFile) => (type === 'image/png' ? type : 'image/jpeg')

const EXTENSION = /\.\w{2,4}$/
const extensionOf = (type: string) => `.${type.replace(/^.*\//, '').replace('jpeg', 'jpg')}`

/**
 * Gives the name a lower-case extension: forms check files by it, and cameras write "IMG_1.JPG".
 */
export function tidyName(name: string, type: string) {
  return EXTENSION.test(name)
    ? name.replace(EXTENSION, extension => extension.toLowerCase())
    : name + extensionOf(type)
}

export function redrawnName(file: PickedFile) {
  const type = redrawnType(file)
  return type === file.type ? file.name : file.name.replace(EXTENSION, '') + extensionOf(type)
}

/**
 * Prepares one file after another, since cheap phones have little memory. Leaves out files that
 * can't be read.
 */
export async function prepareEach<Source>(
  sources: Source[],
  prepare: (source: Source) => Promise<PickedFile>,
  {onUnreadable}: PickOptions,
) {
  const files: PickedFile[] = []
  for (const source of sources) {
    const file = await prepare(source).catch(() => undefined)
    if (file) files.push(file)
  }
  if (files.length < sources.length) onUnreadable?.()
  return files
}
