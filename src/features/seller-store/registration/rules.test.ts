/*
 * Checks the pure rules of the registration with fixed input, without rendering a screen.
 */
import {GENERAL_FAILURE} from '@/core/api/envelope'

import {checksMessage, cooldownEnd, slugOf} from './rules'

// Each space becomes its own dash, and half an emoji is dropped.
test.each([
  ['Toko Ku 99', 'toko-ku-99'],
  [' a  b ', '-a--b-'],
  ['A&é', 'a%26%c3%a9'],
  ['a\ud83d', 'a'],
])('the slug of %j is %j', (text, slug) => expect(slugOf(text)).toBe(slug))

const NOW = 1_000_000

// A code sent 1,000 ms ago leaves 120,000 - 1,000 = 119,000 ms to wait.
test.each([
  ['a code of just now', String(NOW - 1000), NOW + 119_000],
  ['no code', null, 0],
  ['an unreadable time', 'kemarin', 0],
  ['a time in the future', String(NOW + 86_400_000), 0],
])('the wait after %s', (_, stored, end) => expect(cooldownEnd(stored, NOW)).toBe(end))

test('a check without an answer says so', () => {
  const free = {status: true, message: 'Tersedia'}
  expect(checksMessage([free, undefined])).toBe(`Tersedia\n${GENERAL_FAILURE}`)
  expect(checksMessage([undefined, undefined])).toBe(GENERAL_FAILURE)
})
