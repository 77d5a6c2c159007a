/*
 * Draws the bar above an NFT list: a button that opens the filter sheet, a chip with the current
 * type or contract, and further chips passed as children. The current value comes straight from
 * its cell, so the bar follows a choice in the sheet without a prop.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {PressArea} from '@/ui/buttons/PressArea'
import {FilterOptionChip} from '@/ui/filter/chips'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aNFTType, aSelectedContractNFT} from './state'

type ChipProps = {text?: string; selected?: boolean; onPress?: () => void}

export function SelectableChip({text, selected, onPress = () => {}}: ChipProps) {
  // An undefined or empty text draws no chip, so callers needn't check first.
  if (!text) return null
  return (
    <FilterOptionChip
      option={{text, selected, onPress, selectedColor: colors.purpleFilterTimeline}}
    />
  )
}

type Props = {type: 'Asset' | 'Collection'; onPress: () => void; children?: ReactNode}

/**
 * `onPress` is called without the press event, so a handler with optional parameters can't receive
 * it by mistake.
 */
export function FilterChip({type, onPress, children}: Props) {
  // The condition picks the cell, not the hook, so one hook runs whatever the `type`. `<string>`
  // gives both cells a common value type.
  const chosen = useCellValue<string>(type === 'Asset' ? aNFTType : aSelectedContractNFT)

  return (
    <View row wrap style={styles.bar}>
      <PressArea onPress={() => onPress()} style={styles.opener}>
        <Icon name="iconFilterCup" size={spacings.space14} />
        <Text type="fs14fw500White">Filters</Text>
      </PressArea>
      <SelectableChip selected text={chosen} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    gap: spacings.space10,
    paddingHorizontal: spacings.space15,
    paddingVertical: spacings.space10,
  },
  opener: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space6,
    paddingHorizontal: spacings.space12,
    borderWidth: 1,
    borderColor: colors.textField,
    borderRadius: radius.round8,
  },
})
