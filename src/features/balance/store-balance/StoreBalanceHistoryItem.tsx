/*
 * Draws one movement of a store's balance as the content of a card. The row's `description`
 * decides whether money came in or went out, and that choice sets the sign, the wording and the
 * colours together. Amounts arrive as formatted texts and are placed in the strings without any
 * arithmetic.
 */
import {StyleSheet} from 'react-native'

import {HtmlView, type RenderNode} from '@/ui/html/HtmlView'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {StoreBalanceRow} from './storeBalanceHistoryState'
import {
  formatDate,
  getIsNegativeByDescription,
  getTitleByDescription,
} from './storeBalanceHistoryUtils'

/**
 * `as const` keeps the style names as literal types, which `Text` can check against its `type`.
 */
const MONEY_IN = {
  sign: '',
  word: 'Masuk',
  amount: 'fs18fw700Primary',
  total: 'fs14fw600Primary',
} as const
const MONEY_OUT = {
  sign: '-',
  word: 'Keluar',
  amount: 'fs18fw700Red',
  total: 'fs14fw600Red',
} as const

export function StoreBalanceHistoryItem({data}: {data: StoreBalanceRow}) {
  // The sign is added here, so the amounts must come without one. A withdrawal with `value_text`
  // 50.000 and `sisa_text` 47.500 reads `Rp. -50.000,-` and `Total Dana Keluar: Rp -47.500.-`.
  const {sign, word, amount, total} = getIsNegativeByDescription(data.description)
    ? MONEY_OUT
    : MONEY_IN

  return (
    <View
      gap={spacings.space8}
      paddingHorizontal={spacings.space12}
      paddingVertical={spacings.space12}
    >
      <View>
        <Text type="fs16fw700White">{getTitleByDescription(data.description)}</Text>
        <Text type="fs14fw500DarkGrey">{`Tanggal: ${formatDate(data.created)}`}</Text>
      </View>
      <View style={styles.description}>
        <HtmlView html={data.description_text} type="fs16fw400DarkGrey" renderNode={renderNode} />
      </View>
      <View style={styles.amounts}>
        <Text type={amount}>{`Rp. ${sign}${data.value_text},-`}</Text>
        <View style={styles.totals}>
          <Text type="fs12fw500Red">{`Merchant Fee: Rp ${data.fee_text}.-`}</Text>
          <Text type={total}>{`Total Dana ${word}: Rp ${sign}${data.sisa_text}.-`}</Text>
        </View>
      </View>
    </View>
  )
}

/**
 * Draws a `span` in red and returns `undefined` for any other node, which offers no replacement
 * for it.
 */
const renderNode: RenderNode = ({name}, children) =>
  name === 'span' ? <Text type="fs16fw400PureRed">{children}</Text> : undefined

const styles = StyleSheet.create({
  description: {
    padding: spacings.space10,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundCard,
  },
  // Long amounts move the totals to a line of their own.
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacings.space8,
  },
  totals: {flexGrow: 1, alignItems: 'flex-end'},
})
