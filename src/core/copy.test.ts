/*
 * Runs `copy` against a mocked clipboard and snackbar, and checks from their recorded calls what
 * was copied and which message the member saw.
 */
import {clipboard} from '@/platform/clipboard/clipboard'

import {copy} from './copy'
import {showSnackbar} from './snackbar'

jest.mock('@/platform/clipboard/clipboard', () => ({clipboard: {setText: jest.fn()}}))
jest.mock('./snackbar', () => ({showSnackbar: jest.fn()}))

// The tests compare whole call lists, so calls left from an earlier test would make them fail.
beforeEach(() => jest.clearAllMocks())

test('a text is copied and confirmed; an empty one leaves the clipboard alone', async () => {
  await copy('', 'Tersalin')
  await copy('8801', 'Tersalin', 4000)

  expect(jest.mocked(clipboard.setText).mock.calls).toEqual([['8801']])
  expect(jest.mocked(showSnackbar).mock.calls).toEqual([['Tersalin', 4000]])
})

test('a text may come later; if none comes, nothing is said', async () => {
  await copy(Promise.resolve('8801'), 'Tersalin')
  expect(await jest.mocked(clipboard.setText).mock.lastCall?.[0]).toBe('8801')

  // The plain mock never waits for its argument. This one does, so the error thrown for the
  // missing text reaches the `catch` in `copy`, which stays silent.
  jest.mocked(clipboard.setText).mockImplementationOnce(async text => void (await text))
  await copy(Promise.resolve(undefined), 'Tersalin')
  expect(jest.mocked(showSnackbar).mock.calls).toEqual([['Tersalin', undefined]])
})

test('a refused copy is not shown as done', async () => {
  jest.mocked(clipboard.setText).mockRejectedValueOnce(new Error('refused'))
  await copy('8801', 'Tersalin')

  expect(jest.mocked(showSnackbar).mock.calls).toEqual([['Gagal menyalin']])
})
