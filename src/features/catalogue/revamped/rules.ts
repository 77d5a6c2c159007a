import type {ListingParams} from '@/core/navigation/routes'
import {ALL_ID, chosenId} from '@/shared/listing/choices'

import type {CatalogueQuery, CategoryRecord, FilterOption} from '../api/types'
import {DEFAULT_FILTERS, generateParamFilter, INSTANT_CATEGORY_ID, type Filters} from '../rules'
import type {Presets} from '../state/presets'

export type TabParams = ListingParams & {categoryId: string}

export type ListingMode = 'search' | 'brand' | 'instant' | 'kilat' | 'section'

export function listingModeOf({searchQuery, slug, isInstant, isKilat}: ListingParams): ListingMode {
  if (searchQuery !== undefined) return 'search'
  if (!slug) return 'brand'
  if (isInstant) return 'instant'
  return isKilat ? 'kilat' : 'section'
}

const ALL_TAB: CategoryRecord = {id: ALL_ID, name: 'Semua'}

/** `categories` is absent when they could not be loaded. */
export function tabsOf(params: ListingParams, categories: CategoryRecord[] | undefined) {
  const mode = listingModeOf(params)
  if (mode === 'instant') return categories?.filter(({id}) => id === INSTANT_CATEGORY_ID) ?? []
  if (mode === 'search' && !categories) return []
  if (mode === 'brand' && !params.brandId) return []
  return [ALL_TAB, ...(categories ?? [])]
}

export function tabStartOf(params: ListingParams, tabs: CategoryRecord[], presets: Presets) {
  const wantedId = params.isKilat ? params.categoryId : presets.categoryId
  const tabId = (tabs.find(({id}) => id === wantedId) ?? tabs[0] ?? ALL_TAB).id
  const held: Presets = tabId === presets.categoryId ? presets : {filters: presets.filters}
  return {tabId, presets: held}
}

/**
 * The brand of all products on the page. Instant and Proses Kilat pages have none: even with a
 * `brandId`, they list all brands.
 */
export const fixedBrandOf = ({brandId, isInstant, isKilat}: ListingParams) =>
  brandId && !isInstant && !isKilat ? brandId : undefined

/** The game server that a tab uses until the shopper chooses one. */
export function ownServerOf(servers: FilterOption[], presetId: string | undefined) {
  const server = presetId
    ? servers.find(({id}) => id === presetId)
    : (servers.find(({name}) => name === 'Indonesia') ?? servers[0])
  return server ?? DEFAULT_FILTERS.server
}

/**
 * Whether the "Filter" chip is highlighted. The chosen variation doesn't count, because its own
 * picker shows it.
 */
export const isFilterApplied = (tab: TabParams, filters: Filters) =>
  filters.group.id !== ALL_ID ||
  filters.server.id !== ALL_ID ||
  (filters.kilat !== '0' && !tab.isKilat) ||
  (filters.instant !== '0' && !tab.isInstant) ||
  filters.sort.sortby !== DEFAULT_FILTERS.sort.sortby ||
  filters.star ||
  (filters.brand.id !== ALL_ID && !tab.brandId)

type Listing = {kind: 'search' | 'allProduct' | 'section' | 'brand'; query: CatalogueQuery}

export function listingOf(tab: TabParams, filters: Filters): Listing {
  const {searchQuery, slug, brandId = '', isInstant, isKilat, categoryId} = tab
  const query = generateParamFilter(filters, {category: chosenId(categoryId)})

  if (searchQuery !== undefined) return {kind: 'search', query: {...query, query: searchQuery}}
  if (isInstant || isKilat) {
    return {
      kind: 'allProduct',
      query: {
        ...query,
        // This endpoint needs "0" for all categories, not "" as in `query.category`.
        category: categoryId,
        server: query.brand ? query.server : '',
        filterInstant: isInstant ? '1' : '0',
        filterKilat: isKilat ? '1' : '0',
      },
    }
  }
  if (slug) return {kind: 'section', query: {...query, slug}}
  return {kind: 'brand', query: {...query, brand: brandId}}
}
