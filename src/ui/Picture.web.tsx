/*
 * Paints a picture as the background of one box and can start its download early. The box takes
 * its size from `style`.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'

import {addressOf, type ImageSource} from './imageSource'
import type {PictureProps} from './Picture'

/** A browser caches and fits pictures by itself: one box with a background is all that it needs. */
export function Picture({source, resizeMode = 'contain', style, tintColor, testID}: PictureProps) {
  if (!source) return null

  const address = addressOf(source)
  // `JSON.stringify` quotes the address, so a bracket or space in it can't end `url(...)` early.
  const url = address && `url(${JSON.stringify(address)})`
  // With a tint, the picture only masks a box filled with the tint, so its own colours are lost.
  const paint = tintColor ? {maskImage: url, backgroundColor: tintColor} : {backgroundImage: url}
  const look = [fits[resizeMode], style, url && paint] as StyleProp<ViewStyle>
  return <View testID={testID} style={look} />
}

export function prefetchPicture(source: ImageSource) {
  const address = addressOf(source)
  if (address) new Image().src = address
}

const fit = (size: string) =>
  ({
    backgroundSize: size,
    backgroundPosition: 'center',
    backgroundRepeat: 'no-repeat',
    maskSize: size,
    maskPosition: 'center',
    maskRepeat: 'no-repeat',
  }) as ViewStyle

const fits = StyleSheet.create({
  contain: fit('contain'),
  cover: fit('cover'),
  stretch: fit('100% 100%'),
  center: fit('contain'),
})
