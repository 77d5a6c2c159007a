/*
 * Keeps the "Filter" chip in place while the quick chips scroll beside it, and holds only whether
 * the sheet is open. The chosen filters belong to the caller, whose options arrive with their own
 * press handlers. A quick chip calls its handler directly, while the sheet's buttons report
 * through `onApply` and `onReset`.
 */
import {useRef, useState, type ComponentRef} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useMouseDrag} from '../carousel/useMouseDrag'
import {images} from '../theme/images'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import {FilterBarChip, ShimmerFilterChip, type ChipColors} from './chips'
import {FilterSectionList} from './FilterSectionList'
import {FilterSheet} from './FilterSheet'
import type {FilterOption, FilterSectionData} from './types'

/**
 * The colours are spread after each quick chip's own props, so a `selectedColor` passed here wins
 * over the one in the chip.
 */
type Props = ChipColors & {
  /** The quick chips after the "Filter" chip. */
  topFilterData?: FilterOption[]
  modalFilterData: FilterSectionData[]
  onApply?: () => void
  onReset?: () => void
  /** Called when the sheet opens or is dismissed, to reset its choices to the applied ones. */
  onResetLocal?: () => void
  /**
   * Adds a placeholder after the quick chips only while there is exactly one of them. With none,
   * or with two, it changes nothing.
   */
  loading?: boolean
  /** Some filter other than the defaults is applied. */
  appliedFilter?: boolean
}

/** The filter bar above a listing, and the sheet that its first chip opens. */
export function Filter({
  topFilterData = [],
  modalFilterData,
  onApply,
  onReset,
  onResetLocal,
  loading,
  appliedFilter,
  ...chipColors
}: Props) {
  const [isSheetShown, setSheetShown] = useState(false)
  const quickChips = useRef<ComponentRef<typeof ScrollView>>(null)
  useMouseDrag(quickChips)

  function openSheet() {
    // Runs before the sheet shows, so that it opens with the applied choices and not with those
    // left from an earlier visit.
    onResetLocal?.()
    setSheetShown(true)
  }

  return (
    <View row style={styles.bar}>
      <FilterBarChip
        {...chipColors}
        role="button"
        text="Filter"
        iconLeft={images.iconFilterCup}
        selected={appliedFilter}
        onPress={openSheet}
      />
      <ScrollView
        ref={quickChips}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.quickChips}
      >
        {topFilterData.map((chip, index) => (
          <FilterBarChip key={`${chip.text}-${index}`} {...chip} {...chipColors} />
        ))}
        {loading && topFilterData.length === 1 && <ShimmerFilterChip />}
      </ScrollView>
      <FilterSheet
        visible={isSheetShown}
        setVisible={setSheetShown}
        onApply={onApply}
        onReset={onReset}
        onDismiss={onResetLocal}
      >
        <FilterSectionList modalFilterData={modalFilterData} />
      </FilterSheet>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {gap: spacings.space10, paddingLeft: spacings.space16, paddingVertical: spacings.space8},
  quickChips: {alignItems: 'center', gap: spacings.space10, paddingRight: spacings.space16},
})
