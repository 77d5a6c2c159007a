import {useEffect} from 'react'
import {Animated, type StyleProp, type ViewStyle} from 'react-native'

export type PulseProps = {style?: StyleProp<ViewStyle>; testID?: string}

// All `Pulse` boxes share one native animation, which runs only while at least one of them is
// drawn.
const phase = new Animated.Value(0)
const fading = {opacity: phase.interpolate({inputRange: [0, 0.5, 1], outputRange: [1, 0.4, 1]})}
let boxCount = 0

function joinPulse() {
  boxCount += 1
  if (boxCount === 1) {
    Animated.loop(
      Animated.timing(phase, {
        toValue: 1,
        duration: 1400,
        useNativeDriver: true,
        isInteraction: false,
      }),
    ).start()
  }
  return () => {
    boxCount -= 1
    if (boxCount === 0) phase.resetAnimation()
  }
}

/** A box that keeps fading out and in, for placeholders and the caret of a code field. */
export function Pulse({style, testID}: PulseProps) {
  useEffect(() => joinPulse(), [])
  return <Animated.View testID={testID} style={[style, fading]} />
}
