import {Image as CachedImage, type ImageStyle} from 'expo-image'
import {StyleSheet, type StyleProp} from 'react-native'

import {addressOf, isLoadable, type ImageSource} from './imageSource'
import {images} from './theme/images'
import {View} from './View'

export type {ImageSource}

const FITS = {contain: 'contain', cover: 'cover', stretch: 'fill', center: 'scale-down'} as const
type ResizeMode = keyof typeof FITS

export type ImageProps = {
  source?: ImageSource | null
  /** Without one, the picture fills its parent. */
  style?: StyleProp<ImageStyle>
  resizeMode?: ResizeMode
  tintColor?: string
  /** Lies behind the picture, and so shows until the picture is drawn. */
  preLoaderSource?: ImageSource
  preLoaderStyle?: StyleProp<ImageStyle>
  preLoaderResizeMode?: ResizeMode
  testID?: string
}

/** A cached picture; `image404` stands in for an address that cannot be one. */
export function Image({
  source,
  style = styles.fill,
  resizeMode,
  tintColor,
  preLoaderSource,
  preLoaderStyle,
  preLoaderResizeMode,
  testID = 'fastImageComponent',
}: ImageProps) {
  if (!source) return <View />

  const canLoad = isLoadable(source)
  return (
    <>
      <Picture
        source={canLoad ? source : images.image404}
        resizeMode={canLoad ? resizeMode : 'center'}
        style={style}
        tintColor={tintColor}
        testID={testID}
      />
      {canLoad && preLoaderSource ? (
        <PreLoaderImage
          source={preLoaderSource}
          resizeMode={preLoaderResizeMode}
          style={[styles.behind, preLoaderStyle]}
        />
      ) : null}
    </>
  )
}

type PictureProps = Pick<ImageProps, 'source' | 'style' | 'resizeMode' | 'tintColor' | 'testID'>

function Picture({source, resizeMode = 'contain', style, tintColor, testID}: PictureProps) {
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
      draggable={false}
      style={style}
      tintColor={tintColor}
      testID={testID}
    />
  )
}

export const PreLoaderImage = Picture

const styles = StyleSheet.create({
  fill: {width: '100%', height: '100%'},
  behind: {position: 'absolute', zIndex: -1},
})
