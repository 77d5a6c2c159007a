import {StyleSheet} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {ServiceBadge} from '@/shared/product/badges'
import {Pressable} from '@/ui/buttons/Pressable'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {badgeOf} from '../../state/rules'
import type {CartProductRecord} from '../../state/types'

type Props = {line: CartProductRecord; isUnavailable: boolean}

const GREYED = 'fs14fw700Black50'

/** What a line is and what one of it costs. A press opens the product's page. */
export function LineProduct({line, isUnavailable}: Props) {
  return (
    <Pressable
      flex
      onPress={() => pushRoute('ProductDetail', {slug: line.variation_slug})}
      style={styles.product}
    >
      <View size="plain" style={styles.photo}>
        <Image source={{uri: line.product_photo}} resizeMode="cover" />
        {isUnavailable && <View size="plain" style={styles.veil} />}
      </View>
      <View flex size="plain" gap={spacings.space4}>
        <Text type={isUnavailable ? GREYED : 'fs16fw600White'} numberOfLines={2}>
          {line.product_name}
        </Text>
        <View row size="plain" gap={spacings.space8}>
          <View flex size="plain" gap={spacings.space2}>
            <ServiceBadge {...badgeOf(line)} />
            <Text type={isUnavailable ? GREYED : 'fs14fw600Primary'} numberOfLines={2}>
              {line.brand_name}
            </Text>
          </View>
          <Price line={line} isUnavailable={isUnavailable} />
        </View>
      </View>
    </Pressable>
  )
}

function Price({line, isUnavailable}: Props) {
  return (
    <View size="plain" alignItems="flex-end" gap={spacings.space2}>
      <Text type="fs16fw700White">
        <Text type={isUnavailable ? GREYED : 'fs16fw700Primary'}>Rp</Text> {line.product_price_text}
      </Text>
      {line.master_price > line.product_price && (
        <View row size="plain" alignItems="center" gap={spacings.space4}>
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
  product: {flexDirection: 'row', gap: spacings.space12, paddingRight: spacings.space16},
  photo: {
    width: spacings.space66,
    height: spacings.space66,
    overflow: 'hidden',
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundImage,
  },
  veil: {position: 'absolute', inset: 0, backgroundColor: colors.grayscaleDisabled},
  discount: {
    paddingHorizontal: spacings.space4,
    paddingVertical: spacings.space1,
    borderRadius: radius.round4,
    backgroundColor: colors.red,
  },
})
