/*
 * Shows the fields of the sign-up form and writes what is typed into the shared cell
 * `aSignUpField`, which the sign-up task reads later. `useForm` ties the fields to that cell and
 * to the messages of `signUpProblems`.
 */
import {isNumber} from '@/core/format/money'
import {INDONESIA_CALLING_CODE, isPhoneNumberValidID} from '@/core/format/phone'
import {FormColumn} from '@/ui/form/FormColumn'
import {EmailField, FormField, PasswordField} from '@/ui/form/FormField'
import {useForm} from '@/ui/form/useForm'

import {Agreement} from './Agreement'
import {aSignUpField, DoSignUp, signUpProblems} from './signUpState'

export function RegisterForm() {
  // The form doesn't start the sign-up. It takes only `loading` from the task that `SignUpButton`
  // executes.
  const {loading} = DoSignUp()
  const {values, change, field, showProblems} = useForm(aSignUpField, {problemsOf: signUpProblems})

  // The cell holds the number with the country code and the field shows it without: 6281234
  // appears as 81234. Input that `isNumber` rejects is dropped, so the cell keeps its former
  // number.
  function changePhone(digits: string) {
    if (isNumber(digits)) change({phone: isPhoneNumberValidID(digits)})
  }

  // A field shows its error when it loses the focus. On a phone, ticking the box doesn't move the
  // focus.
  function changeAgreement(agreement: boolean) {
    change({agreement})
    if (agreement) showProblems()
  }

  // Typing an address also sets the name to the part before the @. An address that came from
  // Google locks its field, which keeps the name that came with it.
  return (
    <FormColumn picture="pobmonpobmin" isSaving={loading}>
      <EmailField
        {...field('email', {next: 'password'})}
        placeholder="Alamat Email"
        disabled={Boolean(values.sso_method && values.email)}
        onChangeText={email => change({email, name: email.split('@')[0]})}
      />
      <PasswordField {...field('password', {next: 'repassword'})} isNew placeholder="Kata Sandi" />
      <PasswordField
        {...field('repassword', {next: 'phone'})}
        isNew
        placeholder="Ulangi Kata Sandi"
      />
      <FormField
        {...field('phone')}
        countryCode
        aria-label="Nomor telepon"
        placeholder="8*********"
        keyboardType="number-pad"
        autoComplete="tel-national"
        value={values.phone.slice(INDONESIA_CALLING_CODE.length)}
        onChangeText={changePhone}
      />
      <Agreement isGiven={values.agreement} onChange={changeAgreement} />
    </FormColumn>
  )
}
