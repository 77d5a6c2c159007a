/*
 * Plays the hub onboarding against the sandbox server, from the opening screen over game, username
 * and friend recommendations to the hub's home. A test first sets the faults it needs on the
 * shared `sandbox`, then walks the steps by pressing visible texts, and at the end looks at the
 * route or at the recorded save requests. Faults have to be in place before the step that sends
 * the request in question.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {
  PROFILE_FEED_GENERATE_USERNAME,
  PROFILE_FEED_ONBOARDING,
  PROFILE_FEED_UPDATE_ONBOARD,
  PROFILE_FEED_USERNAME_VALIDATION,
} from '@/core/api/endpoints'
import {openRoute} from '@/core/navigation/openRoute'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {cycle} from '../../../../sandbox/catalogue/random.ts'
import {games} from '../../../../sandbox/hub-people/games.ts'

const sandbox = setUpSandbox()
const game = cycle(games, 0)

const press = async (text: string) => fireEvent.press(await screen.findByText(text))
const usernameField = () => screen.findByPlaceholderText('Masukkan Username')
const nextButton = () => screen.getByRole('button', {name: 'Selanjutnya'})
/**
 * The bodies of the save requests, so a test can check both what was sent and how often.
 */
const savedForms = () => sandbox.requestsTo(PROFILE_FEED_UPDATE_ONBOARD).map(({body}) => body)

async function openFirstStep() {
  await renderApp({as: 'newcomer'})
  await perform(() => openRoute('OnboardingHub'))
  await press('Klik di sini untuk mulai')
  await press(game.name)
}

async function goOn() {
  // The button stays disabled while the username is being checked, and that check begins only
  // after a pause in typing. A press before that would go nowhere.
  await waitFor(() => expect(nextButton()).toBeEnabled())
  await fireEvent.press(nextButton())
}

test('a suggestion replaces neither a typed name nor, on a second run, a saved one', async () => {
  // `hold` keeps the suggestion back until `release()`, so that it arrives after the member has
  // typed a name.
  const suggestion = sandbox.fail({path: PROFILE_FEED_GENERATE_USERNAME, hold: true})
  // With `times: 1` only the first attempt to finish is refused. The second run below gets
  // through.
  sandbox.fail({path: PROFILE_FEED_ONBOARDING, times: 1, body: {status: false, message: 'Sibuk'}})
  await openFirstStep()
  // The space is dropped on the way: "bu di77" is shown and saved as "budi77".
  await fireEvent.changeText(await usernameField(), 'bu di77')
  suggestion.release()
  await goOn()
  await press('Yakin, lanjutkan')
  await press('Lewati')
  await press('Mari mulai!')
  await screen.findByText('Sibuk')
  await routeOpens('OnboardingHub')

  await press('Klik di sini untuk mulai')
  expect(await usernameField()).toHaveDisplayValue('budi77')
  // No "Yakin, lanjutkan" follows this time, because a saved name isn't confirmed again.
  await goOn()
  await press('Lewati')
  await press('Mari mulai!')

  await routeOpens('HomeHub')
  const form = {username: 'budi77', 'fav_games[0]': game.id}
  // Both runs save, and the second sends the same name and game as the first.
  expect(savedForms()).toEqual([form, form])
})

test('after a lost answer the onboarding goes on from what the server has', async () => {
  // The server does its work but the answer is cut off, both for the save and for the end of the
  // onboarding.
  sandbox.fail({path: PROFILE_FEED_UPDATE_ONBOARD, cut: true, afterWork: true})
  sandbox.fail({path: PROFILE_FEED_ONBOARDING, cut: true, afterWork: true})
  await openFirstStep()
  await goOn()
  await press('Yakin, lanjutkan')
  await press('Lewati')
  await press('Mari mulai!')

  await routeOpens('HomeHub')
  // The lost answer must not lead to a second save.
  expect(savedForms()).toHaveLength(1)
})

test('nothing is saved with a refused name, or with text left in the game search', async () => {
  await openFirstStep()
  // Text that is still in the search field holds the member back on this step, although the button
  // can be pressed.
  await fireEvent.changeText(screen.getByPlaceholderText('Tulis game favoritmu'), 'leg')
  await goOn()
  await screen.findByText('Ada game favorit yang belum tersimpan')

  // The empty body brings no reason along, so the message comes from `likelyRefusal`: "_budi" has
  // five characters, which is long enough, and then matches the rule about the first character.
  sandbox.fail({path: PROFILE_FEED_USERNAME_VALIDATION, status: 422, body: ''})
  await fireEvent.changeText(await usernameField(), '_budi')
  expect(nextButton()).toBeDisabled()
  await screen.findByText(/^Username tidak boleh diawali titik/, {}, {timeout: 5000})
  // A refusal is an answer, so there is nothing to try again.
  expect(screen.queryByText('Coba Lagi')).toBeNull()

  expect(nextButton()).toBeDisabled()
  expect(savedForms()).toEqual([])
})

test('a check of the name that got no answer can be tried again', async () => {
  sandbox.fail({path: PROFILE_FEED_USERNAME_VALIDATION, cut: true})
  await openFirstStep()
  const retry = await screen.findByText('Coba Lagi', {}, {timeout: 5000})
  expect(nextButton()).toBeDisabled()

  // The fault has to go before the press, or the new check would be cut off as well.
  sandbox.clearFaults()
  await fireEvent.press(retry)

  await waitFor(() => expect(nextButton()).toBeEnabled())
})

test('the back key goes back step by step, and asks before it leaves', async () => {
  await openFirstStep()
  await goOn()
  await press('Yakin, lanjutkan')
  await press('Lewati')

  await pressBackKey()
  await screen.findByText('Rekomendasi Teman')
  await pressBackKey()
  // The name was confirmed on the way forward, so the field is locked when the member comes back
  // to it.
  expect(await usernameField()).toBeDisabled()
  await pressBackKey()
  await press('Yakin')

  await routeOpens('OnboardingHub')
})
