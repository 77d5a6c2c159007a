// Turns products and cart lines into the records that purchase events carry.

type Field = string | number | null

/**
 * `getProduct` copies these without reading them. A field that the product lacks still becomes a
 * key of the record, with the value undefined.
 */
const COPIED_PRODUCT_FIELDS = [
  'id',
  'variation_id',
  'variation_name',
  'wishlist_status',
  'variation_instant_status',
  'variation_tenmin_status',
  'category_id',
  'category_name',
  'brand_id',
  'brand_name',
  'brand_icon',
  'store_id',
  'store_name',
  'variation_price_text',
  'price_text',
  'terjual',
  'variation_discount',
] as const

type Product = Partial<
  Record<
    | (typeof COPIED_PRODUCT_FIELDS)[number]
    | 'master_percentage'
    | 'master_price'
    | 'variation_price',
    unknown
  >
>

type CartLine = {
  id?: Field
  /**
   * Only the text "1" counts as ticked: `getSelectedCart` compares strictly, so a line with the
   * number 1 is left out.
   */
  checked?: Field
  brand_id?: Field
  brand_name?: Field
  product_name?: Field
  product_price?: Field
  product_price_text?: Field
  product_qty?: Field
  product_variation_id?: Field
}

/**
 * Reads the number at the start of a text: "12 pcs" gives 12. Null, undefined and texts that don't
 * begin with a number give NaN.
 */
const leadingNumber = (value: unknown) => Number.parseFloat(String(value))

/**
 * `terjual` and `variation_discount` travel twice, as they came and as a number under a `_new`
 * name, while `master_price` and `variation_price` travel only as numbers.
 */
export function getProduct(product: Product | null | undefined): Record<string, unknown> {
  if (!product) return {}

  return {
    ...Object.fromEntries(COPIED_PRODUCT_FIELDS.map(field => [field, product[field]])),
    discount: product.master_percentage,
    terjual_new: leadingNumber(product.terjual),
    variation_discount_new: leadingNumber(product.variation_discount),
    discount_new: leadingNumber(product.master_percentage),
    master_price: leadingNumber(product.master_price),
    variation_price: leadingNumber(product.variation_price),
    status: 'Ready Stock',
  }
}

const toCartItem = (line: CartLine) => ({
  quantity: line.product_qty,
  item_variant: line.product_variation_id,
  item_name: line.product_name,
  item_id: line.id,
  item_brand: line.brand_id,
  item_category: line.brand_name,
  price: line.product_price_text,
})

/** The products that are ticked in the cart, as items of an analytics event. */
export const getSelectedCart = (lines: readonly CartLine[] | null | undefined) =>
  (lines ?? []).filter(line => line.checked === '1').map(toCartItem)

/**
 * Ignores `checked`, unlike `getSelectedCart`. `price` stays a text, and `product_price` adds the
 * number.
 */
export const getBuyNowProduct = (line: CartLine | null | undefined) =>
  line ? {...toCartItem(line), product_price: leadingNumber(line.product_price)} : {}
