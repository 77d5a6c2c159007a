import {PinActivatedNotice} from '@/shared/pin/PinActivatedNotice'
import {PinActivationModal} from '@/shared/pin/PinActivationModal'
import {Verification} from '@/shared/pin/Verification'

import type {useVoucherPinGate} from './useVoucherPinGate'

/**
 * Draws the sheets of `useVoucherPinGate`. A member who has just created a PIN has to press the
 * button again.
 */
export function VoucherPinGate({gate}: {gate: ReturnType<typeof useVoucherPinGate>}) {
  return (
    <>
      <Verification {...gate.verification} />
      <PinActivationModal {...gate.activation} />
      <PinActivatedNotice visible={gate.isCongratulating} onClose={gate.endCongratulation} />
    </>
  )
}
