/*
 * Lets a guest ask for a new password. The form keeps the e-mail address in a shared cell, and
 * sending runs a task that reads it from there and gives back the server's answer together with
 * the address. That result becomes a notice, and one dialog shows it for success and failure
 * alike. Closing the dialog clears the notice and leaves the guest on the form.
 */
import {useState} from 'react'
import {Keyboard} from 'react-native'

import {agreed, failureMessage, type ApiResponse} from '@/core/api/envelope'
import type {ScreenProps} from '@/core/navigation/routes'
import {useTaskResult} from '@/core/tasks/useTaskResult'
import {Button} from '@/ui/buttons/Button'
import {FormColumn} from '@/ui/form/FormColumn'
import {EmailField} from '@/ui/form/FormField'
import {useForm} from '@/ui/form/useForm'
import {Screen} from '@/ui/layout/Screen'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {AuthHeader} from '../components/AuthHeader'
import {RegisterInvitation} from '../components/RegisterInvitation'
import {aResetPasswordField, DoResetPassword} from './resetPasswordState'

type Notice = {title: string; text?: string}

/** The server sends a new password by e-mail. */
export function ResetPassword({navigation}: ScreenProps<'ResetPassword'>) {
  // `replace` puts the registration in this screen's place, so going back from it leads to the
  // screen before this one.
  return (
    <Screen>
      <ResetPasswordHeader />
      <ResetPasswordForm onRegister={() => navigation.replace('Register')} />
    </Screen>
  )
}

const ResetPasswordHeader = () => <AuthHeader title="Reset Kata Sandi" />

function ResetPasswordForm({onRegister}: {onRegister: () => void}) {
  const form = useForm(aResetPasswordField)
  const reset = DoResetPassword()
  // Undefined means that no dialog is open, so no separate flag for the visibility has to be kept
  // in step.
  const [notice, setNotice] = useState<Notice>()
  const closeNotice = () => setNotice(undefined)
  // A missing result clears the notice. The address is taken from the result and not from the
  // field, so the message names the one that was sent, even if the guest has edited the field
  // since.
  useTaskResult(reset, result => setNotice(result && noticeOf(result.answer, result.email)))

  // Both the button and the submit key of the keyboard come here. The outcome arrives through
  // `useTaskResult`, so the promise isn't awaited.
  function send() {
    Keyboard.dismiss()
    void reset.execute()
  }

  return (
    <>
      <FormColumn picture="padlock3" isSaving={reset.loading}>
        <EmailField {...form.field('email')} placeholder="Alamat Email" onSubmit={send} />
        <View row alignItems="center" gap={spacings.space8} marginBottom={spacings.space12}>
          <Icon name="iconAlertCircleOrange" size={spacings.space16} />
          <Text wrap type="fs14fw500DarkGrey">
            Pastikan email kamu sudah terdaftar!
          </Text>
        </View>
        <Button
          testID="ResetPasswordButtonTI"
          text="Reset Kata Sandi"
          disabled={reset.loading}
          loading={reset.loading}
          onPress={send}
        />
        <RegisterInvitation
          question="Belum memiliki akun?"
          linkText="Buat akun"
          onPress={onRegister}
        />
      </FormColumn>
      <ModalConfirmation
        visible={notice !== undefined}
        onRequestClose={closeNotice}
        image={images.iconMail}
        headerText={notice?.title}
        textDesc={notice?.text}
        negativeText="OK"
        negativePress={closeNotice}
      />
    </>
  )
}

/**
 * A failure fills the title alone and leaves `text` undefined. Only a success names the address.
 */
function noticeOf(answer: ApiResponse, email: string): Notice {
  if (!agreed(answer)) {
    return {title: failureMessage(answer, 'Maaf, terjadi kesalahan. Silahkan coba lagi nanti')}
  }
  return {
    title: 'Kata sandi telah berhasil dikirim',
    text: `Kata sandi baru telah berhasil dikirim. Silakan cek email ${email} untuk mendapatkan kata sandi terbaru, terima kasih`,
  }
}
