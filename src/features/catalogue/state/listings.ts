/*
 * Builds the sources for product listings that depend on a query. Each export ties one API getter
 * to an identifier; calling it with a query gives a source that a hook such as `usePagedList` can
 * load page by page. Nothing is requested here.
 */
import type {PagedListSource} from '@/core/query/usePagedList'

import {
  getAllProduct,
  getListSearchProductByObject,
  getProduct,
  getProductBrand,
  getSectionDetailProduct,
  type ListingGetter,
} from '../api/listingApi'
import type {CatalogueQuery, ListedProduct} from '../api/types'

export type ProductSource = PagedListSource<ListedProduct>

/** The whole query is in the key, so a changed filter is another list, which starts at page 1. */
const listing =
  (identifier: string, getPage: ListingGetter) =>
  (query: CatalogueQuery): ProductSource => ({
    key: [identifier, query],
    fetchPage: page => getPage(query, page),
  })

/**
 * Identifiers must differ between getters: with the same query, two that shared one would have
 * equal keys.
 */
export const fetchListDetailCategory = listing('fetchListDetailCategory', getProduct)
export const fetchListDetailBrand = listing('fetchListDetailBrand', getProductBrand)
export const fetchAllProduct = listing('fetchAllProduct', getAllProduct)
export const fetchSectionDetailProduct = listing(
  'fetchSectionDetailProduct',
  getSectionDetailProduct,
)

export const fetchListSearchProduct = listing(
  'fetchListSearchProduct',
  getListSearchProductByObject,
)
