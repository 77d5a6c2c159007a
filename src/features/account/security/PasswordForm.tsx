/*
 * Draws the three password fields over a form that the caller owns, so no value is kept here. The
 * first two fields lead on to the next one, while the last replaces the usual change handler with
 * its own comparison and submits the form.
 */
import {FormColumn} from '@/ui/form/FormColumn'
import {PasswordField} from '@/ui/form/FormField'
import type {Form} from '@/ui/form/useForm'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import type {defaultFieldValue} from '../settings/accountSettingState'

type Props = {form: Form<typeof defaultFieldValue>; isSaving: boolean; onSubmit: () => void}

export function PasswordForm({form, isSaving, onSubmit}: Props) {
  // Shows errors while the member types, since this last field may never lose the focus.
  function repeat(rePassword: string) {
    form.change({rePassword})
    const {password} = form.values
    // A correct but unfinished repetition stays quiet. For 'rahasia', typing 'rah' shows nothing,
    // 'rax' shows the problems at once, and the full word runs the check again, which removes the
    // mismatch.
    if (rePassword === password || !password.startsWith(rePassword)) form.showProblems()
  }

  return (
    <FormColumn isSaving={isSaving}>
      <Text type="fs16fw500White" marginTop={spacings.space8}>
        Perbarui passwordmu untuk meningkatkan keamanan akun
      </Text>
      <PasswordField
        {...form.field('oldPassword', {next: 'password'})}
        label="Password Saat ini"
        placeholder="Tulis Password"
      />
      <PasswordField
        {...form.field('password', {next: 'rePassword'})}
        isNew
        label="Password Baru"
        placeholder="Tulis Password Baru"
      />
      <PasswordField
        {...form.field('rePassword')}
        isNew
        placeholder="Tulis Ulang Password Baru"
        onChangeText={repeat}
        onSubmit={onSubmit}
      />
    </FormColumn>
  )
}
