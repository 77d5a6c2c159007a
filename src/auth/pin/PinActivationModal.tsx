import {useMountEffect} from '@/core/hooks/useMountEffect'
import {resetCell, writeCell} from '@/core/state/cells'
import {ModalView} from '@/ui/ModalView'

import {CodePage, ConfirmationPage, OpeningPage} from './PinActivationPages'
import {aActivatedPin, stepValue, type PinStep} from './pinSetupState'

/** The caller owns the step and the visibility; `usePinActivation` does that for it. */
export type PinActivationProps = {
  modalVerif: boolean
  setModalVerif: (isShown: boolean) => void
  step: PinStep
  /** A step is finished, with the digits that were typed in it. */
  callbackSuccess: (code: string) => void
  /** The member has read why the activation failed. */
  callbackFailed: () => void
  closeIconHandler: () => void
}

const forgetFirstEntry = () => resetCell(aActivatedPin)

/** Creates the member's first PIN in three steps: an opening page, the digits, and them again. */
export function PinActivationModal(props: PinActivationProps) {
  const {modalVerif, setModalVerif, step} = props
  useMountEffect(() => forgetFirstEntry)

  function finishStep(code: string) {
    setModalVerif(false)
    props.callbackSuccess(code)
  }

  function giveUp() {
    setModalVerif(false)
    props.callbackFailed()
  }

  function close() {
    forgetFirstEntry()
    props.closeIconHandler()
  }

  function keepFirstEntry(code: string) {
    writeCell(aActivatedPin, code)
    finishStep(code)
  }

  return (
    <ModalView
      visible={modalVerif}
      onRequestClose={close}
      headerText={step === stepValue.introduction ? 'Buat Pin' : 'Aktivasi Pin'}
      animationType="slide"
    >
      {step === stepValue.introduction && <OpeningPage onDone={() => finishStep('')} />}
      {step === stepValue.second && (
        <CodePage text="Masukkan 6-digit PIN" buttonText="Berikutnya" onEntered={keepFirstEntry} />
      )}
      {step === stepValue.final && <ConfirmationPage onActivated={finishStep} onFailed={giveUp} />}
    </ModalView>
  )
}
