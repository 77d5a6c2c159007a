/*
 * Turns touches on a bar into a share of its width. While a finger is down, the held share is
 * drawn in place of `progress`, and the parent hears nothing until the release, when `onSeek` gets
 * the share. A gesture that is taken over by another responder ends without a seek.
 */
import {useState} from 'react'
import {StyleSheet, type GestureResponderEvent} from 'react-native'

import {Progressbar} from '../feedback/Progressbar'
import {spacings} from '../theme/metrics'
import {View} from '../View'

/** `progress` and `share` go from 0 to 1. */
type Props = {progress: number; onSeek: (share: number) => void}

/** A progress bar that can be dragged. `onSeek` is called when the finger lets go. */
export function SeekBar({progress, onSeek}: Props) {
  const [width, setWidth] = useState(0)
  const [heldAt, setHeldAt] = useState<number>()

  // With a width of 200, a touch at 50 gives 0.25, and one at 260 is cut to 1. Before the first
  // layout, 0 / 0 would give NaN, which `|| 0` turns into 0.
  const shareAt = ({nativeEvent}: GestureResponderEvent) =>
    Math.min(1, Math.max(0, nativeEvent.locationX / width || 0))
  const follow = (event: GestureResponderEvent) => setHeldAt(shareAt(event))

  function letGo(event: GestureResponderEvent) {
    setHeldAt(undefined)
    onSeek(shareAt(event))
  }

  return (
    <View
      flex
      testID="seekBarTI"
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderGrant={follow}
      onResponderMove={follow}
      onResponderRelease={letGo}
      onResponderTerminate={() => setHeldAt(undefined)}
      style={styles.area}
    >
      <Progressbar label="Posisi video" progress={heldAt ?? progress} />
    </View>
  )
}

const styles = StyleSheet.create({area: {height: spacings.space40, justifyContent: 'center'}})
