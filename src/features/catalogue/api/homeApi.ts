/*
 * Requests what the marketplace home shows: banners, categories, sections, the brands of one
 * section, and the product rails. Banners and categories come as whole lists through `send`, while
 * the others go page by page through `sendPaged`. All of them share one way of reporting failures.
 */
import {list} from '@/core/api/shape'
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

import {brandShape, categoryShape, homeBannerShape, listedProductShape, sectionShape} from './types'

/**
 * Every request below takes this through the shorthand property, so a change here alters what all
 * their callers get on failure.
 */
const onFailure = 'outcome'

export const getBanner = () =>
  send(apiClient, {path: MP_BANNER, onFailure, expects: list(homeBannerShape)})

export const getCategory = () =>
  send(apiClient, {path: MP_CATEGORY, onFailure, expects: list(categoryShape)})

export const getSectionParam = (page: number) =>
  sendPaged(apiClient, {
    path: MP_SECTION,
    query: {page, limit: 4, detlimit: 12},
    onFailure,
    rows: sectionShape,
  })

/** The brands of a section. */
export const getSectionDetail = (page: number, slug: string, search: string) =>
  sendPaged(apiClient, {
    path: MP_SECTION_DETAIL,
    query: {page, limit: 50, slug, searchby: 'name', search},
    onFailure,
    rows: brandShape,
  })

/**
 * Fixes the path first and returns the getter that takes the page and an optional token. Page 2
 * gives `?limit=10&page=2`.
 */
const rail = (path: string) => (page: number, token?: string) =>
  sendPaged(apiClient, {path, query: {limit: 10, page}, token, onFailure, rows: listedProductShape})

export const getRecommendationProduct = rail(MP_PRODUCT_RECOMMENDATION)
export const getNewProduct = rail(MP_PRODUCT_TERBARU)
export const getHotProduct = rail(MP_PRODUCT_TERLARIS)
export const getCheapestProduct = rail(MP_PRODUCT_TERMURAH)
export const getLastViewedProduct = rail(MP_PRODUCT_TERAKHIR)
