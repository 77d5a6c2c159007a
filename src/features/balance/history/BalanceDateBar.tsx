/*
 * Draws the bar above a balance history, with the current days on a chip that opens the date
 * sheet. The bar's own state is whether the sheet is open, while the days belong to the caller.
 * New days travel from the sheet through `onApply` to the caller and return as `range`, which
 * changes the chip's text.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {BalanceDateRangeModal} from './BalanceDateRangeModal'
import {rangeText, type BalanceRange} from './range'

/**
 * `onApply` has to lead to a new `range`, or the chip goes on showing the old days.
 */
type Props = {range: BalanceRange; onApply: (range: BalanceRange) => void}

/** Shows the days that a history lists, and opens the sheet that changes them. */
export function BalanceDateBar({range, onApply}: Props) {
  const [isOpen, setOpen] = useState(false)

  return (
    <View style={styles.bar}>
      <Icon name="iconCalendar" size={spacings.space18} color={colors.darkGrey} />
      <Text wrap type="fs14fw600White">
        Pilih Tanggal
      </Text>
      <Pressable onPress={() => setOpen(true)} style={styles.chip}>
        <Text type="fs14fw600White">{rangeText(range)}</Text>
        <Icon name="iconChevronDown" size={spacings.space12} color={colors.darkGrey} />
      </Pressable>
      <BalanceDateRangeModal
        visible={isOpen}
        range={range}
        onApply={onApply}
        onClose={() => setOpen(false)}
      />
    </View>
  )
}

/**
 * The chip has a `minHeight` and no fixed height, so it can grow with its text.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space12,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    minHeight: spacings.space40,
    paddingHorizontal: spacings.space12,
    borderWidth: 1,
    borderRadius: radius.round10,
    borderColor: colors.textField,
  },
})
