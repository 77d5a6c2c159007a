import {apiClient} from '@/core/api/clients'
import {MP_PRODUCT_SEARCH} from '@/core/api/endpoints'
import {send} from '@/core/api/send'

export type SearchHit = {id: string | number; name: string; photo?: string}
export type StoreHit = SearchHit & {slug: string}
export type SearchHits = {brand?: SearchHit[]; store?: StoreHit[]}

/** The brands and stores whose names match. */
export const getSearch = (search: string) =>
  send<SearchHits>(apiClient, {path: MP_PRODUCT_SEARCH, query: {search, limit: 10}})
