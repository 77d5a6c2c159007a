type Text = string | null | undefined

/** Keeps only printable ASCII and plain white space: no emoji, no accented letters. */
export const cleanText = (text: Text) =>
  (text ?? '').replace(/[\u2000-\u3300]|[^!-~\s]/g, '').trim()

/**
 * Makes a typed text and the server's copy of it comparable: the server returns line breaks as CR
 * LF. Use it on both texts.
 */
export const asTyped = (text: Text) => (text ?? '').replace(/\r\n?/g, '\n').trim()

/**
 * Whether the server's text is the one that the member wrote. In chats, the server may change
 * emoji, signs and spaces, so compare `lettersAndDigits` there.
 */
export const isSameText = (one: Text, other: Text) => asTyped(one) === asTyped(other)

/**
 * Only the letters and digits, for texts in which the server may change emoji, signs and spaces.
 * Different texts can have the same letters and digits, so check something else as well.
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
    // Matches a whole run of "&" at once, even if no entity follows: otherwise a very long run
    // would take for ever.
    .replace(/&+(\w+;)?/g, (run, entity?: string) => (entity ? '' : run))

export const webTagtoArray = (markup: Text) => webTagtoString(markup).split('\r\n')

/** "brandDetail" and "BrandDetail" both give "brand_detail". */
export const camelToUnderscore = (text: Text) =>
  (text ?? '')
    .replace(/\.?([A-Z]+)/g, (_, capitals: string) => `_${capitals.toLowerCase()}`)
    .replace(/^_/, '')
