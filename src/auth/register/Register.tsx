import {useState} from 'react'
import {Keyboard, StyleSheet} from 'react-native'

import {agreed, failureMessage} from '@/core/api/envelope'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import type {ScreenProps} from '@/core/navigation/routes'
import {showSnackbar} from '@/core/snackbar'
import {resetCell, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {useTaskResult} from '@/core/tasks/useTaskResult'
import {Button} from '@/ui/Button'
import {ModalConfirmation} from '@/ui/ModalConfirmation'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

import {AuthHeader} from '../components/AuthHeader'
import {IllustratedScreen} from '../components/IllustratedScreen'
import {RegisterForm} from './RegisterForm'
import {aSignUpField, btnSignUpState, defaultFieldValue, DoSignUp} from './signUpState'

/** Creates an account, from nothing or for a Google account. An e-mail then activates it. */
export function Register({navigation, route: {params}}: ScreenProps<'Register'>) {
  const isIncomplete = useCellValue(btnSignUpState)
  const [isDoneShown, setDoneShown] = useState(false)
  const signUp = DoSignUp()

  useMountEffect(() => {
    if (params) handOver(params)
    return () => resetCell(aSignUpField)
  })

  useTaskResult(signUp, answer => {
    if (agreed(answer)) setDoneShown(true)
    else showSnackbar(failureMessage(answer))
  })

  function register() {
    if (isIncomplete) return
    Keyboard.dismiss()
    void signUp.execute()
  }

  function leave() {
    setDoneShown(false)
    navigation.goBack()
  }

  return (
    <IllustratedScreen>
      <AuthHeader title="Pendaftaran" />
      <RegisterForm onSubmit={register} />
      <Button
        text="Daftar"
        disabled={isIncomplete}
        loading={signUp.loading}
        onPress={register}
        style={styles.button}
      />
      <ModalConfirmation
        visible={isDoneShown}
        onRequestClose={() => setDoneShown(false)}
        image={images.logo}
        headerText="Pendaftaran Berhasil"
        textDesc="Anda akan menerima email konfirmasi dengan tautan untuk aktivasi akun Anda."
        negativeText="Oke"
        negativePress={leave}
      />
    </IllustratedScreen>
  )
}

type HandOver = NonNullable<ScreenProps<'Register'>['route']['params']>

function handOver({name = '', email = '', isGoogle}: HandOver) {
  writeCell(aSignUpField, {...defaultFieldValue, name, email, sso_method: isGoogle ? 'google' : ''})
}

const styles = StyleSheet.create({
  button: {marginHorizontal: spacings.space24, marginVertical: spacings.space12},
})
