import {StyleSheet} from 'react-native'

import {images} from '../theme/images'
import {View} from '../View'
import {isLoadable, type ImageSource} from './imageSource'
import {Picture, type PictureProps} from './Picture'

export type {ImageSource}

export type ImageProps = PictureProps & {
  /** Drawn behind the picture, so it shows until the picture has loaded. */
  preLoaderSource?: ImageSource
  preLoaderStyle?: PictureProps['style']
  preLoaderResizeMode?: PictureProps['resizeMode']
}

/**
 * A picture, which fills its parent unless it has a style. For an invalid URL, it shows the
 * stand-in `image404`.
 */
export function Image({
  source,
  style = styles.fill,
  resizeMode,
  tintColor,
  onSize,
  onBroken,
  preLoaderSource,
  preLoaderStyle,
  preLoaderResizeMode,
  testID = 'fastImageComponent',
}: ImageProps) {
  if (!source) return <View size="normal" />

  const canLoad = isLoadable(source)
  return (
    <>
      <Picture
        source={canLoad ? source : images.image404}
        resizeMode={canLoad ? resizeMode : 'center'}
        style={style}
        tintColor={tintColor}
        onSize={onSize}
        onBroken={onBroken}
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

export const PreLoaderImage = Picture

const styles = StyleSheet.create({
  fill: {width: '100%', height: '100%'},
  behind: {position: 'absolute', zIndex: -1},
})
