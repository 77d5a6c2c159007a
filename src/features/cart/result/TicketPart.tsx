/*
 * Draws one titled section of a ticket, opened by a dashed tear line with a round notch at either
 * end. Sections can be stacked, as each brings its own separator.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {percentOfWidth, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * The notch's diameter is also the height of the dashed line. The separator's negative margin of
 * half a notch moves both circles halfway over the ticket's edges.
 */
const NOTCH = Math.round(percentOfWidth(8))
/**
 * 120 characters, meant to be more than one line holds: the rest wraps and is cut off.
 */
const DASHES = '- '.repeat(60)

export function TicketPart({title, children}: {title: string; children: ReactNode}) {
  return (
    <>
      <TicketSeparator />
      <View style={styles.part}>
        <Text role="heading" type="fs16fw700White" marginVertical={spacings.space4}>
          {title}
        </Text>
        {children}
      </View>
    </>
  )
}

/**
 * Hidden from screen readers, which would otherwise read out the dashes.
 */
function TicketSeparator() {
  return (
    <View row aria-hidden style={styles.separator}>
      <View style={styles.notch} />
      <Text wrap type="fs16fw400DarkGrey" style={styles.dashes}>
        {DASHES}
      </Text>
      <View style={styles.notch} />
    </View>
  )
}

const styles = StyleSheet.create({
  part: {paddingHorizontal: spacings.space20, paddingBottom: spacings.space10},
  separator: {alignItems: 'center', gap: spacings.space6, marginHorizontal: -NOTCH / 2},
  notch: {width: NOTCH, height: NOTCH, borderRadius: NOTCH / 2, backgroundColor: colors.background},
  // The height cuts off the dashes that don't fit. With `numberOfLines`, a browser would add an
  // ellipsis.
  dashes: {height: NOTCH, lineHeight: NOTCH, overflow: 'hidden', color: colors.paymentSeparator},
})
