/*
 * Shows who the store is at the top of the revamped dashboard: a framed picture, the name, the
 * rating and the entry to the statistics. The parent loads the data and passes it in, so the
 * header must also draw while `store` and `rating` are undefined. The statistics sheet looks after
 * its own opening and loading.
 */
import {StyleSheet} from 'react-native'

import {figureText} from '@/core/format/money'
import {Avatar} from '@/ui/picture/Avatar'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {StoreStatisticModal} from '../statistics/StoreStatisticModal'
import type {storeDashboardDetail} from '../storeDashboardApi'

/**
 * `name` is required because the parent supplies a fallback, while the other two stay undefined
 * until their reads succeed.
 */
type Props = {name: string; store?: storeDashboardDetail; rating?: number}

/** The store's picture, name and rating, with a link to its statistics. */
export function StoreDashboardHeader({name, store, rating}: Props) {
  // There are three cases. A store with a photo shows it, a loaded store without one shows
  // `polygonFill`, and a store that has not loaded shows the default avatar, chosen where `Avatar`
  // is drawn. The rating below is written with two decimals, so 4.5 becomes "4.50".
  const photo = store?.member_store_photo ? {uri: store.member_store_photo} : images.polygonFill

  return (
    <View row style={styles.card}>
      <View style={styles.frame}>
        <Image source={images.illustrationStoreFrameProgress} style={StyleSheet.absoluteFill} />
        <Avatar image={store ? photo : images.illustrationDefaultAvatar} />
      </View>
      <View flex>
        <Text type="fs16fw700White" numberOfLines={2}>
          {name}
        </Text>
        <View row alignItems="center" gap={spacings.space4}>
          <Icon name="iconFullStar" size={spacings.space14} />
          <Text type="fs14fw500White">{figureText(rating, known => known.toFixed(2))}</Text>
        </View>
      </View>
      <StoreStatisticModal />
    </View>
  )
}

/**
 * The frame picture fills its box with absolute positioning and takes up no room in the layout.
 * The avatar comes after it and so lies on top, centred vertically in the box.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: spacings.space10,
    padding: spacings.space12,
    backgroundColor: colors.backgroundProduct,
  },
  frame: {width: spacings.space44, height: spacings.space48, justifyContent: 'center'},
})
