import {StyleSheet} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

const MEANING = 'ada yang baru'

/** Not `accessible`, or a phone's screen reader would read the dot apart from its row. */
export function UnreadDot({hide}: {hide?: boolean}) {
  if (hide) return null
  return <View testID="unreadDotTI" role="img" aria-label={MEANING} style={styles.dot} />
}

/** What a screen reader says for a tab or a button that can have an unread dot. */
export const labelWithDot = (label: string, hasDot: boolean) =>
  hasDot ? `${label}, ${MEANING}` : label

const styles = StyleSheet.create({
  dot: {
    width: spacings.space10,
    height: spacings.space10,
    borderRadius: radius.round5,
    backgroundColor: colors.red,
  },
})
