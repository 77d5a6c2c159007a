/*
 * Draws the photo, name, brand, badge and price of a cart line, all wrapped in a link to the
 * product. An unavailable line keeps the same layout but has its name, brand and currency sign
 * greyed.
 */
import {StyleSheet} from 'react-native'

import {ServiceBadge} from '@/shared/product/badges'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ProductLink} from '../../components/ProductLink'
import {badgeOf} from '../../state/rules'
import type {CartProductRecord} from '../../state/types'

type Props = {line: CartProductRecord; isUnavailable: boolean}

/**
 * Shared by the three greyed texts, so that they change together.
 */
const GREYED = 'fs14fw700Black50'

export function LineProduct({line, isUnavailable}: Props) {
  return (
    <ProductLink
      line={line}
      isUnavailable={isUnavailable}
      style={styles.product}
      photoStyle={styles.photo}
    >
      <View flex gap={spacings.space4}>
        <Text type={isUnavailable ? GREYED : 'fs16fw600White'} numberOfLines={2}>
          {line.product_name}
        </Text>
        <View row gap={spacings.space8}>
          <View flex gap={spacings.space2}>
            <ServiceBadge {...badgeOf(line)} />
            <Text type={isUnavailable ? GREYED : 'fs14fw600Primary'} numberOfLines={2}>
              {line.brand_name}
            </Text>
          </View>
          <Price line={line} isUnavailable={isUnavailable} />
        </View>
      </View>
    </ProductLink>
  )
}

/**
 * The old price and the discount badge appear only when the master price is higher than the
 * current one; equal prices show just one amount. The percentage is read from the record and
 * rounded, not worked out from the two prices. For example, a master price of 100,000, a price of
 * 75,400 and a percentage of 24.6 give the old price struck through and "-25%".
 */
function Price({line, isUnavailable}: Props) {
  return (
    <View alignItems="flex-end" gap={spacings.space2}>
      <Text type="fs16fw700White">
        <Text type={isUnavailable ? GREYED : 'fs16fw700Primary'}>Rp</Text> {line.product_price_text}
      </Text>
      {line.master_price > line.product_price && (
        <View row alignItems="center" gap={spacings.space4}>
          <Text lineThrough type="fs12fw500DarkGrey">{`Rp ${line.master_price_text}`}</Text>
          <Text type="fs12fw700White" style={styles.discount}>
            {`-${Math.round(line.master_percentage)}%`}
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  product: {paddingRight: spacings.space16},
  photo: {
    width: spacings.space66,
    height: spacings.space66,
    borderRadius: radius.round8,
  },
  discount: {
    paddingHorizontal: spacings.space4,
    paddingVertical: spacings.space1,
    borderRadius: radius.round4,
    backgroundColor: colors.red,
  },
})
