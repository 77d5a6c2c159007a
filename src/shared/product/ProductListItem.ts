/** One product variation, as every list of products carries it. Numbers come as texts. */
export type ProductListItem = {
  id: string
  variation_slug: string
  variation_name: string
  brand_id: string
  brand_name: string
  store_name: string
  /** Of a list, the first is shown. */
  product_image?: string | string[] | null
  /** With thousands separators: "10.000". */
  variation_price_text: string
  /** The price before the discount. */
  master_price_text?: string
  /** The discount in percent: "12.5", and "0" without one. */
  master_percentage?: string
  product_rating?: string
  /** The number sold, possibly with a unit: "1,2rb". */
  terjual_text?: string
  new_flag?: boolean | number | string | null
  /** "1": the Instant label. */
  status_product_instant?: string
  /** "Aktif": the Proses Kilat label. */
  variation_tenmin_status?: string
  /** "1": the Proses Kilat label too. */
  status_product_tenmin?: string
  /** The typical processing time: "5 menit". */
  service_time?: string | null
}
