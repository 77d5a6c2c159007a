import {StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aProfileData} from '@/core/member/cells'
import {DoGetProfile} from '@/core/member/tasks'
import type {ScreenProps} from '@/core/navigation/routes'
import {useCellValue} from '@/core/state/useCell'
import {aChangePinField} from '@/shared/pin/pinSetupState'
import {Button} from '@/ui/buttons/Button'
import {useForm} from '@/ui/form/useForm'
import {Screen} from '@/ui/layout/Screen'
import {spacings} from '@/ui/theme/metrics'

import {aChangePasswordField} from '../settings/accountSettingState'
import {MissingProfile} from './MissingProfile'
import {PasswordForm} from './PasswordForm'
import {PinForm} from './PinForm'
import {aSecuritySettingNavigator, SecuritySettingTabs} from './SecuritySettingTabs'
import {useSecuritySave} from './useSecuritySave'

/** "Keamanan": the member changes the password, and creates or changes the PIN. */
export function ChangePassword({navigation}: ScreenProps<'ChangePassword'>) {
  const type = useCellValue(aSecuritySettingNavigator) === 'Password' ? 'password' : 'pin'
  const hasProfile = useCellValue(aProfileData) !== null
  // The screen holds both forms, so that a change of tab empties neither.
  const passwordForm = useForm(aChangePasswordField)
  const pinForm = useForm(aChangePinField)
  const profileLoad = DoGetProfile()
  const saving = useSecuritySave(type, () => {
    if (navigation.isFocused()) navigation.goBack()
  })

  useMountEffect(profileLoad.execute)

  return (
    <Screen edges={['bottom']}>
      <SecuritySettingTabs />
      {type === 'password' && <PasswordForm form={passwordForm} onSubmit={saving.save} />}
      {type === 'pin' &&
        (hasProfile ? (
          <PinForm form={pinForm} onSubmit={saving.save} />
        ) : (
          <MissingProfile load={profileLoad} />
        ))}
      <SecuritySaveButton {...saving} />
    </Screen>
  )
}

function SecuritySaveButton({save, canSave, isSaving}: ReturnType<typeof useSecuritySave>) {
  return (
    <Button
      preset="button50activesuccess"
      text="Simpan"
      disabled={!canSave}
      loading={isSaving}
      onPress={save}
      style={styles.save}
    />
  )
}

const styles = StyleSheet.create({
  save: {width: '95%', alignSelf: 'center', marginVertical: spacings.space12},
})
