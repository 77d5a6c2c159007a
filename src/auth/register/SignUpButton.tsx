import {useState} from 'react'
import {Keyboard} from 'react-native'

import {agreed, failureMessage} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'
import {useTaskResult} from '@/core/tasks/useTaskResult'
import {Button} from '@/ui/buttons/Button'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

import {btnSignUpState, DoSignUp} from './signUpState'

/** Sends the form. `onDone`: the guest has read that an e-mail will activate the account. */
export function SignUpButton({onDone}: {onDone: () => void}) {
  const isIncomplete = useCellValue(btnSignUpState)
  const [isDoneShown, setDoneShown] = useState(false)
  const signUp = DoSignUp()

  useTaskResult(signUp, answer => {
    if (agreed(answer)) setDoneShown(true)
    else showSnackbar(failureMessage(answer))
  })

  function register() {
    Keyboard.dismiss()
    void signUp.execute()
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
        textDesc="Anda akan menerima email konfirmasi dengan tautan untuk aktivasi akun Anda."
        negativeText="Oke"
        negativePress={leave}
      />
    </>
  )
}
