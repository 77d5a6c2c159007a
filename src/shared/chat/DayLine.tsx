/*
 * Draws the day's text as a small rounded pill. It centres itself with `alignSelf`, so it is only
 * as wide as its text and doesn't stretch across the chat.
 */
import {StyleSheet} from 'react-native'

import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'

/** The date above the first message of a day. */
export function DayLine({text}: {text: string}) {
  return (
    <Text type="fs12fw400White" style={styles.pill}>
      {text}
    </Text>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    marginVertical: spacings.space6,
    paddingHorizontal: spacings.space12,
    paddingVertical: spacings.space4,
    borderRadius: radius.round12,
    backgroundColor: colors.backgroundCard,
  },
})
