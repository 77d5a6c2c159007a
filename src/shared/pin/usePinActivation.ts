import {useState} from 'react'

import type {PinActivationProps} from './PinActivationModal'
import {stepValue, type PinStep} from './pinSetupState'

/** Leads through the activation sheet: `<PinActivationModal {...activation.sheet} />`. */
export function usePinActivation(onActivated: () => void) {
  const [isShown, setShown] = useState(false)
  const [step, setStep] = useState<PinStep>(stepValue.introduction)

  function close() {
    setShown(false)
    setStep(stepValue.introduction)
  }

  function moveOn() {
    if (step === stepValue.final) {
      close()
      return onActivated()
    }
    setStep(step === stepValue.introduction ? stepValue.second : stepValue.final)
    setShown(true)
  }

  const sheet: PinActivationProps = {
    modalVerif: isShown,
    setModalVerif: setShown,
    step,
    callbackSuccess: moveOn,
    callbackFailed: close,
    closeIconHandler: close,
  }
  return {open: () => setShown(true), sheet}
}
