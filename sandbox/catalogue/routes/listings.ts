/*
 * Answers the product listings for search, category, brand and section, all through answerListing,
 * which filters, sorts, cuts out a page and adds the totals. The routes differ mainly in where the
 * category comes from and which products they start with. Two cases take another path: a brand
 * page that asks for its opening filters, and a section that holds brands instead of products.
 */
import {createArea, type Call} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {pageOf} from '../../frame/paging.ts'
import {oneOf, readQuery} from '../../frame/read.ts'
import {sectionBrand} from '../homeViews.ts'
import {BEST_SELLING, filterProducts, hasWords, sortProducts} from '../listing.ts'
import {filterOf, LISTING_FIELDS, searchOf, sortOf, type ListingQuery} from '../listingQuery.ts'
import type {Product} from '../model.ts'
import {productsOfSection, sectionWithSlug, type BrandSection} from '../seed/sections.ts'
import {brands, groups, servers} from '../seed/taxonomy.ts'
import {productList} from '../views.ts'

export const listingRoutes = createArea()

/** The product search writes the rating flag as a digit, the other callers as a word. */
const TOP_STAR_WORDS = new Map([
  ['1', 'true'],
  ['0', 'false'],
  ['', 'false'],
])

listingRoutes.get('/products', c => {
  const query = readQuery(c, [...LISTING_FIELDS, 'filtercat'])
  // A value outside the map is passed on unchanged, so "true" and "false" stay as they are.
  const topStar = TOP_STAR_WORDS.get(query.top_star) ?? query.top_star
  return answerListing(c, {...query, top_star: topStar}, query.filtercat)
})

listingRoutes.get('/products/productcategory', c => {
  const query = readQuery(c, [...LISTING_FIELDS, 'category'])
  return answerListing(c, query, query.category)
})

listingRoutes.get('/products/productbrand', c => {
  // This is decided from the raw query because the two kinds of request carry different sets of
  // fields.
  if (c.req.query('is_default') !== undefined) return answerBrandDefaults(c)

  const query = readQuery(c, LISTING_FIELDS)
  // "3-12" gives category 3 and brand 12, while "12" gives brand 12 and no category. An empty
  // value or "3-" doesn't match and is refused.
  const [, categoryId, brand = ''] =
    /^(?:(\d+)-)?(\d+)$/.exec(query.brand) ??
    refuse('Field "brand" must be "<brand id>" or "<category id>-<brand id>"', 400)
  // The bare brand id replaces the combined value, so that the filter doesn't get "3-12" as a
  // brand.
  return answerListing(c, {...query, brand}, categoryId)
})

listingRoutes.get('/section/detailmobile', c => {
  // The slug is read ahead of the other fields because the type of its section decides which
  // fields the request must have.
  const section =
    sectionWithSlug(c.req.query('slug') ?? '') ?? refuse('Section tidak ditemukan', 404)
  if (section.type === 'brand') return answerSectionBrands(c, section)

  const query = readQuery(c, [...LISTING_FIELDS, 'slug', 'category'])
  const held = productsOfSection(section, c.var.state.catalogue.products.values())
  return answerListing(c, query, query.category, held)
})

function answerListing(
  c: Call,
  query: ListingQuery,
  categoryId: string | undefined,
  products: Iterable<Product> = c.var.state.catalogue.products.values(),
) {
  // Filtering and sorting must come before paging. Otherwise each page would be sorted on its own
  // and the totals would count a single page.
  const found = sortProducts(filterProducts(products, filterOf(query, categoryId)), sortOf(query))
  const items = productList(c, pageOf(found, query))
  // With 45 products found and a limit of 20, the totals are 45 items and 3 pages. They are copied
  // onto every item, so a page without items carries no totals.
  const totals = {
    total_items: found.length,
    total_page: Math.ceil(found.length / Number(query.limit)),
  }
  return ok(
    c,
    items.map(item => ({...item, ...totals})),
  )
}

/**
 * The filters with which a brand's page opens: its first group, and its Indonesian server, if any.
 */
function answerBrandDefaults(c: Call) {
  const query = readQuery(c, [
    'page',
    'limit',
    'category',
    'server',
    'group',
    'is_default',
    'brand',
  ])
  oneOf(query, 'is_default', ['1'])

  const brandId = query.brand
  // "First" means first in the order of the groups table.
  const group = Array.from(groups.values()).find(row => row.brandId === brandId)
  const server = Array.from(servers.values()).find(
    row => row.brandId === brandId && row.name === 'Indonesia',
  )
  // A brand without groups or without an Indonesian server gets empty strings, so the fields are
  // present on every item.
  const defaults = {
    default_category: group?.categoryId ?? '',
    default_group: group?.id ?? '',
    default_server: server?.id ?? '',
  }
  // The products come from the whole brand and aren't narrowed to the default group or server.
  const found = filterProducts(c.var.state.catalogue.products.values(), {brandId})
  const items = productList(c, pageOf(sortProducts(found, BEST_SELLING), query))
  return ok(
    c,
    items.map(item => ({...item, ...defaults})),
  )
}

function answerSectionBrands(c: Call, section: BrandSection) {
  const query = readQuery(c, ['page', 'limit', 'slug', 'searchby', 'search'])
  const search = searchOf(query)
  // The section decides by its own rule which brands belong to it, and the search narrows them
  // further. Paging then counts brands, not products.
  const found = Array.from(brands.values()).filter(
    brand => section.holds(brand) && hasWords(brand.name, search),
  )
  return ok(
    c,
    pageOf(found, query).map(brand => sectionBrand(c, brand)),
  )
}
