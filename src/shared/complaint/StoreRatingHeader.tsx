/*
 * Shows a store's framed photo beside its name and rating. The rating is turned once into a whole
 * number, which both the stars and the text next to them use, so the two can't disagree. A missing
 * photo, name or rating falls back to the default avatar, "Toko" and 0 stars.
 */
import {StyleSheet} from 'react-native'

import {Spinner} from '@/ui/feedback/Spinner'
import {FramedPicture} from '@/ui/picture/FramedPicture'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ReviewStar} from '../product/ReviewStar'

const FRAME_SIZE = {width: 58, height: 62}
const SHAPE_SIZE = {width: 52, height: 56}
const MOST_STARS = 5

type Props = {
  /** A URL. Without one the default avatar is drawn. */
  storePhoto?: string
  /**
   * An empty name counts as missing too, because the fallback uses `||`.
   */
  storeName?: string
  rating?: number
  loading?: boolean
}

/** The store that a complaint is about, with its rating in whole stars. */
export function StoreRatingHeader({storePhoto, storeName, rating = 0, loading}: Props) {
  // Comes before everything else, so that the fallbacks don't flash up for a store whose data is
  // still loading.
  if (loading) return <Spinner />
  // Rounds first, then keeps the result within 0 and 5: 2.4 gives 2, 3.5 gives 4 and 7 gives 5.
  const stars = Math.min(Math.max(Math.round(rating), 0), MOST_STARS)

  return (
    <View row alignItems="center" gap={spacings.space12}>
      <View style={FRAME_SIZE}>
        <FramedPicture
          source={storePhoto ? {uri: storePhoto} : images.illustrationAvatar}
          frame={images.illustrationStoreFrame}
          frameSize={FRAME_SIZE}
          shape={images.illustrationStoreFrameProgress}
          shapeSize={SHAPE_SIZE}
        />
        <Image source={images.illustrationFrameStore} style={StyleSheet.absoluteFill} />
      </View>
      <View flex gap={spacings.space4}>
        <Text numberOfLines={2} type="fs16fw700Primary">
          {storeName || 'Toko'}
        </Text>
        <View row alignItems="center" gap={spacings.space8}>
          <ReviewStar rating={stars} />
          <Text type="fs16fw700White">{`${stars}/${MOST_STARS}`}</Text>
        </View>
      </View>
    </View>
  )
}
