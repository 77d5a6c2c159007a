/*
 * Requests one page of up to ten Quellip brands for a search text, with `brandShape` describing
 * the rows.
 */
import {apiClient} from '@/core/api/clients'
import {MP_QUELLIP_BRANDS} from '@/core/api/endpoints'
import {sendPaged} from '@/core/api/send'

import {brandShape} from '../api/types'

export const getQuellipBrands = (page: number, search: string) =>
  sendPaged(apiClient, {
    path: MP_QUELLIP_BRANDS,
    query: {page, limit: 10, search},
    rows: brandShape,
  })
