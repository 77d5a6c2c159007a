/*
 * Checks both ways to recognise a web address: `isURLValid` judges a whole text, while
 * `LINK_PATTERN` finds links inside one.
 */
import {isURLValid, LINK_PATTERN} from './url'

test.each([
  ['contoh.id', true],
  ['HTTPS://Toko-A.contoh.co.id:8080/a/b%20c/?x=1&y=2#atas', true],
  ['http://10.0.0.1/a', true],
  ['contoh', false],
  ['contoh.i', false],
  ['-contoh.id', false],
  ['contoh-.id', false],
  ['contoh..id', false],
  ['10.0.0', false],
  ['contoh.id/a b', false],
  ['ftp://contoh.id', false],
  ['javascript:alert(1)', false],
  [undefined, false],
])('isURLValid(%p) is %p', (text, isValid) => expect(isURLValid(text)).toBe(isValid))

test.each([
  ['lihat https://a.id/x?y=1 dan WWW.toko-a.com ya', ['https://a.id/x?y=1', 'WWW.toko-a.com']],
  ['contoh.id http://wwwx.id www.a-.id http://a.b', null],
])('the links in %p are %p', (text, links) => expect(text.match(LINK_PATTERN)).toEqual(links))

// With these texts, a pattern that backtracks would run practically for ever.
test.each(['a', 'a-', 'a.', '/a'])('a very long run of %p is refused', run => {
  // The final "!" makes the match fail only after the whole run has been read.
  const long = run.repeat(100_000)

  expect(isURLValid(`http://${long}!`)).toBe(false)
  expect(isURLValid(`http://contoh.id/${long}!`)).toBe(false)
  // Dots are taken out because the pattern needs one after the host, so no link may be found.
  expect(`http://${long.replaceAll('.', '')}!`.match(LINK_PATTERN)).toBeNull()
})
