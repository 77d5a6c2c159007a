import {Image} from 'expo-image'
import {useState} from 'react'
import {StyleSheet, useWindowDimensions} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {fitContainer, Gallery} from 'react-native-zoom-toolkit'

import {display} from '../theme/metrics'
import {BrokenPicture} from './BrokenPicture'
import {MAX_ZOOM, type ZoomPagerProps} from './contract'

export function ZoomPager({images, index, onIndexChange}: ZoomPagerProps) {
  const [startIndex] = useState(index)

  return (
    // A modal is a window of its own, which the app's gesture root does not reach.
    <GestureHandlerRootView style={styles.fill}>
      <Gallery
        data={images}
        renderItem={renderPage}
        initialIndex={startIndex}
        onIndexChange={onIndexChange}
        maxScale={MAX_ZOOM}
        // Pictures are held at their full size: only the neighbours wait in memory.
        windowSize={3}
        tapOnEdgeToItem={false}
      />
    </GestureHandlerRootView>
  )
}

const renderPage = (uri: string) => <Page key={uri} uri={uri} />

/** As large as its picture is drawn, so that a zoomed picture stops at its own edges. */
function Page({uri}: {uri: string}) {
  const {height} = useWindowDimensions()
  const [ratio, setRatio] = useState<number>()
  const [isBroken, setBroken] = useState(!uri)
  if (isBroken) return <BrokenPicture />

  return (
    <Image
      testID="viewerPictureTI"
      source={{uri}}
      // Keeps the full size for zooming, but for a picture that is too large for the phone to draw.
      contentFit="fill"
      cachePolicy="disk"
      onLoad={({source}) => setRatio(source.width / source.height || 1)}
      onError={() => setBroken(true)}
      style={[
        fitContainer(ratio ?? 1, {width: display.screenWidth, height}),
        !ratio && styles.unmeasured,
      ]}
    />
  )
}

const styles = StyleSheet.create({fill: {flex: 1}, unmeasured: {opacity: 0}})
