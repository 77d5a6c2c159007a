import type {PagedListSource} from '@/core/query/usePagedList'

import {getListing, type ListingKind} from '../api/listingApi'
import type {CatalogueQuery, ListedProduct} from '../api/types'

export type ProductSource = PagedListSource<ListedProduct>

type Paging = Pick<ProductSource, 'isLastPage' | 'reloadsAtEnd'>

/** The whole query is in the key: a changed filter is another list, which starts at page 1. */
const listing =
  (identifier: string, kind: ListingKind, paging?: Paging) =>
  (query: CatalogueQuery): ProductSource => ({
    key: [identifier, query],
    fetchPage: page => getListing(kind, query, page),
    ...paging,
  })

const NO_PULL_AT_END: Paging = {reloadsAtEnd: false}

export const fetchListDetailCategory = listing('fetchListDetailCategory', 'category')
export const fetchListDetailBrand = listing('fetchListDetailBrand', 'brand', NO_PULL_AT_END)
export const fetchAllProduct = listing('fetchAllProduct', 'allProduct', NO_PULL_AT_END)
export const fetchSectionDetailProduct = listing(
  'fetchSectionDetailProduct',
  'section',
  NO_PULL_AT_END,
)

export const fetchListSearchProduct = listing('fetchListSearchProduct', 'search', {
  isLastPage: ({data}, page) => !(Number(data?.[0]?.total_page) > page),
})
