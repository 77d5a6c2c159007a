/*
 * Checks the rules of the search screen without rendering: how the history grows, which part of it
 * is listed, and how a count of products is worded.
 */
import {countText, listedHistory, withEntry} from './rules'

test.each([
  ['a new entry comes last', ['a'], 'b', ['a', 'b']],
  ['a known entry keeps its place', ['a', 'b'], 'a', ['a', 'b']],
  ['letter case tells entries apart', ['a'], 'A', ['a', 'A']],
  ['an addition drops empty texts', ['', 'a'], 'b', ['a', 'b']],
  ['an empty name adds nothing', ['a'], '', ['a']],
])('history: %s', (_rule, history, entry, expected) => {
  expect(withEntry(history, entry)).toEqual(expected)
})

test.each([
  ['ab', false, 'ba'],
  ['abc', false, 'cba'],
  ['abcd', false, 'dcb'],
  ['abcd', true, 'dcba'],
])('the history %s (expanded: %s) is listed as %s', (history, isExpanded, listed) => {
  // Spreading 'abcd' gives four entries of one letter. Folded, the last three, b, c and d, are
  // reversed to 'dcb'.
  expect(listedHistory([...history], isExpanded).join('')).toBe(listed)
})

test.each([
  [356, 'mob', '356 produk ditemukan untuk "mob"'],
  [0, '', '0 produk ditemukan'],
])('%d products for "%s"', (total, query, text) => {
  expect(countText(total, query)).toBe(text)
})
