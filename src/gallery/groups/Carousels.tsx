/*
 * Shows the same banners in a carousel moved by hand, in one that plays in a loop, and in a plain
 * sideways row.
 */
import {showSnackbar} from '@/core/snackbar'
import {Pressable} from '@/ui/buttons/Pressable'
import {Carousel} from '@/ui/carousel/Carousel'
import {SidewaysRow} from '@/ui/carousel/SidewaysRow'
import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {images, type ImageKey} from '@/ui/theme/images'
import {display, spacings} from '@/ui/theme/metrics'

import {Specimen, Specimens} from '../Specimen'

const BANNERS: ImageKey[] = ['bannerKilat', 'bannerInstant', 'bannerArena']
/**
 * The page pads its content by `space16` on both sides, so a banner fills what is left. Computed
 * once, when the module loads.
 */
const width = display.screenWidth - spacings.space32

const TILE = {width: spacings.space200, height: spacings.space100}

/**
 * `as const` keeps 'absolute' a literal type, where a plain object would widen it to a string that
 * a style doesn't accept.
 */
const BARS = {
  style: {position: 'absolute', bottom: 0},
  dot: {width: spacings.space22, height: spacings.space6},
  current: {backgroundColor: colors.white},
} as const

export function Carousels() {
  return (
    <Specimens>
      <Specimen title="Swiped by hand">
        <Carousel items={BANNERS} renderItem={renderBanner} width={width} />
      </Specimen>
      <Specimen title="Playing in a loop">
        <Carousel
          items={BANNERS}
          renderItem={renderBanner}
          width={width}
          dots={BARS}
          autoplayMs={3000}
          loop
        />
      </Specimen>
      <Specimen title="A short row that does not snap">
        <SidewaysRow contentContainerStyle={{gap: spacings.space8}}>
          {BANNERS.map(key => (
            <Image key={key} source={images[key]} resizeMode="cover" style={TILE} />
          ))}
        </SidewaysRow>
      </Specimen>
    </Specimens>
  )
}

/**
 * Both carousels share this. The height is half the width: a 360 wide screen, less 32, gives
 * banners of 328 by 164.
 */
const renderBanner = (key: ImageKey) => (
  <Pressable aria-label={key} onPress={() => showSnackbar(key)}>
    <Image source={images[key]} resizeMode="cover" style={{height: width / 2}} />
  </Pressable>
)
