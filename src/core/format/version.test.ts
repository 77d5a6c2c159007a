/*
 * Checks that version parts are compared as numbers, so 1.9.5 is below 1.10.0, and that missing or
 * unreadable parts count as 0.
 */
import {isVersionUptodate} from './version'

test.each([
  ['2.0.1', '1.9.5', true],
  ['1.9.5', '1.10.0', false],
  ['1.2.3', '1.2.4', false],
  ['1.2', '1.2.0', true],
  ['1.2.3', '1.2.3.9', true],
  ['1.x.0', '1.1.0', false],
  ['1.0.0', '', true],
])('%p against the minimum %p: up to date is %p', (local, remote, expected) => {
  expect(isVersionUptodate(local, remote)).toBe(expected)
})
