/*
 * Draws the seller's part of a product page: photo, name, presence, two figures and a button that
 * opens the store's page by its slug. The presence comes from a hook that takes the seller's
 * member code, and the rest comes from the product record.
 */
import {StyleSheet} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {usePresence} from '@/shared/store/usePresence'
import {Pressable} from '@/ui/buttons/Pressable'
import {Avatar} from '@/ui/picture/Avatar'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ProductDetailRecord} from '../productDetailApi'
import {wholeRating} from '../rules'

export function StoreCard({product}: {product: ProductDetailRecord}) {
  const isOnline = usePresence(product.member_code).online

  // A missing or empty `store_photo` falls back to the illustration, since an empty `uri` would
  // leave the avatar without a picture. The rating is a whole number with a fixed ".00" after it,
  // so 4 reads "4.00 rating toko".
  return (
    <View style={styles.section}>
      <View style={styles.line}>
        <Avatar
          image={product.store_photo ? {uri: product.store_photo} : images.illustrationAvatar}
        />
        <View flex>
          <Text numberOfLines={2} type="fs16fw700White">
            {product.store_name}
          </Text>
          <Text type={isOnline ? 'fs14fw600Primary' : 'fs14fw600Red'}>
            {isOnline ? 'Online' : 'Offline'}
          </Text>
        </View>
      </View>
      <View style={styles.line}>
        <View flex gap={spacings.space2}>
          <Figure value={`${wholeRating(product)}.00 `} meaning="rating toko" />
          <Figure value={`± ${product.store_service_time} `} meaning="rata-rata waktu pengiriman" />
        </View>
        <Pressable
          onPress={() => pushRoute('Store', {slug: product.store_slug})}
          style={styles.visit}
        >
          <Text type="fs14fw700Primary">Kunjungi Toko</Text>
        </Pressable>
      </View>
    </View>
  )
}

/**
 * JSX drops the line break between the inner `Text` and `meaning`, so `value` has to bring its own
 * trailing space, as both callers do. Nesting the two keeps them in one flow of text that wraps
 * together.
 */
function Figure({value, meaning}: {value: string; meaning: string}) {
  return (
    <Text type="fs14fw500DarkGrey">
      <Text type="fs14fw700White">{value}</Text>
      {meaning}
    </Text>
  )
}

const styles = StyleSheet.create({
  section: {
    gap: spacings.space10,
    padding: spacings.space16,
    borderTopWidth: spacings.space3,
    borderColor: colors.backgroundImage,
  },
  line: {flexDirection: 'row', alignItems: 'center', gap: spacings.space10},
  visit: {
    height: spacings.space40,
    justifyContent: 'center',
    paddingHorizontal: spacings.space12,
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: radius.round10,
  },
})
