/*
 * Shows the photos of a post one at a time, with dots below. The photo to start with comes from a
 * shared cell, which is reset when the carousel goes away.
 */
import {useEffect} from 'react'
import {StyleSheet} from 'react-native'

import {resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {Carousel} from '@/ui/carousel/Carousel'
import {colors} from '@/ui/theme/colors'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'

import {aIndicatorTimelineImage} from '../../state/postPage'
import type {TimelineMedia} from '../../state/types'
import {PostPhoto} from './PostPhoto'

/** The uncropped photos on a post's page, opened at the one that was tapped in the feed. */
export function TimelineImageCarousel({media_list}: {media_list: TimelineMedia[]}) {
  const tappedIndex = useCellValue(aIndicatorTimelineImage)
  // The cleanup runs at unmount because the dependencies are empty. Without it, the next carousel
  // could start at the index left over from this post.
  useEffect(() => () => resetCell(aIndicatorTimelineImage), [])

  return (
    <Carousel
      items={media_list}
      initialIndex={tappedIndex}
      renderItem={({url}) => <PostPhoto url={url} style={styles.photo} />}
      dots={{style: styles.dots}}
    />
  )
}

const styles = StyleSheet.create({
  photo: {width: '100%', height: percentOfHeight(40), backgroundColor: colors.backgroundProduct},
  dots: {marginTop: spacings.space12},
})
