import {ActivityIndicator, StyleSheet} from 'react-native'

import {colors} from './theme/colors'
import {spacings} from './theme/metrics'

/** Says that something is loading, in the middle of the room that it is given. */
export function Spinner({size = 'large'}: {size?: 'small' | 'large'}) {
  return (
    <ActivityIndicator
      testID="spinnerTI"
      aria-label="Memuat"
      size={size}
      color={colors.primary}
      style={styles.room}
    />
  )
}

const styles = StyleSheet.create({room: {flexGrow: 1, padding: spacings.space24}})
