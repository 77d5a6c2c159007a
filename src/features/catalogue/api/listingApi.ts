/*
 * Requests pages of products for the five kinds of listing, and the defaults of a brand's page. A
 * `CatalogueQuery` is first translated into the server's field names; then the entry in `LISTINGS`
 * picks the fields, their order and any special formats for its endpoint. `getterOf` turns such an
 * entry into a getter, so a new listing needs only an entry and an export.
 */
import {apiClient} from '@/core/api/clients'
import {
  MP_PRODUCT,
  MP_PRODUCT_BRAND,
  MP_PRODUCT_CATEGORY,
  MP_SECTION_DETAIL,
} from '@/core/api/endpoints'
import type {PlainFields} from '@/core/api/requestParts'
import {sendPaged} from '@/core/api/send'
import {ALL_ID, chosenId} from '@/shared/listing/choices'

import {brandDefaultsShape, listedProductShape, type CatalogueQuery} from './types'

/**
 * The category is offered under two names because endpoints differ: search and all products take
 * `filtercat`, category and section take `category`. No listing names both.
 */
const fieldsOf = (query: CatalogueQuery) => ({
  search: query.query,
  searchby: 'name',
  sortby: query.sortby,
  sorttype: query.sorter,
  top_star: query.rating,
  min: query.minPrice,
  max: query.maxPrice,
  category: query.category,
  filtercat: query.category,
  brand: query.brand,
  group: query.group,
  variant: query.variant,
  server: query.server,
  instant: query.filterInstant,
  tenmin: query.filterKilat,
  slug: query.slug,
})

/**
 * Limits an entry's `fields` to names that have a value, so a misspelt field fails to compile.
 */
type Field = keyof ReturnType<typeof fieldsOf> | 'page' | 'limit'

type Listing = {
  path: string
  limit: number
  /** The fields that the endpoint takes, in the order in which they are sent. */
  fields: Field[]
  /** The fields that this endpoint expects in a format of its own. */
  ownFields?: (query: CatalogueQuery) => PlainFields
}

// prettier-ignore
const LISTINGS = {
  search: {
    path: MP_PRODUCT,
    limit: 21,
    fields: [
      'page', 'search', 'sortby', 'sorttype', 'top_star', 'min', 'max', 'filtercat', 'searchby',
      'limit', 'instant', 'tenmin', 'group', 'variant', 'server', 'brand',
    ],
    // Search gets the rating as "1" or "0", where the other listings send true or false.
    ownFields: ({rating}) => ({top_star: rating ? '1' : '0'}),
  },
  allProduct: {
    path: MP_PRODUCT,
    limit: 21,
    fields: [
      'page', 'search', 'sortby', 'sorttype', 'top_star', 'min', 'max', 'searchby', 'limit',
      'instant', 'tenmin', 'group', 'variant', 'server', 'brand', 'filtercat',
    ],
  },
  category: {
    path: MP_PRODUCT_CATEGORY,
    limit: 12,
    fields: [
      'limit', 'page', 'sorttype', 'sortby', 'category', 'min', 'max', 'top_star', 'searchby',
      'search', 'brand', 'group', 'variant', 'server', 'instant', 'tenmin',
    ],
  },
  brand: {
    path: MP_PRODUCT_BRAND,
    limit: 12,
    fields: [
      'limit', 'page', 'sorttype', 'sortby', 'brand', 'min', 'max', 'top_star', 'searchby',
      'search', 'group', 'variant', 'server', 'tenmin', 'instant',
    ],
    // This endpoint has no category field, so the category travels inside the brand: category "12"
    // and brand "345" give "12-345", while category "0" leaves "345". An empty group or server is
    // sent as the id for all, not as empty text.
    ownFields: ({category, brand, group, server}) => ({
      brand: chosenId(category) ? `${category}-${brand}` : brand,
      group: group || ALL_ID,
      server: server || ALL_ID,
    }),
  },
  section: {
    path: MP_SECTION_DETAIL,
    limit: 12,
    fields: [
      'page', 'limit', 'sorttype', 'sortby', 'slug', 'min', 'max', 'top_star', 'searchby',
      'search', 'group', 'variant', 'server', 'category', 'brand', 'tenmin', 'instant',
    ],
  },
} satisfies Record<string, Listing>

const getterOf =
  ({path, limit, fields, ownFields}: Listing) =>
  (query: CatalogueQuery, page = 1) => {
    // Later entries win, so an endpoint's own formats replace the common ones, and neither can
    // replace the page or the limit.
    const values = {...fieldsOf(query), ...ownFields?.(query), page, limit}
    // Rebuilding the object from `fields` both drops what the endpoint doesn't take and sets the
    // order, since an object keeps its text keys in the order they were added. Setting `page`
    // again below keeps its place.
    const ordered = Object.fromEntries(fields.map(field => [field, values[field]]))
    return sendPaged(apiClient, {path, query: {...ordered, page}, rows: listedProductShape})
  }

export type ListingGetter = ReturnType<typeof getterOf>

export const getListSearchProductByObject = getterOf(LISTINGS.search)
export const getAllProduct = getterOf(LISTINGS.allProduct)
export const getProduct = getterOf(LISTINGS.category)
export const getProductBrand = getterOf(LISTINGS.brand)
export const getSectionDetailProduct = getterOf(LISTINGS.section)

/** Requests the category, group and game server with which the brand's page opens. */
export const getBrandDefaults = (brand: string) =>
  sendPaged(apiClient, {
    path: MP_PRODUCT_BRAND,
    query: {page: 1, limit: 1, category: '', server: '', group: '', is_default: 1, brand},
    rows: brandDefaultsShape,
  })
