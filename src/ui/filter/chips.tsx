/*
 * Holds the chips of the filter bar and of the filter sheet, which share their shape and icon but
 * not their colours or press handling. None keeps state: `selected` comes from the option, and a
 * press only calls the option's `onPress`, so a chip changes its look when the caller passes new
 * options.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '../buttons/Pressable'
import {PressArea} from '../buttons/PressArea'
import {Shimmer} from '../feedback/Shimmer'
import {Image} from '../picture/Image'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import type {FilterOption} from './types'

/**
 * Gives nothing for a missing icon, so the icon's right margin does not push the text aside.
 */
export function ChipIcon({iconLeft}: Pick<FilterOption, 'iconLeft'>) {
  return iconLeft ? <Image source={iconLeft} style={styles.icon} /> : null
}

export type ChipColors = {selectedColor?: string; unselectedColor?: string}

/**
 * With the role "button" the chip has no checked state to announce, so `selected` then shows only
 * in its colours. The "Filter" chip uses this, because it opens a sheet and does not toggle.
 */
export function FilterBarChip({
  text,
  iconLeft,
  onPress,
  selected = false,
  selectedColor = colors.blueMarket,
  unselectedColor = colors.backgroundProduct,
  role = 'checkbox',
}: FilterOption & ChipColors & {role?: 'checkbox' | 'button'}) {
  return (
    <Pressable
      testID="filterBarChipTI"
      role={role}
      aria-label={text}
      aria-checked={role === 'checkbox' ? selected : undefined}
      onPress={() => onPress()}
      style={[styles.chip, {backgroundColor: selected ? selectedColor : unselectedColor}]}
    >
      <ChipIcon iconLeft={iconLeft} />
      <Text numberOfLines={1} type={selected ? 'fs14fw600White' : 'fs14fw600DarkGrey'}>
        {text}
      </Text>
    </Pressable>
  )
}

export function ShimmerFilterChip() {
  return <Shimmer width={spacings.space69} height={spacings.space32} />
}

/** A chip of a filter sheet. Unlike a `Pressable`, it lets a quick second tap undo the first. */
export function FilterOptionChip({option}: {option: FilterOption}) {
  // The fallback colour differs from that of `FilterBarChip`, so an option without a
  // `selectedColor` looks different in the bar and in the sheet.
  const {text, iconLeft, onPress, selected = false, selectedColor = colors.primary} = option

  return (
    <PressArea
      testID="filterOptionChipTI"
      role="checkbox"
      aria-label={text}
      aria-checked={selected}
      onPress={() => onPress()}
      style={[
        styles.chip,
        styles.option,
        selected && [styles.chosenOption, {backgroundColor: selectedColor}],
      ]}
    >
      <ChipIcon iconLeft={iconLeft} />
      <Text
        numberOfLines={1}
        type={selected ? 'fs14fw500White' : 'fs14fw500DarkGrey'}
        style={styles.shrinks}
      >
        {text}
      </Text>
    </PressArea>
  )
}

/**
 * `chosenOption` makes the border transparent and does not remove it, so a chip keeps its size
 * when it is chosen. `shrinks` lets a long text be cut off inside the chip's maximum width.
 */
const styles = StyleSheet.create({
  icon: {width: spacings.space12, height: spacings.space12, marginRight: spacings.space5},
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space10,
    borderRadius: radius.round8,
  },
  option: {maxWidth: '100%', borderWidth: 1, borderColor: colors.textField},
  chosenOption: {borderColor: colors.transparent},
  shrinks: {flexShrink: 1},
})
