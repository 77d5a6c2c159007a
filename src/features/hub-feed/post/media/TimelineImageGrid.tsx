/*
 * Lays out photos in rows that `photoRowsOf` chooses from their number alone. A row gives the
 * places of its photos in `media_list` and its height as a share of the grid's width. The same
 * place picks the address, the label and the photo to open, so these must stay in step.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {colors} from '@/ui/theme/colors'
import {display, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {openPost} from '../../state/postPage'
import type {TimelineMedia} from '../../state/types'
import {POST_INSET} from '../metrics'
import {photoRowsOf} from '../rules'
import {PostPhoto} from './PostPhoto'

/**
 * Turns the heights of rows into lengths: with a screen of 360 and an inset of 16 the width is
 * 328, so a height of 0.5 becomes 164.
 */
const GRID_WIDTH = display.screenWidth - 2 * POST_INSET

type Props = {id: string; media_list: TimelineMedia[]}

/** The photos of a post in a feed. A press opens the post's page with that photo in front. */
export function TimelineImageGrid({id, media_list}: Props) {
  // Places count from 0 and labels from 1, so "Foto 1 dari 3" opens `photoIndex` 0.
  return (
    <View style={styles.grid}>
      {photoRowsOf(media_list.length).map(({places, height}, row) => (
        <View key={row} row gap={spacings.space3} height={height * GRID_WIDTH}>
          {places.map(place => (
            <Pressable
              key={place}
              aria-label={`Foto ${place + 1} dari ${media_list.length}`}
              onPress={() => openPost(id, {photoIndex: place})}
              style={styles.photo}
            >
              <PostPhoto
                url={media_list[place]?.url ?? ''}
                resizeMode="cover"
                style={StyleSheet.absoluteFill}
              />
            </Pressable>
          ))}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: {
    marginHorizontal: POST_INSET,
    gap: spacings.space3,
    borderRadius: radius.round8,
    overflow: 'hidden',
  },
  photo: {flex: 1, backgroundColor: colors.backgroundImage},
})
