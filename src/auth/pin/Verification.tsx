import {useState} from 'react'

import {agreed, failureMessage} from '@/core/api/envelope'
import {useTaskResult} from '@/core/tasks/useTaskResult'
import {Button} from '@/ui/Button'
import {CODE_LENGTH} from '@/ui/CodeCells'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {AuthSheet} from '../components/AuthSheet'
import {PinCells} from './PinCells'
import {DoCheckPin} from './pinCheckState'

type Props = {
  modalVerif: boolean
  setModalVerif: (isShown: boolean) => void
  /** The server has accepted these digits. The caller sends them again with its own request. */
  callbackSuccess: (code: string) => void
}

/**
 * Asks a member who has a PIN for it. Closing the sheet forgets the digits and a check that is under
 * way, so a late yes can't set off a payment that the member has called off.
 */
export function Verification({modalVerif, ...props}: Props) {
  return modalVerif ? <OpenVerification {...props} /> : null
}

function OpenVerification({setModalVerif, callbackSuccess}: Omit<Props, 'modalVerif'>) {
  const [code, setCode] = useState('')
  const [errorText, setErrorText] = useState('')
  const check = DoCheckPin()
  const isComplete = code.length === CODE_LENGTH

  useTaskResult(check, answer => {
    // Without an answer the digits stay, ready for another press.
    if (!answer) return
    setCode('')
    if (!agreed(answer)) return setErrorText(failureMessage(answer, ''))
    setModalVerif(false)
    callbackSuccess(code)
  })

  function changeCode(typed: string) {
    // The caller must get the very digits that the server has checked.
    if (check.loading) return
    setCode(typed)
    if (typed.length < CODE_LENGTH) setErrorText('')
  }

  function verify() {
    if (isComplete) void check.execute(code)
  }

  return (
    <AuthSheet
      visible
      title="Verifikasi Pin"
      heightPercent={isComplete ? 50 : 60}
      onClose={() => setModalVerif(false)}
    >
      <View flex size="plain" justifyContent="center" gap={spacings.space16}>
        <Text center type="fs20fw400White">
          Masukkan 6-digit PIN Anda
        </Text>
        <PinErrorText errorMessage={errorText} />
        <PinCells value={code} onChangeText={changeCode} hasError={!!errorText} onSubmit={verify} />
      </View>
      <View size="plain" paddingHorizontal={spacings.space6} marginTop={spacings.space12}>
        <Button
          preset="button48active"
          text="Verifikasi Pin"
          disabled={!isComplete}
          loading={check.loading}
          onPress={verify}
        />
      </View>
    </AuthSheet>
  )
}

function PinErrorText({errorMessage}: {errorMessage: string}) {
  if (!errorMessage) return null
  return (
    <Text center role="alert" aria-live="polite" type="fs16fw600Red">
      {errorMessage}
    </Text>
  )
}
