/*
 * Runs both PIN sheets against the sandbox server, the check of an existing PIN and the creation
 * of a first one, and then the task for a forgotten PIN. The sheets are driven through their
 * labels and buttons, while `sandbox.fail` holds, cuts or replaces the server's answer. The tests
 * compare the screen, the shared cells and the recorded requests with what `onSuccess` received.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {useState} from 'react'

import {MP_PIN, MP_PIN_RESET, MP_PIN_UPDATE} from '@/core/api/endpoints'
import {GENERAL_FAILURE} from '@/core/api/envelope'
import {aProfileData} from '@/core/member/cells'
import {profileTask} from '@/core/member/tasks'
import {aSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {tasks} from '@/core/tasks/taskRecords'
import {delay} from '@/core/timing'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'
import {Button} from '@/ui/buttons/Button'

import {demoAccounts} from '../../../sandbox/account/demoAccounts.ts'
import {PinActivationModal} from './PinActivationModal'
import {resetPinTask} from './pinCheckState'
import {updatePinCoin} from './pinSetupApi'
import {aActivatedPin} from './pinSetupState'
import {usePinActivation} from './usePinActivation'
import {Verification} from './Verification'

const sandbox = setUpSandbox()
const onSuccess = jest.fn()
// The mock is shared by the tests, so calls from an earlier one would spoil the counts.
beforeEach(() => onSuccess.mockClear())

const button = (name: string) => screen.getByRole('button', {name})
const press = (name: string) => fireEvent.press(button(name))
const type = (code: string) => fireEvent.changeText(screen.getByLabelText('PIN'), code)
/**
 * Throws when the cells are not on the screen, so a test that calls it also proves that the sheet
 * is open.
 */
const typed = () => screen.getByLabelText('PIN').props.value
/**
 * The shared cells in which a PIN could linger, as one text that can be searched for digits.
 */
const memory = () => JSON.stringify([readCell(aActivatedPin), readCell(tasks)])

describe('the verification', () => {
  // A minimal parent that owns the visibility, so that a test can close the sheet and open it
  // again.
  function Payment() {
    const [isShown, setShown] = useState(false)
    return (
      <>
        <Button text="Bayar" onPress={() => setShown(true)} />
        <Verification modalVerif={isShown} setModalVerif={setShown} callbackSuccess={onSuccess} />
      </>
    )
  }

  async function verify(code: string) {
    await type(code)
    await press('Verifikasi Pin')
  }

  beforeEach(async () => {
    signInAs('buyer')
    await render(<Payment />)
    await press('Bayar')
  })

  test('a wrong PIN is said and emptied; the right one closes the sheet and is handed on', async () => {
    await type('11111')
    // Five digits are one short of a full code.
    expect(button('Verifikasi Pin')).toBeDisabled()
    await verify('111111')
    await screen.findByText('PIN yang Anda masukkan salah')
    expect(typed()).toBe('')
    await type('1')
    expect(screen.queryByRole('alert')).toBeNull()

    await verify('123456')
    await waitFor(() => expect(onSuccess.mock.calls).toEqual([['123456']]))
    expect(screen.queryByLabelText('PIN')).toBeNull()
  })

  test('while the check runs, a second press changes nothing and no record holds the PIN', async () => {
    const check = sandbox.fail({path: MP_PIN, hold: true})
    await verify('123456')
    // The locked cells ignore these digits, and the button ignores a press while the check is
    // loading.
    await verify('999999')
    expect(typed()).toBe('123456')
    // Looked up while the request is still held, since the record of a running task is where the
    // PIN could show.
    expect(memory()).not.toContain('123456')
    check.release()

    await waitFor(() => expect(onSuccess.mock.calls).toEqual([['123456']]))
    expect(sandbox.requestsTo(MP_PIN)).toHaveLength(1)
  })

  test('a yes that comes after the sheet was closed pays nothing', async () => {
    const check = sandbox.fail({path: MP_PIN, hold: true})
    await verify('123456')
    await press('Tutup')
    // With a second sheet open before the release, the test also proves that the late answer
    // doesn't reach the new sheet.
    await press('Bayar')
    check.release()
    // The records are empty once the check has ended, so the expectations below can't pass merely
    // by running too early.
    await waitFor(() => expect(readCell(tasks)).toEqual([]))

    expect(onSuccess).not.toHaveBeenCalled()
    expect(typed()).toBe('')
  })

  // Any answer from the server empties the field, and one without a message gets the general text.
  // Only the cut connection brings no answer, so there the six digits stay for another try.
  test.each([
    [{status: 429, body: {status: false, message: 'PIN diblokir'}}, 'PIN diblokir', ''],
    [{body: {status: false}}, GENERAL_FAILURE, ''],
    [{cut: true}, GENERAL_FAILURE, '123456'],
  ])('a check that meets %j says %p and leaves the digits %p', async (fault, message, digits) => {
    sandbox.fail({path: MP_PIN, ...fault})
    await verify('123456')
    await screen.findByText(message)
    expect(typed()).toBe(digits)
    expect(onSuccess).not.toHaveBeenCalled()
  })

  test('the backdrop closes nothing', async () => {
    await type('123456')
    await fireEvent.press(screen.getByTestId('ModalViewBackdropTI', {includeHiddenElements: true}))
    // Had the press closed the sheet, the cells would be gone.
    expect(typed()).toBe('123456')
  })
})

describe('the activation', () => {
  function Wallet() {
    const activation = usePinActivation(onSuccess)
    return (
      <>
        <Button text="Tarik Saldo" onPress={activation.open} />
        <PinActivationModal {...activation.sheet} />
      </>
    )
  }

  async function confirm(code: string) {
    await type(code)
    await press('Aktifkan')
  }

  // Leaves each test at the last step with "246810" as the first entry. The profile is loaded
  // beforehand, because `setFirstPin` can only mark a profile that exists.
  beforeEach(async () => {
    signInAs('newcomer')
    await runTask(profileTask)
    await render(<Wallet />)
    await press('Tarik Saldo')
    await press('Buat PIN')
    await type('246810')
    await press('Berikutnya')
  })

  test('sends the PIN once, marks the profile and remembers no digits', async () => {
    // `StepPage` is keyed by the step, so the last step begins with empty cells.
    expect(typed()).toBe('')
    const update = sandbox.fail({path: MP_PIN_UPDATE, hold: true})
    await confirm('246810')
    await press('Aktifkan')
    // `activatePinTask` resets the first entry before it sends anything, so the digits must be
    // gone even during the request.
    expect(memory()).not.toContain('246810')
    await act(() => delay(0).then(update.release))

    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1))
    const sent = sandbox.requestsTo(MP_PIN_UPDATE).map(request => request.body)
    expect(sent).toEqual([{pin: '246810', repin: '246810'}])
    expect(readCell(aProfileData)?.pin_activated).toBe(true)
    expect(screen.queryByText('Aktivasi Pin')).toBeNull()
  })

  // With `afterWork` the server stores the PIN before the connection is cut. `setFirstPin` then
  // reloads the profile, finds a PIN and, as the outcome is unknown, reports success.
  test('a PIN whose answer was lost counts as created when the profile knows of it', async () => {
    sandbox.fail({path: MP_PIN_UPDATE, cut: true, afterWork: true})
    await confirm('246810')
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1))
  })

  // After a refusal, `setFirstPin` has the server check the typed PIN. A stored "246810" matches
  // and counts as created; "135791" doesn't, so the refusal is shown.
  test.each([
    ['246810', true],
    ['135791', false],
  ])(
    'a refusal, since the server holds %p by now, opens the wallet; a success: %p',
    async (stored, isSuccess) => {
      // Bypasses the app's state, as another phone would, so the loaded profile doesn't know of
      // this PIN yet.
      await updatePinCoin(demoAccounts.newcomer.token, stored, stored)
      await confirm('246810')
      if (isSuccess) await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1))
      else await screen.findByText('Anda sudah memiliki PIN')
      // Holds for both rows, because the profile is reloaded even when the refusal stands.
      expect(readCell(aProfileData)?.pin_activated).toBeTruthy()
    },
  )

  test('the sheet goes when the profile turns out to have a PIN', async () => {
    await press('Tutup')
    await press('Tarik Saldo')
    await updatePinCoin(demoAccounts.newcomer.token, '246810', '246810')
    // This load is what tells the app of the PIN; nothing is pressed in the sheet.
    await act(() => runTask(profileTask))
    expect(screen.queryByText('Buat Pin')).toBeNull()
  })

  // The last column counts requests: a wrong confirmation is caught before sending, hence 0. A
  // refusal without a message falls back to `NOT_CREATED`, while a lost or unreadable answer gets
  // the text for an unknown outcome.
  test.each([
    ['135791', {}, 'Konfirmasi PIN tidak sesuai', 0],
    ['246810', {status: 400, body: {status: false, message: 'PIN lemah'}}, 'PIN lemah', 1],
    ['246810', {body: {status: false}}, 'Gagal mengubah PIN', 1],
    ['246810', {cut: true}, 'Terjadi kesalah dalam aktivasi pin.', 1],
    ['246810', {brokenBody: true}, 'Terjadi kesalah dalam aktivasi pin.', 1],
  ])('%p meeting %j says %p and starts over', async (code, fault, message, requestCount) => {
    sandbox.fail({path: MP_PIN_UPDATE, ...fault})
    await confirm(code)
    await screen.findByText(message)
    expect(sandbox.requestsTo(MP_PIN_UPDATE)).toHaveLength(requestCount)
    expect(memory()).not.toContain('246810')

    await press('OK')
    expect(screen.queryByText('Aktivasi Pin')).toBeNull()
    // The first entry is forgotten after a failure, so the member has to begin at the introduction
    // again.
    await press('Tarik Saldo')
    expect(button('Buat PIN')).toBeOnTheScreen()
    expect(onSuccess).not.toHaveBeenCalled()
  })

  // Closing during the request calls `tellActivationLater`, which waits for the run to end and
  // then reads the profile.
  test('a PIN that is created behind a closed sheet is told', async () => {
    const update = sandbox.fail({path: MP_PIN_UPDATE, hold: true})
    await confirm('246810')
    await press('Tutup')
    update.release()
    await waitFor(() => expect(readCell(aSnackbar)?.text).toBe('PIN berhasil dibuat.'))
  })

  test('closing the sheet forgets the first entry', async () => {
    await press('Tutup')
    // No task has run here, so it is the closing itself that resets the cell.
    expect(readCell(aActivatedPin)).toBe('')
  })
})

// The first answer has no `status` and still counts as sent, because `resetPinTask` rejects only a
// refusal or no answer at all.
test.each([
  [{body: {message: 'Cek email-mu'}}, true],
  [{body: {status: false, message: 'Terlalu sering'}}, false],
  [{status: 503}, false],
])('a forgotten PIN that meets %j is on its way: %p', async (fault, isSent) => {
  signInAs('buyer')
  sandbox.fail({path: MP_PIN_RESET, ...fault})
  expect(await runTask(resetPinTask)).toBe(isSent)
})
