/*
 * Builds the sections of the filter sheet from the options and the pending choices. The chips keep
 * nothing themselves: each shows its state from `pending` and reports a tap as a small change
 * through `onChange`. The caller then passes in new pending choices, from which the sections are
 * built again.
 */
import {ALL_ID} from '@/shared/listing/choices'
import {sortAndRatingSections} from '@/shared/listing/sections'
import type {FilterOption as Chip, FilterSectionData} from '@/ui/filter/types'

import type {FilterOption} from '../api/types'
import {DEFAULT_FILTERS, INSTANT_CATEGORY_ID} from '../rules'
import {toggled, type SheetChoices} from './choices'
import type {TabParams} from './rules'

const BRAND_CHIP_LIMIT = 5

export type Sheet = {
  tab: TabParams
  /**
   * `Required` because the server chips read `pending.server.id` directly. The caller must fill in
   * a server even when the shopper has chosen none.
   */
  pending: Required<SheetChoices>
  brands: FilterOption[]
  servers: FilterOption[]
  /** Whether the remote switches allow the filters for these two kinds of delivery. */
  allows: {instant: boolean; kilat: boolean}
  onChange: (change: Partial<SheetChoices>) => void
}

export function sheetSections(sheet: Sheet): FilterSectionData[] {
  const {pending, brands, servers, onChange} = sheet

  // A tap on the selected chip sends the default instead: with brand "c" pending, tapping "c"
  // sends the "all" brand.
  const chipOf = (filter: 'brand' | 'server') => (option: FilterOption) => ({
    text: option.name,
    selected: option.id === pending[filter].id,
    onPress: () => onChange({[filter]: toggled(option, pending[filter], DEFAULT_FILTERS[filter])}),
  })

  return [
    {
      title: 'Brand',
      options: firstBrands(brands, pending.brand).map(chipOf('brand')),
      moreOptions: brands.map(chipOf('brand')),
    },
    {title: 'Server', options: servers.map(chipOf('server'))},
    {title: 'Jenis Pengiriman', options: deliveryChips(sheet)},
    ...sortAndRatingSections(pending, onChange),
  ]
}

/**
 * Puts the chosen brand first, so that it stays visible when it lies past the limit. It is
 * filtered out of the rest to avoid showing it twice.
 */
function firstBrands(brands: FilterOption[], chosen: FilterOption) {
  const ordered =
    chosen.id === ALL_ID ? brands : [chosen, ...brands.filter(({id}) => id !== chosen.id)]
  return ordered.slice(0, BRAND_CHIP_LIMIT)
}

function deliveryChips({tab, pending, allows, onChange}: Sheet): Chip[] {
  const {isInstant = false, isKilat = false, categoryId} = tab
  // Only one category has Instant products, so the chip would find nothing on other tabs. The
  // "all" tab includes that category.
  const mayHoldInstant = isInstant || categoryId === ALL_ID || categoryId === INSTANT_CATEGORY_ID

  // A kind that the page fixes stays selected whatever `pending` holds. Otherwise a tap switches
  // the flag between the texts "0" and "1".
  const chip = (text: string, filter: 'instant' | 'kilat', isFixed: boolean) => ({
    text,
    selected: isFixed || pending[filter] === '1',
    onPress: () => onChange({[filter]: pending[filter] === '1' ? '0' : '1'}),
  })

  // An Instant page drops the Proses Kilat chip and the other way round, so a page that fixes one
  // kind never offers the other.
  return [
    ...(allows.kilat && !isInstant ? [chip('Proses Kilat', 'kilat', isKilat)] : []),
    ...(allows.instant && !isKilat && mayHoldInstant
      ? [chip('Instant', 'instant', isInstant)]
      : []),
  ]
}
