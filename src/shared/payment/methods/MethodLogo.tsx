import {StyleSheet} from 'react-native'

import {Image, type ImageSource} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/** Logos are made for a white background, so each gets a white tile. */
export function MethodLogo({source, size}: {source: ImageSource; size: number}) {
  return (
    <View width={size} height={size} style={styles.tile}>
      <Image source={source} resizeMode="contain" />
    </View>
  )
}

const styles = StyleSheet.create({
  tile: {
    padding: spacings.space2,
    overflow: 'hidden',
    borderRadius: radius.round10,
    backgroundColor: colors.white,
  },
})
