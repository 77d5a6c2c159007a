/*
 * Draws one movement of the balance as a block with its code, status chip, title, bank, day and
 * value. The title and the chip's colour come from the shared rules, and the other texts are taken
 * from the row.
 */
import {StyleSheet} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {Pressable} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {BalanceHistoryRow} from '../coinWalletApi'
import {movementColor, movementTitle} from '../rules'

/** Pressing the payment of an order opens that order. */
export function BalanceHistoryItem({row}: {row: BalanceHistoryRow}) {
  // Only this description marks the payment of an order, whose `code` can serve as `id_pesanan`.
  // Other rows share the same look but do not react to a press.
  if (row.description !== 'Transaksi') return <Lines row={row} />

  return (
    <Pressable onPress={() => pushRoute('TrasactionDetail', {id_pesanan: row.code})}>
      <Lines row={row} />
    </Pressable>
  )
}

function Lines({row}: {row: BalanceHistoryRow}) {
  // Keeps what stands before the first space. A date without a space is shown whole.
  const [day] = row.date.split(' ')

  return (
    <View style={styles.lines}>
      <View style={styles.line}>
        <Text wrap type="fs14fw500DarkGrey">
          {row.code}
        </Text>
        <View backgroundColor={movementColor(row)} style={styles.chip}>
          <Text type="fs12fw700White">{row.status_text.toUpperCase()}</Text>
        </View>
      </View>
      <Text type="fs16fw700Primary">{movementTitle(row)}</Text>
      <View separatorDarkGrey />
      <View style={styles.line}>
        <View flex>
          {row.bank_name ? <Text type="fs14fw700White">{row.bank_name}</Text> : null}
          <Text type="fs14fw500DarkGrey">{day}</Text>
        </View>
        <View alignItems="flex-end">
          <Text type="fs14fw500DarkGrey">Total Top Up</Text>
          <Text type="fs16fw700White">{`Rp ${row.value_text}`}</Text>
        </View>
      </View>
    </View>
  )
}

/**
 * The chip may shrink, so that a long status text does not push the code out of the line.
 */
const styles = StyleSheet.create({
  lines: {gap: spacings.space8, padding: spacings.space12},
  line: {flexDirection: 'row', alignItems: 'center', gap: spacings.space12},
  chip: {
    flexShrink: 1,
    paddingHorizontal: spacings.space8,
    paddingVertical: spacings.space3,
    borderRadius: radius.round5,
  },
})
