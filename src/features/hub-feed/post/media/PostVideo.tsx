/*
 * Shows a video as a picture with a play button and decides at a press what happens next. A
 * YouTube link brings up a question first, and other videos open in the app's player. The player's
 * route gets the post's id, not the address of the video.
 */
import {StyleSheet} from 'react-native'

import {openHubRoute} from '@/shared/hub/hubRoutes'
import {Pressable} from '@/ui/buttons/Pressable'
import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'

import {useSheetOf} from '../../actions/useSheetOf'
import {openPost} from '../../state/postPage'
import type {TimelineMedia} from '../../state/types'
import {OutsideVideoQuestion} from '../../video/OutsideVideoQuestion'
import {isYouTubeLink} from '../../video/rules'
import {POST_INSET} from '../metrics'

/**
 * The wait between opening the post's page and opening the player, so that the two arrive in this
 * order.
 */
const PLAYER_DELAY_MS = 250

type Props = {id: string; video: TimelineMedia; isDetail: boolean}

export function PostVideo({id, video, isDetail}: Props) {
  const question = useSheetOf(id)

  function play() {
    // This comes before the navigation, so the question appears where the video was pressed, in
    // the feed too.
    if (isYouTubeLink(video.url)) return question.open()

    const openPlayer = () => openHubRoute('VideoDetail', {timelineId: id})
    if (isDetail) return openPlayer()
    // The player opens above the post's page, so that Back leads to the comments.
    openPost(id)
    setTimeout(openPlayer, PLAYER_DELAY_MS)
  }

  return (
    <>
      <TimelineVideoThumbnail picture={video.meta} onPress={play} />
      {question.isOpen && <OutsideVideoQuestion visible url={video.url} onClose={question.close} />}
    </>
  )
}

/**
 * A missing or empty `picture` gives the default image. The height is fixed in the styles, so the
 * row doesn't jump when the picture arrives.
 */
function TimelineVideoThumbnail({picture, onPress}: {picture?: string; onPress: () => void}) {
  return (
    <Pressable aria-label="Putar video" onPress={onPress} style={styles.thumbnail}>
      <Image
        source={picture ? {uri: picture} : images.illustrationDefaultAvatar}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <Image source={images.iconPlayButton} style={styles.play} />
    </Pressable>
  )
}

/**
 * The picture is laid out absolutely and takes no space, which leaves the play button alone to be
 * centred.
 */
const styles = StyleSheet.create({
  thumbnail: {
    height: spacings.space190,
    marginHorizontal: POST_INSET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round8,
    overflow: 'hidden',
    backgroundColor: colors.background,
  },
  play: {width: spacings.space80, height: spacings.space80, opacity: 0.9},
})
