/*
 * Draws a brand's picture in a purple polygon frame and scales both from one size.
 */
import {FramedPicture} from '@/ui/picture/FramedPicture'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

import type {BrandRecord} from '../api/types'
import {brandPicture} from '../rules'

/** How much of the frame's width the logo takes. */
const LOGO_SHARE = 52 / 62

const square = (side: number) => ({width: side, height: side})

/**
 * The logo's side is rounded to a whole number: a `size` of 62 gives 52, and 100 gives 84 (83.87
 * before rounding).
 */
export function BrandLogo({brand, size = spacings.space62}: {brand: BrandRecord; size?: number}) {
  return (
    <FramedPicture
      source={{uri: brandPicture(brand) ?? ''}}
      frame={images.polygonPurpleFrame}
      frameSize={square(size)}
      shape={images.illustrationStoreFrame}
      shapeSize={square(Math.round(size * LOGO_SHARE))}
    />
  )
}
