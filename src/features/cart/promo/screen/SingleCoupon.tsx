/*
 * Draws one published coupon as a radio option: its name and code, the stock left, what it is
 * worth and its last day. It keeps no state, as the parent decides through `isChosen` which card
 * is marked. The stock chip appears only for a stock above 0.
 */
import {StyleSheet} from 'react-native'

import {toDate} from '@/core/format/dates'
import {PressArea} from '@/ui/buttons/PressArea'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {PromoCoupon} from '../types'

type Props = {coupon: PromoCoupon; isChosen: boolean; onPress: () => void}

export function SingleCoupon({coupon, isChosen, onPress}: Props) {
  // Without an end date, the last row holds a single space, which keeps the row's height like that
  // of other cards.
  const lastDay = coupon.voucher_end_date

  return (
    <PressArea
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen]}
    >
      <View row alignItems="flex-start" gap={spacings.space8}>
        <Text wrap type="fs16fw700White">
          {coupon.voucher_name} ({coupon.voucher_code})
        </Text>
        {coupon.voucher_stock > 0 && (
          <View style={styles.chip}>
            <Text type="fs12fw700White">Sisa {coupon.voucher_stock}</Text>
          </View>
        )}
      </View>
      <Text type="fs14fw500White">{worthOf(coupon)}</Text>
      <Text type="fs12fw500DarkGrey">{lastDay ? `Berakhir pada ${toDate(lastDay)}` : ' '}</Text>
    </PressArea>
  )
}

/**
 * The type is compared without regard to case. "Percentage" with a value of 20 and a maximum of
 * 50.000 reads as 20% up to Rp 50.000, and any other type reads as a fixed amount.
 */
const worthOf = (coupon: PromoCoupon) =>
  coupon.voucher_value_type.toLowerCase() === 'percentage'
    ? `Potongan ${coupon.voucher_value_text}% hinga Rp ${coupon.voucher_value_max_text}`
    : `Potongan sebesar Rp ${coupon.voucher_value_text}`

/**
 * `chosen` changes only the border's colour. Its width is the same in both states, so marking a
 * card doesn't shift the layout.
 */
const styles = StyleSheet.create({
  card: {
    gap: spacings.space4,
    padding: spacings.space12,
    borderWidth: spacings.space2p5,
    borderRadius: radius.round10,
    borderColor: colors.white,
  },
  chosen: {borderColor: colors.primary},
  chip: {
    paddingHorizontal: spacings.space8,
    paddingVertical: spacings.space2,
    borderRadius: radius.round10,
    backgroundColor: colors.success,
  },
})
