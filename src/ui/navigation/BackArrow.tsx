import {StyleSheet} from 'react-native'

import {Pressable} from '../buttons/Pressable'
import {Icon} from '../picture/Icon'
import {spacings} from '../theme/metrics'

/** For a row with a padding of 16: the area to tap covers that padding, up to the screen's edge. */
export function BackArrow({onPress}: {onPress: () => void}) {
  return (
    <Pressable
      testID="headerBackTI"
      aria-label="Kembali"
      onPress={() => onPress()}
      style={styles.area}
    >
      <Icon name="iconArrowWhite" size={spacings.space16} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  area: {
    height: spacings.space48,
    justifyContent: 'center',
    marginLeft: -spacings.space16,
    paddingHorizontal: spacings.space16,
  },
})
