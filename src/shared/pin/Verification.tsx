/*
 * Asks for the PIN in a sheet and hands the digits on once the server has accepted them. The open
 * sheet owns the digits, the error text and the check; `VerifyPinButton` sends the PIN and reports
 * back through the setters it is given.
 */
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
  /** Called with the digits when the server has accepted them. */
  callbackSuccess: (code: string) => void
}

/** Asks for the member's PIN. If the sheet is closed during the check, a late answer is ignored. */
export function Verification({modalVerif, ...props}: Props) {
  // Unmounting the sheet, not just hiding it, discards the digits and the error, so the next
  // opening starts empty.
  return modalVerif ? <OpenVerification {...props} /> : null
}

function OpenVerification({setModalVerif, callbackSuccess}: Omit<Props, 'modalVerif'>) {
  const [code, setCode] = useState('')
  const [errorText, setErrorText] = useState('')
  // Held here and not in the button, because the cells are locked too while it loads.
  const check = DoCheckPin()

  function changeCode(typed: string) {
    setCode(typed)
    // A first new digit removes the old error. `VerifyPinButton` empties the field through
    // `setCode` instead, which leaves its message standing.
    if (typed.length < CODE_LENGTH) setErrorText('')
  }

  // Takes the digits from the button, since `code` is emptied when an answer comes.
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
