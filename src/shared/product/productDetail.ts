import {apiClient} from '@/core/api/clients'
import {MP_PRODUCT} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {each, flag, id, list, record, text, type Shaped} from '@/core/api/shape'

/** Fields that only analytics uses are not listed, but they are kept as the server sent them. */
const productDetailShape = record({
  variation_id: id,
  ...each(text, 'variation_name', 'variation_url', 'brand_name'),
  product_image: list(text),
  /** Prices have thousands separators; the percentage is a decimal text. */
  ...each(text, 'variation_price_text', 'master_price_text', 'master_percentage'),
  ...each(text, 'variation_stock_text', 'min_order_text', 'terjual_text', 'product_rating'),
  ...each(text, 'tingkat_keberhasilan_text', 'service_time'),
  /** "1" gives the product the Instant label. */
  status_product_instant: flag,
  /** "Aktif" gives the product the Proses Kilat label. */
  variation_tenmin_status: text,
  /** The number 1 means that the product is on the member's wishlist. The text "1" does not. */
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

type ProductQuery = {productid?: string; slug?: string}

async function getProductDetail({productid = '', slug = ''}: ProductQuery) {
  // With neither an id nor a slug, the server may answer with all products.
  if (!productid && !slug) return {status: true, data: []}

  return send(apiClient, {
    path: MP_PRODUCT,
    query: {id: slug ? '' : productid, slug},
    expects: list(productDetailShape),
  })
}

/**
 * How long a page can use the product that `askAhead` has requested. After that, the price may be
 * old.
 */
const TAP_LIMIT_MS = 1000

let ahead: {of: ProductQuery; atMs: number; answer: ReturnType<typeof getProductDetail>} | undefined

function answerAhead({productid, slug}: ProductQuery) {
  if (!ahead || performance.now() - ahead.atMs > TAP_LIMIT_MS) return undefined
  return ahead.of.productid === productid && ahead.of.slug === slug ? ahead.answer : undefined
}

/** Requests a product before its page opens. The page then gets this answer from `askForPage`. */
export function askAhead(of: ProductQuery) {
  if (!answerAhead(of)) ahead = {of, atMs: performance.now(), answer: getProductDetail(of)}
}

/** Two touches within this time count as swiping through a list. */
const SWIPING_MS = 1500

let touchedAtMs = -Infinity

/**
 * Call it when a finger touches a product's card, to request the product before its page opens. A
 * touch soon after another is mostly a swipe, and requests nothing.
 */
export function askOnTouch(of: ProductQuery) {
  const isSwiping = performance.now() - touchedAtMs < SWIPING_MS
  touchedAtMs = performance.now()
  if (!isSwiping) askAhead(of)
}

/** Returns the answer for a product's page: the one that `askAhead` has requested, or a new one. */
export function askForPage(of: ProductQuery) {
  const answer = answerAhead(of) ?? getProductDetail(of)
  ahead = undefined
  return answer
}
