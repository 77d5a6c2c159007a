/*
 * Drives the store registration through the rendered app, with a sandbox in place of the server.
 * The helpers build on each other: `typeCode` opens the registration, `passStepOne` calls it, and
 * `passStepTwo` and `fillStepThree` need the step they fill to be in front. The tests then disturb
 * the walk with lost, held or refused answers and with the back key. They check what is on screen
 * and, through `bodiesTo`, what reached the server.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {
  MP_BANK,
  PROFILE,
  STORE_PROFILE_ADD,
  STORE_VERIFY_BANK_ACCOUNT,
  STORE_VERIFY_EMAIL,
  STORE_VERIFY_EMAIL_OTP,
} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {goBack, openRoute, pushRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {mediaPicker} from '@/platform/mediaPicker/mediaPicker'
import {pickedPhoto} from '@/testing/pickedPhoto'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {answersDrawn} from '@/testing/settle'

import {SPOILINGS} from '../../../../sandbox/frame/spoil.ts'
import {aStoreRegistration} from './storeRegistrationState'

const sandbox = setUpSandbox()
// Replaces Jest's default of five seconds per test, since a test here renders the app and walks
// through several screens.
jest.setTimeout(60_000)

/**
 * Repeats the text of `FAILED` in step three, so a change there must be made here as well.
 */
const CREATION_FAILED = 'Maaf, terjadi kesalahan. Silahkan hubungi administrator.'

/**
 * Waits for the text to appear before pressing, so a press may directly follow a step that is
 * still loading.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text)
const bodiesTo = (path: string) => sandbox.requestsTo(path).map(request => request.body)

/**
 * `storage` lets a test start with stored values, such as the time at which the last code was
 * sent.
 */
async function openRegistration(storage?: Record<string, string>) {
  await renderApp({as: 'newcomer', storage})
  await perform(() => pushRoute('StoreStack'))
  await routeOpens('RegisterStore')
}

/**
 * Leaves the dialog open with the code typed but not yet sent, so a test can set a fault before it
 * presses "Verifikasi".
 */
async function typeCode() {
  await openRegistration()
  await press('Kirim Kode OTP')
  await screen.findByText('Kode OTP Telah Dikirim')
  // The code is the last four characters of the newest mail. Without a mail the field gets an
  // empty text, and the test fails at a later step.
  await type('Masukkan 4 digit kode OTP', sandbox.mails.at(-1)?.text.slice(-4) ?? '')
}

async function passStepOne() {
  await typeCode()
  await fireEvent.press(screen.getByRole('button', {name: 'Verifikasi'}))
  await routeOpens('StepTwo')
}

async function typeAccount() {
  await type('Input bank account name', 'Dimas')
  await type('Input bank account number', '12345678')
}

/**
 * Choosing a row closes the bank list by itself, so step two must be in front again without a
 * press on back.
 */
async function pickBank() {
  await press('Akun Pencairan')
  await press('Bank Cendana')
  await routeOpens('StepTwo')
}

/**
 * The URL is not typed, because typing the store name fills it. The gallery is mocked before the
 * press that opens it.
 */
async function fillStepThree() {
  jest.spyOn(mediaPicker, 'fromGallery').mockResolvedValue([pickedPhoto])
  await fireEvent.press(await screen.findByLabelText('Pilih logo toko'))
  await type('Input Store Name', 'Toko Ku 99')
  await type('Input Store Address', 'Jl. Mawar 1')
}

async function passStepTwo() {
  await pickBank()
  await typeAccount()
  await press('Next Step')
  await routeOpens('StepThree')
}

// Covers the whole way from the first code to the dashboard, including a creation whose answer is
// lost.
test('a newcomer opens a store, also when only the profile tells of it', async () => {
  await passStepOne()
  await passStepTwo()

  // A visit to another store's page must not fill the URL field with that store's slug.
  await perform(() => pushRoute('Store', {slug: 'hiu-diskon'}))
  await screen.findAllByText('Hiu Diskon')
  await perform(goBack)
  expect(await screen.findByLabelText('Input Store Url')).toHaveDisplayValue('')
  await fillStepThree()

  await press('Previous Step')
  await routeOpens('StepTwo')
  // Step three must still show the logo after the visit to step two, which proves that the picture
  // outlives the way back.
  await perform(() => openRoute('StepThree'))
  await screen.findByTestId('logoPreviewTI', {includeHiddenElements: true})

  // The first creation is cut off before the server does its work, so no store exists and the
  // member sees the failure.
  sandbox.fail({path: STORE_PROFILE_ADD, cut: true, times: 1})
  await press('Finish')
  await screen.findByText(CREATION_FAILED)
  await press('Kembali')
  // With `afterWork` the server creates the store and only the answer is lost. The success must
  // then be read from the profile.
  sandbox.fail({path: STORE_PROFILE_ADD, cut: true, afterWork: true})
  await press('Finish')
  await press('Store Saya')
  await routeOpens('My Store')
  // One request for each press on "Finish": the lost answer must not lead to a third one.
  expect(bodiesTo(STORE_PROFILE_ADD)).toHaveLength(2)
  expect(bodiesTo(STORE_PROFILE_ADD)[1]).toEqual({
    urltoko: 'toko-ku-99',
    name: 'Toko Ku 99',
    address: 'Jl. Mawar 1',
    status: '0',
    photo: expect.objectContaining({name: 'foto.jpg', type: 'image/jpeg'}),
  })

  // The back key skips the registration, and the seller's side now opens with the dashboard.
  await pressBackKey()
  await routeOpens('Account')
  await perform(() => pushRoute('StoreStack'))
  await routeOpens('My Store')
})

test('the account that the server holds is the one on screen, whichever way led on', async () => {
  await passStepOne()
  await pickBank()
  await typeAccount()
  // Holds the answer back, so that the next lines run while the account is being verified.
  const slow = sandbox.fail({path: STORE_VERIFY_BANK_ACCOUNT, hold: true})
  await press('Next Step')
  await type('Input bank account number', '99999999')
  // Typing during the verification must change nothing, or the screen would show another account
  // than the one being verified.
  expect(screen.getByDisplayValue('12345678')).toBeOnTheScreen()
  slow.release()
  await routeOpens('StepThree')

  await press('Previous Step')
  await type('Input bank account number', '99999999')
  // Goes on without "Next Step", so the changed number has not been verified when "Finish" is
  // pressed.
  await perform(() => openRoute('StepThree'))
  await fillStepThree()
  await press('Finish')
  await press('Store Saya')
  const numbers = bodiesTo(STORE_VERIFY_BANK_ACCOUNT).map(body => body.nomorrekening)
  // The first number is verified in step two and the changed one on "Finish". Neither is sent
  // twice.
  expect(numbers).toEqual(['12345678', '99999999'])
})

test('a store that opens after its registration was left is told of', async () => {
  await passStepOne()
  await passStepTwo()
  await fillStepThree()
  const slow = sandbox.fail({path: STORE_PROFILE_ADD, hold: true})
  await press('Finish')
  // Makes sure that the request has left before the back key closes the registration.
  await waitFor(() => expect(bodiesTo(STORE_PROFILE_ADD)).toHaveLength(1))
  await pressBackKey()
  await routeOpens('Account')
  slow.release()
  await screen.findByText('Selamat Anda berhasil membuka store!')
})

test('a search in the bank list is no choice of a bank', async () => {
  await passStepOne()
  await typeAccount()
  // Types a search that finds a bank, then leaves with the back key instead of pressing a row.
  const searchAndLeave = async () => {
    await perform(() => pushRoute('Bank'))
    await type('Bank Name', 'merapi')
    await screen.findByText('Bank Merapi')
    await pressBackKey()
    await routeOpens('StepTwo')
  }

  await searchAndLeave()
  await press('Next Step')
  await screen.findByText('Field yang diberi tanda * wajib diisi')
  // The notice closes by itself after a second. Waiting for that keeps it from covering the steps
  // that follow.
  await waitFor(() => expect(screen.queryByRole('alert')).toBeNull())
  expect(bodiesTo(STORE_VERIFY_BANK_ACCOUNT)).toEqual([])

  await pickBank()
  await searchAndLeave()
  // With a bank already chosen, the abandoned search for another must leave that choice alone.
  expect(screen.getByDisplayValue('Bank Cendana')).toBeOnTheScreen()
  sandbox.fail({path: STORE_VERIFY_BANK_ACCOUNT, cut: true})
  await press('Next Step')
  await screen.findByText(GENERAL_FAILURE)
  // `namabank` carries the id of the chosen bank, here '2', and not its name.
  expect(bodiesTo(STORE_VERIFY_BANK_ACCOUNT)).toEqual([
    {namabank: '2', pemilikrekening: 'Dimas', nomorrekening: '12345678'},
  ])
})

test('the back key leaves from any step, forgets the fields and keeps the wait', async () => {
  await passStepOne()
  await typeAccount()
  // Opens a second registration on top of the first. The back key must then return to step two
  // with its fields intact, and only the next press leaves.
  await perform(() => pushRoute('StoreStack'))
  await routeOpens('RegisterStore')
  await pressBackKey()
  await routeOpens('StepTwo')
  expect(screen.getByDisplayValue('Dimas')).toBeOnTheScreen()

  await pressBackKey()
  await routeOpens('Account')
  // Reads the cell directly, because no registration screen is in front to show the field.
  expect(readCell(aStoreRegistration).accountName).toBe('')

  await perform(() => pushRoute('StoreStack'))
  // The wait starts at 120 seconds and the pattern accepts 100 to 199, so the walk up to here may
  // take about 20 seconds.
  expect(await screen.findByRole('button', {name: /^Kirim Kode OTP \(1\d\d\)$/})).toBeDisabled()
})

test('neither a wrong clock nor a refused code keeps the member waiting', async () => {
  sandbox.fail({path: STORE_VERIFY_EMAIL, status: 429, body: {message: 'Terlalu sering'}})
  // The stored send time lies a day ahead, as a wrong clock would leave it, and must not block the
  // button.
  await openRegistration({LAST_OTP_DATE: String(Date.now() + 86_400_000)})
  await answersDrawn(sandbox)
  await press('Kirim Kode OTP')
  await screen.findByText('Terlalu sering')
  await press('Kembali')
  // The refused request must not start a wait either, so the member can ask again at once.
  expect(screen.getByRole('button', {name: 'Kirim Kode OTP'})).toBeEnabled()
})

// In the first case the retry is the first try to take effect, so it is accepted. In the second
// the server has already used up the code and refuses the retry, which must still lead on.
test.each([
  ['stays in its field, and can be sent again', {}],
  ['opens the next step when the server has used it up', {afterWork: true}],
])('a code that went unanswered %s', async (_, fault) => {
  await typeCode()
  sandbox.fail({path: STORE_VERIFY_EMAIL_OTP, cut: true, times: 1, ...fault})
  await fireEvent.press(screen.getByRole('button', {name: 'Verifikasi'}))
  await screen.findByText(GENERAL_FAILURE)
  await press('Coba Lagi')
  await routeOpens('StepTwo')
})

// Without a profile the app can't tell whether the member owns a store, so it must offer a retry
// and stay on `StoreStack`.
test('an owner whose profile did not come is never shown the registration', async () => {
  sandbox.fail({path: PROFILE, status: 500})
  await renderApp({as: 'seller'})
  await perform(() => pushRoute('StoreStack'))
  await screen.findByText('Coba Lagi')
  await routeOpens('StoreStack')

  sandbox.clearFaults()
  await press('Coba Lagi')
  await routeOpens('My Store')
})

test('the bank list stands any spoiled answer', async () => {
  await openRegistration()
  for (const spoil of SPOILINGS) {
    // Each fault lasts for one request, so each visit to the list meets exactly one kind of
    // spoiled answer.
    sandbox.fail({path: MP_BANK, spoil, times: 1})
    await perform(() => pushRoute('Bank'))
    await screen.findByLabelText('Bank Name')
    await answersDrawn(sandbox)
    await perform(goBack)
  }
  // One request per visit shows that no visit was served from an earlier answer, which would have
  // skipped its spoiling.
  expect(sandbox.requestsTo(MP_BANK)).toHaveLength(SPOILINGS.length)
})
