/*
 * Opens the PIN verification and activation sheets from buttons, after a small sign-in form that
 * obtains a session. Verification is shown through state kept here, while activation brings its
 * own state in a hook that supplies both the opener and the sheet's props. Success in either one
 * is reported with a snackbar.
 */
import {useState} from 'react'

import {postSignin} from '@/auth/signin/signinApi'
import {failureMessage} from '@/core/api/envelope'
import {activateSession} from '@/core/member/session'
import {showSnackbar} from '@/core/snackbar'
import {PinActivationModal} from '@/shared/pin/PinActivationModal'
import {usePinActivation} from '@/shared/pin/usePinActivation'
import {Verification} from '@/shared/pin/Verification'
import {Button} from '@/ui/buttons/Button'
import {TextInput} from '@/ui/input/TextInput'

import {Specimen, Specimens} from '../Specimen'

/** The sheets send real requests, so sign in first. */
export function PinSheets() {
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  // `Verification` receives the setter along with the value, so it can close itself; the button
  // here does no more than open it.
  const [isVerifying, setVerifying] = useState(false)
  const activation = usePinActivation(() => showSnackbar('Activated'))

  // The session is activated before the greeting, so by the time the message shows, later requests
  // can rely on it. The email and password stay in the fields after either outcome.
  async function signIn() {
    const answer = await postSignin({email, password})
    // No answer, an answer without data and an empty token all end here, leaving the current
    // session untouched.
    if (!answer?.data?.token) return showSnackbar(failureMessage(answer))
    activateSession(answer.data.token)
    showSnackbar(`Signed in as ${answer.data.name}`)
  }

  return (
    <Specimens>
      <Specimen title="First: an account that the sandbox printed">
        <TextInput borderActive placeholder="Email" value={email} onChangeText={setEmail} />
        <TextInput
          borderActive
          secureTextEntry
          placeholder="Password"
          value={password}
          onChangeText={setPassword}
        />
        <Button preset="button48active" text="Sign in" onPress={signIn} />
      </Specimen>
      <Specimen title="Open one">
        <Button preset="button40darkGreyBorder" text="Verify" onPress={() => setVerifying(true)} />
        <Button preset="button40darkGreyBorder" text="Activate" onPress={activation.open} />
      </Specimen>
      <Verification
        modalVerif={isVerifying}
        setModalVerif={setVerifying}
        callbackSuccess={() => showSnackbar('Verified')}
      />
      <PinActivationModal {...activation.sheet} />
    </Specimens>
  )
}
