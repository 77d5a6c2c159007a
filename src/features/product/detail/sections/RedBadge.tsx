/*
 * Draws a short text, such as a discount, on a red rounded background; the text element carries
 * the background itself, without a wrapping view.
 */
import {StyleSheet} from 'react-native'

import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'

export function RedBadge({text}: {text: string}) {
  return (
    <Text type="fs12fw700White" style={styles.badge}>
      {text}
    </Text>
  )
}

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: spacings.space5,
    paddingVertical: spacings.space1,
    borderRadius: radius.round4,
    backgroundColor: colors.red,
  },
})
