import {StyleSheet} from 'react-native'

import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {PreviewDataImage} from './previewData'

const USUAL_RATIO = 4 / 3

/** The picture of a video link, under a play button. */
export function PreviewThumbnail({image, width}: {image?: PreviewDataImage; width: number}) {
  // At width 320, a 640x360 picture gets a box of 320x180. A 360x640 one would need a height of
  // 569, which is capped at 320.
  const ratio = image ? image.width / image.height : USUAL_RATIO
  // A portrait picture gets a square box, so that it doesn't fill the screen.
  const height = Math.min(width, width / ratio)
  // Keeps a portrait picture from becoming too narrow: 360x640 at width 320 gives 180, unless
  // `space150` is larger. The box centres it.
  const imageWidth = ratio < 1 ? Math.max(spacings.space150, width * ratio) : width

  return (
    <View gap={spacings.space8}>
      {!image && <Text type="fs14fw600Red">Thumbnail video tidak ditemukan</Text>}
      <View style={[styles.box, {width, height}]}>
        {image ? (
          <Image
            source={{uri: image.url}}
            resizeMode="contain"
            style={{width: imageWidth, height}}
          />
        ) : (
          <Image
            source={images.illustrationDefaultAvatar}
            resizeMode="cover"
            style={{width, height: width, marginTop: -width / 7}}
          />
        )}
        <Image source={images.iconPlayButton} style={styles.play} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {alignItems: 'center', borderRadius: radius.round12, overflow: 'hidden'},
  play: {
    position: 'absolute',
    top: spacings.space40,
    width: spacings.space80,
    height: spacings.space80,
    opacity: 0.9,
  },
})
