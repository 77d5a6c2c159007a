import {StyleSheet} from 'react-native'

import {Pressable} from '../buttons/Pressable'
import {Icon} from '../picture/Icon'
import {spacings} from '../theme/metrics'

/** Meant for a row that is inset by 16: its tap area reaches over the inset to the screen's edge. */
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
