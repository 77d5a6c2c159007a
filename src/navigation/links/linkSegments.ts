/**
 * Escapes one segment of a link's path, except for each %XX: the server may have escaped the text
 * already.
 */
export const escapeLinkSegment = (text: string | number | null | undefined) =>
  // An empty segment would get lost, so it becomes a space.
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
