/*
 * Draws a checkbox with an optional title and keeps no state: a press hands the opposite of
 * `value` to `onChange`, and the picture changes only when the caller passes the new `value` back.
 */
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  title?: string
  /** For screen readers, when there is no title. */
  label?: string
  value: boolean
  disabled?: boolean
  onChange: (checked: boolean) => void
}

/**
 * `label` falls back to `title`, so a box without a title needs a `label` to have a name. The
 * title lies outside the press area.
 */
export function CartCheckbox({title, label = title, value, disabled, onChange}: Props) {
  return (
    <View style={styles.row}>
      <PressArea
        role="checkbox"
        aria-label={label}
        aria-checked={value}
        disabled={disabled}
        hitSlop={spacings.space10}
        onPress={() => onChange(!value)}
        style={disabled && styles.disabled}
      >
        <Icon
          name={value ? 'iconCheckboxChecked' : 'iconCheckboxUnchecked'}
          size={spacings.space25}
        />
      </PressArea>
      {title ? (
        <Text type="fs16fw800White" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacings.space10},
  title: {flexShrink: 1},
  disabled: {opacity: 0.4},
})
