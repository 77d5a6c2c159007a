import type {Profile} from '@/core/member/types'
import {ratingOf} from '@/shared/product/productFacts'

import type {ProductDetailRecord} from './productDetailApi'

type Having<Field extends keyof ProductDetailRecord> = Pick<ProductDetailRecord, Field>

export const productName = (product: Having<'brand_name' | 'variation_name'>) =>
  `${product.brand_name} ${product.variation_name}`

/** The store card and the reviews' tab show a product rated 4.8 as 4. */
export const wholeRating = (product: Having<'product_rating'>) => Math.trunc(ratingOf(product))

export const hasKilatLabel = (product: Having<'variation_tenmin_status'>) =>
  product.variation_tenmin_status === 'Aktif'

export const isOnWishlist = (product: Having<'wishlist_status'>) => product.wishlist_status === 1

/** False for guests, who have no profile, and for members without a store. */
export const isOwnProduct = (
  product: Having<'store_id'>,
  profile: Pick<Profile, 'store_id'> | null,
) => Boolean(profile?.store_id) && profile?.store_id === product.store_id

/**
 * The link to share, before it is shortened. Its `type` and `value` tell the app which page to
 * open.
 */
export function productLink(product: Having<'variation_url' | 'variation_id'>, slug?: string) {
  const type = slug ? 'product-slug' : 'product-productid'
  const value = encodeURIComponent(slug || product.variation_id)
  return `${product.variation_url}?type=${type}&value=${value}`
}
