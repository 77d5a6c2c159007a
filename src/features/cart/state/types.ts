import {
  each,
  flag,
  id,
  list,
  number,
  record,
  sometimes,
  text,
  type Shape,
  type Shaped,
} from '@/core/api/shape'

/** An id that keeps its type: it goes back to the server inside JSON, where 7 and "7" differ. */
const idAsSent: Shape<string | number> = {
  read: sent => (typeof sent === 'string' || typeof sent === 'number' ? sent : undefined),
  fallback: () => '',
}

const cartProductShape = record({
  id,
  product_variation_id: idAsSent,
  wishlist_status: flag,
  isLast: flag,
  ...each(number, 'product_price', 'master_price', 'master_percentage'),
  ...each(number, 'product_qty', 'product_stock'),
  ...each(text, 'product_name', 'product_photo', 'product_description', 'product_category_name'),
  ...each(text, 'product_price_text', 'master_price_text', 'product_qty_text'),
  ...each(text, 'checked', 'notes', 'productdetail_placeholder', 'brand_id', 'brand_name'),
  ...each(text, 'variation_slug', 'variation_tenmin_status'),
  ...each(text, 'status_product_instant', 'status_product_tenmin'),
  ...each(text, 'transaction_id', 'transaction_date', 'transaction_signature'),
  /**
   * Only a buy-now line has this field. The web checkout's URL is signed with exactly this text.
   */
  transaction_subtotal: sometimes(text),
})

export const cartStoreShape = record({
  ...each(text, 'store_id', 'store_i', 'store_name', 'store_photo', 'store_url', 'store_status'),
  check_all: flag,
  store_total: number,
  products: list(cartProductShape),
})

export const splitCartShape = record({
  ...each(list(cartStoreShape), 'ready_stock', 'out_of_stock', 'store_closed'),
  layanan_fee: list(record(each(number, 'layanan_fee', 'layanan_streak_fee'))),
})

/** One line of a cart. */
export type CartProductRecord = Shaped<typeof cartProductShape>
/** One store in the cart, with its lines. */
export type CartStoreRecord = Shaped<typeof cartStoreShape>
export type RevampCartReply = Shaped<typeof splitCartShape>
/** The whole cart, with which every cart endpoint answers. */
export type CartReply = CartStoreRecord[] | RevampCartReply
