/*
 * Shows one settings screen with two tabs, where the tab's cell decides which form is visible and
 * what the single save button sends. The forms are given the same cells that the save tasks read,
 * so no values are passed from a form to the save. The password tab works without a profile, but
 * the PIN tab needs one, because its fields depend on whether a PIN exists. A successful save
 * closes the screen.
 */
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {DoGetProfile} from '@/core/member/tasks'
import {useCloseScreen} from '@/core/navigation/useCloseScreen'
import {cell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {aChangePinField} from '@/shared/pin/pinSetupState'
import {useForm} from '@/ui/form/useForm'
import {Screen} from '@/ui/layout/Screen'

import {aChangePasswordField, passwordProblems, pinProblems} from '../settings/accountSettingState'
import {SettingSaveButton} from '../settings/SettingSaveButton'
import {SettingTabs} from '../settings/SettingTabs'
import {MissingProfile} from './MissingProfile'
import {PasswordForm} from './PasswordForm'
import {PinForm} from './PinForm'
import {useSecuritySave} from './useSecuritySave'

const TABS = ['Password', 'PIN']

const aSecuritySettingNavigator = cell('securitySettingNavigator', 'Password')

/** "Keamanan": the member changes the password, and creates or changes the PIN. */
export function ChangePassword() {
  // Any name but 'Password' counts as the PIN tab, so the first entry of TABS, the cell's default
  // and this text must change together.
  const type = useCellValue(aSecuritySettingNavigator) === 'Password' ? 'password' : 'pin'
  const profile = useCellValue(aProfileData)
  // The forms of the password and the PIN are created here, so that changing the tab doesn't empty
  // them.
  const passwordForm = useForm(aChangePasswordField, {problemsOf: passwordProblems})
  const pinForm = useForm(aChangePinField, {
    // Has to follow the same rule as btnChangePinState, or the fields and the save button would
    // disagree about the old PIN.
    problemsOf: values => pinProblems(values, hasPin(profile)),
  })
  const profileLoad = DoGetProfile()
  const saving = useSecuritySave(type, useCloseScreen().close)

  // Loads the profile on opening, even when one is already held.
  useMountEffect(profileLoad.execute)

  return (
    <Screen edges={['bottom']}>
      <SettingTabs names={TABS} chosen={aSecuritySettingNavigator} />
      {type === 'password' && (
        <PasswordForm form={passwordForm} isSaving={saving.isSaving} onSubmit={saving.save} />
      )}
      {type === 'pin' &&
        (profile ? (
          <PinForm form={pinForm} isSaving={saving.isSaving} onSubmit={saving.save} />
        ) : (
          <MissingProfile load={profileLoad} />
        ))}
      <SettingSaveButton
        disabled={!saving.canSave}
        loading={saving.isSaving}
        onPress={saving.save}
      />
    </Screen>
  )
}
