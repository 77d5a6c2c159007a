import {FramedPicture} from '@/ui/FramedPicture'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

import type {BrandRecord} from '../api/types'
import {brandPicture} from '../rules'

const FRAME = {width: spacings.space62, height: spacings.space62}
const SHAPE = {width: spacings.space52, height: spacings.space52}

/** A brand's logo in the purple hexagon. */
export function BrandLogo({brand}: {brand: BrandRecord}) {
  return (
    <FramedPicture
      source={{uri: brandPicture(brand) ?? ''}}
      frame={images.polygonPurpleFrame}
      frameSize={FRAME}
      shape={images.illustrationStoreFrame}
      shapeSize={SHAPE}
    />
  )
}
