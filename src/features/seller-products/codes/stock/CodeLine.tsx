/*
 * Lays out a row shared by the phone's list and the server's list, which put their own button or
 * icon at its end through `children`.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Text} from '@/ui/Text'
import type {TextType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * Also appears when a search matches nothing.
 */
export const NO_CODES = 'Voucher Tidak Ditemukan'

type Props = {label: string; labelType: TextType; code: string; children?: ReactNode}

/** One voucher code in a list. `label` is the code's state, such as "Tersedia". */
export function CodeLine({label, labelType, code, children}: Props) {
  return (
    <View row separatorDarkGrey style={styles.line}>
      <Text type={labelType} style={styles.label}>
        {label}
      </Text>
      <Text type="fs16fw500White" numberOfLines={1} style={styles.code}>
        {code}
      </Text>
      {children}
    </View>
  )
}

/**
 * The label's minimum width lines up the codes beside short labels, and its maximum keeps room for
 * the code beside long ones.
 */
const styles = StyleSheet.create({
  line: {alignItems: 'center', gap: spacings.space12, minHeight: spacings.space52},
  label: {minWidth: spacings.space70, maxWidth: '40%'},
  code: {flex: 1},
})
