/*
 * Asks whether to leave a form while its guard holds back the navigation.
 */
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import type {LeaveGuard} from '@/core/navigation/useLeaveGuard'

type Props = {guard: LeaveGuard; question: string; onLeave?: () => void}

export function LeaveQuestion({guard, question, onLeave}: Props) {
  // `onLeave` runs first, while the form is still open, and then `goOn` lets the navigation
  // through.
  function leave() {
    onLeave?.()
    guard.goOn()
  }

  // Dismissing the dialog counts as staying.
  return (
    <ModalConfirmation
      isReverse
      visible={guard.isAsking}
      headerText="Konfirmasi"
      textDesc={question}
      negativeText="Ya, Batalkan"
      negativePress={leave}
      positiveText="Tidak"
      positivePress={guard.stay}
      onRequestClose={guard.stay}
    />
  )
}
