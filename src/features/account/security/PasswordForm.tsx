import {useRef} from 'react'

import {FormColumn} from '@/ui/form/FormColumn'
import {PasswordField} from '@/ui/form/FormField'
import {useFormCell} from '@/ui/form/useFormCell'
import type {TextInputHandle} from '@/ui/input/TextInput'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {aChangePasswordField} from '../settings/accountSettingState'

export function PasswordForm({onSubmit}: {onSubmit: () => void}) {
  const [form, change] = useFormCell(aChangePasswordField)
  const newField = useRef<TextInputHandle>(null)
  const repetitionField = useRef<TextInputHandle>(null)

  return (
    <FormColumn>
      <Text type="fs16fw500White" marginTop={spacings.space8}>
        Perbarui passwordmu untuk meningkatkan keamanan akun
      </Text>
      <PasswordField
        label="Password Saat ini"
        placeholder="Tulis Password"
        value={form.oldPassword}
        onChangeText={oldPassword => change({oldPassword})}
        next={newField}
      />
      <PasswordField
        isNew
        ref={newField}
        label="Password Baru"
        placeholder="Tulis Password Baru"
        value={form.password}
        onChangeText={password => change({password})}
        next={repetitionField}
      />
      <PasswordField
        isNew
        ref={repetitionField}
        placeholder="Tulis Ulang Password Baru"
        value={form.rePassword}
        onChangeText={rePassword => change({rePassword})}
        onSubmit={onSubmit}
      />
    </FormColumn>
  )
}
