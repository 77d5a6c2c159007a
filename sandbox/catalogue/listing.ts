import {rowOf, type Product} from './model.ts'
import {brands, variants} from './seed/taxonomy.ts'

/** What a listing is narrowed to. Whatever is absent lets every product through. */
export type Filter = {
  search?: string
  categoryId?: string
  brandId?: string
  groupId?: string
  serverId?: string
  variantName?: string
  minPrice?: number
  maxPrice?: number
  onlyTopRated?: boolean
  onlyInstant?: boolean
  onlyKilat?: boolean
}

export const SORT_FIELDS = ['terlaris', 'price', 'id'] as const

export type Sort = {by: (typeof SORT_FIELDS)[number]; direction: 'asc' | 'desc'}

export const BEST_SELLING: Sort = {by: 'terlaris', direction: 'desc'}

const TOP_RATING = 4

/** Whether every word of `search` is somewhere in `text`, whatever the case. */
export function hasWords(text: string, search: string) {
  const haystack = text.toLowerCase()
  return search
    .toLowerCase()
    .split(/\s+/)
    .every(word => haystack.includes(word))
}

const fits = (wanted: string | undefined, value: string | undefined) =>
  wanted === undefined || value === undefined || wanted === value

const passes = (product: Product, filter: Filter) =>
  fits(filter.categoryId, product.categoryId) &&
  fits(filter.brandId, product.brandId) &&
  fits(filter.groupId, product.groupId) &&
  fits(filter.serverId, product.serverId) &&
  fits(filter.variantName, rowOf(variants, product.variantId).name) &&
  product.price >= (filter.minPrice ?? 0) &&
  product.price <= (filter.maxPrice ?? Infinity) &&
  (!filter.onlyTopRated || product.rating >= TOP_RATING) &&
  (!filter.onlyInstant || product.isInstant) &&
  (!filter.onlyKilat || product.isKilat) &&
  (!filter.search ||
    hasWords(`${product.name} ${rowOf(brands, product.brandId).name}`, filter.search))

export const filterProducts = (products: Iterable<Product>, filter: Filter) =>
  Array.from(products).filter(product => passes(product, filter))

const SORT_KEYS: Record<Sort['by'], (product: Product) => number> = {
  terlaris: product => product.sold,
  price: product => product.price,
  id: product => Number(product.id),
}

/** Products that tie keep their order, so that none appears on two pages. */
export function sortProducts(products: Iterable<Product>, {by, direction}: Sort) {
  const keyOf = SORT_KEYS[by]
  const sign = direction === 'asc' ? 1 : -1
  return Array.from(products).sort((one, other) => sign * (keyOf(one) - keyOf(other)))
}

/** Deals the products out brand by brand, so that the biggest brand doesn't fill a whole row. */
export function mixBrands(products: Product[]) {
  const dealt = new Map<string, number>()
  return products
    .map(product => {
      const round = dealt.get(product.brandId) ?? 0
      dealt.set(product.brandId, round + 1)
      return {product, round}
    })
    .sort((one, other) => one.round - other.round)
    .map(({product}) => product)
}

export const discountPercent = ({price, listPrice}: Product) => (1 - price / listPrice) * 100
