/*
 * Provides the building blocks of an order page's cards: the card itself, a line between its
 * parts, and a row with a label on the left and its value on the right.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * A missing or empty title draws no heading. The ternary matters here: with `&&`, an empty title
 * would itself be left as a bare string inside a View.
 */
export function OrderSection({title, children}: {title?: string; children: ReactNode}) {
  return (
    <View style={styles.card}>
      {title ? (
        <Text role="heading" type="fs18fw700White">
          {title}
        </Text>
      ) : null}
      {children}
    </View>
  )
}

export const Divider = () => <View separatorDarkGrey />

/**
 * React Native accepts bare text only inside a Text, so a string is wrapped here. Anything else
 * must bring its own Text, and that includes mixed children such as {a} {b}, which arrive as an
 * array and not as a string.
 */
export function LabelValueRow({label, children}: {label: string; children: ReactNode}) {
  return (
    <View row style={styles.row}>
      <Text type="fs14fw500DarkGrey">{label}</Text>
      <View flex alignItems="flex-end">
        {typeof children === 'string' ? (
          <Text right type="fs14fw700White">
            {children}
          </Text>
        ) : (
          children
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: spacings.space12,
    padding: spacings.space14,
    borderRadius: radius.round12,
    backgroundColor: colors.backgroundProduct,
  },
  row: {alignItems: 'center', gap: spacings.space12},
})
