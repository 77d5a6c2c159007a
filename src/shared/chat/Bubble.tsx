import type {ReactNode} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export type BubbleSide = 'own' | 'other'

type Props = {
  /** Without a side, the bubble fills its row and all its corners are round. */
  side?: BubbleSide
  color?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The background of one message. Its square corner points to the side of its author. */
export function Bubble({side, color, style, children}: Props) {
  return (
    <View
      testID={side && `${side}BubbleTI`}
      style={[
        styles.bubble,
        side && styles[side],
        color !== undefined && {backgroundColor: color},
        style,
      ]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  bubble: {
    paddingHorizontal: spacings.space12,
    paddingVertical: spacings.space8,
    borderRadius: radius.round10,
    backgroundColor: colors.textField,
  },
  own: {
    alignSelf: 'flex-end',
    maxWidth: '82%',
    borderTopRightRadius: 0,
    backgroundColor: colors.primaryPurple,
  },
  other: {alignSelf: 'flex-start', maxWidth: '82%', borderTopLeftRadius: 0},
})
