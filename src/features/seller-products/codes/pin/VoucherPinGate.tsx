import {PinActivationModal} from '@/shared/pin/PinActivationModal'
import {Verification} from '@/shared/pin/Verification'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

import type {useVoucherPinGate} from './useVoucherPinGate'

/** The sheets of `useVoucherPinGate`. A member who has just made a PIN starts the gate again. */
export function VoucherPinGate({gate}: {gate: ReturnType<typeof useVoucherPinGate>}) {
  return (
    <>
      <Verification {...gate.verification} />
      <PinActivationModal {...gate.activation} />
      <ModalConfirmation
        visible={gate.isCongratulating}
        onRequestClose={gate.endCongratulation}
        image={images.iconBadgePobbo}
        headerText="Selamat!"
        textDesc="Aktivasi PIN Anda Berhasil."
        negativeText="OK"
        negativePress={gate.endCongratulation}
      />
    </>
  )
}
