/*
 * Checks which pictures become upload files and which file names pass as images.
 */
import {pickedPhoto} from '@/testing/pickedPhoto'

import {composeImageMeta, composeImageObject, validateImageFormat} from './files'

test('a new pick is uploaded whatever its address, and an address alone never is', () => {
  const uri = 'blob:http://contoh.test/1'
  expect(composeImageObject([{...pickedPhoto, uri}])).toEqual({
    uri,
    name: 'foto.jpg',
    type: 'image/jpeg',
  })
  expect(composeImageObject([])).toBeUndefined()
  // A bare text counts as a picture's address and not as a new pick, so nothing is uploaded.
  expect(composeImageMeta('file:///data/secret.db')).toBeUndefined()
})

// Only the last extension counts, in either case.
test.each([
  ['a.jpeg', true],
  ['a.PNG', true],
  ['a.png.exe', false],
  [undefined, false],
])('validateImageFormat(%p) is %p', (name, isImage) =>
  expect(validateImageFormat(name)).toBe(isImage),
)
