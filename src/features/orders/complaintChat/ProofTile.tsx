import {useState} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {Pressable, type PressableProps} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Image, type ImageProps} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'

type Props = PressableProps & {
  uri: string
  isVideo: boolean
  onSize?: ImageProps['onSize']
  /** Must set the tile's size. */
  style: StyleProp<ViewStyle>
}

/**
 * A photo or video that is evidence in a complaint. A video always shows a play icon, since most
 * have no preview picture.
 */
export function ProofTile({uri, isVideo, onSize, style, children, ...press}: Props) {
  const [brokenUri, setBrokenUri] = useState<string>()

  return (
    <Pressable
      aria-label={isVideo ? 'Bukti video' : 'Bukti gambar'}
      {...press}
      style={[styles.tile, style]}
    >
      {!isVideo && brokenUri === uri && <Icon name="image404" size={spacings.space30} />}
      <Image
        source={{uri}}
        resizeMode="cover"
        onSize={onSize}
        onBroken={() => setBrokenUri(uri)}
        style={StyleSheet.absoluteFill}
      />
      {isVideo && <Icon name="iconArrowRightCircle" size={spacings.space30} />}
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round8,
    overflow: 'hidden',
    backgroundColor: colors.background,
  },
})
