type Text = string | null | undefined

/**
 * Replaces the signs that phones put in by themselves with those on every keyboard: "5–10…" gives
 * "5-10...".
 */
export const withPlainSigns = (text: string) =>
  text
    .replace(/[\u2010-\u2015\u2212]/g, '-')
    .replace(/[\u2018-\u201b]/g, "'")
    .replace(/[\u201c-\u201f]/g, '"')
    .replace(/\u2026/g, '...')

/** Keeps only printable ASCII and plain white space: no emoji, no accented letters. */
export const cleanText = (text: Text) =>
  withPlainSigns(text ?? '')
    .replace(/[\u2000-\u3300]|[^!-~\s]/g, '')
    .trim()

/**
 * Keeps only printable ASCII without blanks, for usernames and URLs. Unlike in `cleanText`, a pasted
 * "–" disappears, since a "-" may not be allowed there.
 */
export const cleanWord = (text: string) => text.replace(/[^!-~]/g, '')

/** "Budi  7001" gives "Budi 7001". Not for a field that is being typed in: its caret would jump. */
export const withSingleBlanks = (text: string) => text.replace(/\s{2,}/g, ' ')

/** Replaces line breaks with blanks: a browser drops them in a field with a single line. */
export const onOneLine = (text: Text) => (text ?? '').replace(/\s*[\r\n]\s*/g, ' ')

/** For comparing a typed text with the server's copy, in which line breaks are CR LF. */
export const asTyped = (text: Text) => (text ?? '').replace(/\r\n?/g, '\n').trim()

/**
 * Whether the server's text is the one that the member wrote. For chats, compare `lettersAndDigits`
 * instead.
 */
export const isSameText = (one: Text, other: Text) => asTyped(one) === asTyped(other)

/**
 * For comparing texts in which the server may change emoji, signs and spaces. Different texts can
 * give the same result.
 */
export const lettersAndDigits = (text: Text) => (text ?? '').replace(/&#?\w+;|[^\p{L}\p{N}]/gu, '')

/** The result always ends in a space, so that more words can follow. */
export function limitText(text: Text, length: number) {
  const whole = text ?? ''
  return whole.length < length ? `${whole} ` : `${whole.slice(0, length)}... `
}

/** Removes tags without attributes ("<p>", "</p>") and character entities. */
export const webTagtoString = (markup: Text) =>
  (markup ?? '')
    .replace(/<\/*\w+>/g, '')
    .replaceAll('&nbsp;', ' ')
    // Also matches "&" without an entity: `/&+\w+;/g` would take seconds on a long row of them.
    .replace(/&+(\w+;)?/g, (found, entity?: string) => (entity ? '' : found))

export const webTagtoArray = (markup: Text) => webTagtoString(markup).split('\r\n')

/** "brandDetail" and "BrandDetail" both give "brand_detail". */
export const camelToUnderscore = (text: Text) =>
  (text ?? '')
    .replace(/\.?([A-Z]+)/g, (_, capitals: string) => `_${capitals.toLowerCase()}`)
    .replace(/^_/, '')
