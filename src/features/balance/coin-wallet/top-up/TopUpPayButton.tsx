/*
 * Shows the pay button and the steps of the payment, but only once a method is chosen.
 */
import {useCellValue} from '@/core/state/useCell'
import {PaymentSteps} from '@/shared/payment/road/PaymentSteps'
import type {PaymentRoad} from '@/shared/payment/road/usePaymentRoad'
import {Button} from '@/ui/buttons/Button'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aTopUpDraft} from '../coinWalletState'
import {isTopUpAmount} from '../rules'

export function TopUpPayButton({road}: {road: PaymentRoad}) {
  const {amount, method} = useCellValue(aTopUpDraft)
  // The steps hang on this too: without a method they are not mounted. An amount outside the
  // limits leaves the button visible but disabled.
  if (!method) return null

  return (
    <View paddingHorizontal={spacings.space16} paddingVertical={spacings.space16}>
      <Button
        text="Top Up"
        loading={road.isPaying}
        disabled={!isTopUpAmount(amount)}
        onPress={road.start}
      />
      <PaymentSteps road={road} />
    </View>
  )
}
