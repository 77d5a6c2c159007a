/*
 * Cuts a picture to the outline of a shape with a CSS mask.
 */
import {Image} from './Image'
import {addressOf} from './imageSource'
import type {MaskedPictureProps} from './MaskedPicture'

export function MaskedPicture({source, shape, shapeSize, pictureSize}: MaskedPictureProps) {
  // Used as background and mask, so the shape shows wherever the picture over it is transparent.
  const layer = `url("${addressOf(shape)}") center / contain no-repeat`

  return (
    <div style={{...centred, ...shapeSize, background: layer, mask: layer, WebkitMask: layer}}>
      <Image source={source} resizeMode="cover" style={pictureSize} />
    </div>
  )
}

const centred = {
  position: 'relative',
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
} as const
