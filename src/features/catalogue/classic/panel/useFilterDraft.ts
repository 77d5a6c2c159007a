/*
 * Holds the choices of the filter panel as a draft, which pairs the filters with the queries for
 * the pickers' lists. A pick runs through `PICK_RULES` and may change both halves, and the new
 * queries then load the options. Applying writes the filters to the shared cell, remembers the
 * lists in another one, and tells a listing that keeps its own filters. The draft starts from the
 * applied filters once, so `dropUnapplied` has to bring it up to date whenever the panel opens.
 */
import {useState} from 'react'

import {useFetched} from '@/core/query/useFetched'
import {cell, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'

import type {FilterOption} from '../../api/types'
import {brandOption, DEFAULT_FILTERS, type Filters} from '../../rules'
import {aFilters, applyFilters, resetFilters} from '../../state/filters'
import {
  fetchFilterBrandList,
  fetchFilterCategoryList,
  fetchFilterGroup,
  fetchFilterServerList,
  fetchFilterVariant,
} from '../../state/options'
import {
  listsAfterReset,
  modeOf,
  openingLists,
  PICK_RULES,
  withoutUnapplied,
  type Draft,
  type Fixed,
  type ListQueries,
  type PickerName,
} from '../rules'

/** Lets the filter panel reopen with the pickers of the applied filters. */
const aAppliedLists = cell<{choices?: string; lists?: ListQueries}>('appliedFilterLists', {})

/**
 * Names the situation that a set of lists belongs to. Sort, price, search and variant aren't part
 * of it, so the lists stay valid when those change. JSON leaves out undefined ids, so
 * `{categoryId: '3', slug: undefined}` and `{categoryId: '3'}` give the same key.
 */
const choicesKey = (fixed: Fixed, {category, brand, server, group}: Filters) =>
  JSON.stringify([fixed, category.id, brand.id, server.id, group.id])

/** For a listing that keeps filters of its own, instead of reading the shared `aFilters`. */
export type OwnFilters = {filters: Filters; onApplied: (filters: Filters) => void}

function useApplied(fixed: Fixed, own?: OwnFilters): Draft {
  const shared = useCellValue(aFilters)
  const filters = own?.filters ?? shared
  const kept = useCellValue(aAppliedLists)
  // Lists kept for another listing or for other applied choices don't match the key, and are then
  // worked out afresh by `openingLists`.
  const lists = kept.choices === choicesKey(fixed, filters) ? kept.lists : undefined
  return {filters, lists: lists ?? openingLists(fixed, filters)}
}

/** Loads the options for the panel's pickers. A picker without a query gets none. */
function useOptions({category, brand, server, group, variant}: ListQueries) {
  // The hooks run even for pickers without a query, since React needs the same hook calls on every
  // render. The `&&` only skips building the query.
  const variants = useFetched(variant && fetchFilterVariant(variant))

  return {
    options: {
      category: useFetched(category && fetchFilterCategoryList(category)).data,
      brand: useFetched(brand && fetchFilterBrandList(brand)).data?.map(brandOption),
      server: useFetched(server && fetchFilterServerList(server)).data,
      group: useFetched(group && fetchFilterGroup(group)).data,
      variant: variants.data,
    },
    hasNoVariants: variants.status !== 'loading' && !variants.data?.length,
  }
}

export type FilterDraft = ReturnType<typeof useFilterDraft>

/** The choices in the filter panel, which "Terapkan" applies, and the options of each picker. */
export function useFilterDraft(fixed: Fixed, own?: OwnFilters) {
  const applied = useApplied(fixed, own)
  const [draft, setDraft] = useState(applied)
  const {options, hasNoVariants} = useOptions(draft.lists)

  function change(filters: Partial<Filters>) {
    // Builds on the latest draft, so two changes made before a render both count. The merge is
    // shallow and leaves the lists as they are.
    setDraft(current => ({...current, filters: {...current.filters, ...filters}}))
  }

  function pick(name: PickerName, entry: FilterOption) {
    // The rules need the applied filters as well: on a brand's listing, picking a group asks for
    // its variants with the applied server, even if the draft has another.
    setDraft(current => PICK_RULES[name](current, entry, {fixed, applied: applied.filters}))
    if (name === 'category' && modeOf(fixed) === 'search') {
      const {server} = DEFAULT_FILTERS
      // On search results a new category takes the applied server back at once. The lists must be
      // stored again under the changed filters, or their key would no longer match and a panel
      // drawn anew would lose its pickers.
      keepLists({...applied.filters, server}, applied.lists)
      applyFilters({server})
      own?.onApplied({...applied.filters, server})
    }
  }

  function keepLists(filters: Filters, lists: ListQueries) {
    writeCell(aAppliedLists, {choices: choicesKey(fixed, filters), lists})
  }

  function apply() {
    // The panel has no field for the search text, so the applied text wins over the draft's, which
    // may be older. A variant list that is still loading doesn't count as empty, so applying early
    // keeps the chosen variant.
    const filters = {
      ...draft.filters,
      search: applied.filters.search,
      // Without variants the picker is hidden, and a variant chosen earlier would narrow the list
      // unseen.
      variant: hasNoVariants ? DEFAULT_FILTERS.variant : draft.filters.variant,
    }
    keepLists(filters, draft.lists)
    applyFilters(filters)
    own?.onApplied(filters)
  }

  function reset() {
    const lists = listsAfterReset(draft.lists, fixed)
    setDraft({filters: DEFAULT_FILTERS, lists})
    // The search text, which the shared reset keeps, isn't part of the key, so the lists can be
    // stored under the plain defaults.
    keepLists(DEFAULT_FILTERS, lists)
    resetFilters(['search'])
    own?.onApplied(DEFAULT_FILTERS)
  }

  const dropUnapplied = () => setDraft(withoutUnapplied(draft, applied, fixed))

  return {pending: draft.filters, options, change, pick, apply, reset, dropUnapplied}
}
