import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {thousandSeparator} from '@/core/format/money'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {InfoMark, type InfoIcon} from './InfoMark'
import {OriginalPrice} from './OriginalPrice'

const SIZES = {
  normal: {title: 'fs14fw500DarkGrey', primary: 'fs14fw700Primary', plain: 'fs14fw700White'},
  large: {title: 'fs16fw400DarkGrey', primary: 'fs16fw700Primary', plain: 'fs16fw700White'},
  total: {title: 'fs20fw400DarkGrey', primary: 'fs20fw700Primary', plain: 'fs20fw700White'},
} as const

export type AmountRowProps = {
  title: string
  /** A number is shown as "15.000", a text such as "Gratis" as it is. */
  value: number | string
  currency?: 'Rp ' | 'Rp' | ''
  isNegative?: boolean
  /** Shows the value in the primary colour. */
  isPrimary?: boolean
  /** The price before a discount, struck through. */
  oldPrice?: number
  size?: keyof typeof SIZES
  /** The most lines that the title may take. */
  titleLines?: number
  /** If set, an `InfoMark` follows the title. */
  onPressInfo?: () => void
  infoIcon?: InfoIcon
  /** Under the title. */
  children?: ReactNode
}

export function AmountRow(props: AmountRowProps) {
  const {title, value, currency = 'Rp ', isNegative, isPrimary, oldPrice, onPressInfo} = props
  const type = SIZES[props.size ?? 'normal']

  return (
    <View style={styles.row}>
      <View flex alignItems="flex-start">
        <View gap={spacings.space6} maxWidth="100%" style={styles.line}>
          <Text type={type.title} numberOfLines={props.titleLines} style={styles.title}>
            {title}
          </Text>
          {onPressInfo && <InfoMark about={title} icon={props.infoIcon} onPress={onPressInfo} />}
        </View>
        {props.children}
      </View>
      <View style={styles.line}>
        <OriginalPrice show={oldPrice !== undefined} valueDiscount={thousandSeparator(oldPrice)} />
        <Text type={isPrimary ? type.primary : type.plain}>
          <Text type={type.primary}>{isNegative ? `-${currency}` : currency}</Text>
          {typeof value === 'number' ? thousandSeparator(Math.trunc(value)) : value}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: spacings.space12},
  // As high as an `InfoMark`, so that the title and the value line up with or without one.
  line: {flexDirection: 'row', alignItems: 'center', minHeight: spacings.space18},
  title: {flexShrink: 1},
})
