import {Image} from 'expo-image'
import {useState} from 'react'
import {StyleSheet, useWindowDimensions} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {Gallery} from 'react-native-zoom-toolkit'

import {display} from '../theme/metrics'
import {BrokenPicture} from './BrokenPicture'
import {fitInto, type Size, type ZoomPagerProps} from './contract'

export function ZoomPager({images, index, onIndexChange}: ZoomPagerProps) {
  const {height} = useWindowDimensions()
  const frame = {width: display.screenWidth, height}
  const [startIndex] = useState(index)
  const [sizes, setSizes] = useState<Record<string, Size>>({})
  const fitOf = (uri = '') => fitInto(frame, sizes[uri] ?? UNMEASURED)

  return (
    // The app's own gesture root does not reach into a modal.
    <GestureHandlerRootView style={styles.fill}>
      <Gallery
        data={images}
        renderItem={uri => (
          <Page
            key={uri}
            uri={uri}
            size={sizes[uri] && fitOf(uri).drawn}
            onSize={size => setSizes(known => ({...known, [uri]: size}))}
          />
        )}
        initialIndex={startIndex}
        onIndexChange={onIndexChange}
        maxScale={fitOf(images[index]).maxZoom}
        // Pictures are in memory at their full size, so only the one in view and its neighbours are
        // loaded.
        windowSize={3}
        tapOnEdgeToItem={false}
      />
    </GestureHandlerRootView>
  )
}

type PageProps = {uri: string; size?: Size; onSize: (picture: Size) => void}

/**
 * The `Image` leaves no empty margins around the picture. With margins, a zoomed picture could be
 * dragged beyond its edges.
 */
function Page({uri, size, onSize}: PageProps) {
  const [isBroken, setBroken] = useState(!uri)
  if (isBroken) return <BrokenPicture />

  return (
    <Image
      testID="viewerPictureTI"
      source={{uri}}
      // "fill" loads the picture at its full size, for zooming. "contain" would load it smaller.
      contentFit="fill"
      cachePolicy="disk"
      onLoad={({source}) => onSize(source.width && source.height ? source : UNMEASURED)}
      onError={() => setBroken(true)}
      style={size ?? styles.unmeasured}
    />
  )
}

const UNMEASURED = {width: 1, height: 1}

const styles = StyleSheet.create({
  fill: {flex: 1},
  unmeasured: {width: display.screenWidth, height: display.screenWidth, opacity: 0},
})
