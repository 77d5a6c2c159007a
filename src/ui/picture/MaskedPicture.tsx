import LibraryMaskedView from '@react-native-masked-view/masked-view'
import type {ComponentType, ReactElement} from 'react'
import {StyleSheet, type ViewProps} from 'react-native'

import {Image} from './Image'
import type {ImageSource} from './imageSource'
import {Picture} from './Picture'

// The library's types build on some that React Native no longer has.
const MaskedView = LibraryMaskedView as unknown as ComponentType<
  ViewProps & {maskElement: ReactElement}
>

export type Size = {width: number; height: number}

export type MaskedPictureProps = {
  source: ImageSource
  /** Its opaque area is what remains of the picture, and shows where the picture is clear. */
  shape: number
  shapeSize: Size
  /** The box that the picture covers, centred on the shape. */
  pictureSize: Size
}

/** A picture cut to a shape. It is cached, and decoded at the size it is drawn, like any other. */
export function MaskedPicture({source, shape, shapeSize, pictureSize}: MaskedPictureProps) {
  return (
    <MaskedView
      testID="maskedPictureTI"
      // Not React Native's own image, which stops loading once the mask has been made invisible.
      maskElement={<Picture source={shape} style={shapeSize} />}
      style={[styles.centred, shapeSize]}
    >
      <Picture source={shape} style={StyleSheet.absoluteFill} />
      <Image source={source} resizeMode="cover" style={pictureSize} />
    </MaskedView>
  )
}

const styles = StyleSheet.create({centred: {alignItems: 'center', justifyContent: 'center'}})
