/*
 * Puts the three tasks that change a secret behind one save function, chosen by the visible form
 * and by whether the member has a PIN.
 */
import {Keyboard} from 'react-native'

import {aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {useCellValue} from '@/core/state/useCell'
import {DoEditPin, DoSetNewPin} from '@/shared/pin/pinSetupState'

import {
  btnChangePasswordState,
  btnChangePinState,
  DoChangePassword,
} from '../settings/accountSettingState'

/** Saves the form that is shown: a new password, a new PIN, or the member's first PIN. */
export function useSecuritySave(type: 'password' | 'pin', onSaved: () => void) {
  const profile = useCellValue(aProfileData)
  const isPasswordIncomplete = useCellValue(btnChangePasswordState)
  const isPinIncomplete = useCellValue(btnChangePinState)
  const changePassword = DoChangePassword()
  const editPin = DoEditPin()
  const setNewPin = DoSetNewPin()

  // Without a profile it is unknown whether to create or to change a PIN, so only a password can
  // be saved then.
  const canSave = type === 'password' ? !isPasswordIncomplete : profile !== null && !isPinIncomplete
  // Covers all three tasks, so changing the tab during a save can't start another.
  const isSaving = changePassword.loading || editPin.loading || setNewPin.loading

  async function save() {
    // The last field of a form also calls save, past the disabled button.
    if (!canSave || isSaving) return
    Keyboard.dismiss()
    const savePin = hasPin(profile) ? editPin : setNewPin
    if (await (type === 'password' ? changePassword : savePin).execute()) onSaved()
  }

  return {save, canSave, isSaving}
}
