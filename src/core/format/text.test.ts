/*
 * Pins the text helpers with tables of inputs and exact results, blanks included; null and
 * undefined count as empty texts.
 */
import {camelToUnderscore, cleanText, limitText, webTagtoArray, webTagtoString} from './text'

test.each([
  [' Halo😀 café © @budi\n#gg\u2003! ', 'Halo caf  @budi\n#gg!'],
  ['5–10 — −5… ‘a’ “b”', `5-10 - -5... 'a' "b"`],
  [null, ''],
])('cleanText(%p) is %p', (text, clean) => expect(cleanText(text)).toBe(clean))

test.each([
  ['abc', 'abc '],
  ['abcd', 'abcd... '],
  ['abcde', 'abcd... '],
])('%p limited to 4 is %p', (text, limited) => expect(limitText(text, 4)).toBe(limited))

// The opening link tag stays because it has an attribute, and the lone "&" because no entity
// follows.
test.each([
  ['<p>Buka&nbsp;aplikasi; bayar&hellip;</p>', 'Buka aplikasi; bayar'],
  ['<a href="x">A & B</a><br/>', '<a href="x">A & B<br/>'],
  [undefined, ''],
])('webTagtoString(%p) is %p', (markup, text) => expect(webTagtoString(markup)).toBe(text))

test('markup is split into steps at CRLF only', () => {
  expect(webTagtoArray('<p>a\nb</p>\r\n<p>c</p>')).toEqual(['a\nb', 'c'])
})

// In "store.URL" the dot and the capitals are one match, which becomes "_url".
test.each([
  ['productDetail', 'product_detail'],
  ['BrandDetail', 'brand_detail'],
  ['store.URL', 'store_url'],
  ['store', 'store'],
])('camelToUnderscore(%p) is %p', (text, key) => expect(camelToUnderscore(text)).toBe(key))
