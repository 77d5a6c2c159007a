/*
 * Picks the requests for a catalogue page: first the categories that become its tabs, then the
 * products of one tab. Both choices rest on `rules.ts`, where `listingModeOf` names the kind of
 * page and `listingOf` the list and its query. Nothing is fetched here, since the functions only
 * return sources for the query hooks.
 */
import type {ListingParams} from '@/core/navigation/routes'
import type {FetchSource} from '@/core/query/useFetched'
import {runTask} from '@/core/tasks/runTask'

import type {CatalogueQuery, CategoryRecord} from '../api/types'
import type {Filters} from '../rules'
import {getCategoriesSearchProductTask} from '../state/categories'
import {
  fetchAllProduct,
  fetchListDetailBrand,
  fetchListSearchProduct,
  fetchSectionDetailProduct,
  type ProductSource,
} from '../state/listings'
import {fetchFilterCategoryList} from '../state/options'
import {listingModeOf, listingOf, type TabParams} from './rules'

const SEARCH_PAGE_SIZE = 21

export function fetchTabCategories(
  params: ListingParams,
): FetchSource<CategoryRecord[]> | undefined {
  const {brandId, sectionId} = params

  switch (listingModeOf(params)) {
    case 'search':
    case 'instant':
      return {key: ['fetchAllCategories'], fetch: () => runTask(getCategoriesSearchProductTask)}
    case 'brand':
      // Without a brand id there is nothing to ask for, and `tabsOf` gives such a page no tabs
      // either.
      return brandId ? fetchFilterCategoryList({brandId}) : undefined
    case 'kilat':
      return fetchFilterCategoryList({})
    case 'section':
      return fetchFilterCategoryList({sectionId})
  }
}

/**
 * The keys must match the `kind` values of `listingOf`.
 */
const SOURCES = {
  search: (query: CatalogueQuery): ProductSource => ({
    ...fetchListSearchProduct(query),
    // Any count other than 21 ends the list, and so does absent data. With 42 results the second
    // page is full, so a third is still requested.
    isLastPage: ({data}) => data?.length !== SEARCH_PAGE_SIZE,
  }),
  allProduct: fetchAllProduct,
  section: fetchSectionDetailProduct,
  brand: fetchListDetailBrand,
}

export function fetchTabProducts(tab: TabParams, filters: Filters): ProductSource {
  const {kind, query} = listingOf(tab, filters)
  return SOURCES[kind](query)
}
