/*
 * Holds two parts for showing an order: a card with the heading `Pesananmu` around whatever it is
 * given, and the block for a single product. They do not depend on each other, so a caller nests
 * the product blocks in the card itself.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {thousandSeparator} from '@/core/format/money'
import {ServiceBadge} from '@/shared/product/badges'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {CartProductRecord} from '../state/types'

export function OrderCard({children}: {children: ReactNode}) {
  return (
    <View style={styles.card}>
      <View separatorlightGrey style={styles.heading}>
        <Text role="heading" type="fs16fw700White">
          Pesananmu
        </Text>
      </View>
      {children}
    </View>
  )
}

export function OrderGoods({line}: {line: CartProductRecord | null}) {
  // A null line still draws the block, without name or brand, with both badge flags false and a
  // price of 0. The price falls back with `||`, not `??`, so that an empty text becomes 0 too.
  return (
    <View gap={spacings.space4}>
      <View row gap={spacings.space12}>
        <Text wrap type="fs16fw700White">
          {line?.product_name}
        </Text>
        <Text type="fs16fw700White">{`Rp ${thousandSeparator(line?.product_price_text || '0')}`}</Text>
      </View>
      <ServiceBadge
        isInstant={line?.status_product_instant === '1'}
        isKilat={line?.status_product_tenmin === '1'}
      />
      <Text type="fs14fw600Primary">{line?.brand_name}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: spacings.space8,
    padding: spacings.space12,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundInput,
  },
  heading: {paddingBottom: spacings.space8, marginBottom: spacings.space4},
})
