/*
 * Draws the two kinds of gallery tile: a bare photo, and a video with a thumbnail, a play mark and
 * a caption. Both share one picture height and one rounded frame, and leave it to the caller what
 * a press does.
 */
import {StyleSheet} from 'react-native'

import {toDateFromNow} from '@/core/format/relativeTime'
import {useNow} from '@/core/hooks/useNow'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {GalleryItem} from './api'

/**
 * Exported for the shimmers in the sections, which stand in for tiles while they load.
 */
export const PICTURE_HEIGHT = spacings.space110
const CAPTION_LENGTH = 20

type PhotoProps = {photo: GalleryItem; position: number; onPress: () => void}

/**
 * The tile holds no text, so its label carries the photo's position to tell it from its neighbours
 * for a screen reader.
 */
export const PhotoTile = ({photo, position, onPress}: PhotoProps) => (
  <Pressable aria-label={`Foto ${position}`} onPress={onPress} style={styles.tile}>
    <Image source={{uri: photo.url}} resizeMode="cover" style={styles.picture} />
  </Pressable>
)

export function VideoTile({video, onPress}: {video: GalleryItem; onPress: () => void}) {
  const age = useNow(() => toDateFromNow(video.feed_created))

  // Without a thumbnail the picture area keeps its size and shows its background colour. The play
  // mark comes after the image so that it lies on top of it.
  return (
    <Pressable testID="galleryVideoTI" onPress={onPress} style={styles.tile}>
      <View style={styles.picture}>
        {video.meta ? <Image source={{uri: video.meta}} resizeMode="cover" /> : null}
        <View style={styles.playMark}>
          <Icon name="iconPlayButton" size={spacings.space36} />
        </View>
      </View>
      <View style={styles.caption}>
        <Text type="fs14fw600White" numberOfLines={1}>
          {captionOf(video.description_plain_text)}
        </Text>
        <Text type="fs12fw500DarkGrey" numberOfLines={1}>
          {age}
        </Text>
      </View>
    </Pressable>
  )
}

/**
 * A text of 20 characters stays whole, while one of 21 becomes its first 20 and three dots. The
 * Text around it may still cut the result to fit one line.
 */
const captionOf = (text: string) =>
  text.length > CAPTION_LENGTH ? `${text.slice(0, CAPTION_LENGTH)}...` : text

/**
 * The tile clips its content, or the square corners of the picture would stick out of the rounded
 * frame. The caption's minimum height keeps its block from collapsing when the description is
 * empty.
 */
const styles = StyleSheet.create({
  tile: {
    overflow: 'hidden',
    borderRadius: radius.round15,
    backgroundColor: colors.backgroundProduct,
  },
  picture: {width: '100%', height: PICTURE_HEIGHT, backgroundColor: colors.backgroundImage},
  playMark: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center'},
  caption: {
    minHeight: spacings.space52,
    justifyContent: 'center',
    paddingHorizontal: spacings.space10,
  },
})
