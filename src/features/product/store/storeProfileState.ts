import type {FetchSource} from '@/core/query/useFetched'
import type {PagedListSource} from '@/core/query/usePagedList'
import type {ProductListItem} from '@/shared/product/ProductListItem'

import type {ReviewRecord} from '../detail/productDetailApi'
import type {StoreFilters} from './filters'
import {
  getBrandStore,
  getCategoryStore,
  getProductStore,
  getReview,
  getStoreProfileSlug,
  type StoreOption,
  type StoreProfile,
} from './storeProfileApi'

/** Everything that a store's page shows, except the products. */
export type StorePage = {
  slug: string
  profile: StoreProfile
  categories: StoreOption[]
  brands: StoreOption[]
  /** Absent when they failed to load. */
  reviews: ReviewRecord[] | undefined
}

/** If there is no such store, the status is "ready" and `data` is undefined. */
export const fetchProfileStoreMarketplace = (slug: string): FetchSource<StorePage> => ({
  key: ['fetchProfileStoreMarketplace', slug],
  async fetch() {
    const answer = await getStoreProfileSlug(slug)
    const profile = answer?.data
    const categories = (profile && (await getCategoryStore(profile.member_id))?.data) ?? []
    const brands = (profile && (await getBrandStore(profile.member_id))?.data) ?? []
    const reviewAnswer = await getReview(slug)
    const reviews = reviewAnswer && (reviewAnswer.data ?? [])

    return answer && {status: true, data: profile && {slug, profile, categories, brands, reviews}}
  },
})

/**
 * The store's profile for a card, without the categories, brands and reviews that the store's page
 * shows.
 */
export const fetchStoreProfile = (slug: string): FetchSource<StoreProfile> => ({
  key: ['fetchStoreProfile', slug],
  fetch: () => getStoreProfileSlug(slug),
})

export const fetchProductStore = (
  slug: string,
  filters: StoreFilters,
): PagedListSource<ProductListItem> => ({
  key: ['fetchProductStore', slug, filters],
  fetchPage: page => getProductStore(slug, filters, page),
})
