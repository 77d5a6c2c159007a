import {PinActivatedNotice} from '@/shared/pin/PinActivatedNotice'
import {PinActivationModal} from '@/shared/pin/PinActivationModal'

import type {WithdrawalEntry} from './useOpenWithdrawal'

/**
 * Lets a seller without a PIN create one. Render it on every screen that uses `useOpenWithdrawal`.
 */
export function FirstPinSteps({entry}: {entry: WithdrawalEntry}) {
  return (
    <>
      <PinActivationModal {...entry.sheet} />
      <PinActivatedNotice visible={entry.isCongratulating} onClose={entry.closeCongratulation} />
    </>
  )
}
