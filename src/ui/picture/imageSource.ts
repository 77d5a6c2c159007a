import {images} from '../theme/images'

/** An entry of `images`, or the address of a remote or local picture. */
export type ImageSource = number | {uri?: string | null}

export function addressOf(source: ImageSource) {
  if (typeof source === 'string') return source
  return typeof source === 'object' ? (source.uri ?? undefined) : undefined
}

// In a browser a bundled picture is an address too, and one without a scheme.
const bundled = new Set<unknown>(Object.values(images))

/** The server sends "", "0" or a bare file name where it has no picture. */
export function isLoadable(source: ImageSource) {
  const address = addressOf(source)
  return address === undefined || bundled.has(source) || /http|file|data|content/.test(address)
}
