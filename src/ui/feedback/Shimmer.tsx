import {StyleSheet, type DimensionValue, type StyleProp, type ViewStyle} from 'react-native'

import {colors} from '../theme/colors'
import {radius} from '../theme/metrics'
import {Pulse} from './Pulse'

type Props = {
  width?: DimensionValue
  height?: DimensionValue
  borderRadius?: number
  style?: StyleProp<ViewStyle>
}

/** A pulsing grey block, shown where text or a picture is still loading. */
export function Shimmer({width, height, borderRadius = radius.round8, style}: Props) {
  return <Pulse testID="shimmerTI" style={[styles.block, {width, height, borderRadius}, style]} />
}

const styles = StyleSheet.create({block: {backgroundColor: colors.backgroundImage}})
