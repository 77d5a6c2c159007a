import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {AnalyticsMonitoringEvent} from '@/core/analytics/AnalyticsMonitoringEvent'
import {agreed, type Answer} from '@/core/api/envelope'
import {cell, derived} from '@/core/state/cells'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'

import {isConfirmed} from '../rules'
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

/** True while "Daftar" is disabled. */
export const btnSignUpState = derived(get => {
  const {name, email, phone, password, repassword, agreement} = get(aSignUpField)
  const isNamed = name.length > 3 && email.length > 4 && phone.length > 6
  return !(isNamed && isConfirmed(password, repassword) && agreement)
})

export const signUpTask: Task<[], Answer> =
  ({snapshot}) =>
  async () => {
    const form = snapshot(aSignUpField)
    const answer = await postSignup(form)
    if (agreed(answer)) reportRegistration(form)
    return answer
  }

const reportRegistration = ({name, email, phone}: SignUp) =>
  void AnalyticsMonitoring.logEvent(AnalyticsMonitoringEvent.name.userRegister, {
    name,
    email,
    phone,
  })

export const DoSignUp = () => useTask(signUpTask, {single: true})
