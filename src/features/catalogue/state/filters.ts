import {useState} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import type {ListingParams} from '@/core/navigation/routes'
import {cellField, writeCell} from '@/core/state/cells'
import {cellFamily} from '@/core/state/families'
import {useCellValue} from '@/core/state/useCell'

import {clearedFilters, DEFAULT_FILTERS, type Filters} from '../rules'

/** The classic listings share "global"; any other scope is named by its route's parameters. */
export type FilterScope = 'global' | ListingParams

/** The applied filters of a scope. */
export const afFilters = cellFamily<FilterScope, Filters>('catalogueFilters', DEFAULT_FILTERS)

export const aFilterSearch = cellField(afFilters('global'), 'search')
export const aSelecterFilterCategory = cellField(afFilters('global'), 'sort')
export const aFilterPrice = cellField(afFilters('global'), 'price')

/** One write, so that a listing asks once however many filters change. */
export const applyFilters = (scope: FilterScope, change: Partial<Filters>) =>
  writeCell(afFilters(scope), filters => ({...filters, ...change}))

export const resetFilters = (scope: FilterScope, keep?: readonly (keyof Filters)[]) =>
  writeCell(afFilters(scope), filters => clearedFilters(filters, keep))

export const useFilters = (scope: FilterScope) => useCellValue(afFilters(scope))

type Tidying = {
  keep?: readonly (keyof Filters)[]
  /** What the listing opens with, in place of the defaults. */
  preset?: Partial<Filters>
  resetsOnLeave?: boolean
}

/** The app-wide filters, for a classic listing that clears them as it opens and as it closes. */
export function useFreshFilters({keep, preset, resetsOnLeave = true}: Tidying = {}) {
  const filters = useFilters('global')
  const [leftOver] = useState(filters)
  const freshen = (used: Filters) => ({...clearedFilters(used, keep), ...preset})

  useMountEffect(() => {
    writeCell(afFilters('global'), freshen)
    return () => {
      if (resetsOnLeave) resetFilters('global', keep)
    }
  })

  // The first draw comes before the reset, and must not ask with another listing's filters.
  return filters === leftOver ? freshen(filters) : filters
}
