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

type Paging = Pick<ProductSource, 'isLastPage' | 'reloadsAtEnd'>

/** The whole query is in the key: a changed filter is another list, which starts at page 1. */
const listing =
  (identifier: string, getPage: ListingGetter, paging?: Paging) =>
  (query: CatalogueQuery): ProductSource => ({
    key: [identifier, query],
    fetchPage: page => getPage(query, page),
    ...paging,
  })

const NO_PULL_AT_END: Paging = {reloadsAtEnd: false}

export const fetchListDetailCategory = listing('fetchListDetailCategory', getProduct)
export const fetchListDetailBrand = listing('fetchListDetailBrand', getProductBrand, NO_PULL_AT_END)
export const fetchAllProduct = listing('fetchAllProduct', getAllProduct, NO_PULL_AT_END)
export const fetchSectionDetailProduct = listing(
  'fetchSectionDetailProduct',
  getSectionDetailProduct,
  NO_PULL_AT_END,
)

export const fetchListSearchProduct = listing(
  'fetchListSearchProduct',
  getListSearchProductByObject,
  {
    isLastPage: ({data}, page) => !(Number(data?.[0]?.total_page) > page),
  },
)
