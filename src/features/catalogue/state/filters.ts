import {useState} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {cell, cellField, writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'

import {clearedFilters, DEFAULT_FILTERS, type Filters} from '../rules'

/**
 * The applied filters, which all classic listings share. These listings are shown while the switch
 * `REVAMP_BRANDS` is off.
 */
export const aFilters = cell<Filters>('catalogueFilters', DEFAULT_FILTERS)

export const aFilterSearch = cellField(aFilters, 'search')
export const aSelecterFilterCategory = cellField(aFilters, 'sort')
export const aFilterPrice = cellField(aFilters, 'price')

/** Writes all changes at once, so that the listing sends a single request. */
export const applyFilters = (change: Partial<Filters>) =>
  writeCell(aFilters, filters => ({...filters, ...change}))

export const resetFilters = (keep?: readonly (keyof Filters)[]) =>
  writeCell(aFilters, filters => clearedFilters(filters, keep))

type Tidying = {
  keep?: readonly (keyof Filters)[]
  /** Filters with which the listing opens, in place of their defaults. */
  preset?: Partial<Filters>
  resetsOnLeave?: boolean
}

/**
 * The filters of a classic listing. All classic listings share `aFilters`, so each begins by
 * clearing it.
 */
export function useFreshFilters({keep, preset, resetsOnLeave = true}: Tidying = {}) {
  const filters = useCellValue(aFilters)
  const [leftOver] = useState(filters)
  const freshen = (used: Filters) => ({...clearedFilters(used, keep), ...preset})

  useMountEffect(() => {
    writeCell(aFilters, freshen)
    return () => {
      if (resetsOnLeave) resetFilters(keep)
    }
  })

  // On the first render, `aFilters` still has the filters of the previous listing.
  return filters === leftOver ? freshen(filters) : filters
}
