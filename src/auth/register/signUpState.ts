/*
 * Holds the sign-up form in one cell and derives from it the messages for the fields and the state
 * of the button. The task sends the form, then logs the registration or shows why it failed. The
 * consent has no message of its own: it counts for the button alone and isn't sent.
 */
import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {agreed, failureMessage} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {cell, derived} from '@/core/state/cells'
import {useExclusiveTask, type ExclusiveTask} from '@/core/tasks/useExclusiveTask'
import type {Problems} from '@/ui/form/useForm'

import {isLongEnough} from '../rules'
import {postSignup, type SignUp} from './signUpApi'

export type SignUpField = SignUp & {agreement: boolean}

export const defaultFieldValue: SignUpField = {
  name: '',
  email: '',
  phone: '',
  password: '',
  repassword: '',
  agreement: false,
}

export const aSignUpField = cell('signUpField', defaultFieldValue)

/**
 * An undefined entry means that the field is fine. The phone number is counted with its country
 * code, so 6281234 passes with five digits after 62, while 628123 fails with four.
 */
export const signUpProblems = (form: SignUpField): Problems<SignUpField> => ({
  email: emailProblem(form),
  password: isLongEnough(form.password) ? undefined : 'Kata sandi minimal 6 karakter',
  repassword: form.repassword === form.password ? undefined : 'Kata sandi tidak sama',
  phone: form.phone.length > 6 ? undefined : 'Tulis nomor tanpa 0 di depan, minimal 5 digit',
})

/**
 * Checks the name too, which has no field: it comes from the e-mail address or the Google account.
 */
function emailProblem({email, name, sso_method}: SignUpField) {
  if (email.length <= 4) return 'Masukkan alamat email yang lengkap'
  // The name is judged only once the address is long enough: "ani" fails with three letters,
  // "anita" passes. `sso_method` then picks the advice that fits where the name came from.
  if (name.length > 3) return undefined
  return sso_method
    ? 'Nama akun Google minimal 4 karakter. Silakan daftar tanpa Google.'
    : 'Email minimal 4 karakter sebelum @'
}

/** True while "Daftar" is disabled. */
export const btnSignUpState = derived(get => {
  const form = get(aSignUpField)
  return !form.agreement || Object.values(signUpProblems(form)).some(Boolean)
})

export const signUpTask: ExclusiveTask =
  ({snapshot}) =>
  async () => {
    // One snapshot serves both the request and the analytics event, so later typing can't make
    // them differ.
    const form = snapshot(aSignUpField)
    const answer = await postSignup(form)
    if (agreed(answer)) reportRegistration(form)
    else showSnackbar(failureMessage(answer))
    return agreed(answer)
  }

/**
 * Picks its fields by name, which keeps the passwords out of the event. The sign-up doesn't wait
 * for the logging.
 */
const reportRegistration = ({name, email, phone}: SignUp) =>
  void AnalyticsMonitoring.logEvent(AnalyticsMonitoringEvent.name.userRegister, {
    name,
    email,
    phone,
  })

export const DoSignUp = () => useExclusiveTask('signUp', signUpTask)
