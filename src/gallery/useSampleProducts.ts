/*
 * Gives the shared paged-list hook a key and a way to fetch one page by its number.
 */
import {apiClient} from '@/core/api/clients'
import {MP_PRODUCT_TERBARU} from '@/core/api/endpoints'
import {sendPaged} from '@/core/api/send'
import {usePagedList} from '@/core/query/usePagedList'
import {productShape} from '@/shared/product/ProductListItem'

/** The server's newest products, to fill the gallery's product cards. */
export const useSampleProducts = (limit: number) =>
  usePagedList({
    key: ['galleryProducts', limit],
    // `limit` goes out with each page and is also in the key, which tells lists of different sizes
    // apart.
    fetchPage: page =>
      sendPaged(apiClient, {path: MP_PRODUCT_TERBARU, query: {page, limit}, rows: productShape}),
  })
