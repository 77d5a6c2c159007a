import {PinActivatedNotice} from '@/shared/pin/PinActivatedNotice'
import {PinActivationModal} from '@/shared/pin/PinActivationModal'
import {Verification} from '@/shared/pin/Verification'

import type {useVoucherPinGate} from './useVoucherPinGate'

/**
 * The sheets of `useVoucherPinGate`: one asks for the PIN, another lets a member without a PIN
 * create one. Creating a PIN doesn't open the codes. The member has to press the button on the
 * screen once more, and enter the new PIN.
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
