/*
 * Puts a pressable cover in place of a video until the member asks for it, then swaps in the
 * player for good.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {VideoPlayerView} from '@/ui/media/VideoPlayerView'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'

/** A video behind a cover. The player is created, and starts, when the member presses the cover. */
export function VideoView({video}: {video: string}) {
  // Nothing sets this back to true. A caller that changes `video` must also change the key, as the
  // proofs of a complaint do, or the next video starts without its cover.
  const [isCovered, setCovered] = useState(true)
  if (!isCovered) return <VideoPlayerView autoPlay uri={video} />

  return (
    <Pressable flex aria-label="Putar video" onPress={() => setCovered(false)} style={styles.cover}>
      <Image source={{uri: video}} style={StyleSheet.absoluteFill} />
      <Icon name="iconArrowRightCircle" size={spacings.space80} color={colors.primaryPurple} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  cover: {alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.8)'},
})
