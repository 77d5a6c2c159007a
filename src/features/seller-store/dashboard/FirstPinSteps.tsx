import {PinActivatedNotice} from '@/shared/pin/PinActivatedNotice'
import {PinActivationModal} from '@/shared/pin/PinActivationModal'

import type {WithdrawalEntry} from './useOpenWithdrawal'

/**
 * The sheet where a seller without a PIN creates one, and the dialog that confirms it. Draw it on
 * every screen that uses `useOpenWithdrawal`.
 */
export function FirstPinSteps({entry}: {entry: WithdrawalEntry}) {
  return (
    <>
      <PinActivationModal {...entry.sheet} />
      <PinActivatedNotice visible={entry.isCongratulating} onClose={entry.closeCongratulation} />
    </>
  )
}
