import {apiClient} from '@/core/api/clients'
import {MP_PRODUCT} from '@/core/api/endpoints'
import {send} from '@/core/api/send'
import {each, flag, id, list, record, text, type Shaped} from '@/core/api/shape'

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

type Question = {productid?: string; slug?: string}

async function getProductDetail({productid = '', slug = ''}: Question) {
  // Asked for neither, the same address may list all products, and the page would show the first.
  if (!productid && !slug) return {status: true, data: []}

  return send(apiClient, {
    path: MP_PRODUCT,
    query: {id: slug ? '' : productid, slug},
    expects: list(productDetailShape),
  })
}

/** A finger that rests for longer opens a page that asks anew, and so never shows an old price. */
const TAP_LIMIT_MS = 1000

let ahead: {of: Question; atMs: number; answer: ReturnType<typeof getProductDetail>} | undefined

function answerAhead({productid, slug}: Question) {
  if (!ahead || performance.now() - ahead.atMs > TAP_LIMIT_MS) return undefined
  return ahead.of.productid === productid && ahead.of.slug === slug ? ahead.answer : undefined
}

/** Asks for a product as soon as its page is first drawn, unless its card has asked already. */
export function askAhead(of: Question) {
  if (!answerAhead(of)) ahead = {of, atMs: performance.now(), answer: getProductDetail(of)}
}

/** Whoever swipes through a list touches a card at least this often. */
const SWIPING_MS = 1500

let touchedAtMs = -Infinity

/**
 * Asks when a finger comes down on a card, before it is known to be a tap. One touch soon after another
 * is mostly a swipe, and would trouble the server with a question for nobody.
 */
export function askOnTouch(of: Question) {
  const isSwiping = performance.now() - touchedAtMs < SWIPING_MS
  touchedAtMs = performance.now()
  if (!isSwiping) askAhead(of)
}

/** The answer that is on its way already, for one page and once; else that to a new question. */
export function askForPage(of: Question) {
  const answer = answerAhead(of) ?? getProductDetail(of)
  ahead = undefined
  return answer
}
