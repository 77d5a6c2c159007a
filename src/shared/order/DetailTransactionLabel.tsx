import type {ComponentType} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

import {Text} from '@/ui/Text'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  label: string
  value?: string
  /** Drawn in place of the value. */
  customValue?: ComponentType
  style?: StyleProp<ViewStyle>
}

/** Unused for now: no screen draws it. */
export function DetailTransactionLabel({label, value, customValue: CustomValue, style}: Props) {
  return (
    <View paddingVertical={spacings.space8} borderRadius={radius.round8} style={style}>
      <Text type="fs16fw500DarkGrey">{label}</Text>
      <View paddingVertical={spacings.space6}>
        {CustomValue ? <CustomValue /> : <Text type="fs16fw600White">{value}</Text>}
      </View>
    </View>
  )
}
