/*
 * Draws a fixed warning in a red-bordered box, an icon above a centred text that tells buyers not
 * to deal with the seller directly. It takes no props and holds no state.
 */
import {StyleSheet} from 'react-native'

import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export function SafetyWarning() {
  return (
    <View style={styles.box}>
      <Icon name="iconWarn" size={spacings.space28} />
      <Text center type="fs14fw700White">
        Jangan pernah bertransaksi secara langsung kepada penjual, karena tidak ada jaminan aman
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: spacings.space6,
    padding: spacings.space12,
    borderWidth: 1,
    borderColor: colors.red,
    borderRadius: radius.round10,
  },
})
