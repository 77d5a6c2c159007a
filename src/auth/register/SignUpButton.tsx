/*
 * Sends the registration when the button is pressed and then tells the guest about the activation
 * e-mail. The button stays disabled while `btnSignUpState` finds the form incomplete. The form's
 * values don't pass through here, since the task reads them from their cell.
 */
import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {Keyboard} from 'react-native'

import {showSnackbar} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

import {btnSignUpState, DoSignUp} from './signUpState'

const MAIL_NOTICE = 'Anda akan menerima email konfirmasi dengan tautan untuk aktivasi akun Anda.'

/** `onDone` is called once the guest has confirmed the message about the activation e-mail. */
export function SignUpButton({onDone}: {onDone: () => void}) {
  const isIncomplete = useCellValue(btnSignUpState)
  const [isDoneShown, setDoneShown] = useState(false)
  const signUp = DoSignUp()
  const navigation = useNavigation()

  async function register() {
    Keyboard.dismiss()
    // After a refusal the task itself has shown the message, so there is nothing to add.
    if (!(await signUp.execute())) return
    // The guest may have moved to another screen while the request ran. A dialog of this screen
    // would be out of place there, so the notice goes to the snackbar.
    if (navigation.isFocused()) setDoneShown(true)
    else showSnackbar(MAIL_NOTICE)
  }

  function leave() {
    setDoneShown(false)
    onDone()
  }

  return (
    <>
      <Button text="Daftar" disabled={isIncomplete} loading={signUp.loading} onPress={register} />
      <ModalConfirmation
        visible={isDoneShown}
        onRequestClose={() => setDoneShown(false)}
        image={images.logo}
        headerText="Pendaftaran Berhasil"
        textDesc={MAIL_NOTICE}
        negativeText="Oke"
        negativePress={leave}
      />
    </>
  )
}
