/*
 * Checks the words and buttons of the complaint dialog and the stars of the store header. The
 * words are tested on `complaintModalContent` directly, without drawing anything. The other tests
 * render the components and look for what a user would read, hear or press.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'

import {translator} from '@/core/i18n/translator'

import {ComplaintModal} from './ComplaintModal'
import {complaintModalContent} from './complaintModalState'
import {StoreRatingHeader} from './StoreRatingHeader'

/**
 * Written out again instead of imported, so that a changed wording makes these tests fail.
 */
const FAILURE = 'Maaf, terjadi kesalahan. Silahkan hubungi administrator.'

// Covers both sources of a text, the server's message and the fixed one, for a success and for a
// failure. An `undefined` answer counts as a failure.
test.each([
  ['PostInviteAdmin', {status: true}, 'Sukses invite admin'],
  ['PostInviteAdmin', {status: false, message: 'Sudah diundang'}, 'Sudah diundang'],
  ['PostInviteAdmin', undefined, FAILURE],
  ['PostCloseComplaint', {status: true}, 'Sukses tutup moderasi.'],
  ['PostCloseComplaint', {status: true, message: 'Beres'}, 'Beres'],
  ['PostCloseComplaint', {status: false}, FAILURE],
] as const)('%s with the answer %j says "%s"', (kind, answer, text) => {
  expect(complaintModalContent(kind, answer, translator).modalText).toBe(text)
})

test('"Ya" of a close is the right button, and is dead while the request runs', async () => {
  const handlers = {toggleModal: jest.fn(), onPositivePress: jest.fn(), onNegativePress: jest.fn()}
  // Both renders get the same handlers, so only `loading` changes between them and the call counts
  // carry on.
  const modal = (loading: boolean) => (
    <ComplaintModal visible kind="CloseModeration" loading={loading} {...handlers} />
  )
  await render(modal(true))
  // The spinner has taken the place of the question, but the button is still drawn and can be
  // found by its text.
  expect(screen.queryByText('Anda ingin menutup Moderasi')).toBeNull()
  await fireEvent.press(screen.getByText('Ya'))
  expect(handlers.onNegativePress).not.toHaveBeenCalled()

  await screen.rerender(modal(false))
  await fireEvent.press(screen.getByText('Ya'))
  expect(handlers.onNegativePress).toHaveBeenCalledTimes(1)
  // The left button means "no" for this kind, so its handler must stay untouched.
  expect(handlers.onPositivePress).not.toHaveBeenCalled()
})

test.each([
  [undefined, 0],
  [2.4, 2],
  [3.5, 4],
  [7, 5],
])('a rating of %s shows %i stars', async (rating, stars) => {
  // The empty name also tests the fallback to "Toko".
  await render(<StoreRatingHeader storeName="" rating={rating} />)
  expect(screen.getByText('Toko')).toBeOnTheScreen()
  expect(screen.getByText(`${stars}/5`)).toBeOnTheScreen()
  expect(screen.getByLabelText(`${stars} dari 5 bintang`)).toBeOnTheScreen()
})
