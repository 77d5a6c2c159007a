import {apiClient} from '@/core/api/clients'
import {
  MP_REVIEW,
  STORE_BRAND,
  STORE_CATEGORY,
  STORE_PRODUCT,
  STORE_PROFILE_SLUG,
} from '@/core/api/endpoints'
import {encodeFields} from '@/core/api/requestParts'
import {send, sendPaged} from '@/core/api/send'
import {each, id, list, number, record, text, type Shaped} from '@/core/api/shape'
import {chosenId} from '@/shared/listing/choices'
import {productShape} from '@/shared/product/ProductListItem'

import {reviewShape} from '../detail/productDetailApi'
import type {StoreFilters} from './filters'

const storeShape = record({
  /**
   * The store's owner. `member_code` is the id under which the owner's online status is stored
   * (`usePresence`).
   */
  ...each(text, 'member_id', 'member_code'),
  ...each(text, 'store_name', 'store_slogan', 'store_cover', 'store_photo'),
  /** The store's slug. */
  store_url: text,
  /**
   * `store_status` is "0" for an inactive store, and `store_status_text` is "Buka" for an open one.
   */
  ...each(text, 'store_status', 'store_status_text'),
  /** The average rating, in spite of its name. */
  rating_count: number,
  ...each(text, 'product_count', 'product_sold_count', 'persentase_count', 'service_time'),
})

const optionShape = record({id, name: text})

export type StoreProfile = Shaped<typeof storeShape>
export type StoreOption = Shaped<typeof optionShape>

export const getStoreProfileSlug = (slug: string) =>
  send(apiClient, {path: `${STORE_PROFILE_SLUG}?&${encodeFields({slug})}`, expects: storeShape})

const getOptions = (path: string) => (ownerId: string) =>
  send(apiClient, {path, query: {page: 1, limit: 25, store: ownerId}, expects: list(optionShape)})

export const getCategoryStore = getOptions(STORE_CATEGORY)
export const getBrandStore = getOptions(STORE_BRAND)

/** All of a store's reviews, in one answer. */
export const getReview = (slug: string) =>
  send(apiClient, {path: `${MP_REVIEW}/listslug`, query: {store: slug}, expects: list(reviewShape)})

export const getProductStore = (slug: string, filters: StoreFilters, page: number) =>
  sendPaged(apiClient, {
    path: STORE_PRODUCT,
    query: {
      page,
      limit: 12,
      sorttype: filters.sort.sorttype,
      sortby: filters.sort.sortby,
      store: slug,
      // A store's page has no price filter.
      min: '',
      max: '',
      top_star: filters.star,
      searchby: 'name',
      search: filters.search,
      filtercat: chosenId(filters.category.id),
      brand: chosenId(filters.brand.id),
      tenmin: Number(filters.kilat),
      instant: Number(filters.instant),
    },
    rows: productShape,
  })
