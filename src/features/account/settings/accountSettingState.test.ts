/*
 * Checks when "Simpan" is disabled and what the save tasks tell the member. The tests write the
 * form cells, run the derived cells or the tasks against a sandbox server, and read the result or
 * the snackbar. A failure has to be arranged before the request that should meet it.
 */
import {waitFor} from '@testing-library/react-native'

import {
  MP_PIN_EDIT,
  MP_PIN_RESET,
  MP_PIN_UPDATE,
  PROFILE_UPDATE,
  PROFILE_UPDATE_PASSWORD,
} from '@/core/api/endpoints'
import {aProfileData, formProfileData} from '@/core/member/cells'
import {endSession} from '@/core/member/session'
import {aSnackbar} from '@/core/snackbar'
import {readCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {resetPinTask} from '@/shared/pin/pinCheckState'
import {aChangePinField, editPinTask, newPinTask} from '@/shared/pin/pinSetupState'
import {pickedPhoto} from '@/testing/pickedPhoto'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {
  aChangePasswordField,
  btnChangePasswordState,
  btnChangePinState,
  changePasswordTask,
  updateProfileTask,
} from './accountSettingState'

const sandbox = setUpSandbox()

// 'abcde' and 'ghijk' are one character short of six, and 'Ghijkl' differs only in its capital, so
// the repetition must match exactly.
test.each([
  ['abcdef', 'ghijkl', 'ghijkl', false],
  ['abcde', 'ghijkl', 'ghijkl', true],
  ['abcdef', 'ghijk', 'ghijk', true],
  ['abcdef', 'ghijkl', 'Ghijkl', true],
])('passwords %p, %p, %p disable "Simpan": %p', (oldPassword, password, rePassword, isDisabled) => {
  writeCell(aChangePasswordField, {oldPassword, password, rePassword})
  expect(readCell(btnChangePasswordState)).toBe(isDisabled)
})

// The new PIN is '111111' in each row. Without a PIN the empty old one is accepted, but with one,
// '12345' is a digit short.
test.each([
  [false, '', '111111', false],
  [false, '', '111112', true],
  [true, '12345', '111111', true],
  [true, '123456', '111111', false],
])('has a PIN: %p, old %p, repeated %p disable "Simpan": %p', (has, oldPin, repin, isDisabled) => {
  writeCell(aProfileData, {member_id: '7', pin_activated: has})
  writeCell(aChangePinField, {oldPin, pin: '111111', repin})
  expect(readCell(btnChangePinState)).toBe(isDisabled)
})

test.each([
  [changePasswordTask, PROFILE_UPDATE_PASSWORD],
  [newPinTask, MP_PIN_UPDATE],
  [editPinTask, MP_PIN_EDIT],
  [resetPinTask, MP_PIN_RESET],
])('%p: an answer for the last member is not told to the next', async (task, path) => {
  signInAs('buyer')
  // The held answer is a refusal, so a task that ignored the change of member would leave its
  // message in the snackbar.
  const slow = sandbox.fail({path, hold: true, body: {status: false, message: 'Ditolak'}})
  const running = runTask(task)
  // The request has to be on its way before the session ends, or the test wouldn't cover a late
  // answer.
  await waitFor(() => expect(sandbox.requestsTo(path)).toHaveLength(1))
  endSession()
  signInAs('seller')
  slow.release()

  // Undefined, not false: the result concerns nobody who is still signed in.
  expect(await running).toBeUndefined()
  expect(readCell(aSnackbar)).toBeNull()
})

const {pin, password} = demoAccounts.buyer
const changePin = (oldPin: string) => {
  writeCell(aChangePinField, {oldPin, pin: '246810', repin: '246810'})
  return runTask(editPinTask)
}
const changePassword = (oldPassword: string) => {
  writeCell(aChangePasswordField, {oldPassword, password: 'sandi-baru', rePassword: 'sandi-baru'})
  return runTask(changePasswordTask)
}

test.each([
  {path: MP_PIN_EDIT, change: changePin, old: pin, next: '246810', refusal: 'PIN saat ini salah'},
  {
    path: PROFILE_UPDATE_PASSWORD,
    change: changePassword,
    old: password,
    next: 'sandi-baru',
    refusal: 'Password lama salah',
  },
])(
  'only after a lost answer, a refusal says that the change may be in force: $path',
  async ({path, change, old, next, refusal}) => {
    signInAs('buyer')
    // The steps build on each other: a plain refusal, a lost answer, refusals in doubt, then a
    // success that ends the doubt.
    const told = () => readCell(aSnackbar)?.text
    await change('000000')
    expect(told()).toBe(refusal)

    // The server makes the change and only then loses the answer, so the new secret is in force
    // although the app can't know it. The limit of one lets the next requests through.
    sandbox.fail({path, cut: true, afterWork: true, times: 1})
    await change(old)
    expect(told()).toMatch(/belum dapat dipastikan/)
    // The old secret is now refused as well, and the app can't tell that from a typing mistake, so
    // both get the added sentence.
    for (const mistake of [old, '000000']) {
      await change(mistake)
      expect(told()).toMatch(new RegExp(`^${refusal}\nMungkin .* sudah berlaku`))
    }

    // Giving the new secret as the current one succeeds, which settles the doubt, so the next
    // refusal is plain again.
    expect(await change(next)).toBe(true)
    await change('000000')
    expect(told()).toBe(refusal)
  },
)

test('once a new PIN is on its way by e-mail, a refusal speaks of no earlier change', async () => {
  signInAs('buyer')
  // Leaves the outcome of the change in doubt, which the reset then has to clear.
  sandbox.fail({path: MP_PIN_EDIT, cut: true, times: 1})
  await changePin(pin)
  expect(await runTask(resetPinTask)).toBe(true)

  await changePin('000000')
  expect(readCell(aSnackbar)?.text).toBe('PIN saat ini salah')
})

test('a profile update uploads only picked pictures, and a failed one keeps the profile', async () => {
  signInAs('buyer')
  // The photo is the address of an existing picture and the cover is a picked file, so only the
  // cover may be uploaded.
  writeCell(formProfileData, {
    member_gender: 'Wanita',
    member_photo: 'https://contoh.test/old.jpg',
    member_cover: pickedPhoto,
  })
  await runTask(updateProfileTask)
  const sent = sandbox.requestsTo(PROFILE_UPDATE)[0]?.body ?? {}
  // The form has no address, yet the key is still sent, with an empty text.
  expect(Object.keys(sent)).toEqual(['gender', 'address', 'cover'])

  // The first update stored the gender, and this failure must not replace that profile.
  sandbox.fail({path: PROFILE_UPDATE, status: 500})
  await runTask(updateProfileTask)
  expect(readCell(aProfileData)?.member_gender).toBe('Wanita')
})
