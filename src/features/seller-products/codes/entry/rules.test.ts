/*
 * Tests the phone's check by running `readTypedCodes` and `checkAgainstList` in sequence, and the
 * server's by giving `readServerCheck` made-up answers.
 */
import {GENERAL_FAILURE} from '@/core/api/envelope'

import {checkAgainstList, readServerCheck, readTypedCodes} from './rules'

const many = (count: number) => Array.from({length: count}, (_, index) => `KODE-${index}`)

// Each row holds a name, the typed lines, the codes that remain and whether a warning appears. In
// the last row, 1,001 codes are typed, "LISTED" is filtered out and the slice leaves 100, which is
// fewer than 1,001, so it warns.
test.each([
  ['short and blank lines go in silence', ['abcd', '', 'abcde'], ['abcde'], false],
  ['blanks inside a line are closed up', [' AB CD\tE\r'], ['ABCDE'], false],
  ['invisible characters go', ['KODE1', 'KO\u200BDE1\u202A'], ['KODE1'], true],
  ['letter case counts', ['kode1', 'KODE1'], ['kode1', 'KODE1'], false],
  ['a repeat goes', ['kode1', 'kode2', 'ko de1'], ['kode1', 'kode2'], true],
  ['a listed code goes', ['LISTED'], [], true],
  ['77 characters stay', ['x'.repeat(77)], ['x'.repeat(77)], false],
  ['78 go', ['x'.repeat(78)], [], true],
  ['100 codes stay', many(100), many(100), false],
  ['of 1,000 the first 100 new ones stay', ['LISTED', ...many(1000)], many(100), true],
])('on the phone, %s', (_, lines, codes, warns) => {
  const checked = checkAgainstList(readTypedCodes(lines.join('\n')), ['LISTED'])
  expect([checked.codes, checked.warning !== '']).toEqual([codes, warns])
})

// The limit is tested on both sides: 100 codes back from 150 lines keep the server's message,
// while 101 are cut to 100 and get the phone's own warning.
test.each([
  {lines: 7, back: 7, kept: 7, warning: ''},
  {lines: 7, back: 5, kept: 5, warning: 'X'},
  {lines: 7, back: 0, kept: 0, warning: 'X'},
  {lines: 150, back: 100, kept: 100, warning: 'X'},
  {
    lines: 150,
    back: 101,
    kept: 100,
    warning: 'Terdapat kode yang dihapus karena melebihi 100 kode',
  },
])('the server lets $back of $lines lines through', ({lines, back, kept, warning}) => {
  const answer = {status: true, message: 'X', data: many(back)}
  expect(readServerCheck(answer, lines)).toEqual({codes: many(kept), warning})
})

test('a check without an answer says so', () => {
  expect(readServerCheck(undefined, 1)).toEqual({codes: [], warning: GENERAL_FAILURE})
})
