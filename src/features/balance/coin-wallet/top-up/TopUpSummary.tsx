/*
 * Shows what the top-up being filled in will cost: amount, service fee and their sum. It reads two
 * shared cells and writes none, so it redraws when either changes.
 */
import {useCellValue} from '@/core/state/useCell'
import {AmountRow} from '@/shared/payment/summary/AmountRow'
import {PaymentSeparator} from '@/shared/payment/summary/PaymentSeparator'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aAdminFeeTopUp, aSelectedDenom} from '../coinWalletState'
import {amountText} from '../rules'

export function TopUpSummary() {
  // Amount and fee must be numbers for the total: 200000 + 3000 gives 203000.
  const amount = useCellValue(aSelectedDenom)
  const fee = useCellValue(aAdminFeeTopUp)

  return (
    <View gap={spacings.space8}>
      <Text role="heading" type="fs16fw700White">
        Ringkasan Pesanan
      </Text>
      <AmountRow title="Jumlah Top Up" value={amountText(amount)} />
      <AmountRow title="Biaya Layanan" value={amountText(fee)} />
      <PaymentSeparator />
      <AmountRow isPrimary size="large" title="Total" value={amountText(amount + fee)} />
    </View>
  )
}
