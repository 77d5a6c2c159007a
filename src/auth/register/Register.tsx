import {useMountEffect} from '@/core/hooks/useMountEffect'
import type {ScreenProps} from '@/core/navigation/routes'
import {writeCell} from '@/core/state/cells'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {AuthHeader} from '../components/AuthHeader'
import {IllustratedScreen} from '../components/IllustratedScreen'
import {RegisterForm} from './RegisterForm'
import {SignUpButton} from './SignUpButton'
import {aSignUpField, defaultFieldValue} from './signUpState'

/** Creates an account, which the member then activates by a link in an e-mail. */
export function Register({navigation, route: {params}}: ScreenProps<'Register'>) {
  useMountEffect(() => {
    // `params` come from a Google account that the server doesn't know yet.
    if (params) prefillForm(params)
  })

  return (
    <IllustratedScreen>
      <RegisterHeader />
      <RegisterForm />
      <View paddingHorizontal={spacings.space24} paddingVertical={spacings.space12}>
        <SignUpButton onDone={() => navigation.goBack()} />
      </View>
    </IllustratedScreen>
  )
}

const RegisterHeader = () => <AuthHeader title="Pendaftaran" />

type HandOver = NonNullable<ScreenProps<'Register'>['route']['params']>

function prefillForm({name = '', email = '', isGoogle}: HandOver) {
  writeCell(aSignUpField, {...defaultFieldValue, name, email, sso_method: isGoogle ? 'google' : ''})
}
