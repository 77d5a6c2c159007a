import type {ListingParams} from '@/core/navigation/routes'
import {useFetched} from '@/core/query/useFetched'

import {getBrandDefaults} from '../api/listingApi'
import type {BrandDefaults} from '../api/types'
import type {Filters} from '../rules'

/** The filters that a brand's page sets by itself when it opens. */
export type Presets = {
  /** The category whose tab is open at first. The three ids below apply only to that tab. */
  categoryId?: string
  groupId?: string
  serverId?: string
  variantId?: string
  filters: Partial<Pick<Filters, 'sort' | 'star'>>
}

/** `addtionalFilter` holds the filters of a tapped banner, which win over the brand's defaults. */
export function presetsOf(params: ListingParams, defaults: BrandDefaults | undefined): Presets {
  const {sorting, rating, groupId, serverId, variantId} = params.addtionalFilter ?? {}

  return {
    categoryId: params.categoryId || defaults?.default_category || undefined,
    ...(defaults && {
      groupId: groupId || defaults.default_group || undefined,
      serverId: serverId || defaults.default_server || undefined,
      variantId,
    }),
    filters: {
      ...(sorting && {sort: {sortby: sorting.sortby, sorttype: sorting.sorttype ?? 'desc'}}),
      ...(rating && {star: true}),
    },
  }
}

/** Undefined while the brand's defaults are loading. */
export function useDefaultFilters(params: ListingParams): Presets | undefined {
  const {brandId, categoryId, addtionalFilter} = params
  const probe = useFetched(
    brandId && (!categoryId || addtionalFilter)
      ? {key: ['fetchDefaultFilters', brandId], fetch: () => getBrandDefaults(brandId)}
      : undefined,
  )
  return probe.status === 'loading' ? undefined : presetsOf(params, probe.data?.[0])
}
