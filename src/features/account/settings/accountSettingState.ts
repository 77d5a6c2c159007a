/*
 * Holds the rules, state and tasks for changing the password and the profile, and the rules for
 * the PIN form. The problem functions give a text for each faulty field, and derived cells reduce
 * those to one answer for the save button, so messages and button follow the same rules. A task
 * reads its form when it starts, sends it, and gives a truthy result only if the server accepted
 * it.
 */
import {isLongEnough} from '@/auth/rules'
import {agreed, failureMessage} from '@/core/api/envelope'
import {composeImageMeta} from '@/core/format/files'
import {aProfileData, formProfileData, sToken} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {holdRecord} from '@/core/member/tasks'
import {showSnackbar} from '@/core/snackbar'
import {derived, memberCell} from '@/core/state/cells'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import {changeSecret} from '@/shared/pin/changeSecret'
import {aChangePinField, type defaultPinFieldValue} from '@/shared/pin/pinSetupState'
import type {Problems} from '@/ui/form/useForm'

import {changePassword, updateProfile} from './accountSettingApi'

export const defaultFieldValue = {oldPassword: '', password: '', rePassword: ''}

export const aChangePasswordField = memberCell('changePasswordField', defaultFieldValue)

type PasswordForm = typeof defaultFieldValue
type PinForm = typeof defaultPinFieldValue

/**
 * Undefined means that a field is fine. In an empty form the repetition matches, '' being equal to
 * '', but both length rules fail, so it still can't be saved.
 */
export const passwordProblems = (form: PasswordForm): Problems<PasswordForm> => ({
  oldPassword: isLongEnough(form.oldPassword) ? undefined : 'Password minimal 6 karakter',
  password: isLongEnough(form.password) ? undefined : 'Password minimal 6 karakter',
  rePassword: form.rePassword === form.password ? undefined : 'Password tidak sama',
})

/** Only a member who has a PIN enters the current one. */
export const pinProblems = (
  {oldPin, pin, repin}: PinForm,
  needsOldPin: boolean,
): Problems<PinForm> => ({
  oldPin: !needsOldPin || isLongEnough(oldPin) ? undefined : 'PIN harus 6 digit',
  pin: isLongEnough(pin) ? undefined : 'PIN harus 6 digit',
  repin: repin === pin ? undefined : 'PIN tidak sama',
})

/** True while the password form can't be saved. */
export const btnChangePasswordState = derived(get =>
  Object.values(passwordProblems(get(aChangePasswordField))).some(Boolean),
)

/** True while the PIN form can't be saved. */
export const btnChangePinState = derived(get =>
  Object.values(pinProblems(get(aChangePinField), hasPin(get(aProfileData)))).some(Boolean),
)

export const changePasswordTask: ExclusiveTask = store => () => {
  // Read once before the request, so typing during the save doesn't change what is sent.
  const {oldPassword, password, rePassword} = store.snapshot(aChangePasswordField)
  const token = store.snapshot(sToken)
  // The request is handed over as a function, and changeSecret handles its outcome, including the
  // note in a refusal that an earlier change may be in force.
  return changeSecret('password', store, async () => {
    const answer = await changePassword({
      token,
      oldPassword,
      newPassword: password,
      newRePassword: rePassword,
    })
    // The server's message for an HTTP error is not meant for members, so a general one appears.
    return answer?.errorStatus === undefined ? answer : {...answer, message: undefined}
  })
}

export const updateProfileTask: ExclusiveTask =
  ({set, snapshot, hasMemberLeft}) =>
  async () => {
    const form = snapshot(formProfileData)
    // A missing form or field is sent as an empty text. composeImageMeta gives a file only for a
    // newly picked picture, so the address of an existing one isn't uploaded.
    const request = updateProfile({
      token: snapshot(sToken),
      gender: form?.member_gender ?? '',
      address: form?.member_address ?? '',
      photo: composeImageMeta(form?.member_photo),
      cover: composeImageMeta(form?.member_cover),
    })
    // The same promise is awaited here for the record and below for the answer, so the update is
    // sent only once.
    await holdRecord(set, aProfileData, request)
    const answer = await request
    // Has to come before the message, or the next member would be told about the last one's
    // profile. The result is then undefined.
    if (hasMemberLeft()) return
    if (!agreed(answer)) showSnackbar(failureMessage(answer))
    return agreed(answer)
  }

export const DoChangePassword = () => useExclusiveTask('changePassword', changePasswordTask)

/** @offered Unused for now: no screen fills the form that this saves. */
export const DoUpdateProfile = () => useExclusiveTask('updateProfile', updateProfileTask)
