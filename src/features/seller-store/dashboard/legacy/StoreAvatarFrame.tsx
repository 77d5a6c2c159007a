/*
 * Stacks the store's photo between decorative pictures in a box of fixed size. Later children are
 * painted over earlier ones, so the order of the elements is what puts the ring and the level mark
 * on top of the photo.
 */
import {StyleSheet} from 'react-native'

import {FramedPicture} from '@/ui/picture/FramedPicture'
import {Image, type ImageSource} from '@/ui/picture/Image'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * Shared by the progress frame and the ring above it, so that the two stay aligned when the size
 * changes.
 */
const RING = {width: spacings.space96, height: spacings.space96}
const PHOTO = {width: spacings.space80, height: spacings.space80}

export function StoreAvatarFrame({storePhoto}: {storePhoto: ImageSource}) {
  return (
    <View style={styles.box}>
      <Image source={images.illustrationStoreFrame} style={StyleSheet.absoluteFill} />
      <FramedPicture
        source={storePhoto}
        frame={images.illustrationStoreFrameProgress}
        frameSize={RING}
        shape={images.illustrationStoreFrameProgress}
        shapeSize={PHOTO}
      />
      <Image source={images.illustrationFrameStore} style={styles.ring} />
      <Image source={images.illustrationFrameLevel} style={styles.level} />
    </View>
  )
}

/**
 * The ring is absolute but has no offsets, so the box's centring places it. The level mark has its
 * own and sits at the lower right.
 */
const styles = StyleSheet.create({
  box: {
    width: spacings.space100,
    height: spacings.space110,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: {position: 'absolute', ...RING},
  level: {
    position: 'absolute',
    right: spacings.space6,
    bottom: spacings.space18,
    width: spacings.space28,
    height: spacings.space28,
  },
})
