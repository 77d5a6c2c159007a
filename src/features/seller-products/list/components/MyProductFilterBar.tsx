/*
 * Lets the seller choose filters in a sheet and hands them to the parent as one set. The parent
 * owns the filters in force, which decide whether the chip looks selected, while `pending` holds
 * the choices in the sheet. Pressing an option changes `pending` alone, until `onApply` passes it
 * on. A reset reaches the parent at once.
 */
import {useState} from 'react'

import {useFetched} from '@/core/query/useFetched'
import {FilterBarChip} from '@/ui/filter/chips'
import {FilterSectionList} from '@/ui/filter/FilterSectionList'
import {FilterSheet} from '@/ui/filter/FilterSheet'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'

import type {FilterChoice, MyProductFilters} from '../myProductApi'
import {fetchMyBrands, fetchMyCategories} from '../myProductState'
import {hasFilter, NO_FILTERS} from '../rules'

/**
 * The ids are strings, like those of the loaded choices, so that one function can build all three
 * sections.
 */
const STOCK_CHOICES = [
  {id: '0', name: 'Semua Produk'},
  {id: '1', name: 'Perlu Restock'},
]

type Props = {
  memberId: string
  filters: MyProductFilters
  onApply: (filters: MyProductFilters) => void
  onReset: () => void
}

/** The "Filter" chip and its sheet. */
export function MyProductFilterBar({memberId, filters, onApply, onReset}: Props) {
  const categories = useFetched(fetchMyCategories(memberId))
  const brands = useFetched(fetchMyBrands(memberId))
  const [isSheetShown, setSheetShown] = useState(false)
  const [pending, setPending] = useState(filters)

  // Choices that failed to load get another try each time the sheet is opened. Copying `filters`
  // drops options that were pressed earlier but not applied.
  function openSheet() {
    for (const choices of [categories, brands]) if (choices.status === 'failed') choices.reload()
    setPending(filters)
    setSheetShown(true)
  }

  function reset() {
    setPending(NO_FILTERS)
    onReset()
  }

  const chip = (text: string, selected: boolean, change: Partial<MyProductFilters>) => ({
    text,
    selected,
    selectedColor: colors.otherBlue,
    onPress: () => setPending({...pending, ...change}),
  })

  // At most one option of a section is chosen, and pressing it again clears it: with `category` at
  // "7", pressing 7 sets "", while pressing 8 sets "8". Until its choices have loaded, a section
  // has no options.
  const oneOrNone = (field: 'category' | 'brand' | 'stock', choices: FilterChoice[] = []) =>
    choices.map(({id, name}) => {
      const isChosen = pending[field] === id
      return chip(name, isChosen, {[field]: isChosen ? '' : id})
    })

  const features = [
    chip('Instant', pending.instant, {instant: !pending.instant}),
    chip('Kilat', pending.kilat, {kilat: !pending.kilat}),
  ]

  return (
    <>
      <FilterBarChip
        role="button"
        text="Filter"
        iconLeft={images.iconFilterCup}
        selected={hasFilter(filters)}
        selectedColor={colors.primary}
        unselectedColor={colors.backgroundImage}
        onPress={openSheet}
      />
      <FilterSheet
        visible={isSheetShown}
        setVisible={setSheetShown}
        applyPreset="button40GreenPrimary"
        onApply={() => onApply(pending)}
        onReset={reset}
      >
        <FilterSectionList
          modalFilterData={[
            {title: 'Kategori', options: oneOrNone('category', categories.data)},
            {title: 'Brand', options: oneOrNone('brand', brands.data)},
            {title: 'Stock', options: oneOrNone('stock', STOCK_CHOICES)},
            {title: 'Feature', options: features},
          ]}
        />
      </FilterSheet>
    </>
  )
}
