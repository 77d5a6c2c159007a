import {useState} from 'react'

import {LockedFields} from '@/ui/form/LockedFields'
import {CODE_LENGTH} from '@/ui/input/CodeCells'
import {FormSheet} from '@/ui/modal/FormSheet'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {DoCheckPin} from './pinCheckState'
import {PinCells} from './PinCells'
import {VerifyPinButton} from './VerifyPinButton'

type Props = {
  modalVerif: boolean
  setModalVerif: (isShown: boolean) => void
  /**
   * Called when the server has accepted the digits. The caller then sends them with the payment.
   */
  callbackSuccess: (code: string) => void
}

/**
 * Asks for the PIN of a member who has one. Closing the sheet drops the digits and the result of a
 * running check, so that a late answer can't start a payment that the member has cancelled.
 */
export function Verification({modalVerif, ...props}: Props) {
  return modalVerif ? <OpenVerification {...props} /> : null
}

function OpenVerification({setModalVerif, callbackSuccess}: Omit<Props, 'modalVerif'>) {
  const [code, setCode] = useState('')
  const [errorText, setErrorText] = useState('')
  const check = DoCheckPin()

  function changeCode(typed: string) {
    setCode(typed)
    if (typed.length < CODE_LENGTH) setErrorText('')
  }

  function handOn(checkedCode: string) {
    setModalVerif(false)
    callbackSuccess(checkedCode)
  }

  return (
    <FormSheet
      visible
      title="Verifikasi Pin"
      heightPercent={code.length === CODE_LENGTH ? 50 : 60}
      onClose={() => setModalVerif(false)}
    >
      <View flex justifyContent="center" gap={spacings.space16}>
        <Text center type="fs20fw400White">
          Masukkan 6-digit PIN Anda
        </Text>
        <PinErrorText errorMessage={errorText} />
        <LockedFields when={check.loading}>
          <PinCells value={code} onChangeText={changeCode} hasError={!!errorText} />
        </LockedFields>
      </View>
      <View paddingHorizontal={spacings.space6} marginTop={spacings.space12}>
        <VerifyPinButton
          check={check}
          value={code}
          setValue={setCode}
          setVerifed={handOn}
          onError={setErrorText}
        />
      </View>
    </FormSheet>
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
