/*
 * Lays out an item's picture beside its name and brand, for a card on the page or, in a smaller
 * size, for the top of a sheet. The caller can add a badge to the picture and further content
 * below the brand, so this component needs to know nothing of either.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {percentOfWidth, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {OrderItem} from '../records'

type Props = {
  item: OrderItem
  /** For the top of a sheet. */
  isSmall?: boolean
  /** Drawn over the picture. */
  badge?: ReactNode
  /** Drawn under the brand. */
  children?: ReactNode
}

/** What was bought: its picture, name and brand. */
export function ItemProduct({item, isSmall, badge, children}: Props) {
  // The badge shares a wrapper with the picture and comes after it, so a badge with an absolute
  // position is painted on top. Name and brand are cut after two lines each, which keeps long
  // texts from stretching the card.
  return (
    <View row alignItems="flex-start" gap={spacings.space12}>
      <View>
        <Image
          source={{uri: item.product_image}}
          resizeMode="cover"
          style={[styles.picture, isSmall && styles.small]}
        />
        {badge}
      </View>
      <View flex gap={spacings.space2}>
        <Text type="fs14fw700White" numberOfLines={2}>
          {item.product}
        </Text>
        <Text type="fs12fw500DarkGrey" numberOfLines={2}>
          {item.brand_name}
        </Text>
        {children}
      </View>
    </View>
  )
}

/**
 * `small` is applied after `picture` and overrides just its width and height, 10 instead of 19
 * percent; the corners and background stay.
 */
const styles = StyleSheet.create({
  picture: {
    width: percentOfWidth(19),
    height: percentOfWidth(19),
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundImage,
  },
  small: {width: percentOfWidth(10), height: percentOfWidth(10)},
})
