import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import type {Size} from '@/platform/mediaPicker/contract'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {percentOfWidth, spacings} from '@/ui/theme/metrics'

import type {ComplaintMessage} from '../api'
import {ProofTile} from '../ProofTile'
import {findImageSize} from '../rules'

const MAX_WIDTH = percentOfWidth(60)
const HEIGHT = spacings.space120
const SHIMMER_MS = 500

type Props = {item: ComplaintMessage; onPress: () => void}

/** The photo or video in a message. A photo takes its own proportions once it has loaded. */
export function ResolutionImage({item, onPress}: Props) {
  const [fitted, setFitted] = useState<Size>()
  const hasWaited = useHasElapsed(SHIMMER_MS)
  const isPicture = item.type === 'image'

  function fit({width, height}: Size) {
    if (!width || !height) return
    const {image_width, image_height} = findImageSize(height, width, HEIGHT, MAX_WIDTH)
    // Keeps the first size: a phone reports another one after fitting the picture to the tile.
    setFitted(known => known ?? {width: image_width, height: image_height})
  }

  return (
    <ProofTile
      uri={item.resolusi_image}
      isVideo={item.type === 'video'}
      onSize={isPicture ? fit : undefined}
      onPress={onPress}
      style={[styles.tile, fitted]}
    >
      {isPicture && !fitted && !hasWaited && <Shimmer width="100%" height="100%" />}
    </ProofTile>
  )
}

const styles = StyleSheet.create({
  tile: {
    alignSelf: 'center',
    width: MAX_WIDTH,
    maxWidth: MAX_WIDTH,
    height: HEIGHT,
    marginVertical: spacings.space4,
  },
})
