import LibraryMaskedView from '@react-native-masked-view/masked-view'
import type {ComponentType, ReactElement} from 'react'
import {StyleSheet, type ViewProps} from 'react-native'

import {Image} from './Image'
import type {ImageSource} from './imageSource'
import {Picture} from './Picture'

// The library's own types don't work here: they need types that React Native no longer has.
const MaskedView = LibraryMaskedView as unknown as ComponentType<
  ViewProps & {maskElement: ReactElement}
>

export type Size = {width: number; height: number}

export type MaskedPictureProps = {
  source: ImageSource
  /** The picture is cut to the opaque part of this image, and drawn over it. */
  shape: number
  shapeSize: Size
  /** The box that the picture covers, centred on the shape. */
  pictureSize: Size
}

/** A picture cut to the outline of another image. */
export function MaskedPicture({source, shape, shapeSize, pictureSize}: MaskedPictureProps) {
  return (
    <MaskedView
      testID="maskedPictureTI"
      // React Native's own `Image` would not load in a mask, since the mask is invisible.
      maskElement={<Picture source={shape} style={shapeSize} />}
      style={[styles.centred, shapeSize]}
    >
      <Picture source={shape} style={StyleSheet.absoluteFill} />
      <Image source={source} resizeMode="cover" style={pictureSize} />
    </MaskedView>
  )
}

const styles = StyleSheet.create({centred: {alignItems: 'center', justifyContent: 'center'}})
