/*
 * Leads from a tap to a variation's codes by way of the PIN. `start` asks for the PIN if the
 * profile has one and otherwise opens the activation, which ends in a congratulation and not in
 * the code list.
 */
import {useState} from 'react'

import {aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {openRoute} from '@/core/navigation/openRoute'
import {readCell, watchMember, writeCell} from '@/core/state/cells'
import {usePinActivation} from '@/shared/pin/usePinActivation'

import {aVoucherPinVerification} from '../../state'

/** Gives the PIN sheet time to close before the next screen opens. */
const OPEN_AFTER_MS = 500

/**
 * The member is watched from before the delay, so a PIN typed by someone who has left within it is
 * dropped.
 */
function openCodeStock(variationId: string, pin: string) {
  const hasMemberLeft = watchMember()
  setTimeout(() => {
    if (hasMemberLeft()) return
    // Written before the route opens, since `Voucher` shows its PIN prompt when this cell is
    // empty.
    writeCell(aVoucherPinVerification, pin)
    openRoute('Voucher', {variationId})
  }, OPEN_AFTER_MS)
}

/**
 * Asks for the PIN, then opens a variation's voucher codes. The screen must also render
 * `VoucherPinGate`.
 */
export function useVoucherPinGate(onAccepted?: () => void) {
  // Serves both as the target variation and as the visibility of the PIN sheet: undefined means
  // closed.
  const [askingFor, setAskingFor] = useState<string>()
  const [isCongratulating, setCongratulating] = useState(false)
  const activation = usePinActivation(() => setCongratulating(true))

  return {
    start(variationId: string) {
      if (hasPin(readCell(aProfileData))) setAskingFor(variationId)
      else activation.open()
    },
    verification: {
      modalVerif: askingFor !== undefined,
      setModalVerif: () => setAskingFor(undefined),
      callbackSuccess(pin: string) {
        onAccepted?.()
        if (askingFor !== undefined) openCodeStock(askingFor, pin)
      },
    },
    activation: activation.sheet,
    isCongratulating,
    endCongratulation: () => setCongratulating(false),
  }
}
