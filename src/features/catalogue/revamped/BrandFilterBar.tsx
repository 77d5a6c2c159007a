/*
 * Draws the filter row of one tab: the group chips, the filter sheet and the variation picker or
 * its placeholder. It keeps no state, and everything comes from `tabFilters`. Taps in the sheet go
 * to `changePending` and take effect only through `apply`, while a group chip or a variation
 * changes the tab's filters at once.
 */
import {useSwitch} from '@/core/remoteConfig/values'
import {Filter} from '@/ui/filter/Filter'
import {View} from '@/ui/View'

import {isFilterApplied, type TabParams} from './rules'
import {sheetSections} from './sheetSections'
import type {TabFilters} from './useTabFilters'
import {ShimmerVariationPicker, VariationFilterPicker} from './VariationFilterPicker'

type Props = {tab: TabParams; tabFilters: TabFilters; isLoading: boolean}

/** The "Filter" chip, a chip for each kind of goods ("Berlian"), and the variation picker. */
export function BrandFilterBar({tab, tabFilters, isLoading}: Props) {
  const {filters, pending, options, changePending, toggleGroup} = tabFilters
  const {brands, groups, servers, variants} = options
  // Hooks must run on every render, so both switches are read here whatever the tab.
  // `sheetSections` decides later which delivery chips the tab offers.
  const allows = {instant: useSwitch('INSTANT_FILTER'), kilat: useSwitch('KILAT_FILTER')}

  // Selection follows the filters in force, not `pending`, because these chips sit outside the
  // sheet.
  const groupChips = groups.map(group => ({
    text: group.name,
    selected: group.id === filters.group.id,
    onPress: () => toggleGroup(group),
  }))
  const sections = sheetSections({tab, pending, brands, servers, allows, onChange: changePending})

  return (
    <View separatorDarkGrey>
      <Filter
        topFilterData={groupChips}
        modalFilterData={sections}
        appliedFilter={isFilterApplied(tab, filters)}
        loading={isLoading}
        onApply={tabFilters.apply}
        onReset={tabFilters.reset}
        onResetLocal={tabFilters.dropPending}
      />
      {tabFilters.expectsVariants && <ShimmerVariationPicker />}
      {variants.length > 0 && (
        <VariationFilterPicker
          variants={variants}
          chosen={filters.variant}
          group={filters.group}
          onPicked={tabFilters.toggleVariant}
        />
      )}
    </View>
  )
}
