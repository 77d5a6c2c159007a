/*
 * Draws a field's caption with a red asterisk behind it. The row has a bottom border unless
 * `rightIcon` is set, so a caption is either underlined or ends in an arrow, as step two uses it
 * until a bank is chosen.
 */
import {StyleSheet} from 'react-native'

import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {text: string; rightIcon?: boolean}

export function RequiredFieldLabel({text, rightIcon}: Props) {
  return (
    <View row style={[styles.row, !rightIcon && styles.underlined]}>
      <Text type="fs16fw600White">{text}</Text>
      <Text wrap type="fs16fw600Red">
        {' *'}
      </Text>
      {rightIcon && <Icon name="iconArrowRightWhite" size={spacings.space16} />}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', paddingVertical: spacings.space6},
  underlined: {borderBottomWidth: 1, borderBottomColor: colors.disabled},
})
