/*
 * Renders the three PIN sheets together, with the gate's state deciding which one shows. Pass the
 * same gate object whose `start` is called, since a second hook call would have separate state.
 */
import {PinActivatedNotice} from '@/shared/pin/PinActivatedNotice'
import {PinActivationModal} from '@/shared/pin/PinActivationModal'
import {Verification} from '@/shared/pin/Verification'

import type {useVoucherPinGate} from './useVoucherPinGate'

/** The sheets of `useVoucherPinGate`, for typing the PIN or creating one. */
export function VoucherPinGate({gate}: {gate: ReturnType<typeof useVoucherPinGate>}) {
  return (
    <>
      <Verification {...gate.verification} />
      <PinActivationModal {...gate.activation} />
      <PinActivatedNotice visible={gate.isCongratulating} onClose={gate.endCongratulation} />
    </>
  )
}
