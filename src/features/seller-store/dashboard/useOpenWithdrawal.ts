import {useState} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {DoGetProfile} from '@/core/member/tasks'
import {openRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {usePinActivation} from '@/shared/pin/usePinActivation'

export type WithdrawalEntry = ReturnType<typeof useOpenWithdrawal>

/** Opens the store's withdrawal. A seller without a PIN creates one first, in `FirstPinSteps`. */
export function useOpenWithdrawal() {
  const getProfile = DoGetProfile()
  const [isCongratulating, setCongratulating] = useState(false)

  // The member may have created a PIN on another device, and must not be asked for a second one.
  useMountEffect(() => getProfile.execute())

  const activation = usePinActivation(() => {
    setCongratulating(true)
    if (!readCell(aProfileData)?.member_id) void getProfile.execute()
  })

  return {
    enter: () =>
      hasPin(readCell(aProfileData)) ? openRoute('SellerWithdrawal') : activation.open(),
    sheet: activation.sheet,
    isCongratulating,
    closeCongratulation: () => setCongratulating(false),
  }
}
