import {ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'

/** The colour of every spinner, unless a screen passes another. */
export const SPINNER_COLOR = colors.white

type Props = {
  size?: 'small' | 'large' | number
  color?: string
  /** For a spinner in the place of an icon or a word: it has no padding and does not grow. */
  inline?: boolean
  'aria-label'?: string
  style?: StyleProp<ViewStyle>
}

/** Centred in the free space, unless `inline`. */
export function Spinner({
  inline,
  size = inline ? 'small' : 'large',
  color = SPINNER_COLOR,
  'aria-label': label = 'Memuat',
  style,
}: Props) {
  return (
    <ActivityIndicator
      testID="spinnerTI"
      aria-label={label}
      size={size}
      color={color}
      style={[!inline && styles.room, style]}
    />
  )
}

const styles = StyleSheet.create({room: {flexGrow: 1, padding: spacings.space24}})
