/*
 * Shows the amount to pay next to the "Bayar" button. The bar neither calculates nor pays anything
 * itself: the amount, the busy state and the press all belong to the parent.
 */
import type {ReactNode} from 'react'

import {thousandSeparator} from '@/core/format/money'
import {Button} from '@/ui/buttons/Button'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  label: string
  /** Beside the label, such as an `InfoMark`. */
  mark?: ReactNode
  /**
   * Decimals are cut off and not rounded, so 150000.9 is shown as 150 thousand and not as 150001.
   */
  amount: number
  loading?: boolean
  disabled?: boolean
  onPay: () => void
}

export function PayBar({label, mark, amount, loading, disabled, onPay}: Props) {
  return (
    <View row alignItems="center">
      <View flex>
        <View row alignItems="center" gap={spacings.space6}>
          <Text type="fs14fw600White">{label}</Text>
          {mark}
        </View>
        <Text type="fs18fw700Primary">{`Rp ${thousandSeparator(Math.trunc(amount))}`}</Text>
      </View>
      <View flex>
        <Button
          preset="button35activesuccess"
          text="Bayar"
          loading={loading}
          disabled={disabled}
          onPress={onPay}
        />
      </View>
    </View>
  )
}
