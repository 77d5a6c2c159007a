import {StyleSheet} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export function UnreadDot({hide}: {hide?: boolean}) {
  return hide ? null : <View testID="unreadDotTI" style={styles.dot} />
}

const styles = StyleSheet.create({
  dot: {
    width: spacings.space10,
    height: spacings.space10,
    borderRadius: radius.round5,
    backgroundColor: colors.red,
  },
})
