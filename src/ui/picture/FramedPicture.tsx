import {StyleSheet} from 'react-native'

import {View} from '../View'
import {Image} from './Image'
import {MaskedPicture, type MaskedPictureProps, type Size} from './MaskedPicture'

type Props = Omit<MaskedPictureProps, 'pictureSize'> & {
  frame: number
  frameSize: Size
  pictureSize?: Size
}

/** A picture cut to a shape, in the middle of a frame: avatars, stores and brand tiles. */
export function FramedPicture({frame, frameSize, pictureSize, ...picture}: Props) {
  return (
    <View alignItems="center" justifyContent="center" style={frameSize}>
      <Image source={frame} style={StyleSheet.absoluteFill} />
      <MaskedPicture {...picture} pictureSize={pictureSize ?? picture.shapeSize} />
    </View>
  )
}
