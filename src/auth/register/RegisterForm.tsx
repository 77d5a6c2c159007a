import {useRef} from 'react'

import {isNumber} from '@/core/format/money'
import {INDONESIA_CALLING_CODE, isPhoneNumberValidID} from '@/core/format/phone'
import {FormColumn} from '@/ui/form/FormColumn'
import {EmailField, FormField, PasswordField} from '@/ui/form/FormField'
import {useFormCell} from '@/ui/form/useFormCell'
import type {TextInputHandle} from '@/ui/input/TextInput'

import {Agreement} from './Agreement'
import {aSignUpField} from './signUpState'

export function RegisterForm() {
  const [form, change] = useFormCell(aSignUpField)
  const passwordField = useRef<TextInputHandle>(null)
  const repetitionField = useRef<TextInputHandle>(null)
  const phoneField = useRef<TextInputHandle>(null)

  function changePhone(digits: string) {
    if (isNumber(digits)) change({phone: isPhoneNumberValidID(digits)})
  }

  return (
    <FormColumn picture="pobmonpobmin">
      <EmailField
        placeholder="Alamat Email"
        disabled={Boolean(form.sso_method && form.email)}
        value={form.email}
        onChangeText={email => change({email, name: email.split('@')[0]})}
        next={passwordField}
      />
      <PasswordField
        isNew
        ref={passwordField}
        placeholder="Kata Sandi"
        value={form.password}
        onChangeText={password => change({password})}
        next={repetitionField}
      />
      <PasswordField
        isNew
        ref={repetitionField}
        placeholder="Ulangi Kata Sandi"
        value={form.repassword}
        onChangeText={repassword => change({repassword})}
        next={phoneField}
      />
      <FormField
        countryCode
        ref={phoneField}
        aria-label="Nomor telepon"
        placeholder="8*********"
        keyboardType="number-pad"
        autoComplete="tel-national"
        value={form.phone.slice(INDONESIA_CALLING_CODE.length)}
        onChangeText={changePhone}
      />
      <Agreement isGiven={form.agreement} onChange={agreement => change({agreement})} />
    </FormColumn>
  )
}
