import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {Text} from '../Text'
import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'
import {View} from '../View'

type Props = {
  /** The badge is drawn only when this is above 0. */
  count: number
  /** With a `max` of 99, a greater count is shown as "99+". */
  max?: number
  size?: number
  /** The badge takes its place in a row, instead of lying over its parent. */
  inline?: boolean
  /** Sets where the badge lies over its parent. */
  style?: StyleProp<ViewStyle>
}

/** A red circle with a count, which widens into a pill for a long one. */
export function CountBadge({count, max = Infinity, size = spacings.space16, inline, style}: Props) {
  if (!(count > 0)) return null

  return (
    <View style={[styles.badge, !inline && styles.over, {minWidth: size, height: size}, style]}>
      <Text testID="countBadgeTI" type="fs12fw700White" allowFontScaling={false}>
        {count > max ? `${max}+` : count}
      </Text>
    </View>
  )
}

/** The label of a control with a badge, for screen readers: "Keranjang, 3". */
export const labelWithCount = (label: string, count = 0) =>
  count > 0 ? `${label}, ${count}` : label

const styles = StyleSheet.create({
  over: {position: 'absolute'},
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacings.space3,
    borderRadius: spacings.space16,
    backgroundColor: colors.red,
  },
})
