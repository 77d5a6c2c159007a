import {ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'

/** All waiting has this colour, unless a screen names another. */
export const SPINNER_COLOR = colors.white

type Props = {
  size?: 'small' | 'large' | number
  color?: string
  /** It takes the place of an icon or a word, without room of its own. */
  inline?: boolean
  'aria-label'?: string
  style?: StyleProp<ViewStyle>
}

/** Says that something is loading, in the middle of the room that it is given. */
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
