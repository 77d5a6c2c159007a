/*
 * Draws a store's summary card: cover, photo, name, status, four figures and a button that opens
 * the store. The same optional record goes to Identity and figuresOf, and each fills its own gaps,
 * so the layout stays whole when the record is undefined. The button depends only on the slug,
 * which the caller passes separately.
 */
import {StyleSheet} from 'react-native'

import {DEFAULT_AVATAR_IMAGE, DEFAULT_BANNER_IMAGE} from '@/core/api/endpoints'
import {CORE_ASSETS} from '@/core/environment'
import {pushRoute} from '@/core/navigation/openRoute'
import type {StoreProfile} from '@/features/product/store/storeProfileApi'
import {Button} from '@/ui/buttons/Button'
import {Avatar} from '@/ui/picture/Avatar'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images, type ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {withUnit} from './rules'

/**
 * The property is required but can hold undefined, so a caller has to pass the record on even when
 * there is none.
 */
type OfStore = {store: StoreProfile | undefined}

/** Missing values show as a default, such as "Offline" or 0. */
export function StoreCard({slug, store}: OfStore & {slug: string}) {
  // An empty string counts as missing here, so it gives the default picture and not an image with
  // an empty address.
  const cover = store?.store_cover || CORE_ASSETS + DEFAULT_BANNER_IMAGE

  // Each figure takes half the width, so the wrapping row lays the four out two by two. A column
  // gap would make two halves wider than the row and push each figure onto its own line, so
  // `figures` sets a row gap only.
  return (
    <View style={styles.card}>
      <Image source={{uri: cover}} resizeMode="cover" style={styles.cover} />
      <View style={styles.body}>
        <Identity store={store} />
        <Button
          preset="button48primaryBorder"
          text="Visit Shop"
          onPress={() => pushRoute('Store', {slug})}
        />
        <View separatorlightGrey />
        <View row wrap style={styles.figures}>
          {figuresOf(store).map(([icon, label, figure]) => (
            <View key={label} width="50%">
              <Text type="fs12fw500DarkGrey">{label}</Text>
              <View style={styles.line}>
                <Icon name={icon} size={spacings.space15} />
                <Text type="fs16fw700White">{figure}</Text>
              </View>
            </View>
          ))}
        </View>
      </View>
    </View>
  )
}

function Identity({store}: OfStore) {
  const photo = store?.store_photo || CORE_ASSETS + DEFAULT_AVATAR_IMAGE
  const status = store?.store_status_text || 'Offline'
  // The match is exact: "Buka" gives the primary colour, and any other text, including the default
  // "Offline", gives red.
  const isOpen = status === 'Buka'

  return (
    <View row alignItems="center" gap={spacings.space12}>
      <View>
        <Avatar image={{uri: photo}} height={spacings.space89} />
        <Image source={images.frameOrange} style={styles.frame} />
      </View>
      <View flex>
        <Text type="fs20fw700White" numberOfLines={2}>
          {store?.store_name || 'Toko'}
        </Text>
        <View style={styles.line}>
          <View backgroundColor={isOpen ? colors.primary : colors.red} style={styles.dot} />
          <Text type={isOpen ? 'fs14fw700Primary' : 'fs14fw700Red'}>{status}</Text>
        </View>
      </View>
    </View>
  )
}

/**
 * A rating of 5 reads "5.0" and a missing one "0.0". A percentage of "98" becomes "98%" and a
 * missing one "0%". The labels double as React keys, so they must differ.
 */
const figuresOf = (store?: StoreProfile): [icon: ImageKey, label: string, figure: string][] => [
  ['iconFullStar', 'Average Rating', (store?.rating_count ?? 0).toFixed(1)],
  ['iconCheckGreen', 'Transaction Success', withUnit(store?.persentase_count, '%')],
  ['iconBagSold', 'Product Sold', store?.product_sold_count || '0'],
  ['iconSend', 'Average Delivery Time', withUnit(store?.service_time, ' Minutes')],
]

/**
 * The frame lies over the avatar, so its size must stay equal to the height that Identity gives
 * the avatar.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundProduct,
  },
  cover: {width: '100%', height: spacings.space110, backgroundColor: colors.backgroundImage},
  body: {gap: spacings.space12, padding: spacings.space16},
  frame: {position: 'absolute', width: spacings.space89, height: spacings.space89},
  line: {flexDirection: 'row', alignItems: 'center', gap: spacings.space6},
  dot: {width: spacings.space8, height: spacings.space8, borderRadius: radius.round4},
  figures: {rowGap: spacings.space12},
})
