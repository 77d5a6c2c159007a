/** A bundled picture from `images`, or the URL of any other picture. */
export type ImageSource = number | {uri?: string | null}

export function addressOf(source: ImageSource) {
  if (typeof source === 'string') return source
  return typeof source === 'object' ? (source.uri ?? undefined) : undefined
}

/** Where a browser finds the app's own pictures. */
const BUNDLED = /^\/assets\//

export const isBundled = (source: ImageSource) => BUNDLED.test(addressOf(source) ?? '')

const LOADABLE = /http|file|data|content/

/** The server sends "", "0" or a bare file name where it has no picture. */
export function isLoadable(source: ImageSource) {
  const address = addressOf(source)
  return address === undefined || isBundled(source) || LOADABLE.test(address)
}
