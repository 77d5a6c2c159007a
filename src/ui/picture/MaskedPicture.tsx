import {useId} from 'react'
import Svg, {Defs, G, Image as SvgImage, Mask} from 'react-native-svg'

import {images} from '../theme/images'
import {addressOf, isLoadable, type ImageSource} from './imageSource'

export type Size = {width: number; height: number}

export type MaskedPictureProps = {
  source: ImageSource
  /** Its opaque area is what remains of the picture, and shows where the picture is clear. */
  shape: number
  shapeSize: Size
  /** The box that the picture covers, centred on the shape. */
  pictureSize: Size
}

/** A picture cut to a shape. */
export function MaskedPicture({source, shape, shapeSize, pictureSize}: MaskedPictureProps) {
  const maskId = useId().replace(/\W/g, '')
  const picture = isLoadable(source) ? source : images.image404
  const uri = addressOf(picture)

  return (
    <Svg {...shapeSize}>
      <Defs>
        <Mask id={maskId} maskType="alpha">
          <SvgImage href={shape} {...shapeSize} />
        </Mask>
      </Defs>
      <G mask={`url(#${maskId})`}>
        <SvgImage href={shape} {...shapeSize} />
        <SvgImage
          key={uri}
          href={typeof picture === 'number' ? picture : {uri}}
          x={(shapeSize.width - pictureSize.width) / 2}
          y={(shapeSize.height - pictureSize.height) / 2}
          {...pictureSize}
          preserveAspectRatio="xMidYMid slice"
        />
      </G>
    </Svg>
  )
}
