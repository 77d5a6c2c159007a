/*
 * Draws a card-like row with a label, the current value and an arrow, which opens something when
 * pressed. `disabled` blocks the press and greys the texts and the arrow. Together with a missing
 * value it also means that the value is still loading, so a caller that disables a row for good
 * has to pass some text.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Spinner} from '@/ui/feedback/Spinner'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {CARD_LOOK} from '../parts/layout'

type Props = {label: string; value?: string; disabled?: boolean; onPress: () => void}

/** A disabled row shows a spinner until it gets its stored `value`. */
export function AddProductSelectorRow({label, value, disabled, onPress}: Props) {
  // Only `undefined` brings up the spinner; an empty string counts as a value.
  return (
    <Pressable disabled={disabled} onPress={onPress} style={styles.row}>
      <Text type={disabled ? 'fs16fw700DarkGrey' : 'fs16fw700White'}>{label}</Text>
      <Text wrap right numberOfLines={2} type={disabled ? 'fs16fw500DarkGrey' : 'fs16fw500White'}>
        {value}
      </Text>
      {disabled && value === undefined && <Spinner inline />}
      <Icon name={disabled ? 'iconArrowGrey' : 'iconArrowRightWhite'} size={spacings.space14} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    ...CARD_LOOK,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    minHeight: spacings.space48,
    padding: spacings.space12,
  },
})
