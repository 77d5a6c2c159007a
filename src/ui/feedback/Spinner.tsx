import {ActivityIndicator, StyleSheet} from 'react-native'

import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'

type Props = {size?: 'small' | 'large'; color?: string}

/** Says that something is loading, in the middle of the room that it is given. */
export function Spinner({size = 'large', color = colors.primary}: Props) {
  return (
    <ActivityIndicator
      testID="spinnerTI"
      aria-label="Memuat"
      size={size}
      color={color}
      style={styles.room}
    />
  )
}

const styles = StyleSheet.create({room: {flexGrow: 1, padding: spacings.space24}})
