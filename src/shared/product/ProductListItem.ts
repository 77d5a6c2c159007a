import {
  each,
  either,
  flag,
  list,
  optional,
  optionalText,
  record,
  text,
  type Shaped,
} from '@/core/api/shape'

/** The fields of a product in any list of products. The server calls a product a variation. */
export const productFields = {
  /** The product's page opens by its slug, or by its id when there is no slug. */
  ...each(text, 'variation_slug', 'id'),
  variation_name: text,
  brand_id: text,
  brand_name: text,
  store_name: text,
  /** One picture, or a list of which the first is shown. */
  product_image: optional(either(text, list(text))),
  /** With thousands separators: "10.000". */
  variation_price_text: text,
  /** The price before the discount. */
  master_price_text: optionalText,
  /** The discount in percent: "12.5", and "0" without one. */
  master_percentage: optionalText,
  product_rating: optionalText,
  /** The number sold, possibly with a unit: "1,2rb". */
  terjual_text: optionalText,
  new_flag: flag,
  /** "1" gives the product the Instant label. */
  status_product_instant: flag,
  /** "Aktif" gives the product the Proses Kilat label. */
  variation_tenmin_status: optionalText,
  /** "1" gives the product the Proses Kilat label too, whatever `variation_tenmin_status` says. */
  status_product_tenmin: flag,
  /** The typical processing time: "5 menit". */
  service_time: optionalText,
}

export const productShape = record(productFields)
export type ProductListItem = Shaped<typeof productShape>
