/*
 * Opens an overlay with a pager, a close button, a counter and an optional footer. `ImageViewer`
 * decides whether anything is mounted; `OpenViewer` owns the current index, gives it to
 * `ZoomPager` and takes changes back through `onIndexChange`. Each way of closing goes through
 * `close`, so the parent learns the last index.
 */
import {useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

import {useInsets} from '../layout/useInsets'
import {Overlay} from '../modal/Overlay'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import {ViewerButton} from './ViewerButton'
import {ZoomPager} from './ZoomPager'

type Props = {
  visible: boolean
  images: string[]
  startIndex?: number
  /** Called by the close button, the back key and Escape, with the index of the picture in view. */
  onClose: (index: number) => void
  /** Lies over the lower edge of every picture. */
  footer?: ReactNode
}

/**
 * Shows pictures over the whole screen, to swipe and zoom. `onClose` has to set `visible` to false.
 */
export function ImageViewer({visible, ...props}: Props) {
  // Unmounting on close drops the index state, so each opening begins at `startIndex` again. An
  // empty list shows nothing, even while `visible` is true.
  return visible && props.images.length > 0 ? <OpenViewer {...props} /> : null
}

function OpenViewer({images, startIndex = 0, onClose, footer}: Omit<Props, 'visible'>) {
  const insets = useInsets()
  const [wantedIndex, setIndex] = useState(startIndex)
  // Limits the index on each render, so it stays valid if the list gets shorter: 9 with five
  // pictures becomes 4.
  const index = Math.max(0, Math.min(wantedIndex, images.length - 1))
  const close = () => onClose(index)

  return (
    <Overlay visible label="Gambar" onRequestClose={close}>
      <View style={styles.stage}>
        <View style={[styles.bar, styles.header, {top: insets.top}]}>
          <ViewerButton label="Tutup" icon="iconCloseWhite" onPress={close} />
          {images.length > 1 && (
            <Text aria-live="polite" type="fs16fw600White" style={styles.count}>
              {`${index + 1} / ${images.length}`}
            </Text>
          )}
        </View>
        <ZoomPager images={images} index={index} onIndexChange={setIndex} />
        {footer ? <View style={[styles.bar, {bottom: insets.bottom}]}>{footer}</View> : null}
      </View>
    </Overlay>
  )
}

/**
 * `zIndex` keeps the bars above the pager, and `box-none` lets touches beside their contents reach
 * the picture. `row-reverse` puts the close button at the right, also when there is no counter.
 */
const styles = StyleSheet.create({
  stage: {flex: 1, backgroundColor: 'black'},
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    padding: spacings.space16,
    pointerEvents: 'box-none',
  },
  header: {flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'space-between'},
  count: {
    paddingVertical: spacings.space6,
    paddingHorizontal: spacings.space12,
    borderRadius: radius.round20,
    backgroundColor: colors.backgroundColorBottomLikeSection,
  },
})
