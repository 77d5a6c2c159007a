/*
 * Draws a variation's picture in a fixed square and exports the size for others to match.
 */
import {StyleSheet} from 'react-native'

import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * Used for both the image and its frame, so the picture fills the frame, whose hidden overflow
 * rounds its corners.
 */
export const SLOT_SIZE = {width: spacings.space84, height: spacings.space84}

/** A variation's picture, cropped to a square. */
export function SlotPicture({uri}: {uri: string}) {
  return (
    <View style={styles.square}>
      <Image source={{uri}} resizeMode="cover" style={SLOT_SIZE} />
    </View>
  )
}

const styles = StyleSheet.create({
  square: {
    ...SLOT_SIZE,
    overflow: 'hidden',
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundImage,
  },
})
