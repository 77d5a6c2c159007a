import {useState} from 'react'

import {aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {useCellValue} from '@/core/state/useCell'

import type {PinActivationProps} from './PinActivationModal'
import {stepValue, type PinStep} from './pinSetupState'

/**
 * Holds the state of the activation sheet. Draw the sheet with `<PinActivationModal
 * {...activation.sheet} />`.
 */
export function usePinActivation(onActivated: () => void) {
  const [isShown, setShown] = useState(false)
  const [step, setStep] = useState<PinStep>(stepValue.introduction)

  // Creating the PIN in the last step must not close the sheet too early.
  const isNeedless = hasPin(useCellValue(aProfileData)) && step !== stepValue.final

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
    modalVerif: isShown && !isNeedless,
    setModalVerif: setShown,
    step,
    callbackSuccess: moveOn,
    callbackFailed: close,
    closeIconHandler: close,
  }
  return {open: () => setShown(true), sheet}
}
