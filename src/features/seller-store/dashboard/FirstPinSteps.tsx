import {PinActivatedNotice} from '@/shared/pin/PinActivatedNotice'
import {PinActivationModal} from '@/shared/pin/PinActivationModal'

import type {WithdrawalEntry} from './useOpenWithdrawal'

/** The sheet in which a seller makes a first PIN, and the dialog that follows it. */
export function FirstPinSteps({entry}: {entry: WithdrawalEntry}) {
  return (
    <>
      <PinActivationModal {...entry.sheet} />
      <PinActivatedNotice visible={entry.isCongratulating} onClose={entry.closeCongratulation} />
    </>
  )
}
