import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {Text} from '../Text'
import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'
import {View} from '../View'

type Props = {
  /** Nothing is drawn unless it is above 0. */
  count: number
  /** A greater count is shown as this one with a "+". */
  max?: number
  size?: number
  /** It stands in its parent's row, and does not lie over it. */
  inline?: boolean
  /** Places it. */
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

/** What a screen reader says for a control that carries a badge. */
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
