/*
 * Checks the rules for long presses, for reloading after a deletion and for the length of the
 * comment field. They are pure functions, so plain objects and numbers are enough.
 */
import {longPressOf, maxCommentLength, reloadsAfterDeletion} from './rules'

const author = {member_code: 'A', member_uuid: 'a'}
const owner = {member_code: 'O', member_uuid: 'o'}
const bystander = {member_code: 'B', member_uuid: 'b'}

test.each([
  ['its author', author, undefined, '1', 'options'],
  ['the owner of the post', owner, undefined, '1', 'options'],
  ['anybody else', bystander, undefined, '1', undefined],
  ['its author after a failure', author, 'failed', '1', 'resend'],
  ['its author while it has no id yet', author, 'sending', '1', undefined],
  ['its author on a read-only post', author, 'failed', '2', undefined],
] as const)('a long press on a comment by %s', (_who, viewer, sending, status_code, offered) => {
  const post = {status_code, member_uuid: owner.member_uuid}
  expect(longPressOf({member_code: author.member_code, sending}, post, viewer)).toBe(offered)
})

// Without the `Boolean(one)` test in `isSame`, two empty codes would be equal and the result would
// be 'options'.
test('codes that are missing on both sides make nobody an owner', () => {
  expect(longPressOf({member_code: ''}, {status_code: '1'}, {member_code: ''})).toBeUndefined()
})

// The rows fit a page size of 7: 7 and 14 loaded end on a full page, while 8 and 16 are multiples
// of 7 + 1.
test.each([
  [5, 5, false],
  [12, 12, false],
  [7, 12, true],
  [14, 20, true],
  [8, 8, true],
  [15, 16, true],
])('a deletion with %i of %i loaded starts the list again: %s', (loaded, total, reloads) => {
  expect(reloadsAfterDeletion(loaded, total)).toBe(reloads)
})

// 'a\nb\n' splits into three parts, which gives 250 + 3 - 1 = 252. A text of 256 letters exceeds
// 250, so its own length becomes the limit.
test('each line break allows one more character, and a longer text keeps its end', () => {
  expect(['', 'a\nb\n', 'a'.repeat(256)].map(maxCommentLength)).toEqual([250, 252, 256])
})
