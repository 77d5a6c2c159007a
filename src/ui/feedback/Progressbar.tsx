/*
 * Draws a horizontal bar filled in proportion to `progress`, and tells screen readers the same
 * value in percent.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import {View} from '../View'

type Props = {
  /** From 0 to 1. */
  progress: number
  color?: string
  label?: string
  style?: StyleProp<ViewStyle>
}

export function Progressbar({progress, color = colors.primary, label, style}: Props) {
  // `|| 0` turns NaN, as from 0 / 0, into an empty bar, and the limits keep the fill inside its
  // track. 0.375 fills 37.5% and is read out as 38; 1.2 fills 100%.
  const percent = Math.min(1, Math.max(0, progress || 0)) * 100

  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={[styles.track, style]}
    >
      <View width={`${percent}%`} backgroundColor={color} style={styles.fill} />
    </View>
  )
}

const styles = StyleSheet.create({
  track: {
    height: spacings.space6,
    borderRadius: radius.round4,
    backgroundColor: colors.textField,
    pointerEvents: 'none',
  },
  fill: {height: '100%', borderRadius: radius.round4},
})
