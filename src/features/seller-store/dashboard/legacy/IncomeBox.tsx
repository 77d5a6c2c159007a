/*
 * Draws one box with two press areas side by side: the income, which leads to the balance history,
 * and a link to the orders. The income is only formatted here. The order link goes through
 * `openStoreOrders`, which stores the tab before it opens the page.
 */
import {StyleSheet} from 'react-native'

import {figureText, thousandSeparator} from '@/core/format/money'
import {pushRoute} from '@/core/navigation/openRoute'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {openStoreOrders, ORDER_TAB} from '../actions'
import {myStoreStyles} from './myStoreStyles'

/** Links to the store's balance history, and to all its orders. */
export function IncomeBox({income}: {income?: number}) {
  // An undefined income is left to `figureText`, so the formatter sees known amounts only. It cuts
  // decimals off before grouping the digits: 1500000.75 becomes "Rp 1.500.000".
  return (
    <View row style={styles.box}>
      <Pressable
        onPress={() => pushRoute('SellerBalanceHistory')}
        style={[styles.half, styles.income]}
      >
        <View style={styles.circle}>
          <Icon name="iconWallet" size={spacings.space20} color={colors.white} />
        </View>
        <View flex>
          <Text type="fs12fw600DarkGrey">TOTAL INCOME</Text>
          <Text type="fs16fw700White">
            {figureText(income, known => `Rp ${thousandSeparator(Math.trunc(known))}`)}
          </Text>
        </View>
      </Pressable>
      <View style={myStoreStyles.divider} />
      <Pressable onPress={() => openStoreOrders(ORDER_TAB.all)} style={styles.half}>
        <Icon name="iconCart" size={spacings.space25} />
        <Text type="fs14fw600White">{'Lihat Semua \nTransaksi'}</Text>
      </Pressable>
    </View>
  )
}

/**
 * Only the income half grows. The order link keeps the width of its text, so a long amount gets
 * all the remaining room.
 */
const styles = StyleSheet.create({
  box: {
    padding: spacings.space12,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundProduct,
  },
  half: {flexDirection: 'row', alignItems: 'center', gap: spacings.space8},
  income: {flex: 1},
  circle: {
    padding: spacings.space8,
    borderRadius: radius.round20,
    backgroundColor: colors.primaryPurple,
  },
})
