type Text = string | null | undefined

/** Keeps printable ASCII and plain white space: emoji, symbols and accented letters go. */
export const cleanText = (text: Text) =>
  (text ?? '').replace(/[\u2000-\u3300]|[^!-~\s]/g, '').trim()

/** A text as its writer knows it, to compare with the server's: forms send line breaks as CR LF. */
export const asTyped = (text: Text) => (text ?? '').replace(/\r\n?/g, '\n').trim()

/** Whether the server's text is what was written. In a chat, compare `bareWords`. */
export const isSameText = (one: Text, other: Text) => asTyped(one) === asTyped(other)

/**
 * Letters and digits, which the server keeps whatever it does to emoji, signs and blanks. Texts that
 * differ in those alone are alike, so something else has to tell them apart.
 */
export const bareWords = (text: Text) => (text ?? '').replace(/&#?\w+;|[^\p{L}\p{N}]/gu, '')

/** Ends in a space either way, so that more words can follow. */
export function limitText(text: Text, length: number) {
  const whole = text ?? ''
  return whole.length < length ? `${whole} ` : `${whole.slice(0, length)}... `
}

/** Drops plain tags ("<p>", "</p>") and character entities; tags with attributes stay. */
export const webTagtoString = (markup: Text) =>
  (markup ?? '')
    .replace(/<\/*\w+>/g, '')
    .replaceAll('&nbsp;', ' ')
    // Taking every run of "&" whole, entity or not, keeps a long run from being read over and over.
    .replace(/&+(\w+;)?/g, (run, entity?: string) => (entity ? '' : run))

export const webTagtoArray = (markup: Text) => webTagtoString(markup).split('\r\n')

/** "brandDetail" and "BrandDetail" both give "brand_detail". */
export const camelToUnderscore = (text: Text) =>
  (text ?? '')
    .replace(/\.?([A-Z]+)/g, (_, capitals: string) => `_${capitals.toLowerCase()}`)
    .replace(/^_/, '')
