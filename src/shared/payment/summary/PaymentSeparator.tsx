/*
 * Draws a thin horizontal line with a small margin, in one of two colours chosen by `isBright`.
 */
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export function PaymentSeparator({isBright}: {isBright?: boolean}) {
  return (
    <View
      height={spacings.space1}
      marginVertical={spacings.space5}
      backgroundColor={isBright ? colors.paymentSeparator : colors.backgroundImage}
    />
  )
}
