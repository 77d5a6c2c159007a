import {useState} from 'react'

import {agreed, failureMessage, type Answer} from '@/core/api/envelope'

import type {WithdrawalRequest} from './api'
import {DoWithdrawal, type Payer} from './withdrawalState'

export const ACCEPTED_TITLE = 'Penarikan Berhasil Diproses'

export type Verdict = {isAccepted: boolean; message: string}

type Draft = Omit<WithdrawalRequest, 'pin'>

/**
 * Asks for the PIN, then sends a withdrawal. `tell` is called when the server has answered. If no
 * answer comes, a snackbar says so.
 */
export function useWithdrawal(payer: Payer, tell: (verdict: Verdict) => void) {
  const sending = DoWithdrawal()
  const [awaitingPin, setAwaitingPin] = useState<Draft>()

  function judge(answer: Answer) {
    const isAccepted = agreed(answer)
    const message = isAccepted ? answer.message || ACCEPTED_TITLE : failureMessage(answer)
    tell({isAccepted, message})
  }

  return {
    isSending: sending.loading,
    begin(draft: Draft) {
      if (!sending.loading) setAwaitingPin(draft)
    },
    /** Props for `Verification`, the sheet that asks for the PIN. */
    pinSheet: {
      modalVerif: Boolean(awaitingPin),
      setModalVerif: () => setAwaitingPin(undefined),
      callbackSuccess(pin: string) {
        if (awaitingPin) void sending.execute(payer, {...awaitingPin, pin}, judge)
      },
    },
  }
}
