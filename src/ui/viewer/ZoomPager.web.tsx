/*
 * Lays the current picture and its neighbours side by side in a frame that receives the pointer
 * events. `usePointerZoom` turns those events into a zoom and a swipe distance, which become CSS
 * transforms here. Swipes, arrow keys and buttons all change the page through `turn`, while the
 * parent keeps the index.
 */
import {useEffect, useRef, useState, type CSSProperties, type Ref} from 'react'
import {StyleSheet, View} from 'react-native'

import {spacings} from '../theme/metrics'
import {BrokenPicture} from './BrokenPicture'
import type {ZoomPagerProps} from './contract'
import {usePointerZoom} from './usePointerZoom'
import {ViewerButton} from './ViewerButton'

const KEY_ZOOM = 1.5

/**
 * Shows pictures to page through and zoom. Fingers swipe and pinch; a mouse drags, scrolls and
 * double-clicks; the keys are ← → + −.
 */
export function ZoomPager({images, index, onIndexChange}: ZoomPagerProps) {
  const picture = useRef<HTMLImageElement>(null)
  const {zoom, swipe, isHeld, handlers, zoomBy, reset} = usePointerZoom(picture, turn)

  // Steps beyond either end find no picture and do nothing. The zoom is reset first, so the next
  // picture opens whole.
  function turn(step: number) {
    if (images[index + step] === undefined) return
    reset()
    onIndexChange(index + step)
  }

  // Without a dependency list, the listener is replaced after each render. `turn` therefore sees
  // the current `index` and not that of the first render.
  useEffect(() => {
    function followKey({key, ctrlKey, metaKey, altKey}: KeyboardEvent) {
      // Leaves combinations such as Ctrl and + to the browser.
      if (ctrlKey || metaKey || altKey) return
      if (key === 'ArrowLeft') turn(-1)
      if (key === 'ArrowRight') turn(1)
      if (key === '+' || key === '=') zoomBy(KEY_ZOOM)
      if (key === '-') zoomBy(1 / KEY_ZOOM)
    }
    window.addEventListener('keydown', followKey)
    return () => window.removeEventListener('keydown', followKey)
  })

  // While a finger or button is down, the picture has to follow at once; the easing is for letting
  // go.
  const transition = isHeld ? undefined : 'transform 200ms ease-out'
  // The translation stands before the scale, so the offsets stay in screen pixels and aren't
  // multiplied by the zoom.
  const zoomed = `translate(${zoom.x}px, ${zoom.y}px) scale(${zoom.scale})`

  return (
    <View style={styles.fill}>
      <div {...handlers} style={{...FRAME, cursor: zoom.scale > 1 ? 'grab' : 'zoom-in'}}>
        {images.map((uri, page) => {
          if (Math.abs(page - index) > 1) return null
          // With a swipe of -40, the next page sits at 100% - 40px and the current one at -40px,
          // so they move together.
          const transform = `translateX(calc(${(page - index) * 100}% + ${swipe}px))`
          return (
            <div key={`${page}-${uri}`} style={{...PAGE, transform, transition}}>
              <Picture
                ref={page === index ? picture : undefined}
                uri={uri}
                style={{transform: page === index ? zoomed : 'none', transition}}
              />
            </div>
          )
        })}
      </div>
      {index > 0 && (
        <ViewerButton
          label="Gambar sebelumnya"
          icon="iconArrowWhite"
          onPress={() => turn(-1)}
          style={[styles.arrow, {left: spacings.space8}]}
        />
      )}
      {index < images.length - 1 && (
        <ViewerButton
          label="Gambar berikutnya"
          icon="iconArrowRightWhite"
          onPress={() => turn(1)}
          style={[styles.arrow, {right: spacings.space8}]}
        />
      )}
    </View>
  )
}

type PictureProps = {uri: string; style: CSSProperties; ref?: Ref<HTMLImageElement>}

function Picture({uri, style, ref}: PictureProps) {
  // The page's key contains the address, so a new address at the same place starts with a fresh
  // state.
  const [isBroken, setBroken] = useState(!uri)
  if (isBroken) return <BrokenPicture />

  // The element fills the frame and `contain` fits the picture inside it. `usePointerZoom` relies
  // on this when it takes the element's client size as the frame.
  return (
    <img
      ref={ref}
      data-testid="viewerPictureTI"
      src={uri}
      alt=""
      draggable={false}
      onError={() => setBroken(true)}
      style={{...FILL, objectFit: 'contain', ...style}}
    />
  )
}

const FILL: CSSProperties = {position: 'absolute', inset: 0, width: '100%', height: '100%'}
const FRAME: CSSProperties = {
  ...FILL,
  overflow: 'hidden',
  touchAction: 'none',
  userSelect: 'none',
  // Safari knows only this name.
  WebkitUserSelect: 'none',
}
/**
 * Pages ignore the pointer, so events land on the frame around them.
 */
const PAGE: CSSProperties = {...FILL, display: 'grid', placeItems: 'center', pointerEvents: 'none'}

const styles = StyleSheet.create({
  fill: {flex: 1, justifyContent: 'center'},
  arrow: {position: 'absolute'},
})
