import {encodeSegment} from '@/core/api/requestParts'
import {CORE_MARKET} from '@/core/environment'

import type {StoreProfile} from './storeProfileApi'

export const isInactive = (store: Pick<StoreProfile, 'store_status'>) => store.store_status === '0'

type Figures = Pick<
  StoreProfile,
  'rating_count' | 'product_count' | 'product_sold_count' | 'persentase_count'
>

export const figuresOf = (store: Figures) => [
  {label: 'Rating', value: `${store.rating_count.toFixed(1)}/5.0`},
  {label: 'Produk', value: store.product_count || '0'},
  {label: 'Terjual', value: store.product_sold_count || '0'},
  // Some answers already hold the "%".
  {label: 'Sukses', value: `${store.persentase_count.replace('%', '') || '0'}%`},
]

/**
 * The link to share, before it is shortened. Its `type` and `value` tell the app to open the store.
 */
export function storeLink(store: Pick<StoreProfile, 'store_url'>) {
  const slug = encodeSegment(store.store_url)
  return `${CORE_MARKET}/store/${slug}?type=store&value=${slug}`
}
