/*
 * Checks the rules of the complaint chat with small cases: the order of messages, whose message
 * one is, the size of a drawn picture, and which files are refused as proof. Messages are built
 * from the empty message, so a case names just the fields that matter to it.
 */
import {EMPTY_COMPLAINT_MESSAGE} from './liveChat'
import {cameraVideoProblem, galleryProblem} from './reply/proofRules'
import {checkIsSender, findImageSize, newestFirst} from './rules'

const MB = 1024 * 1024

test('messages are ordered by their time, and by the server where it is the same', () => {
  // `a` and `c` share a time. `c` stands later in the list, so it counts as newer and comes out
  // before `a`.
  const times = {a: '02 09:00', b: '01 23:00', c: '02 09:00', d: '03 08:00'}
  const messages = Object.entries(times).map(([id, time]) => ({
    ...EMPTY_COMPLAINT_MESSAGE,
    id,
    resolusi_created: `2025-03-${time}:00`,
  }))
  expect(newestFirst(messages).map(({id}) => id)).toEqual(['d', 'c', 'a', 'b'])
})

// An admin's name outweighs a matching code, and an empty member code matches nobody, not even an
// empty sender code.
test.each([
  [{sender_code: 'M1'}, 'M1', true],
  [{sender_code: 'M1', admin_name: 'Rani'}, 'M1', false],
  [{sender_code: ''}, '', false],
])('%j is a message of member %j: %s', (fields, memberCode, isOwn) => {
  expect(checkIsSender({...EMPTY_COMPLAINT_MESSAGE, ...fields}, memberCode)).toBe(isOwn)
})

// The longer side alone sets the scale. 800 by 1000 is scaled by 288 / 1000, so its height becomes
// 230.4 although the height limit is 120.
test.each([
  [1000, 500, 120, 60],
  [800, 1000, 230.4, 288],
  [100, 100, 100, 100],
])('a picture %i high and %i wide is drawn %d by %d', (height, width, drawnHeight, drawnWidth) => {
  expect(findImageSize(height, width, 120, 288)).toMatchObject({
    image_height: expect.closeTo(drawnHeight),
    image_width: expect.closeTo(drawnWidth),
  })
})

// Each limit is inclusive: exactly 2 MB passes, and one byte more is refused.
test.each([
  ['image/png', 2 * MB, undefined],
  ['image/png', 2 * MB + 1, 'Gambar yang dipilih lebih besar dari 2 MB'],
  ['video/mp4', 20 * MB, undefined],
  ['video/mp4', 20 * MB + 1, 'Video yang dipilih lebih besar dari 20 MB'],
  ['video/mkv', 50 * MB, undefined],
  ['video/x-matroska', 50 * MB, undefined],
  ['video/webm', 1, 'Format yang diperbolehkan adalah gambar, mp4 dan mkv.'],
])('from the gallery, %s of %i bytes has the problem %j', (type, sizeBytes, problem) => {
  expect(galleryProblem({type, sizeBytes})).toBe(problem)
})

test('a video from the camera is judged by its size alone', () => {
  expect(cameraVideoProblem({type: 'video/3gpp', sizeBytes: 20 * MB})).toBeUndefined()
  expect(cameraVideoProblem({type: 'video/3gpp', sizeBytes: 20 * MB + 1})).toMatch('20 MB')
})
