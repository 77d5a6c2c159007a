import {oneOf} from '../frame/read.ts'
import {SORT_FIELDS, type Filter, type Sort} from './listing.ts'

/**
 * The fields in each request for a filtered listing. The category is not among them, since its
 * field has a different name in each listing.
 */
export const LISTING_FIELDS = [
  'page',
  'limit',
  'sortby',
  'sorttype',
  'search',
  'searchby',
  'min',
  'max',
  'top_star',
  'brand',
  'group',
  'variant',
  'server',
  'instant',
  'tenmin',
] as const

export type ListingQuery = Record<(typeof LISTING_FIELDS)[number], string>

/** Both an empty id and "0" mean "all". */
export const chosenId = (id: string | undefined) => (id === '' || id === '0' ? undefined : id)

/** A bound arrives as the shopper typed it: "10.000" is a price, "murah" is no bound at all. */
function priceBound(typed: string) {
  const digits = typed.trim().replaceAll('.', '')
  return /^\d+$/.test(digits) ? Number(digits) : undefined
}

export function searchOf(query: {search: string; searchby: string}) {
  oneOf(query, 'searchby', ['name'])
  return query.search
}

export const filterOf = (query: ListingQuery, categoryId: string | undefined): Filter => ({
  search: searchOf(query),
  categoryId: chosenId(categoryId),
  brandId: chosenId(query.brand),
  groupId: chosenId(query.group),
  serverId: chosenId(query.server),
  variantName: query.variant || undefined,
  minPrice: priceBound(query.min),
  maxPrice: priceBound(query.max),
  onlyTopRated: oneOf(query, 'top_star', ['true', 'false']) === 'true',
  onlyInstant: oneOf(query, 'instant', ['0', '1']) === '1',
  onlyKilat: oneOf(query, 'tenmin', ['0', '1']) === '1',
})

export const sortOf = (query: ListingQuery): Sort => ({
  by: oneOf(query, 'sortby', SORT_FIELDS),
  direction: oneOf(query, 'sorttype', ['asc', 'desc']),
})
