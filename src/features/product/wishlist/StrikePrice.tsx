/*
 * Turns the discount text of a wishlist record into a struck-through price with a percentage, or
 * into nothing.
 */
import {StyleSheet} from 'react-native'

import {priceLabel} from '@/shared/product/productFacts'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {WishlistRecord} from './wishlistApi'

type Discount = Pick<WishlistRecord, 'master_percentage' | 'master_price_text'>

/** The price before the discount, and the discount. Nothing is drawn for less than one percent. */
export function StrikePrice({master_percentage, master_price_text}: Discount) {
  // `parseInt` drops fractions and trailing text: "12.5%" gives 12 and "0.5" gives 0. An empty
  // text gives NaN, which `|| 0` turns into 0, so nothing is drawn.
  const percent = parseInt(master_percentage, 10) || 0
  if (percent <= 0) return null

  return (
    <View row alignItems="center" gap={spacings.space4}>
      <Text lineThrough numberOfLines={1} type="fs12fw400DarkGrey" style={styles.oldPrice}>
        {priceLabel(master_price_text)}
      </Text>
      <Text type="fs12fw700White" style={styles.percent}>{`${percent}%`}</Text>
    </View>
  )
}

/**
 * Only the old price may shrink, so a long one is cut before the percentage is.
 */
const styles = StyleSheet.create({
  oldPrice: {flexShrink: 1},
  percent: {
    paddingHorizontal: spacings.space3,
    borderRadius: radius.round4,
    backgroundColor: colors.red,
  },
})
