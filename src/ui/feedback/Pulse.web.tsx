import {StyleSheet, View, type ViewStyle} from 'react-native'

import type {PulseProps} from './Pulse'

/**
 * Fades in and out without end. CSS does this off the main thread, while `Animated` would redraw at
 * every frame.
 */
export function Pulse({style, testID}: PulseProps) {
  return <View testID={testID} style={[style, styles.fading]} />
}

const styles = StyleSheet.create({
  fading: {
    animationKeyframes: {'50%': {opacity: 0.4}},
    animationDuration: '1400ms',
    animationIterationCount: 'infinite',
  } as ViewStyle,
})
