import {useFocusEffect} from '@react-navigation/native'
import {useRef} from 'react'
import {Keyboard, StyleSheet} from 'react-native'

import {useTranslator} from '@/core/i18n/translator'
import {openRoute} from '@/core/navigation/openRoute'
import type {SigninParams} from '@/core/navigation/routes'
import {useSwitch} from '@/core/remoteConfig/values'
import {resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {TextLink} from '@/ui/buttons/TextLink'
import {FormColumn} from '@/ui/form/FormColumn'
import {EmailField, PasswordField} from '@/ui/form/FormField'
import {useFormCell} from '@/ui/form/useFormCell'
import type {TextInputHandle} from '@/ui/input/TextInput'
import {Text} from '@/ui/Text'
import {View} from '@/ui/View'

import {RegisterInvitation} from '../components/RegisterInvitation'
import {AppVersionInfo} from './AppVersionInfo'
import {ConnectWalletButton, GoogleSigninButton, SignInButton} from './SignInButtons'
import {aBtnSignUpState, aSignInField, DoSignIn, DoSignInGoogle} from './signinState'

/** A form in a tab stays mounted when it is left, and the next person must not find it filled. */
const emptyWhenLeft = () => () => resetCell(aSignInField)

export function SigninForm({destination}: {destination?: SigninParams}) {
  const translate = useTranslator()
  const offersGoogle = useSwitch('GOOGLE_SIGN_IN_BUTTON')
  const offersWallet = useSwitch('CONNECT_WALLET')
  const [form, change] = useFormCell(aSignInField)
  const isIncomplete = useCellValue(aBtnSignUpState)
  const passwordField = useRef<TextInputHandle>(null)
  const byEmail = DoSignIn()
  const byGoogle = DoSignInGoogle()
  const isBusy = byEmail.loading || byGoogle.loading
  useFocusEffect(emptyWhenLeft)

  function signIn() {
    if (isIncomplete || isBusy) return
    Keyboard.dismiss()
    void byEmail.execute(destination)
  }

  return (
    <FormColumn picture="pobboVR">
      <EmailField
        placeholder={translate('label.email')}
        value={form.email}
        onChangeText={email => change({email})}
        next={passwordField}
      />
      <PasswordField
        ref={passwordField}
        placeholder={translate('label.password')}
        value={form.password}
        onChangeText={password => change({password})}
        onSubmit={signIn}
      />
      <TextLink
        text={translate('login.label_forgot_password')}
        onPress={() => openRoute('ResetPassword')}
        style={styles.forgot}
      />
      <SignInButton disabled={isIncomplete || isBusy} loading={byEmail.loading} onPress={signIn} />
      <Text center type="fs14fw500DarkGrey">
        {translate('login.label_or_login_with')}
      </Text>
      {offersGoogle && (
        <GoogleSigninButton
          disabled={isBusy}
          loading={byGoogle.loading}
          onPress={() => byGoogle.execute(destination)}
        />
      )}
      {offersWallet && <ConnectWalletButton />}
      <RegisterInvitation
        question={translate('login.label_dont_have_account')}
        linkText={translate('login.label_create_account')}
        onPress={() => openRoute('Register')}
      />
      <View flex size="plain" />
      <AppVersionInfo />
    </FormColumn>
  )
}

const styles = StyleSheet.create({forgot: {alignSelf: 'flex-end'}})
