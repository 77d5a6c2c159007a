/**
 * Makes a text safe as one segment of a link's path. An existing %XX stays, since the server may
 * have encoded the text. An empty text becomes a space, so that the number of segments stays right.
 */
export const escapeLinkSegment = (text: string | number | null | undefined) =>
  String(text ?? '').replace(/[/?#]|%(?![\da-f]{2})/gi, encodeURIComponent) || '%20'

/** Decodes each %XX once. Those that aren't valid UTF-8 stay as they are ("50%ab"). */
export const decodeLinkSegment = (segment: string) =>
  segment.replace(
    /(%[\da-f]{2})+/gi,
    run => decoded(run) ?? run.replace(/%[0-7]./g, decodeURIComponent),
  )

function decoded(escapes: string) {
  try {
    return decodeURIComponent(escapes)
  } catch {
    return undefined
  }
}
