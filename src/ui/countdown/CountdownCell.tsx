/*
 * Shows a number above its unit, grouped by `accessible` so that a screen reader announces both at
 * once, such as "05 Menit".
 */
import {Text} from '../Text'
import type {TextType} from '../theme/fonts'
import {View} from '../View'

type Props = {value: string | number; valueType: TextType; unit: string; unitType: TextType}

export function CountdownCell({value, valueType, unit, unitType}: Props) {
  return (
    <View alignItems="center" accessible aria-label={`${value} ${unit}`}>
      <Text type={valueType}>{value}</Text>
      <Text type={unitType}>{unit}</Text>
    </View>
  )
}
