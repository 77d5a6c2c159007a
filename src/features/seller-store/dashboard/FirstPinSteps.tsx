import {PinActivationModal} from '@/shared/pin/PinActivationModal'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

import type {WithdrawalEntry} from './useWithdrawalEntry'

/** The sheet in which a seller makes a first PIN, and the dialog that follows it. */
export function FirstPinSteps({entry}: {entry: WithdrawalEntry}) {
  return (
    <>
      <PinActivationModal {...entry.sheet} />
      <ModalConfirmation
        visible={entry.isCongratulating}
        image={images.iconBadgePobbo}
        headerText="Selamat!"
        textDesc="Aktivasi PIN Anda Berhasil."
        positiveText="OK"
        positivePress={entry.closeCongratulation}
        onRequestClose={entry.closeCongratulation}
      />
    </>
  )
}
