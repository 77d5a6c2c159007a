/*
 * Checks the markup functions as plain text in and text out, without drawing a field. Tables of
 * cases go through `parseMarkup` and `wordsOf` first, then through `applyTyping`, `keywordAt` and
 * `insertMention`. Where the caret matters, `withCaret` turns a "|" in the case into a position.
 */
import {applyTyping, insertMention, keywordAt} from './editing'
import {parseMarkup, wordsOf} from './markup'

const DINA = '{@}[dina](42)'
const BUDI = '{@}[budi](7)'

/** "|" marks the caret in a text with markup. */
function withCaret(marked: string) {
  const [before = ''] = marked.split('|')
  return {state: parseMarkup(marked.replace('|', '')), caret: parseMarkup(before).plainText.length}
}

test.each([
  ['', ['plain:']],
  [
    `Hai ${DINA}, lihat www.contoh.test/a!`,
    ['plain:Hai ', 'mention:@dina', 'plain:, lihat ', 'link:www.contoh.test/a!'],
  ],
  [DINA + BUDI, ['mention:@dina', 'mention:@budi']],
  ['{#}[dina](42)\n@dina', ['plain:{#}[dina](42)\n@dina']],
])('%p is read as %p', (markup, parts) => {
  expect(parseMarkup(markup).parts.map(part => `${part.kind}:${part.text}`)).toEqual(parts)
})

test('what is sent is cleaned, and names a member as often as they are mentioned', () => {
  expect(wordsOf(` ${DINA} 🎉\n${BUDI} ${DINA} {@}[x]() `)).toEqual({
    description: `${DINA} \n${BUDI} ${DINA} {@}[x]()`,
    description_plain_text: '@dina \n@budi @dina @x',
    mentions: ['42', '7', '42'],
  })
})

test.each([
  ['typing behind it', `${DINA} `, '@dina ya', `${DINA} ya`, 8],
  ['its last letter typed again', DINA, '@dinaa', `${DINA}a`, 6],
  ['an "@" typed before it', DINA, '@@dina', `@${DINA}`, 1],
  ['that "@" removed', `@${DINA}`, '@dina', DINA, 0],
  ['a backspace behind it', `a ${DINA} b`, 'a @din b', 'a  b', 2],
  ['a letter lost from its middle', `${DINA} ${BUDI}`, '@dna @budi', `@dna ${BUDI}`, 2],
  ['the first of two removed', `${DINA} ${BUDI}`, '@budi', BUDI, 0],
  ['a word replaced between two', `${DINA} dan ${BUDI}`, '@dina & @budi', `${DINA} & ${BUDI}`, 7],
  ['everything removed', `${DINA} ya`, '', '', 0],
])('a mention and %s', (_, markup, typed, expected, caret) => {
  expect(applyTyping(parseMarkup(markup), typed)).toEqual({markup: expected, caret})
})

// An empty keyword means a lone "@", while undefined means that nobody is being searched for. One
// space may be part of a keyword, a second one or a line break ends it.
test.each([
  ['@|', ''],
  ['Hai @di| semua', 'di'],
  ['a\n@di na|', 'di na'],
  [`${DINA}@bu|`, 'bu'],
  [`${'panjang '.repeat(20)}@di|`, 'di'],
  ['@di na lagi|', undefined],
  ['@di\nna|', undefined],
  ['surat@contoh|', undefined],
  [`${DINA} |`, undefined],
])('in %p the keyword is %p', (marked, keyword) => {
  const {state, caret} = withCaret(marked)
  expect(keywordAt(state, {start: caret, end: caret})).toBe(keyword)
})

// Letters behind the caret are replaced if they complete the name ("na") and kept if they don't
// ("rumah"). A space is added at the end of the text or before a line break.
test.each([
  ['Hai @di|', `Hai ${DINA} |`],
  ['@d|\nlagi', `${DINA} |\nlagi`],
  [`@di| dan ${BUDI}`, `${DINA}| dan ${BUDI}`],
  ['@Di|na, apa kabar', `${DINA}|, apa kabar`],
  ['@di|na. Hai', `${DINA}|. Hai`],
  ['@di|na', `${DINA} |`],
  ['@di|rumah', `${DINA}|rumah`],
  ['@di ikut|', `${DINA} ikut|`],
  ['@di, ik|ut', `${DINA}, ik|ut`],
  ['@di. Ikut|', `${DINA}. Ikut|`],
  ['@di.|', `${DINA} |`],
  ['@di |', `${DINA} |`],
  ['@ di|', `${DINA} |`],
])('choosing a member in %p gives %p', (marked, expected) => {
  const {state, caret} = withCaret(marked)
  const after = withCaret(expected)

  expect(insertMention(state, caret, {id: '42', name: 'dina'})).toEqual({
    markup: after.state.originalText,
    caret: after.caret,
  })
})
