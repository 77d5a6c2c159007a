/*
 * Draws a sideways row of tabs, one for each entry of dataFilter, and writes the pressed one into
 * a shared cell. The row keeps no selection of its own: each chip compares its name with the cell,
 * so choosing one chip also clears the former, and whatever else reads the cell changes with it.
 */
import {StyleSheet} from 'react-native'

import {useCell} from '@/core/state/useCell'
import {PressArea} from '@/ui/buttons/PressArea'
import {SidewaysRow} from '@/ui/carousel/SidewaysRow'
import {Icon} from '@/ui/picture/Icon'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'

import {aSelectedFilterTimeline, dataFilter, type TimelineFilter} from './sections'

/** The hub's sections as tabs. No screen shows them yet, because only the feed is open so far. */
export function ChipsListTimeline() {
  // The filterName is the React key as well as the value kept in the cell, so it has to be unique
  // among the entries.
  return (
    <SidewaysRow role="tablist" contentContainerStyle={styles.row}>
      {dataFilter.map(filter => (
        <TimelineFilterChip key={filter.filterName} {...filter} />
      ))}
    </SidewaysRow>
  )
}

function TimelineFilterChip({filterName, icon, iconOff, isCooming}: TimelineFilter) {
  const [selected, select] = useCell(aSelectedFilterTimeline)
  const isSelected = selected === filterName

  // A chip marked isCooming can be selected like any other; the mark only adds the badge.
  return (
    <PressArea
      role="tab"
      aria-selected={isSelected}
      onPress={() => select(filterName)}
      style={[styles.chip, isSelected && styles.selected]}
    >
      <Icon name={isSelected ? icon : iconOff} size={spacings.space20} />
      <Text type={isSelected ? 'fs14fw600White' : 'fs14fw600DarkGrey'}>{filterName}</Text>
      {isCooming && <Image source={images.iconSoon} style={styles.soon} />}
    </PressArea>
  )
}

/**
 * The badge rises above the chip by less than the row's vertical padding, which leaves it room
 * inside the row.
 */
const styles = StyleSheet.create({
  row: {
    gap: spacings.space8,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space8,
  },
  chip: {
    height: spacings.space36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space6,
    paddingHorizontal: spacings.space12,
    borderRadius: radius.round18,
    backgroundColor: colors.backgroundImage,
  },
  selected: {backgroundColor: colors.purpleFilterTimeline},
  soon: {
    position: 'absolute',
    top: -spacings.space6,
    right: 0,
    width: spacings.space30,
    height: spacings.space14,
  },
})
