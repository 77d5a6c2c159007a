import {useState} from 'react'

import {agreed, failureMessage} from '@/core/api/envelope'
import {writeCell} from '@/core/state/cells'
import {useTaskResult} from '@/core/tasks/useTaskResult'
import {Button} from '@/ui/buttons/Button'
import {CODE_LENGTH} from '@/ui/input/CodeCells'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {aActivatedPin, DoActivatePin, NOT_CREATED, stepValue, type PinStep} from './pinSetupState'

const LABELS = {introduction: 'Buat PIN', second: 'Berikutnya', final: 'Aktifkan'}

type Props = {
  step: PinStep
  /** The digits that are typed in this step. */
  value: string
  /** Called when the step is finished. */
  setVerifed: () => void
  /** Closes the sheet after a failure, despite its name. */
  onRetry?: () => void
}

/**
 * Finishes a step of creating a PIN. The last step ends only when the server has accepted the PIN.
 */
export function PinActivationButton({step, value, setVerifed, onRetry}: Props) {
  const [failure, setFailure] = useState('')
  const activation = DoActivatePin()
  const isOpening = step === stepValue.introduction

  useTaskResult(activation, answer => {
    if (agreed(answer)) setVerifed()
    else setFailure(failureMessage(answer, NOT_CREATED))
  })

  function finishStep() {
    if (step === stepValue.final) return void activation.execute(value)
    if (step === stepValue.second) writeCell(aActivatedPin, value)
    setVerifed()
  }

  function closeFailure() {
    setFailure('')
    onRetry?.()
  }

  return (
    <>
      <Button
        preset={isOpening ? 'button35activesuccess' : 'button48active'}
        text={LABELS[step]}
        disabled={!isOpening && value.length < CODE_LENGTH}
        loading={activation.loading}
        onPress={finishStep}
      />
      <ModalConfirmation
        visible={failure !== ''}
        onRequestClose={closeFailure}
        headerText={failure}
        negativeText="OK"
        negativePress={closeFailure}
      />
    </>
  )
}
