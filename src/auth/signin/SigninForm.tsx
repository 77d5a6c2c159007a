/*
 * Collects an e-mail address and a password, and starts a sign-in with them or with Google. The
 * typed values live in `aSignInField`, which the form edits and the e-mail task reads for itself,
 * so `signIn` hands over only the destination. The two tasks share `isBusy`, so that neither can
 * be started from here while the other runs. Remote switches decide whether the Google and wallet
 * buttons appear.
 */
import {Keyboard, StyleSheet} from 'react-native'

import {useTranslator} from '@/core/i18n/translator'
import {aWasRefused} from '@/core/member/cells'
import {openRoute} from '@/core/navigation/openRoute'
import type {SigninParams} from '@/core/navigation/routes'
import {useSwitch} from '@/core/remoteConfig/values'
import {useCellValue} from '@/core/state/useCell'
import {TextLink} from '@/ui/buttons/TextLink'
import {FormColumn} from '@/ui/form/FormColumn'
import {EmailField, PasswordField} from '@/ui/form/FormField'
import {useForm} from '@/ui/form/useForm'
import {Text} from '@/ui/Text'
import {View} from '@/ui/View'

import {RegisterInvitation} from '../components/RegisterInvitation'
import {AppVersionInfo} from './AppVersionInfo'
import {ConnectWalletButton, GoogleSigninButton, SignInButton} from './SignInButtons'
import {aBtnSignUpState, aSignInField, DoSignIn, DoSignInGoogle} from './signinState'

export function SigninForm({destination}: {destination?: SigninParams}) {
  const translate = useTranslator()
  const offersGoogle = useSwitch('GOOGLE_SIGN_IN_BUTTON')
  const offersWallet = useSwitch('CONNECT_WALLET')
  const form = useForm(aSignInField, {emptiesOnBlur: true})
  // The note about an ended session needs both conditions: the member was refused, and the form
  // stands where there is no way back. A guest who opens the sign-in from another screen doesn't
  // see it.
  const isInPlaceOfScreen = useCellValue(aWasRefused) && destination?.cantGoBack
  // True while the typed values are too short. It holds back only the e-mail button, as the Google
  // way doesn't use those values.
  const isIncomplete = useCellValue(aBtnSignUpState)
  const byEmail = DoSignIn()
  const byGoogle = DoSignInGoogle()
  const isBusy = byEmail.loading || byGoogle.loading

  function signIn() {
    // The password field calls this on submit too, where the button's `disabled` has no effect, so
    // the same condition is checked here again.
    if (isIncomplete || isBusy) return
    Keyboard.dismiss()
    void byEmail.execute(destination)
  }

  return (
    <FormColumn picture="pobboVR" isSaving={isBusy}>
      {isInPlaceOfScreen && (
        <Text center type="fs16fw500DarkGrey">
          Sesi kamu telah berakhir. Silakan masuk kembali.
        </Text>
      )}
      <EmailField
        {...form.field('email', {next: 'password'})}
        placeholder={translate('label.email')}
      />
      <PasswordField
        {...form.field('password')}
        placeholder={translate('label.password')}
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
      <View flex />
      <AppVersionInfo />
    </FormColumn>
  )
}

const styles = StyleSheet.create({forgot: {alignSelf: 'flex-end'}})
