/*
 * Draws one card of the store's withdrawal history from a single row that the list passes in. The
 * row's status picks a coloured chip, while type, code and date are shown as they come and only
 * the total is formatted as money. The component keeps no state and loads nothing, so it changes
 * only with its row.
 */
import {StyleSheet} from 'react-native'

import {toCurrency} from '@/core/format/money'
import {StatusBoxItem} from '@/ui/feedback/StatusBoxItem'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {SellerWithdrawalRow} from '../api'

/** The keys are statuses as the server sends them. Any other status has no chip. */
const CHIPS = new Map<unknown, {text: string; backgroundColor: string}>([
  [0, {text: 'Menunggu Pencairan', backgroundColor: colors.statusProced}],
  [1, {text: 'Sudah Diproses', backgroundColor: colors.statusComplain}],
  [2, {text: 'Ditolak/Dibatalkan', backgroundColor: colors.statusCanceled}],
  [3, {text: 'Pencairan Ditahan', backgroundColor: colors.statusCanceled}],
])

export function WithdrawalHistoryItem({data}: {data: SellerWithdrawalRow}) {
  // Map keys are compared without conversion, so the number 1 finds "Sudah Diproses" but the
  // string '1' finds nothing. The `chip &&` below then leaves the chip out, and the card keeps its
  // other texts.
  const chip = CHIPS.get(data.status)

  return (
    <View style={styles.card}>
      <View row alignItems="center" height={spacings.space40}>
        <Text wrap type="fs12fw600DarkGrey">
          {data.type}
        </Text>
        {chip && <StatusBoxItem {...chip} />}
      </View>
      <View row gap={spacings.space12} paddingRight={spacings.space4}>
        <View flex>
          <Text type="fs16fw700White">{data.code}</Text>
          <Text type="fs14fw500DarkGrey">{data.created_date}</Text>
        </View>
        <View alignItems="flex-end">
          <Text type="fs14fw500DarkGrey">Total Harga</Text>
          <Text type="fs16fw700White">{toCurrency(data.total_all)}</Text>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: spacings.space16,
    marginBottom: spacings.space12,
    paddingLeft: spacings.space12,
    paddingRight: spacings.space8,
    paddingBottom: spacings.space12,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundProduct,
  },
})
