import {useCellValue} from '@/core/state/useCell'
import {PaymentSteps} from '@/shared/payment/road/PaymentSteps'
import {Button} from '@/ui/buttons/Button'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aSelectedDenom, aSelectedPaymentTopUp} from '../coinWalletState'
import {isTopUpAmount} from '../rules'
import {useTopUpRoad} from './useTopUpRoad'

/** There once a method is chosen. */
export function TopUpPayButton() {
  const amount = useCellValue(aSelectedDenom)
  const method = useCellValue(aSelectedPaymentTopUp)
  const road = useTopUpRoad(amount, method)
  if (!method) return null

  return (
    <View size="plain" paddingHorizontal={spacings.space16} paddingVertical={spacings.space16}>
      <Button
        text="Top Up"
        loading={road.isPaying}
        disabled={road.isPaying || !isTopUpAmount(amount)}
        onPress={road.start}
      />
      <PaymentSteps road={road} />
    </View>
  )
}
