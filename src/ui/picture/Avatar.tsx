import {images} from '../theme/images'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import {FramedPicture} from './FramedPicture'
import type {ImageSource} from './imageSource'

type Props = {image: ImageSource; height?: number}

/** A photo cut to a hexagon. It takes no press: the row or button around it does. */
export function Avatar({image, height}: Props) {
  const frameSide = height || spacings.space40

  return (
    <View alignItems="center" justifyContent="center">
      <FramedPicture
        source={image}
        frame={images.polygonFill}
        frameSize={square(frameSide)}
        shape={images.polygonFill}
        shapeSize={square(height ? shapeSide(height) : frameSide)}
        pictureSize={square(height ? height * 0.9 : frameSide)}
      />
    </View>
  )
}

const square = (side: number) => ({width: side, height: side})

/** The photo's side length. A small avatar has a narrower rim, to show enough of the photo. */
const shapeSide = (height: number) =>
  height - spacings.space15 * Math.min(1, height / spacings.space40)
