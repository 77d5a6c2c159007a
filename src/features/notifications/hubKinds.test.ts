/*
 * Checks that a row's kind is lower-cased, that "Deleted" becomes razur_delete, and that a follow
 * isn't about a post.
 */
import {hubKindOf, isPostKind} from './hubKinds'

test.each([
  ['Deleted', 'razur_delete', true],
  ['comment', 'razur_comment', true],
  ['follow', 'razur_follow', false],
])('the row kind %s is %s, and about a post: %s', (clickable_type, kind, isAboutPost) => {
  const found = hubKindOf({clickable_type})
  expect([found, isPostKind(found)]).toEqual([kind, isAboutPost])
})
