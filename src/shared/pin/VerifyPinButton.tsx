import {useRef} from 'react'

import {agreed, failureMessage} from '@/core/api/envelope'
import {useTaskResult} from '@/core/tasks/useTaskResult'
import {Button} from '@/ui/buttons/Button'
import {CODE_LENGTH} from '@/ui/input/CodeCells'

import type {DoCheckPin} from './pinCheckState'

type Props = {
  check: ReturnType<typeof DoCheckPin>
  value: string
  setValue: (code: string) => void
  /** Gets the digits that the server has accepted, even if others were typed meanwhile. */
  setVerifed: (code: string) => void
  onError: (message: string) => void
}

export function VerifyPinButton({check, value, setValue, setVerifed, onError}: Props) {
  const sentCode = useRef('')

  useTaskResult(check, answer => {
    // If no answer came, the typed PIN stays in the field, so that the member only has to press
    // again.
    if (answer) setValue('')
    if (agreed(answer)) setVerifed(sentCode.current)
    else onError(failureMessage(answer))
  })

  function verify() {
    if (check.loading) return
    sentCode.current = value
    onError('')
    void check.execute(value)
  }

  return (
    <Button
      preset="button48active"
      text="Verifikasi Pin"
      disabled={value.length < CODE_LENGTH}
      loading={check.loading}
      onPress={verify}
    />
  )
}
