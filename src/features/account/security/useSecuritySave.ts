import {Keyboard} from 'react-native'

import {agreed, failureMessage, type Answer} from '@/core/api/envelope'
import {aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {DoGetProfile} from '@/core/member/tasks'
import {showSnackbar} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'
import {useTaskResult} from '@/core/tasks/useTaskResult'
import {DoEditPin, DoSetNewPin} from '@/shared/pin/pinSetupState'

import {
  btnChangePasswordState,
  btnChangePinState,
  DoChangePassword,
} from '../settings/accountSettingState'

/** What "Simpan" does for the form that is shown. */
export function useSecuritySave(type: 'password' | 'pin', onSaved: () => void) {
  const profile = useCellValue(aProfileData)
  const isPasswordIncomplete = useCellValue(btnChangePasswordState)
  const isPinIncomplete = useCellValue(btnChangePinState)
  const changePassword = DoChangePassword()
  const editPin = DoEditPin()
  const setNewPin = DoSetNewPin()
  const profileReload = DoGetProfile()

  const canSave = type === 'password' ? !isPasswordIncomplete : profile !== null && !isPinIncomplete
  const isSaving = changePassword.loading || editPin.loading || setNewPin.loading

  function report(answer: Answer) {
    if (!agreed(answer)) return showSnackbar(failureMessage(answer))
    if (answer.message) showSnackbar(answer.message)
    onSaved()
  }

  useTaskResult(changePassword, report)
  useTaskResult(editPin, report)
  useTaskResult(setNewPin, answer => {
    if (agreed(answer)) void profileReload.execute()
    report(answer)
  })

  function save() {
    if (!canSave || isSaving) return
    Keyboard.dismiss()
    const savePin = hasPin(profile) ? editPin : setNewPin
    void (type === 'password' ? changePassword : savePin).execute()
  }

  return {save, canSave, isSaving}
}
