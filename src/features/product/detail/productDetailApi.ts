import {apiClient} from '@/core/api/clients'
import {MP_PRODUCT, MP_PRODUCT_RELEVAN, MP_PRODUCT_TERAKHIR, MP_REVIEW} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {each, flag, id, list, record, text, type Shaped} from '@/core/api/shape'
import {productShape} from '@/shared/product/ProductListItem'

/** The fields that only analytics carries are not named: they stay as they came. */
const productDetailShape = record({
  variation_id: id,
  ...each(text, 'variation_name', 'variation_url', 'brand_name'),
  product_image: list(text),
  /** Prices have thousands separators; the percentage is a decimal text. */
  ...each(text, 'variation_price_text', 'master_price_text', 'master_percentage'),
  ...each(text, 'variation_stock_text', 'min_order_text', 'terjual_text', 'product_rating'),
  ...each(text, 'tingkat_keberhasilan_text', 'service_time'),
  /** "1": the Instant label. */
  status_product_instant: flag,
  /** "Aktif": the Proses Kilat label. */
  variation_tenmin_status: text,
  /** Only the number 1 says that the member keeps it. */
  wishlist_status: flag,
  ...each(text, 'store_id', 'store_name', 'store_photo', 'store_slug', 'store_service_time'),
  /** "1": the store is open. */
  store_status: text,
  /** The store's owner. */
  ...each(text, 'member_id', 'member_code'),
  /** HTML, written by the seller. */
  ...each(text, 'description', 'trading_description'),
})

export type ProductDetailRecord = Shaped<typeof productDetailShape>

/** One review of a product or of a store. */
export const reviewShape = record(
  each(
    text,
    'review_id',
    'review_rating',
    'review_description',
    'member_name',
    'member_photo',
    'created',
  ),
)

export type ReviewRecord = Shaped<typeof reviewShape>

export const getProductDetail = (productid = '', slug = '') =>
  send(apiClient, {
    path: MP_PRODUCT,
    query: {id: productid, slug},
    expects: list(productDetailShape),
  })

export const getProductReview = (variationId: string) =>
  send(apiClient, {
    path: MP_REVIEW,
    query: {productid: variationId, page: 1, limit: 10},
    expects: list(reviewShape),
  })

export const getProductRelevan = (variationId: string) =>
  send(apiClient, {
    path: MP_PRODUCT_RELEVAN,
    query: {limit: 6, id: variationId},
    expects: list(productShape),
  })

export const postLastViewedProduct = ({token, variationId}: {token: string; variationId: string}) =>
  send(apiClient, {
    path: MP_PRODUCT_TERAKHIR,
    form: {productid: variationId},
    token,
    onFailure: 'serverBodyOrFailure',
  })
