import {isYes} from '@/core/api/shape'

import type {ProductListItem} from './ProductListItem'

type Having<Field extends keyof ProductListItem> = Pick<ProductListItem, Field>

const decimalOf = (text: string | undefined) => parseFloat(text ?? '') || 0

export const pictureOf = ({product_image}: Having<'product_image'>) =>
  (Array.isArray(product_image) ? product_image[0] : product_image) ?? ''

/** The route parameters that open the product's page. */
export const pageParamsOf = ({variation_slug: slug, id}: Having<'variation_slug' | 'id'>) =>
  slug ? {slug} : {productid: id}

export const isInstantProduct = (product: Having<'status_product_instant'>) =>
  product.status_product_instant === '1'

export const isKilatProduct = (
  product: Having<'variation_tenmin_status' | 'status_product_tenmin'>,
) => product.variation_tenmin_status === 'Aktif' || product.status_product_tenmin === '1'

export const priceLabel = (priceText: string | undefined) =>
  priceText ? `Rp ${priceText},-` : 'Rp -'

/** "12%" for a discount of 12.5. Undefined without a discount. */
export function discountLabel(product: Having<'master_percentage'>) {
  const percent = decimalOf(product.master_percentage)
  return percent > 0 ? `${Math.floor(percent)}%` : undefined
}

export const ratingOf = (product: Having<'product_rating'>) => decimalOf(product.product_rating)

export const isFlaggedNew = ({new_flag}: Having<'new_flag'>) => isYes(new_flag)

/** `Number` can't read a count with a unit ("1,2rb"), so such a product counts as sold. */
export const isUnsold = (product: Having<'terjual_text'>) => Number(product.terjual_text) < 1

/**
 * What a screen reader says for a card: everything that distinguishes two offers of the same
 * product.
 */
export function spokenLabel(item: ProductListItem) {
  const discount = discountLabel(item)
  const facts = [
    item.variation_name,
    item.brand_name,
    priceLabel(item.variation_price_text),
    discount && `diskon ${discount}`,
    isInstantProduct(item) && 'Instant',
    isKilatProduct(item) && 'Proses Kilat',
    item.store_name,
  ]
  return facts.filter(Boolean).join(', ')
}
