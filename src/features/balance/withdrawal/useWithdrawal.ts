import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'

import {agreed, failureMessage, type Answer} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'

import type {WithdrawalRequest} from './api'
import {DoWithdrawal, type Payer} from './withdrawalState'

export const ACCEPTED_TITLE = 'Penarikan Berhasil Diproses'

export type Verdict = {isAccepted: boolean; message: string}

type Draft = Omit<WithdrawalRequest, 'pin'>

/** Both withdrawals' way out: have the PIN checked, then send it with the request, once. */
export function useWithdrawal(payer: Payer, onVerdict: (verdict: Verdict) => void) {
  const navigation = useNavigation()
  const sending = DoWithdrawal()
  const [awaitingPin, setAwaitingPin] = useState<Draft>()

  function tell(answer: Answer) {
    const isAccepted = agreed(answer)
    const message = isAccepted ? answer.message || ACCEPTED_TITLE : failureMessage(answer)
    // The member may have left while the request ran, and still has to hear of it.
    if (navigation.isFocused()) onVerdict({isAccepted, message})
    else showSnackbar(message)
  }

  return {
    isSending: sending.loading,
    begin(draft: Draft) {
      if (!sending.loading) setAwaitingPin(draft)
    },
    /** The props of `Verification`. */
    pinSheet: {
      modalVerif: Boolean(awaitingPin),
      setModalVerif: () => setAwaitingPin(undefined),
      callbackSuccess(pin: string) {
        if (awaitingPin) void sending.execute(payer, {...awaitingPin, pin}, tell)
      },
    },
  }
}
