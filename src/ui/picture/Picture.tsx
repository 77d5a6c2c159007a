import {Image as CachedImage, type ImageStyle} from 'expo-image'
import type {StyleProp} from 'react-native'

import {addressOf, type ImageSource} from './imageSource'

const FITS = {contain: 'contain', cover: 'cover', stretch: 'fill', center: 'scale-down'} as const

export type PictureProps = {
  source?: ImageSource | null
  style?: StyleProp<ImageStyle>
  resizeMode?: keyof typeof FITS
  tintColor?: string
  /** Tells the picture's own size, once it has loaded. */
  onSize?: (size: {width: number; height: number}) => void
  /** The picture could not be fetched or read. */
  onBroken?: () => void
  testID?: string
}

/** Draws a picture without checking its URL. For pictures from the server, use `Image`. */
export function Picture({
  source,
  resizeMode = 'contain',
  style,
  tintColor,
  onSize,
  onBroken,
  testID,
}: PictureProps) {
  if (!source) return null

  const uri = addressOf(source)
  return (
    <CachedImage
      source={typeof source === 'number' ? source : {uri}}
      // A recycled row must not show the picture of the item that it drew before.
      recyclingKey={uri}
      contentFit={FITS[resizeMode]}
      cachePolicy="memory-disk"
      // Pictures are decoration to a screen reader: the control around them carries the label.
      accessibilityLabel=""
      style={style}
      tintColor={tintColor}
      onLoad={onSize && (event => onSize(event.source))}
      onError={onBroken}
      testID={testID}
    />
  )
}

export function prefetchPicture(source: ImageSource) {
  const address = addressOf(source)
  if (address) void CachedImage.prefetch(address)
}
