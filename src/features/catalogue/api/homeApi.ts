import {apiClient} from '@/core/api/clients'
import {
  MP_BANNER,
  MP_CATEGORY,
  MP_PRODUCT_RECOMMENDATION,
  MP_PRODUCT_TERAKHIR,
  MP_PRODUCT_TERBARU,
  MP_PRODUCT_TERLARIS,
  MP_PRODUCT_TERMURAH,
  MP_SECTION,
  MP_SECTION_DETAIL,
} from '@/core/api/endpoints'
import {send, sendPaged} from '@/core/api/send'

import type {
  BrandRecord,
  CategoryRecord,
  HomeBannerItem,
  ListedProduct,
  MarketplaceSection,
} from './types'

const onFailure = 'serverBody'

export const getBanner = () => send<HomeBannerItem[]>(apiClient, {path: MP_BANNER, onFailure})

export const getCategory = () => send<CategoryRecord[]>(apiClient, {path: MP_CATEGORY, onFailure})

export const getSectionParam = (page: number) =>
  sendPaged<MarketplaceSection>(apiClient, {
    path: MP_SECTION,
    query: {page, limit: 4, detlimit: 12},
    onFailure,
  })

/** The brands of a section. */
export const getSectionDetail = (page: number, slug: string, search: string) =>
  sendPaged<BrandRecord>(apiClient, {
    path: MP_SECTION_DETAIL,
    query: {page, limit: 50, slug, searchby: 'name', search},
    onFailure,
  })

const rail = (path: string) => (page: number, token?: string) =>
  sendPaged<ListedProduct>(apiClient, {path, query: {limit: 10, page}, token, onFailure})

export const getRecommendationProduct = rail(MP_PRODUCT_RECOMMENDATION)
export const getNewProduct = rail(MP_PRODUCT_TERBARU)
export const getHotProduct = rail(MP_PRODUCT_TERLARIS)
export const getCheapestProduct = rail(MP_PRODUCT_TERMURAH)
export const getLastViewedProduct = rail(MP_PRODUCT_TERAKHIR)
