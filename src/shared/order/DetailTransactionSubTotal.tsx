import {StyleSheet} from 'react-native'

import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ProcessingCountdown} from './ProcessingCountdown'

type TimeProps = {
  status: string
  isKilat?: boolean
  isVoucherStatus?: string
  productKilatTimestamp?: string | null
  /**
   * The time left until the order is completed or cancelled automatically, in the server's words.
   */
  estimated?: string | null
}

type Props = TimeProps & {priceText: string; qty: number | string; subTotalText: string}

/**
 * An order's price lines, and the time left until it is processed or completed. Unused for now: no
 * screen draws it.
 */
export function DetailTransactionSubTotal({priceText, qty, subTotalText, ...time}: Props) {
  return (
    <View row style={styles.row}>
      <View flex gap={spacings.space4}>
        <Text type="fs12fw600White">
          <Text type="fs12fw500Primary">Rp</Text>
          {priceText}
        </Text>
        <Text type="fs12fw600White">{`Qty: ${qty}`}</Text>
        <Text type="fs12fw600White">
          Sub Total <Text type="fs12fw600Primary">{subTotalText}</Text>
        </Text>
      </View>
      <TimeBlock {...time} />
    </View>
  )
}

function TimeBlock({
  status,
  isKilat,
  isVoucherStatus,
  productKilatTimestamp,
  estimated,
}: TimeProps) {
  if (status !== '2' && status !== '3') return null
  if (isKilat && isVoucherStatus === '1')
    return <ProcessingCountdown until={productKilatTimestamp} />
  if (!estimated) return null

  return (
    <View gap={spacings.space5}>
      <Text type="fs12fw700White">{status === '3' ? 'Selesai Otomatis' : 'Batal Otomatis'}</Text>
      <View row style={styles.pill}>
        <Icon name="iconClock" size={spacings.space14} />
        <Text type="fs12fw700DarkGrey">{estimated}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', gap: spacings.space10},
  pill: {
    alignItems: 'center',
    gap: spacings.space8,
    paddingHorizontal: spacings.space10,
    paddingVertical: spacings.space5,
    borderRadius: radius.round8,
    backgroundColor: colors.textField,
  },
})
