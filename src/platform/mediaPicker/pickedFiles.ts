import type {PickedFile, PickOptions, Size} from './contract'

export const JPEG_QUALITY = 0.85

/** The largest size within the bound that keeps the proportions; never larger than it was. */
export function fitted({width, height}: Size, bound?: Size): Size {
  const scale = bound ? Math.min(1, bound.width / width, bound.height / height) : 1
  const scaled = (length: number) => Math.max(1, Math.round(length * scale))
  return {width: scaled(width), height: scaled(height)}
}

/** A GIF stays whole, so that it moves and a form can refuse it. Few can show a camera's HEIC. */
export function needsRedrawing({type, width, height}: PickedFile, bound?: Size) {
  if (!type.startsWith('image/') || type === 'image/gif') return false
  const isTooLarge = bound !== undefined && (width > bound.width || height > bound.height)
  return isTooLarge || /^image\/hei[cf]/.test(type)
}

/** A PNG keeps its clear parts; all else becomes a JPEG. */
export const redrawnType = ({type}: PickedFile) => (type === 'image/png' ? type : 'image/jpeg')

const EXTENSION = /\.\w{2,4}$/
const extensionOf = (type: string) => `.${type.replace(/^.*\//, '').replace('jpeg', 'jpg')}`

/** Forms judge a file by its extension, and cameras write "IMG_1.JPG". */
export function tidyName(name: string, type: string) {
  return EXTENSION.test(name)
    ? name.replace(EXTENSION, extension => extension.toLowerCase())
    : name + extensionOf(type)
}

export function redrawnName(file: PickedFile) {
  const type = redrawnType(file)
  return type === file.type ? file.name : file.name.replace(EXTENSION, '') + extensionOf(type)
}

/** One after another, for a cheap phone's memory. An unreadable file is left out. */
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
