/*
 * Holds the requests for the seller's own products: the paged list, the choices for its filters,
 * the deletion and the change of a price or stock. The shapes describe the expected answers and
 * also yield the row and choice types, so a field is declared once for both. The tasks that call
 * these functions judge the answers and update the loaded rows.
 */
import {apiClient} from '@/core/api/clients'
import {
  MP_PRODUCT_DELETE,
  MP_PRODUCT_UPDATE_PARTIAL,
  STORE_BRAND,
  STORE_CATEGORY,
  STORE_MY_PRODUCT,
} from '@/core/api/endpoints'
import {send, sendPaged} from '@/core/api/send'
import {each, id, list, number, record, text, type Shaped} from '@/core/api/shape'

/**
 * Rows and the answer to a quick edit share these fields, so the answer can renew the lock of a
 * row without a reload.
 */
const priceLockFields = {
  /** Above 0 while the price is locked after a change. */
  variation_price_time: number,
  variation_price_time_expired: text,
}

const rowShape = record({
  variation_id: id,
  ...each(text, 'name', 'product_image', 'variation_price_text'),
  ...each(text, 'variation_stock', 'variation_stock_text'),
  /**
   * `variation_instant_status` is "Aktif" for an Instant variation, and `status_product_tenmin` is
   * "1" for a Proses Kilat one.
   */
  ...each(text, 'variation_instant_status', 'status_product_tenmin'),
  ...priceLockFields,
})

const choiceShape = record({id, name: text})

/** One variation of the store's own goods. */
export type MyProductRow = Shaped<typeof rowShape>
export type FilterChoice = Shaped<typeof choiceShape>

export type MyProductFilters = {
  /** An id, or "" for all. */
  category: string
  brand: string
  /** "1" lists only products that need restocking. "0" and "" list all. */
  stock: string
  instant: boolean
  kilat: boolean
}

export type MyProductQuery = MyProductFilters & {search: string; memberId: string}

/**
 * The flags go out as 0 or 1. `Number` turns both "" and "0" of `stock` into 0, and "1" into 1.
 */
export const getMyProductList = (query: MyProductQuery, page: number) =>
  sendPaged(apiClient, {
    path: STORE_MY_PRODUCT,
    query: {
      page,
      limit: 15,
      searchby: 'name',
      search: query.search,
      instant: Number(query.instant),
      tenmin: Number(query.kilat),
      memberid: query.memberId,
      category: query.category,
      brand: query.brand,
      is_stock: Number(query.stock),
    },
    rows: rowShape,
    onFailure: 'outcome',
  })

const getChoices = (path: string) => (memberId: string) =>
  send(apiClient, {path, query: {page: 1, limit: 15, store: memberId}, expects: list(choiceShape)})

export const getCategoryMyProduct = getChoices(STORE_CATEGORY)
export const getBrandMyProduct = getChoices(STORE_BRAND)

export const fetchDeleteProduct = (variationId: string) =>
  send(apiClient, {
    path: MP_PRODUCT_DELETE,
    query: {id: variationId},
    acceptsAnySuccess: true,
    onFailure: 'outcome',
  })

/**
 * `'stock' in change` tells the two kinds apart, so a change should carry a single field.
 */
export type PartialChange = {price: number} | {stock: number}

/**
 * Sends the id and the changed field alone, for example a `price` of 12500. The other value stays
 * out of the form, so an outdated row can't overwrite it.
 */
export const updatePartial = (variationId: string, change: PartialChange) =>
  send(apiClient, {
    path: MP_PRODUCT_UPDATE_PARTIAL,
    form: {id: variationId, ...change},
    expects: record(priceLockFields),
    onFailure: 'outcome',
  })
