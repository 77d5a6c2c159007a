import {StyleSheet} from 'react-native'

import {Image, type ImageSource} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/** A method's logo on the white tile that logos are drawn for. */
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
