/*
 * Turns the option lists of the draft into a column of dropdowns. A picked entry goes to `pick`,
 * which can change both the choices and the lists, and with them the dropdowns drawn next.
 */
import {useState} from 'react'

import {FilterDropdown} from '@/shared/filter/FilterDropdown'

import type {FilterOption} from '../../api/types'
import {DEFAULT_FILTERS} from '../../rules'
import type {PickerName} from '../rules'
import type {FilterDraft} from './useFilterDraft'

type Picker = {
  name: PickerName
  title: string
  /** The picker is drawn even when "Semua" is its only choice. */
  showsEmpty?: boolean
}

/**
 * The order here is the order on screen. It matters to the user, as a pick can take back choices
 * further down: a new group, for instance, clears the variant.
 */
const PICKERS: Picker[] = [
  {name: 'category', title: 'Kategori', showsEmpty: true},
  {name: 'brand', title: 'Brand', showsEmpty: true},
  {name: 'server', title: 'Server', showsEmpty: true},
  {name: 'group', title: 'Group'},
  {name: 'variant', title: 'Variant'},
]

export function FilterPickers({draft: {pending, options, pick}}: {draft: FilterDraft}) {
  return PICKERS.map(({name, title, showsEmpty}) => {
    const entries = options[name]
    // A missing list hides any picker, even one with `showsEmpty`. An empty list hides only the
    // group and the variant.
    if (!entries || (entries.length === 0 && !showsEmpty)) return null

    // The default entry is put first, so that a choice can be undone by picking it.
    return (
      <PickerRow
        key={name}
        title={title}
        chosen={pending[name]}
        entries={[DEFAULT_FILTERS[name], ...entries]}
        onPicked={entry => pick(name, entry)}
      />
    )
  })
}

type RowProps = {
  title: string
  chosen: FilterOption
  entries: FilterOption[]
  onPicked: (entry: FilterOption) => void
}

function PickerRow({title, chosen, entries, onPicked}: RowProps) {
  const [isOpen, setIsOpen] = useState(false)

  return (
    <FilterDropdown
      nameDropdown={title}
      show={isOpen}
      setShow={setIsOpen}
      selectedId={chosen.id}
      selectedName={chosen.name}
      listData={entries}
      onPressItem={({id, name}) => {
        setIsOpen(false)
        // Passes on the id and name alone, which keeps any further fields of a listed record out
        // of the filters.
        onPicked({id, name})
      }}
    />
  )
}
