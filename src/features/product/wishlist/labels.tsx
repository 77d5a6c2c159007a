/*
 * Two small labels for a product: a picture for its delivery service, and the old price with the
 * discount. Both take plain fields and render nothing if these give no reason for a label.
 */
import {StyleSheet} from 'react-native'

import {priceLabel} from '@/shared/product/productFacts'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {WishlistRecord} from './wishlistApi'

/** One label at most, and here Instant goes first. */
export function ServiceBadge({isInstant, isKilat}: {isInstant: boolean; isKilat: boolean}) {
  if (!isInstant && !isKilat) return null
  return (
    <Image
      testID={isInstant ? 'instantBadgeTI' : 'kilatBadgeTI'}
      source={isInstant ? images.badgeInstant : images.tenMinutesBlue}
      style={styles.badge}
    />
  )
}

type Discount = Pick<WishlistRecord, 'master_percentage' | 'master_price_text'>

/** The price before a discount of at least one percent. */
export function StrikePrice({master_percentage, master_price_text}: Discount) {
  // The percentage is a decimal text, and `parseInt` cuts it: "12.50" gives 12, while "0.75" gives
  // 0 and draws nothing. Text without leading digits gives NaN, which `|| 0` turns into 0.
  const percent = parseInt(master_percentage, 10) || 0
  if (percent <= 0) return null

  return (
    <View row size="plain" alignItems="center" gap={spacings.space4}>
      <Text lineThrough numberOfLines={1} type="fs12fw400DarkGrey" style={styles.oldPrice}>
        {priceLabel(master_price_text)}
      </Text>
      <Text type="fs12fw700White" style={styles.percent}>{`${percent}%`}</Text>
    </View>
  )
}

/**
 * `flexShrink` lets a long old price give way, so that the percentage beside it stays in the row.
 */
const styles = StyleSheet.create({
  badge: {width: spacings.space55, height: spacings.space20},
  oldPrice: {flexShrink: 1},
  percent: {
    paddingHorizontal: spacings.space3,
    borderRadius: radius.round4,
    backgroundColor: colors.red,
  },
})
