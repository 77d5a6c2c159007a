/*
 * Draws the proofs as a horizontal strip of thumbnails and keeps the active one in sight. The
 * strip holds no choice of its own: a press reports the proof to the parent, whose new
 * `activeIndex` then scrolls the list.
 */
import {useEffect, useRef} from 'react'
import {FlatList, StyleSheet} from 'react-native'

import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {display, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ComplaintMessage} from '../api'
import {ProofTile} from '../ProofTile'

/**
 * Scrolling and item layout both count in this width, so the drawn cells must keep it too.
 */
const CELL_WIDTH = display.screenWidth / 3

type Props = {
  /** Newest first. The newest is drawn at the right. */
  proofs: ComplaintMessage[]
  activeIndex: number
  onChosen: (proof: ComplaintMessage) => void
}

/**
 * Shows three proofs at a time. The active one is in the middle, so that both neighbours can be
 * pressed.
 */
export function ThumbnailStrip({proofs, activeIndex, onChosen}: Props) {
  const list = useRef<FlatList<ComplaintMessage>>(null)
  // Index of the rightmost cell in sight. Of 10 proofs, active 5 gives 4, which centres it; active
  // 0 gives 0 and active 9 gives 7, so the ends aren't centred. With fewer than three proofs the
  // inner value can be negative, and the outer `Math.max` makes it 0.
  const firstInSight = Math.max(0, Math.min(activeIndex - 1, proofs.length - 3))

  useEffect(() => list.current?.scrollToOffset({offset: firstInSight * CELL_WIDTH}), [firstInSight])

  // As the list is inverted, the next older proof is to the left. Each cell therefore draws the
  // separator at its left edge, and the oldest has none. Pushed messages have no id, so their key
  // is made from the index.
  return (
    <FlatList
      horizontal
      inverted
      ref={list}
      data={proofs}
      keyExtractor={(proof, index) => proof.id || `pushed${index}`}
      getItemLayout={(_, index) => ({index, length: CELL_WIDTH, offset: index * CELL_WIDTH})}
      initialScrollIndex={firstInSight}
      decelerationRate={0.9}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      renderItem={({item, index}) => (
        <View style={styles.cell}>
          <ProofTile
            uri={item.resolusi_image}
            isVideo={item.type === 'video'}
            aria-selected={index === activeIndex}
            onPress={() => onChosen(item)}
            style={[styles.thumbnail, index === activeIndex && styles.active]}
          />
          {index < proofs.length - 1 && (
            <Image source={images.thumbnailSeparator} style={styles.separator} />
          )}
        </View>
      )}
    />
  )
}

/**
 * Without the zero `flexGrow`, the list would take a share of the height that the proof above it
 * needs.
 */
const styles = StyleSheet.create({
  strip: {flexGrow: 0, flexShrink: 0},
  cell: {
    width: CELL_WIDTH,
    height: spacings.space120,
    alignItems: 'center',
    justifyContent: 'center',
  },
  thumbnail: {
    width: spacings.space80,
    height: spacings.space80,
    backgroundColor: colors.backgroundImage,
  },
  active: {borderWidth: 2, borderColor: colors.primary},
  separator: {position: 'absolute', left: 0, width: spacings.space5, height: spacings.space60},
})
